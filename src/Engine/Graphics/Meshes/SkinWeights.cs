using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Up to four bone indices of a vertex and their weights, which add up to 255.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct SkinWeights(Pixel Bones, Pixel Weights);
