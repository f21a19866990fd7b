using SkiaSharp;

namespace Engine;

/// <summary>A sprite, or a solid fill when it has none.</summary>
public sealed class Image : Widget
{
    Sprite? sprite;
    Color color = Color.White;
    FillMode fill;
    float radius;
    bool reachesEdges, leansLeft, leansRight;

    Tween alpha = new(1);
    Tween amount = new(1);

    public Sprite? Sprite { get => sprite; set => Set(ref sprite, value); }

    /// <summary>The fill color, or the sprite's tint.</summary>
    public Color Color
    {
        get => color;
        set
        {
            Set(ref color, value);
            alpha = new(value.A);
        }
    }

    public FillMode Fill { get => fill; set => Set(ref fill, value); }

    /// <summary>The filled fraction, 0 to 1.</summary>
    public float FillAmount
    {
        get => amount.Target;
        set
        {
            var fraction = float.IsFinite(value) ? Math.Clamp(value, 0, 1) : 0;
            if (fraction == amount.Target)
                return;
            amount.To(fraction, FillDuration, Now);
            RedrawFor(FillDuration);
        }
    }

    /// <summary>Seconds over which a change of fill amount is animated; it also fills from 0 when it is enabled.</summary>
    public float FillDuration { get; set; }

    /// <summary>Corner radius of a solid fill.</summary>
    public float Radius { get => radius; set => Set(ref radius, value); }

    /// <summary>Where it touches the edge of the layout it extends to the edge of the window.</summary>
    public bool ReachesEdges { get => reachesEdges; set => Set(ref reachesEdges, value); }

    /// <summary>The edge is slanted like the italic type.</summary>
    public bool LeansLeft { get => leansLeft; set => Set(ref leansLeft, value); }

    public bool LeansRight { get => leansRight; set => Set(ref leansRight, value); }

    /// <summary>Fades to another alpha in real time. <see cref="Color"/> reports the target at once.</summary>
    public void FadeTo(float alpha, float seconds)
    {
        color = color.WithAlpha(alpha);
        this.alpha.To(alpha, seconds, Now);
        RedrawFor(seconds);
    }

    protected internal override void OnEnabled()
    {
        if (FillDuration == 0)
            return;
        var fraction = amount.Target;
        amount = new(0);
        amount.To(fraction, FillDuration, Now);
        RedrawFor(FillDuration);
    }

    protected internal override SKRect PaintBounds(SKRect area) =>
        reachesEdges ? SKRect.Inflate(area, Painter.MaxEdgeDistance, Painter.MaxEdgeDistance) : area;

    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels)
    {
        if (sprite is null && color.A > .5f && fill == FillMode.Whole)
            context.Background = Color.Lerp(context.Background, color with { A = 1 }, color.A);
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        var tint = color.WithAlpha(alpha.At(painter.Now));
        if (tint.A == 0)
            return;
        if (reachesEdges)
            area = painter.ToEdges(area);
        var fraction = amount.At(painter.Now);
        if (fill == FillMode.Ring)
        {
            painter.Ring(area, fraction, tint, area.Width * .13f);
            return;
        }
        var shown = fill switch
        {
            FillMode.FromLeft => area with { Right = area.Left + area.Width * fraction },
            FillMode.FromBottom => area with { Top = area.Bottom - area.Height * fraction },
            _ => area,
        };
        if (shown.Width == 0 || shown.Height == 0)
            return;
        if (sprite is null)
            PaintSurface(painter, shown, tint);
        else if (shown == area)
            painter.Picture(sprite, area, tint);
        else
            painter.Clipped(shown, () => painter.Picture(sprite, area, tint), 0);
    }

    void PaintSurface(Painter painter, SKRect area, Color tint)
    {
        if (leansLeft || leansRight)
            painter.Slant(area, tint, leansLeft, leansRight);
        else
            painter.Fill(area, tint, radius);
    }

    double Now => SceneObject.World.Clock.RealTime;
}
