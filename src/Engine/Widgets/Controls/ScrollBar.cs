using SkiaSharp;

namespace Engine;

/// <summary>The scroll position of a list: 1 is the top, 0 the bottom; when horizontal, 0 is the left.</summary>
public sealed class ScrollBar : ValueControl<float>
{
    const float MinThumbLength = 32;

    float size = 1;

    public ScrollBar() : base(1) => TakesFocus = false;

    /// <summary>The view that it scrolls. When set, value and size follow the view.</summary>
    public ScrollView? View { get; set; }

    public bool IsHorizontal { get; set; }

    public override float Value
    {
        get => !View ? base.Value : IsHorizontal ? View.NormalizedPosition.X : 1 - View.NormalizedPosition.Y;
        set
        {
            base.Value = value;
            if (!View)
                return;
            var position = View.NormalizedPosition;
            View.NormalizedPosition = IsHorizontal ? position with { X = base.Value } : position with { Y = 1 - base.Value };
        }
    }

    /// <summary>Visible fraction of the list, 0 to 1.</summary>
    public float Size { get => size; set => Set(ref size, Math.Clamp(value, 0, 1)); }

    internal override bool UsesDrag => true;

    protected override float Coerce(float value) => float.IsFinite(value) ? Math.Clamp(value, 0, 1) : 0;

    internal override void OnPointerDown(Vector2 position) => OnDrag(position);

    internal override void OnDrag(Vector2 position)
    {
        var (length, at) = IsHorizontal ? (Box.Width, position.X) : (Box.Height, position.Y);
        var thumb = ThumbLength(length);
        if (length <= thumb)
            return;
        var fraction = (at - thumb / 2) / (length - thumb);
        Choose(IsHorizontal ? fraction : 1 - fraction);
    }

    internal override void OnPointerUp(bool isInside) { }

    protected internal override void BeforeDrawing()
    {
        if (!View)
            return;
        Size = IsHorizontal ? View.VisibleFraction.X : View.VisibleFraction.Y;
        base.Value = Value;
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        if (Size >= 1)
            return;
        var radius = MathF.Min(area.Width, area.Height) / 2;
        painter.Fill(area, Palette.DarkBlue, radius);
        var length = IsHorizontal ? area.Width : area.Height;
        var thumb = ThumbLength(length);
        var start = (length - thumb) * (IsHorizontal ? Value : 1 - Value);
        painter.Fill(IsHorizontal ? SKRect.Create(start, 0, thumb, area.Height) : SKRect.Create(0, start, area.Width, thumb),
            Darkened(painter, Palette.LightGray), radius);
    }

    float ThumbLength(float length) => MathF.Min(length, MathF.Max(MinThumbLength, length * Size));
}
