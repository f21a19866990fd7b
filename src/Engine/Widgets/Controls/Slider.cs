using SkiaSharp;

namespace Engine;

/// <summary>A value between two ends, moved by dragging or in steps.</summary>
public sealed class Slider() : ValueControl<float>(0)
{
    const float ThumbWidth = 18;
    const float ThumbHeight = 32;
    const float TrackHeight = 8;

    float min, max = 1;
    Color[]? gradient;

    public float Min
    {
        get => min;
        set
        {
            Set(ref min, value);
            Value = Value;
        }
    }

    public float Max
    {
        get => max;
        set
        {
            Set(ref max, value);
            Value = Value;
        }
    }

    /// <summary>The change per stick or key step; 0 for a twentieth of the range.</summary>
    public float Step { get; set; }

    public bool WholeNumbers { get; set; }

    /// <summary>Colors along the track, for a color slider.</summary>
    public Color[]? Gradient { get => gradient; set => Set(ref gradient, value); }

    internal override bool UsesDrag => true;

    internal override void OnPointerDown(Vector2 position) => OnDrag(position);

    internal override void OnDrag(Vector2 position)
    {
        var distance = Box.Width - ThumbWidth;
        Choose(Min + (Max - Min) * Math.Clamp((position.X - ThumbWidth / 2) / distance, 0, 1));
    }

    internal override bool OnNavigate(Direction direction)
    {
        if (direction is Direction.Up or Direction.Down)
            return false;
        var step = Step > 0 ? Step : WholeNumbers ? MathF.Max(1, MathF.Round((Max - Min) / 20)) : (Max - Min) / 20;
        Choose(Value + (direction == Direction.Left ? -step : step));
        return true;
    }

    protected override float Coerce(float value)
    {
        if (!float.IsFinite(value))
            return Value;
        return Math.Clamp(WholeNumbers ? MathF.Round(value) : value, MathF.Min(Min, Max), MathF.Max(Min, Max));
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        var fraction = Max == Min ? 0 : (Value - Min) / (Max - Min);
        var track = new SKRect(area.Left, area.MidY - TrackHeight / 2, area.Right, area.MidY + TrackHeight / 2);
        var at = area.Left + ThumbWidth / 2 + (area.Width - ThumbWidth) * fraction;
        if (gradient is not null)
            painter.Gradient(SKRect.Inflate(track, 0, TrackHeight / 2), gradient);
        else
        {
            painter.Fill(track, IsInteractable ? Palette.MediumGray : Palette.Line);
            painter.Fill(track with { Right = at }, IsInteractable ? Palette.BrightBlue : Palette.MediumGray);
        }
        var thumb = SKRect.Create(at - ThumbWidth / 2, area.MidY - ThumbHeight / 2, ThumbWidth, ThumbHeight);
        painter.Fill(thumb, IsInteractable ? Darkened(painter, Color.White) : Palette.MediumGray);
        PaintHover(painter, SKRect.Inflate(thumb, 3, 3));
        PaintRing(painter, thumb);
    }
}
