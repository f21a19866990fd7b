namespace ZentrikFootball;

/// <summary>The glyphs of the keys and controller buttons that hints show.</summary>
static class Glyphs
{
    public static readonly ControlGlyph Action1 = ControlGlyph.South, Action2 = ControlGlyph.East;
    public static readonly ControlGlyph Action3 = ControlGlyph.West, Action4 = ControlGlyph.North;
    public static readonly ControlGlyph LeftStick = new("L stick"), LeftStickButton = new("L3"), RightStickButton = new("R3");
    public static readonly ControlGlyph LeftBumper = new("LB"), RightBumper = new("RB"), LeftTrigger = new("LT"), RightTrigger = new("RT");

    /// <summary>The right one is pressed while the left one is held.</summary>
    public static readonly ControlGlyph BothBumpers = new("LB + RB");

    public static readonly ControlGlyph Start = new("Start");
    public static readonly ControlGlyph Enter = new("Enter"), Escape = new("Esc"), Q = new("Q"), E = new("E");
    public static readonly ControlGlyph PageUp = new("PgUp"), PageDown = new("PgDn");

    /// <summary>The buttons that pick players on the field, from left to right.</summary>
    public static readonly IReadOnlyList<ControlGlyph> PlayerPicks = [Action1, Action3, Action4, Action2, RightBumper, RightTrigger];
}
