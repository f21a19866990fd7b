using SkiaSharp;

namespace Engine;

/// <summary>Mixes a color by hue, saturation and brightness.</summary>
public sealed class ColorPicker : ValueControl<Color>
{
    public const float Height = SwatchHeight + 3 * Measures.ControlHeight;

    const float SwatchHeight = 40;

    static readonly Color[] rainbow = [.. Enumerable.Range(0, 7).Select(static sixth => Color.FromHsv(sixth / 6f, 1, 1))];

    Slider hue = null!, saturation = null!, brightness = null!;

    public ColorPicker() : base(Color.White) => TakesFocus = false;

    /// <summary>Hue, saturation and brightness. They exist once the picker has been shown.</summary>
    public Slider[] Sliders => [hue, saturation, brightness];

    public override Color Value
    {
        get => base.Value;
        set
        {
            base.Value = value with { A = 1 };
            // Gray has no hue: leave the sliders alone when they already produce this color.
            if (hue && Mixed != base.Value)
            {
                var hsv = base.Value.ToHsv();
                hue.Value = hsv.X;
                saturation.Value = hsv.Y;
                brightness.Value = hsv.Z;
            }
            UpdateGradients();
        }
    }

    protected internal override void OnCreated()
    {
        if (hue)
            return; // a copy has its sliders already
        var place = new Layout(Box);
        Slider Add(int row) => place.Slider(0, SwatchHeight + row * Measures.ControlHeight, Box.Width, changed: () => Choose(Mixed));
        hue = Add(0);
        saturation = Add(1);
        brightness = Add(2);
        Value = Value;
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        var swatch = area with { Bottom = area.Top + SwatchHeight };
        painter.Fill(swatch, Value);
        painter.Border(swatch, Palette.MediumGray);
    }

    Color Mixed => Color.FromHsv(hue.Value, saturation.Value, brightness.Value);

    void UpdateGradients()
    {
        if (!hue)
            return;
        hue.Gradient = rainbow;
        saturation.Gradient = [Color.FromHsv(hue.Value, 0, brightness.Value), Color.FromHsv(hue.Value, 1, brightness.Value)];
        brightness.Gradient = [Color.Black, Color.FromHsv(hue.Value, saturation.Value, 1)];
    }
}
