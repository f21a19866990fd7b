using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One corner of a mesh. The order is that of the attributes in the shaders.</summary>
/// <param name="TexCoord">Place on the texture, then two numbers that mean what the shader makes of them.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector4 TexCoord, Pixel Color);
