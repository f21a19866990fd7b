using System.Runtime.InteropServices;

namespace ZentrikFootball.Desktop;

/// <summary>What one body has for itself when many are drawn at once: its colour; the row of its bones, the layer of its
/// texture (-1: none) and the finish of its surface.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct BodyInstance(Vector4 Color, Vector4 BonesLayerMetalGloss)
{
    public const uint VectorCount = 2;
}
