namespace Engine;

/// <summary>
/// A text broken into lines that fit a width. A single line that is too long is shrunk, down to three quarters or to the size of a
/// heading, then loses the space between its letters, and is truncated last; a paragraph is word-wrapped.
/// </summary>
sealed class TextLayout
{
    public readonly record struct Piece(TextRun Run, float Left, Color? Color, bool IsStrikethrough);

    public readonly record struct Line(Piece[] Pieces, float Width);

    const float MinScale = .75f;
    const float MinSize = 16;
    const string Ellipsis = "…";

    TextLayout(List<Line> lines, TextStyle style, bool isTruncated = false)
    {
        Lines = lines;
        Style = style;
        Width = lines.Count == 0 ? 0 : lines.Max(static line => line.Width);
        IsTruncated = isTruncated;
    }

    public IReadOnlyList<Line> Lines { get; }

    /// <summary>The style asked for, or a smaller one to make the text fit.</summary>
    public TextStyle Style { get; }

    public float Width { get; }

    /// <summary>The end is missing, because even a smaller style would not fit.</summary>
    public bool IsTruncated { get; }

    public float Height => Lines.Count * Style.LineHeight;

    /// <summary>Width without a limit. A single line without markup is measured without being laid out.</summary>
    public static float Measure(string text, TextStyle style, bool hasMarkup) =>
        hasMarkup || text.Contains('\n') ? Of(text, style, 0, wraps: false, hasMarkup).Width : style.WidthOf(text);

    /// <param name="maxWidth">Width that the text may take; 0 for any.</param>
    public static TextLayout Of(string text, TextStyle style, float maxWidth, bool wraps, bool hasMarkup = false)
    {
        if (text.Length == 0)
            return new([], style);
        var pieces = hasMarkup ? Markup.Read(text) : [new(text, null, null, false)];
        var layout = new TextLayout(Break(pieces, style, wraps ? maxWidth : 0), style);
        if (maxWidth <= 0 || wraps || layout.Width <= maxWidth + .5f)
            return layout;
        var smallest = MathF.Min(style.Size * MinScale, TextStyle.Heading.Size);
        var shrunk = MathF.Max(smallest, style.Size * maxWidth / layout.Width);
        var size = MathF.Max(MathF.Min(MinSize, style.Size), shrunk);
        var smaller = style with { Size = size, Spacing = style.Spacing * size / style.Size };
        foreach (var fitting in (TextStyle[])[smaller, smaller with { Spacing = 0 }])
        {
            layout = new(Break(pieces, fitting, 0), fitting);
            if (layout.Width <= maxWidth + .5f)
                return layout;
        }
        return new(Break([Truncate(pieces, smaller, maxWidth)], smaller, 0), smaller, isTruncated: true);
    }

    static List<Line> Break(List<TextPiece> pieces, TextStyle style, float maxWidth)
    {
        var lines = new List<Line>();
        var line = new List<Piece>();
        var width = 0f;
        foreach (var piece in pieces)
        {
            var own = piece.Size is { } size ? style with { Size = size } : style;
            var rows = piece.Text.Split('\n');
            for (var row = 0; row < rows.Length; row++)
            {
                if (row > 0)
                    EndLine();
                var rest = rows[row];
                while (rest.Length > 0)
                {
                    var taken = maxWidth > 0 ? CountFitting(rest, own, maxWidth - width, width == 0) : rest.Length;
                    if (taken > 0)
                    {
                        var run = TextRun.Of(rest[..taken], own);
                        line.Add(new(run, width, piece.Color, piece.IsStrikethrough));
                        width += run.Width + own.Spacing;
                    }
                    rest = rest[taken..];
                    if (rest.Length == 0)
                        break;
                    rest = rest.TrimStart(' ');
                    EndLine();
                }
            }
        }
        EndLine();
        return lines;

        void EndLine()
        {
            lines.Add(new([.. line], MathF.Max(0, width - style.Spacing)));
            line.Clear();
            width = 0;
        }
    }

    /// <summary>How many characters fit, up to a space. A first word that is too long by itself is not broken.</summary>
    static int CountFitting(string text, TextStyle style, float maxWidth, bool isFirst)
    {
        if (style.WidthOf(text) <= maxWidth)
            return text.Length;
        var fitting = 0;
        for (var blank = text.IndexOf(' '); blank >= 0; blank = text.IndexOf(' ', blank + 1))
        {
            if (style.WidthOf(text[..blank]) > maxWidth)
                return fitting > 0 || !isFirst ? fitting : blank;
            fitting = blank;
        }
        return fitting > 0 || !isFirst ? fitting : text.Length;
    }

    static TextPiece Truncate(List<TextPiece> pieces, TextStyle style, float maxWidth)
    {
        var text = string.Concat(pieces.Select(static piece => piece.Text)).Replace('\n', ' ');
        var length = text.Length;
        while (length > 0 && style.WidthOf(text[..length].TrimEnd() + Ellipsis) > maxWidth)
            length--;
        return pieces[0] with { Text = text[..length].TrimEnd() + Ellipsis };
    }
}
