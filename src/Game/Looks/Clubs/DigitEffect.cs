namespace ZentrikFootball;

/// <summary>
/// What makes two number fonts of the same form different. A second tone is the color of the inner outline; cuts show the jersey.
/// </summary>
enum DigitEffect
{
    None,

    // In a second tone: edges away from the light, edges towards it, a line in the middle of the strokes, the lower half, patterns.
    Bevel, Shine, Inline, Lower, Tiger, Camo, Dots,

    // Cut out.
    Stencil, Slash, Planks, Lattice, Rough,

    /// <summary>The outer outline falls to the lower right.</summary>
    Shadow,
}
