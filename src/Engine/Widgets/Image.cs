using SkiaSharp;

namespace Engine;

public enum FillMode { Whole, FromLeft, FromBottom, Ring }

/// <summary>A picture, or a plain surface when it has none.</summary>
public sealed class Image : Widget
{
    Sprite? sprite;
    Color color = Color.White;
    FillMode fill;
    float amount = 1;
    float radius;
    bool reachesEdges, leansLeft, leansRight;

    double fadeStart;
    float fadeLength, fadeFrom, fadeTo;

    public Sprite? Sprite { get => sprite; set => Set(ref sprite, value); }

    /// <summary>Of the surface, or what the picture's colours are multiplied with.</summary>
    public Color Color { get => color; set => Set(ref color, value); }

    public FillMode Fill { get => fill; set => Set(ref fill, value); }

    /// <summary>The part that shows, 0 to 1.</summary>
    public float FillAmount { get => amount; set => Set(ref amount, float.IsFinite(value) ? Math.Clamp(value, 0, 1) : 0); }

    /// <summary>Of the corners of a plain surface.</summary>
    public float Radius { get => radius; set => Set(ref radius, value); }

    /// <summary>Where it touches the edge of the layout it goes on to the edge of the window.</summary>
    public bool ReachesEdges { get => reachesEdges; set => Set(ref reachesEdges, value); }

    /// <summary>The edge leans like the italic letters.</summary>
    public bool LeansLeft { get => leansLeft; set => Set(ref leansLeft, value); }

    public bool LeansRight { get => leansRight; set => Set(ref leansRight, value); }

    /// <summary>Lets the picture go over to another alpha in real time. The colour says the new one at once.</summary>
    public void FadeTo(float alpha, float seconds)
    {
        (fadeStart, fadeLength, fadeFrom, fadeTo) = (SceneObject.World.Clock.RealTime, seconds, AlphaAt(SceneObject.World.Clock.RealTime), alpha);
        color = color.WithAlpha(alpha);
        Move(seconds);
    }

    protected internal override SKRect ReachOf(SKRect area) => reachesEdges ? SKRect.Inflate(area, Painter.FarthestEdge, Painter.FarthestEdge) : area;

    protected internal override void Surround(ref Surroundings around, SKRect area, in Matrix3x2 toPixels)
    {
        if (sprite is null && color.A > .5f && fill == FillMode.Whole)
            around.Ground = Color.Mix(around.Ground, color with { A = 1 }, color.A);
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        var tint = color.WithAlpha(AlphaAt(painter.Now));
        if (tint.A == 0)
            return;
        if (reachesEdges)
            area = painter.ToEdges(area);
        if (fill == FillMode.Ring)
        {
            PaintRing(painter, area, tint);
            return;
        }
        var shown = fill switch
        {
            FillMode.FromLeft => area with { Right = area.Left + area.Width * amount },
            FillMode.FromBottom => area with { Top = area.Bottom - area.Height * amount },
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

    /// <summary>A ring that fills clockwise from the top.</summary>
    void PaintRing(Painter painter, SKRect area, Color tint)
    {
        if (sprite is null)
        {
            painter.Ring(area, amount, tint, area.Width * .13f);
            return;
        }
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.MidX, area.MidY);
        builder.ArcTo(SKRect.Inflate(area, area.Width, area.Height), -90, 359.9f * amount, false);
        builder.Close();
        using var pie = builder.Detach();
        painter.Clipped(pie, () => painter.Picture(sprite, area, tint));
    }

    float AlphaAt(double now) => fadeLength <= 0 || now >= fadeStart + fadeLength
        ? color.A
        : fadeFrom + (fadeTo - fadeFrom) * (float)((now - fadeStart) / fadeLength);
}
