using SkiaSharp;

namespace Engine;

/// <summary>Affects how other widgets are drawn, but draws nothing itself.</summary>
public abstract class InvisibleWidget : Widget
{
    protected internal sealed override void Paint(Painter painter, SKRect area) { }

    protected internal sealed override SKRect PaintBounds(SKRect area) => SKRect.Empty;
}
