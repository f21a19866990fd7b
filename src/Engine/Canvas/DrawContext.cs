using SkiaSharp;

namespace Engine;

/// <summary>Drawing state that a widget inherits from its ancestors.</summary>
public struct DrawContext
{
    /// <summary>Maps the widget's local space, y up from its pivot, to window pixels, y down.</summary>
    public Matrix3x2 Matrix { get; set; }

    /// <summary>Pixels of the window that may be drawn on.</summary>
    public SKRect Clip { get; set; }

    /// <summary>Opacity, 0 to 1.</summary>
    public float Alpha { get; set; }

    /// <summary>The color behind the widget.</summary>
    public Color Background { get; set; }

    /// <summary>Inside a control that is not interactable.</summary>
    public bool IsDisabled { get; set; }

    /// <summary>Narrows the clip to an area of the widget.</summary>
    public void ClipTo(SKRect area, in Matrix3x2 toPixels) => Clip = SKRect.Intersect(Clip, WidgetItem.Map(area, toPixels));
}
