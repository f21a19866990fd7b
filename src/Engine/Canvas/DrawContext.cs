using SkiaSharp;

namespace Engine;

/// <summary>What a widget finds when it is drawn; parents hand it down.</summary>
public struct DrawContext
{
    /// <summary>Takes the widget's own measure, y up from its pivot, to pixels of the window, y down.</summary>
    public Matrix3x2 Matrix { get; set; }

    /// <summary>Pixels of the window that may be drawn on.</summary>
    public SKRect Clip { get; set; }

    /// <summary>How much shows, 0 to 1.</summary>
    public float Alpha { get; set; }

    /// <summary>The surface behind.</summary>
    public Color Background { get; set; }

    /// <summary>Inside a control that can't be used now.</summary>
    public bool IsDisabled { get; set; }

    /// <summary>Nothing outside this part of the widget shows from here on.</summary>
    public void ClipTo(SKRect area, in Matrix3x2 toPixels) => Clip = SKRect.Intersect(Clip, WidgetItem.Map(area, toPixels));
}
