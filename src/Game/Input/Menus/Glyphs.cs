namespace ZentrikFootball;

/// <summary>The glyphs of the keys and buttons that <see cref="MenuInput"/> reads.</summary>
static class Glyphs
{
    public static readonly ControlGlyph LeftBumper = new("LB"), RightBumper = new("RB"), LeftTrigger = new("LT"), RightTrigger = new("RT");
    public static readonly ControlGlyph Start = new("Start");
    public static readonly ControlGlyph Enter = new("Enter"), Escape = new("Esc"), Q = new("Q"), E = new("E");
    public static readonly ControlGlyph PageUp = new("PgUp"), PageDown = new("PgDn");
}
