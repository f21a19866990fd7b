using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One mesh vertex. The fields are in the order of the shader attributes.</summary>
/// <param name="TexCoord">Texture coordinates, then two shader-specific values.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector4 TexCoord, Pixel Color);
