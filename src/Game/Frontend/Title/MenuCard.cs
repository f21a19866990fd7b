using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A large choice of a menu: icon on a slanted block, name and one line that explains it.</summary>
public sealed class MenuCard : Button
{
    public const float CardHeight = 108;

    public MenuCard() => TakesPressesAtOnce = true;

    public string Title { get; set; } = "";

    public string Line { get; set; } = "";

    public Icon Icon { get; set; } = Icon.Play;

    public override string ReadableText => Title;

    protected override void Paint(Painter painter, SKRect area)
    {
        var highlight = IsInteractable ? MathF.Max(HoverWeight(painter), FocusWeight(painter)) : 0;
        var textColor = IsInteractable ? Color.White : Palette.Readable(Palette.MediumGray, Palette.Panel);
        if (IsInteractable)
        {
            painter.Fill(area, Darkened(painter, Color.Lerp(Palette.Panel, Palette.BrightBlue, highlight)));
            painter.Clipped(area, () => painter.Slant(SKRect.Create(area.Left - 30, area.Top, 136, area.Height),
                Color.Lerp(Palette.MediumBlue, Palette.DarkBlue, highlight)));
            PaintRing(painter, area);
        }
        else
        {
            painter.Fill(area, Palette.DarkBlue.WithAlpha(.6f));
            painter.Border(area, Palette.Line);
        }
        Icon.Draw(painter, area.Left + 44, area.MidY, textColor, 36);
        painter.Text(Title, area.Left + 128, area.MidY - 17, TextStyle.Title, textColor);
        painter.Text(Line, area.Left + 128, area.MidY + 23, TextStyle.Body,
            IsInteractable ? Color.Lerp(Palette.LightGray, Color.White, highlight) : textColor);
    }
}
