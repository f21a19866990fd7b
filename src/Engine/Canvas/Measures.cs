namespace Engine;

/// <summary>Sizes that all windows share, in layout units.</summary>
public static class Measures
{
    public const float Width = 1600;
    public const float Height = 900;
    public const float Margin = 48;
    public const float Gap = 16;
    public const float Radius = 4;

    public const float ContentTop = 112;
    public const float ContentBottom = 828;
    public const float HintBarHeight = 56;
    public const float HeadingHeight = 56;
    public const float ControlHeight = 48;
    public const float RowHeight = 40;

    /// <summary>Horizontal offset per unit of height of every slanted edge; matches the italic face.</summary>
    public const float Slope = .2f;

    /// <summary>Pixels for each layout unit: the layout is scaled uniformly to fit the window.</summary>
    public static float ScaleIn(Vector2 windowSize) => MathF.Min(windowSize.X / Width, windowSize.Y / Height);
}
