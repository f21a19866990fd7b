using System.Globalization;

namespace Engine;

/// <summary>
/// Parses the tags that texts may carry: &lt;color=#rrggbb&gt;, &lt;size=18&gt; and &lt;s&gt;, each with its closing tag, in any
/// case. Anything else in angle brackets is plain text.
/// </summary>
static class Markup
{
    public static List<TextPiece> Read(string text)
    {
        var pieces = new List<TextPiece>();
        var open = new Stack<(string Name, TextPiece Before)>();
        var now = new TextPiece("", null, null, false);
        var from = 0;
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at))
        {
            var end = text.IndexOf('>', at);
            if (end < 0)
                break;
            var mark = text[(at + 1)..end];
            var next = mark.StartsWith('/') && open.TryPeek(out var outer)
                && mark[1..].Equals(outer.Name, StringComparison.OrdinalIgnoreCase)
                ? outer.Before
                : Apply(mark, now);
            if (next is null)
            {
                at++;
                continue;
            }
            if (at > from)
                pieces.Add(now with { Text = text[from..at] });
            if (mark.StartsWith('/'))
                open.Pop();
            else
                open.Push((mark.Split('=')[0], now));
            now = next.Value;
            from = end + 1;
            at = end + 1;
        }
        if (from < text.Length)
            pieces.Add(now with { Text = text[from..] });
        return pieces;
    }

    /// <returns>Null for an unknown tag.</returns>
    static TextPiece? Apply(string mark, TextPiece now)
    {
        var parts = mark.Split('=');
        return (parts[0].ToLowerInvariant(), parts.Length) switch
        {
            ("s", 1) => now with { IsStrikethrough = true },
            ("color", 2) when Color.Parse(parts[1]) is { } color => now with { Color = color },
            ("size", 2) when float.TryParse(parts[1], CultureInfo.InvariantCulture, out var size) && size is > 0 and < 500 =>
                now with { Size = size },
            _ => null,
        };
    }
}
