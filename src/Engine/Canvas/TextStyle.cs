namespace Engine;

/// <summary>Cuts of the one type family: condensed extra-bold italic, condensed bold, semi-condensed semi-bold.</summary>
public enum FontCut { Display, Strong, Plain }

/// <summary>One step of the type scale: a cut, a size in layout units, letter spacing and capitals.</summary>
public sealed record TextStyle(FontCut Cut, float Size, float Spacing = 0, bool Capitals = false)
{
    public static readonly TextStyle Hero = new(FontCut.Display, 72, 0, true);
    public static readonly TextStyle Score = new(FontCut.Display, 48, 0, true);
    public static readonly TextStyle Title = new(FontCut.Display, 40, 0, true);
    public static readonly TextStyle Heading = new(FontCut.Display, 28, 0, true);
    public static readonly TextStyle Subheading = new(FontCut.Display, 22, .3f, true);
    public static readonly TextStyle Button = new(FontCut.Strong, 22, .4f, true);
    public static readonly TextStyle Key = new(FontCut.Strong, 28);
    public static readonly TextStyle Label = new(FontCut.Strong, 18, .5f, true);
    public static readonly TextStyle Caption = new(FontCut.Strong, 16, .8f, true);
    public static readonly TextStyle Body = new(FontCut.Plain, 20);
    public static readonly TextStyle Cell = new(FontCut.Plain, 18);
    public static readonly TextStyle Note = new(FontCut.Plain, 16);

    public float LineHeight => Size * 1.4f;

    public float CapHeight => Fonts.Get(Cut, Size).Metrics.CapHeight;

    /// <summary>Width of one line without markup.</summary>
    public float WidthOf(string text) => TextRun.Measure(text, this);

    internal string Shown(string text) => Capitals ? text.ToUpperInvariant() : text;
}
