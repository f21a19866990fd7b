using SkiaSharp;

namespace Engine;

/// <summary>A text, centered vertically in its box; a paragraph is word-wrapped and starts at the top.</summary>
public sealed class Label : Widget
{
    const float LeadGap = 10;

    string text = "";
    TextStyle style = TextStyle.Body;
    Color color = Color.White;
    Align align;
    bool isParagraph, hasMarkup;
    float inset;
    Icon? icon;
    ControlGlyph? glyph;

    TextLayout? layout;
    (string? Text, TextStyle? Style, bool HasMarkup, float Width) measured;
    (string? Text, TextStyle? Style, float Room, bool IsParagraph, bool HasMarkup) laidOut;

    /// <summary>As it was set; the style may show it in capitals.</summary>
    public string Text { get => text; set => Set(ref text, value ?? ""); }

    public TextStyle Style { get => style; set => Set(ref style, value); }

    /// <summary>As it was set; it may be drawn lighter or darker to keep its contrast with the background.</summary>
    public Color Color { get => color; set => Set(ref color, value); }

    public Align Align { get => align; set => Set(ref align, value); }

    public bool IsParagraph { get => isParagraph; set => Set(ref isParagraph, value); }

    /// <summary>
    /// The text carries tags (see <see cref="Markup"/>). Never for a text with names in it, which are shown as they were typed.
    /// </summary>
    public bool HasMarkup { get => hasMarkup; set => Set(ref hasMarkup, value); }

    /// <summary>Horizontal padding.</summary>
    public float Inset { get => inset; set => Set(ref inset, value); }

    /// <summary>Drawn before the text.</summary>
    public Icon? Icon { get => icon; set => Set(ref icon, value); }

    /// <summary>The key or controller button that triggers what the text says; drawn before the text.</summary>
    public ControlGlyph? Glyph { get => glyph; set => Set(ref glyph, value); }

    public override string ReadableText => hasMarkup ? string.Concat(Markup.Read(text).Select(static piece => piece.Text)) : text;

    /// <summary>Width of the text with its icon or glyph, on one line.</summary>
    public float NaturalWidth
    {
        get
        {
            // Asked for in every frame by labels that size themselves.
            if (measured.Text != text || measured.Style != style || measured.HasMarkup != hasMarkup)
                measured = (text, style, hasMarkup, TextLayout.Measure(text, style, hasMarkup));
            return LeadWidth + measured.Width + 2 * inset;
        }
    }

    protected internal override SKRect PaintBounds(SKRect area)
    {
        if (text.Length == 0 && LeadWidth == 0)
            return SKRect.Empty;
        // Letters may hang over their line a little, and a column may be narrower than one word.
        var lines = LayOut();
        var overhang = MathF.Max(0, lines.Width + LeadWidth - area.Width) + 4;
        var height = MathF.Max(0, lines.Height - area.Height) / 2 + 4;
        return isParagraph
            ? new(area.Left - 4, area.Top - 4, area.Right + overhang, MathF.Max(area.Bottom, area.Top + lines.Height) + 4)
            : SKRect.Inflate(area, overhang, height);
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        var lines = LayOut();
        var ink = Palette.Readable(painter.IsDisabled ? Palette.MediumGray : color, painter.Background);
        if (LeadWidth > 0)
            PaintLead(painter, StartOf(lines.Width + LeadWidth, area), area.MidY, ink);
        var lineHeight = lines.Style.LineHeight;
        var centerY = isParagraph ? area.Top + lineHeight / 2 : area.MidY - (lines.Lines.Count - 1) * lineHeight / 2;
        foreach (var line in lines.Lines)
        {
            var start = StartOf(line.Width + LeadWidth, area) + LeadWidth;
            foreach (var piece in line.Pieces)
            {
                var own = piece.Color is { } marked ? Palette.Readable(marked, painter.Background) : ink;
                painter.Text(piece.Run, start + piece.Left, centerY + lines.Style.CapHeight / 2, own);
                if (piece.IsStrikethrough)
                    painter.Fill(SKRect.Create(start + piece.Left, centerY - 1, piece.Run.Width, 2), own, 0);
            }
            centerY += lineHeight;
        }
    }

    /// <summary>The style after shrinking to fit, the bounds of the capitals, and whether the text was truncated.</summary>
    internal (TextStyle Style, SKRect Area, bool IsTruncated) Measure()
    {
        var lines = LayOut();
        var area = SKRect.Create(Box.Width, isParagraph ? lines.Height : Box.Height);
        var height = MathF.Max(lines.Style.CapHeight, lines.Height - lines.Style.LineHeight + lines.Style.CapHeight);
        var left = StartOf(lines.Width + LeadWidth, area) + LeadWidth;
        return (lines.Style, SKRect.Create(left, area.MidY - height / 2, lines.Width, height), lines.IsTruncated);
    }

    float LeadWidth => (icon is null ? 0 : style.Size + 2) + (glyph?.Width ?? 0) is > 0 and var width
        ? width + (text.Length > 0 ? LeadGap : 0)
        : 0;

    void PaintLead(Painter painter, float left, float centerY, Color ink)
    {
        icon?.Draw(painter, left + style.Size / 2 + 1, centerY, ink, style.Size + 2);
        glyph?.Draw(painter, left, centerY);
    }

    /// <summary>Where something of that width begins, as the text is aligned.</summary>
    float StartOf(float width, SKRect area) => align switch
    {
        Align.Left => area.Left + inset,
        Align.Center => area.MidX - width / 2,
        _ => area.Right - inset - width,
    };

    TextLayout LayOut()
    {
        var maxWidth = Box.Width - 2 * inset - LeadWidth;
        if (layout is not null && laidOut == (text, style, maxWidth, isParagraph, hasMarkup))
            return layout;
        laidOut = (text, style, maxWidth, isParagraph, hasMarkup);
        return layout = TextLayout.Of(text, style, maxWidth, isParagraph, hasMarkup);
    }
}
