using SkiaSharp;

namespace Engine;

/// <summary>An on/off switch. Its state is also written on it, so that it doesn't depend on color.</summary>
public sealed class Toggle() : ValueControl<bool>(false)
{
    public override string ReadableText => Value ? "On" : "Off";

    public override void Press() => Choose(!Value);

    protected internal override void Paint(Painter painter, SKRect area)
    {
        PaintBody(painter, area, Value ? Palette.BrightBlue : Palette.MediumBlue);
        var ink = IsInteractable ? Color.White : Palette.MediumGray;
        var left = Value ? area.Right - 32 : area.Left + 4;
        var knob = IsInteractable && !Value ? Palette.LightGray : ink;
        painter.Fill(new(left, area.Top + 4, left + 28, area.Bottom - 4), knob, 2);
        painter.Text(ReadableText, Value ? area.Left + 12 : area.Right - 12, area.MidY, TextStyle.Label,
            Palette.Readable(ink, IsInteractable ? Palette.MediumBlue : painter.Background), Value ? Align.Left : Align.Right);
    }
}
