using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>The skinned meshes of one frame. Submeshes that share mesh and shader are drawn in one instanced call.</summary>
sealed unsafe class BodyBatch : IDisposable
{
    /// <summary>Instances with the same key share a draw call.</summary>
    readonly record struct BatchKey(Mesh Mesh, int Part, string Shader, BlendMode Blend, TextureArray? Layers);

    sealed class Group
    {
        public readonly List<BodyInstance> Instances = [];
        public int First;
        public long LastFrame;
    }

    const int KeptFrames = 120;
    const int TexelsPerBone = 3, RowLength = Skeleton.BoneCount * TexelsPerBone;

    /// <summary>Fractions of the screen height below which a body drops one more level of detail.</summary>
    static readonly float[] detailLimits = [.55f, .16f, .075f];

    /// <summary>Fraction of the screen height above which the high-resolution uniform textures are used.</summary>
    const float FineFrom = .3f;

    readonly GL gl;
    readonly Dictionary<BatchKey, Group> groups = [];
    readonly Dictionary<BodyRig, int> rows = [];
    readonly Dictionary<(int Width, int Height), TextureArray> layersBySize = [];
    readonly List<BodyInstance> instances = [];
    readonly Matrix4x4[] bones = new Matrix4x4[Skeleton.BoneCount];
    readonly uint instanceBuffer;
    Vector4[] texels = new Vector4[RowLength * 64];
    long nextEviction;

    public BodyBatch(GL gl)
    {
        this.gl = gl;
        Shadows = new(gl);
        instanceBuffer = gl.GenBuffer();
        BoneTexture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, BoneTexture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Nearest);
    }

    /// <summary>One row for each body, three texels for each bone.</summary>
    public uint BoneTexture { get; }

    public BlobShadows Shadows { get; }

    public void Clear(long frame)
    {
        if (frame >= nextEviction)
            EvictUnused(frame);
        rows.Clear();
        Shadows.Clear();
        foreach (var group in groups.Values)
            group.Instances.Clear();
    }

    /// <param name="height">Fraction of the screen height that the body covers.</param>
    /// <param name="lod">The LOD bias.</param>
    /// <param name="isFine">High-resolution uniform textures may be used.</param>
    public void Add(MeshRenderer renderer, float blend, float height, int lod, bool isFine, long frame)
    {
        var mesh = renderer.Mesh!;
        foreach (var limit in detailLimits)
            lod += height < limit ? 1 : 0;
        for (; lod > 0 && mesh.NextLod is { } next; lod--)
            mesh = next;
        var row = RowOf(renderer.Rig!, blend, isFar: height < detailLimits[^1]);
        for (var part = 0; part < mesh.SubmeshEnds.Length; part++)
        {
            var material = renderer.Materials[Math.Min(part, renderer.Materials.Length - 1)];
            var color = material.Color;
            if (color.A == 0)
                continue;
            var picture = material.MainTexture as Picture;
            if (isFine && height > FineFrom)
                picture = picture?.HighResolution ?? picture;
            var layers = picture is null ? null : LayersFor(picture);
            var layer = layers?.Find(picture!, frame) ?? -1;
            var key = new BatchKey(mesh, part, material.Shader, material.Blend, layers);
            if (!groups.TryGetValue(key, out var group))
                groups[key] = group = new();
            group.LastFrame = frame;
            group.Instances.Add(new(
                new(color.R, color.G, color.B, color.A),
                new(row, layer, material.GetFloat("_Metallic"), material.GetFloat("_GlossMapScale"))));
        }
    }

    /// <summary>Uploads instance data and bone matrices to the GPU.</summary>
    public void Upload()
    {
        instances.Clear();
        foreach (var group in groups.Values)
        {
            group.First = instances.Count;
            instances.AddRange(group.Instances);
        }
        if (instances.Count == 0)
            return;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
        gl.BufferData<BodyInstance>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(instances), BufferUsageARB.StreamDraw);
        gl.BindTexture(TextureTarget.Texture2D, BoneTexture);
        // All rows, also unused ones: a software driver compiles the shaders anew when a height is no longer a power of two.
        fixed (Vector4* data = texels)
            gl.TexImage2D(
                TextureTarget.Texture2D, 0, InternalFormat.Rgba32f, RowLength, (uint)(texels.Length / RowLength), 0,
                PixelFormat.Rgba, PixelType.Float, data);
    }

    public void Draw(RenderContext context, BlendMode blend)
    {
        foreach (var (key, group) in groups)
        {
            if (key.Blend != blend || group.Instances.Count == 0)
                continue;
            if (!context.UseForBodies(key.Shader, BoneTexture, key.Layers?.Texture ?? 0))
                continue;
            context.BufferOf(key.Mesh).DrawInstances(key.Part, instanceBuffer, group.First, group.Instances.Count);
        }
    }

    public void Dispose()
    {
        Shadows.Dispose();
        gl.DeleteBuffer(instanceBuffer);
        gl.DeleteTexture(BoneTexture);
        foreach (var layers in layersBySize.Values)
            layers.Dispose();
    }

    /// <summary>Lets go of the meshes and uniforms of earlier scenes.</summary>
    void EvictUnused(long frame)
    {
        nextEviction = frame + KeptFrames;
        foreach (var (key, group) in groups)
            if (group.LastFrame < frame - KeptFrames)
                groups.Remove(key);
        foreach (var layers in layersBySize.Values)
            layers.Evict(unusedSince: frame - KeptFrames);
    }

    TextureArray LayersFor(Picture picture)
    {
        var size = (picture.Width, picture.Height);
        if (!layersBySize.TryGetValue(size, out var layers))
            layersBySize[size] = layers = new(gl, picture.Width, picture.Height);
        return layers;
    }

    int RowOf(BodyRig rig, float blend, bool isFar)
    {
        if (rows.TryGetValue(rig, out var row))
            return row;
        row = rows[rig] = rows.Count;
        if (texels.Length < rows.Count * RowLength)
            Array.Resize(ref texels, texels.Length * 2);
        rig.GetBones(blend, bones);
        Shadows.AddBody(bones, isFar);
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
        {
            var matrix = Matrix4x4.Transpose(bones[bone]);
            for (var axis = 0; axis < TexelsPerBone; axis++)
                texels[row * RowLength + bone * TexelsPerBone + axis] = matrix.GetRow(axis);
        }
        return row;
    }
}
