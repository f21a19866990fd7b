using SkiaSharp;

namespace Engine.Tests;

public sealed class TextTests
{
    [Theory]
    [InlineData("東京")] // where the system has no font for it either, a mark stands in
    [InlineData("\uE123")]
    public void Letters_that_the_typeface_lacks_are_drawn_all_the_same(string text)
    {
        using var sign = new SKBitmap(200, 60);
        using var canvas = new SKCanvas(sign);
        canvas.DrawSign(text, FontFace.Display, 30, 100, 30, 190, SKColors.White);
        Assert.Contains(SKColors.White, sign.Pixels);

        canvas.Clear();
        canvas.DrawText(TextRun.Of(text, TextStyle.Title).Glyphs!, 10, 50, new() { Color = SKColors.White });
        Assert.Contains(SKColors.White, sign.Pixels);
        Assert.Equal(TextRun.Of(text, TextStyle.Title).Width, TextStyle.Title.WidthOf(text));
    }

    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("<color=#ffffff>all</Color> of it", "all[#FFFFFF]| of it")]
    [InlineData("a <SIZE=18>b <s>c</s></size> d", "a |b [18]|c[18 s]| d")]
    [InlineData("3 < 4 > 2 <nothing> </s>", "3 < 4 > 2 <nothing> </s>")]
    [InlineData("<color=red>x</color>", "<color=red>x</color>")]
    [InlineData("<s>open", "open[s]")]
    public void Markup_colors_sizes_and_crosses_out(string text, string expected)
    {
        var pieces = Markup.Read(text).Select(piece =>
        {
            string?[] marks = [piece.Color is { } color
                ? $"#{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}"
                : null,
                piece.Size?.ToString(), piece.IsStrikethrough ? "s" : null];
            var shown = string.Join(' ', marks.Where(mark => mark is not null));
            return shown.Length == 0 ? piece.Text : $"{piece.Text}[{shown}]";
        });
        Assert.Equal(expected, string.Join('|', pieces));
    }

    [Theory]
    [InlineData("one two three four", 75, true, 3, false)]
    [InlineData("first\nsecond", 0, false, 2, false)]
    [InlineData("Unbreakableness here", 60, true, 2, false)]
    [InlineData("a little too long for it", 170, false, 1, false)]
    [InlineData("a great deal too long for its line", 120, false, 1, true)]
    public void Texts_fit_their_room(string text, float maxWidth, bool wraps, int lines, bool isCut)
    {
        var layout = TextLayout.Of(text, TextStyle.Body, maxWidth, wraps);
        Assert.Equal((lines, isCut), (layout.Lines.Count, layout.IsTruncated));
        if (!wraps && maxWidth > 0)
            Assert.InRange(layout.Width, 1, maxWidth + .5f);
    }

    [Fact]
    public void The_audit_names_texts_that_are_hard_to_read()
    {
        using var world = new World();
        var screen = Layout.Screen("screen");
        screen.Fill(100, 100, 400, 100, Color.White);
        screen.Text(120, 130, 300, "white on white");
        screen.Text(120, 400, 60, "much longer than its room");
        screen.Text(120, 500, 300, "tiny", TextStyle.Note with { Size = 12 });
        screen.Text(120, 600, 300, "as it should be", color: Palette.BrightBlue);
        var findings = LegibilityAudit.Run(world, 1600, 900);
        Assert.Equal(["faint", "cut short", "too small"],
            findings.Select(finding => new[] { "faint", "cut short", "too small" }.First(finding.Contains)));
    }
}
