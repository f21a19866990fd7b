using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Up to four bones that move a vertex, and how much each of them, 0 to 255 and 255 in all.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct SkinWeights(Pixel Bones, Pixel Weights);
