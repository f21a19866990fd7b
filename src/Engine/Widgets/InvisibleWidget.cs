using SkiaSharp;

namespace Engine;

/// <summary>Has a hand in how others are drawn, and draws nothing itself.</summary>
public abstract class InvisibleWidget : Widget
{
    protected internal sealed override void Paint(Painter painter, SKRect area) { }

    protected internal sealed override SKRect PaintBounds(SKRect area) => SKRect.Empty;
}
