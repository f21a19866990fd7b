namespace Engine;

/// <summary>One step of the type scale: a face, a size in layout units, letter spacing and capitals.</summary>
public sealed record TextStyle(FontFace Face, float Size, float Spacing = 0, bool Capitals = false)
{
    public static readonly TextStyle Hero = new(FontFace.Display, 72, 0, true);
    public static readonly TextStyle Score = new(FontFace.Display, 48, 0, true);
    public static readonly TextStyle Title = new(FontFace.Display, 40, 0, true);
    public static readonly TextStyle Heading = new(FontFace.Display, 28, 0, true);
    public static readonly TextStyle Subheading = new(FontFace.Display, 22, .3f, true);
    public static readonly TextStyle Button = new(FontFace.Strong, 22, .4f, true);
    public static readonly TextStyle Key = new(FontFace.Strong, 28);
    public static readonly TextStyle Label = new(FontFace.Strong, 18, .5f, true);
    public static readonly TextStyle Caption = new(FontFace.Strong, 16, .8f, true);
    public static readonly TextStyle Body = new(FontFace.Plain, 20);
    public static readonly TextStyle Cell = new(FontFace.Plain, 18);
    public static readonly TextStyle Note = new(FontFace.Plain, 16);

    public float LineHeight => Size * 1.4f;

    public float CapHeight => Fonts.Get(Face, Size).Metrics.CapHeight;

    /// <summary>Width of one line without markup.</summary>
    public float WidthOf(string text) => TextRun.Measure(text, this);

    internal string Shown(string text) => Capitals ? text.ToUpperInvariant() : text;
}
