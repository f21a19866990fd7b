/*
 * Pairs a color with the lowest frame rate that earns it.
 */
namespace Vanta;

public readonly record struct FPSColor(Color color, int minimumFPS);
