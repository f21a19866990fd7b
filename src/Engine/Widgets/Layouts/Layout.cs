using SkiaSharp;

namespace Engine;

/// <summary>
/// Builds windows: each call adds one widget to a box and returns it, to be kept in a field of the window. Positions are measured
/// from the upper left corner of the box in layout units; texts are placed by the center of their line.
/// </summary>
public sealed partial class Layout(Box box)
{
    public Box Box => box;

    public SceneObject SceneObject => box.SceneObject;

    public float Width => box.Width;

    public float Height => box.Height;

    /// <summary>A new layer of the screen; higher orders lie in front.</summary>
    /// <param name="takesFocus">See <see cref="ScreenLayer.TakesFocus"/>.</param>
    public static Layout Screen(string name, int order = 0, bool takesFocus = true)
    {
        var root = SceneObject.With<Box>(name);
        ((Box)root.Transform).Size = new(Measures.Width, Measures.Height);
        var layer = root.Add<ScreenLayer>();
        layer.Order = order;
        layer.TakesFocus = takesFocus;
        return new((Box)root.Transform);
    }

    /// <summary>A section of a screen that keeps its distance from the window's top or bottom edge, whatever the window's shape.</summary>
    public Layout Docked(bool atTop)
    {
        var section = Area(0, 0, Width, Height, atTop ? "top" : "bottom");
        section.Add<EdgeDock>().AtTop = atTop;
        return section;
    }

    /// <summary>An empty box to build in.</summary>
    public Layout Area(float x, float y, float width, float height, string name = "area")
    {
        var child = (Box)SceneObject.With<Box>(name, box).Transform;
        child.SetRect(x, y, width, height);
        return new(child);
    }

    public Label Text(float x, float centerY, float width, string text, TextStyle? style = null, Align align = Align.Left,
        Color? color = null)
    {
        style ??= TextStyle.Body;
        var label = Area(x, centerY - style.LineHeight / 2, width, style.LineHeight, NameOr(text, "text")).Add<Label>();
        label.Text = text;
        label.Style = style;
        label.Align = align;
        label.Color = color ?? Color.White;
        return label;
    }

    /// <summary>Word-wrapped text, aligned to the top of its box.</summary>
    public Label Paragraph(float x, float y, float width, float height, string text, TextStyle? style = null, Color? color = null)
    {
        var label = Area(x, y, width, height, NameOr(text, "text")).Add<Label>();
        label.Text = text;
        label.Style = style ?? TextStyle.Body;
        label.IsParagraph = true;
        label.Color = color ?? Color.White;
        return label;
    }

    /// <summary>A plain surface.</summary>
    public Image Fill(float x, float y, float width, float height, Color color, float radius = 0)
    {
        var image = Area(x, y, width, height, "surface").Add<Image>();
        image.Color = color;
        image.Radius = radius;
        return image;
    }

    /// <summary>The broadcast plate with slanted left and right edges.</summary>
    public Image Slant(float x, float y, float width, float height, Color color, bool left = true, bool right = true)
    {
        var image = Fill(x, y, width, height, color);
        image.LeansLeft = left;
        image.LeansRight = right;
        return image;
    }

    public Image Picture(float x, float y, float width, float height, Sprite? sprite = null)
    {
        var image = Area(x, y, width, height, "picture").Add<Image>();
        image.Sprite = sprite;
        return image;
    }

    public Sketch Sketch(float x, float y, float width, float height, Action<Painter, SKRect> drawing, string name = "drawing")
    {
        var sketch = Area(x, y, width, height, name).Add<Sketch>();
        sketch.Drawing = drawing;
        return sketch;
    }

    public T Add<T>() where T : Component, new() => SceneObject.Add<T>();

    static string NameOr(string text, string otherwise) => text.Length > 0 ? text : otherwise;
}
