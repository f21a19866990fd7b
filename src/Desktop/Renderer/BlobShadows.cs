using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Blob shadows under a body. They ground a player more firmly than the shadow map does.</summary>
sealed unsafe class BlobShadows : IDisposable
{
    /// <summary>Just above the turf, to avoid z-fighting.</summary>
    const float Height = .003f;

    /// <summary>From afar only the first few are seen.</summary>
    const int FarSpots = 3;

    /// <summary>All but the hands, whose spots would lie apart from the body's when cast.</summary>
    const int CastSpots = 7;

    /// <summary>Radius in metres of the body.</summary>
    static readonly (Bone Bone, Vector3 Offset, float Radius, float Strength)[] spots =
    [
        (Bone.Pelvis, default, .34f, .40f),
        (Bone.LeftFoot, new(0, 0, .05f), .16f, .68f), (Bone.RightFoot, new(0, 0, .05f), .16f, .68f), // middle of the sole
        (Bone.Chest, default, .34f, .36f), (Bone.Head, default, .20f, .30f),
        (Bone.LeftShin, default, .16f, .30f), (Bone.RightShin, default, .16f, .30f),
        (Bone.LeftHand, default, .10f, .50f), (Bone.RightHand, default, .10f, .50f),
    ];

    readonly GL gl;
    readonly uint vertexArray, buffer;
    readonly List<Vector4> spotsAndStrengths = [];

    public BlobShadows(GL gl)
    {
        this.gl = gl;
        vertexArray = gl.GenVertexArray();
        buffer = gl.GenBuffer();
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        gl.EnableVertexAttribArray(0);
        gl.VertexAttribPointer(0, 4, VertexAttribPointerType.Float, false, (uint)sizeof(Vector4), (void*)0);
        gl.VertexAttribDivisor(0, 1);
    }

    /// <summary>
    /// Set when there is no shadow map: the blobs then lean away from the sun, whose shadows have this offset per unit of height.
    /// </summary>
    public Vector2? Slope { get; set; }

    public void Clear() => spotsAndStrengths.Clear();

    /// <param name="bones">Skinning matrices, from the bind pose to world space.</param>
    public void AddBody(ReadOnlySpan<Matrix4x4> bones, bool isFar)
    {
        var unit = new Vector3(bones[0].M21, bones[0].M22, bones[0].M23).Length();
        var count = isFar ? FarSpots : Slope is null ? spots.Length : CastSpots;
        foreach (var (bone, offset, radius, strength) in spots.AsSpan(0, count))
        {
            var place = Vector3.Transform(Skeleton.At(bone) + offset, bones[(int)bone]);

            if (Slope is { } slope)
            {
                // Cast in full, the few blobs would lie apart from the feet and the body would seem to float.
                const float Darkness = 1.1f, Foreshortening = .3f;
                var cast = new Vector2(place.X, place.Z) + slope * place.Y * Foreshortening;

                // The higher a foot is raised, the weaker its spot, which lies apart from the body's too.
                var lift = MathF.Max(place.Y / unit - Skeleton.At(bone).Y, 0) / radius;
                spotsAndStrengths.Add(new(cast, radius * 1.3f * unit, strength * Darkness / (1 + lift * lift)));
                continue;
            }

            // The higher the part, the wider and weaker its shade.
            var height = MathF.Max(place.Y / unit - radius * .5f, 0);
            var shade = strength / (1 + height * height / (radius * radius) * .55f);
            if (shade > .03f)
                spotsAndStrengths.Add(new(place.X, place.Z, (radius * 1.5f + height * .75f) * unit, shade));
        }
    }

    /// <summary>Darkens what is on screen already.</summary>
    public void Draw(RenderContext context)
    {
        if (spotsAndStrengths.Count == 0 || context.UsePass("shade") is not { } shader)
            return;
        shader.Set("height", new Vector4(Height));
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        gl.BufferData<Vector4>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(spotsAndStrengths), BufferUsageARB.StreamDraw);
        gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)spotsAndStrengths.Count);
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(vertexArray);
        gl.DeleteBuffer(buffer);
    }
}
