using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>The vertex and index buffers of a mesh.</summary>
sealed unsafe class MeshBuffer : IDisposable
{
    const uint Position = 0, Normal = 1, TexCoord = 2, Color = 3, Bones = 4, BoneWeights = 5, FirstOfInstance = 6;

    readonly GL gl;
    readonly Mesh mesh;
    readonly uint vertexArray, vertexBuffer, indexBuffer, skinBuffer;

    public MeshBuffer(GL gl, Mesh mesh)
    {
        this.gl = gl;
        this.mesh = mesh;
        vertexArray = gl.GenVertexArray();
        gl.BindVertexArray(vertexArray);
        vertexBuffer = Fill(BufferTargetARB.ArrayBuffer, mesh.Vertices);
        nint offset = 0;
        SetAttribute(Position, 3, VertexAttribPointerType.Float, ref offset);
        SetAttribute(Normal, 3, VertexAttribPointerType.Float, ref offset);
        SetAttribute(TexCoord, 4, VertexAttribPointerType.Float, ref offset);
        SetAttribute(Color, 4, VertexAttribPointerType.UnsignedByte, ref offset);
        if (mesh.Skin is { } skin)
        {
            skinBuffer = Fill(BufferTargetARB.ArrayBuffer, skin);
            gl.EnableVertexAttribArray(Bones);
            gl.VertexAttribPointer(Bones, 4, VertexAttribPointerType.UnsignedByte, false, (uint)sizeof(SkinWeights), (void*)0);
            gl.EnableVertexAttribArray(BoneWeights);
            gl.VertexAttribPointer(
                BoneWeights, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(SkinWeights), (void*)sizeof(Pixel));
        }
        indexBuffer = Fill(BufferTargetARB.ElementArrayBuffer, mesh.Indices);
    }

    /// <summary>The frame in which it was last drawn, for eviction.</summary>
    public long LastFrame { get; set; }

    public void Draw(int part)
    {
        gl.BindVertexArray(vertexArray);
        var (start, count) = Range(part);
        gl.DrawElements(PrimitiveType.Triangles, count, DrawElementsType.UnsignedInt, (void*)start);
    }

    /// <summary>Draws the part once for each instance, whose values begin at an offset of the buffer that is bound.</summary>
    public void DrawInstances(int part, uint instanceBuffer, int first, int instances)
    {
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
        for (var i = 0u; i < BodyInstance.VectorCount; i++)
        {
            gl.EnableVertexAttribArray(FirstOfInstance + i);
            gl.VertexAttribPointer(
                FirstOfInstance + i, 4, VertexAttribPointerType.Float, false, (uint)sizeof(BodyInstance),
                (void*)(first * sizeof(BodyInstance) + i * sizeof(Vector4)));
            gl.VertexAttribDivisor(FirstOfInstance + i, 1);
        }
        var (start, count) = Range(part);
        gl.DrawElementsInstanced(PrimitiveType.Triangles, count, DrawElementsType.UnsignedInt, (void*)start, (uint)instances);
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(vertexArray);
        gl.DeleteBuffers([vertexBuffer, indexBuffer, skinBuffer]);
    }

    (nint Start, uint Count) Range(int part)
    {
        var start = part == 0 ? 0 : mesh.SubmeshEnds[part - 1];
        return (start * sizeof(int), (uint)(mesh.SubmeshEnds[part] - start));
    }

    uint Fill<T>(BufferTargetARB target, T[] data) where T : unmanaged
    {
        var buffer = gl.GenBuffer();
        gl.BindBuffer(target, buffer);
        gl.BufferData<T>(target, data, BufferUsageARB.StaticDraw);
        return buffer;
    }

    void SetAttribute(uint attribute, int size, VertexAttribPointerType type, ref nint offset)
    {
        var isFloat = type == VertexAttribPointerType.Float;
        gl.EnableVertexAttribArray(attribute);
        gl.VertexAttribPointer(attribute, size, type, !isFloat, (uint)sizeof(Vertex), offset);
        offset += size * (isFloat ? sizeof(float) : 1);
    }
}
