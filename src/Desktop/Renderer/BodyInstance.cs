using System.Runtime.InteropServices;

namespace ZentrikFootball.Desktop;

/// <summary>Per-instance data: color; bone texture row, texture layer (-1 for none), metallic and gloss.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct BodyInstance(Vector4 Color, Vector4 BonesLayerMetalGloss)
{
    public const uint VectorCount = 2;
}
