using SkiaSharp;

namespace Engine;

/// <summary>The visible widgets of a window, from back to front. Those outside the window or their clip are culled.</summary>
sealed class WidgetList
{
    readonly List<WidgetItem> items = [];
    float blend = 1;

    /// <summary>Also lists widgets that are clipped or outside the window.</summary>
    public bool IncludesClipped { get; init; }

    /// <summary>Lists only what the pointer can hit, which spares laying out the texts.</summary>
    public bool IsForPointer { get; init; }

    public ReadOnlySpan<WidgetItem> Items => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(items);

    /// <param name="blend">Interpolation factor between the last two logic frames, 0 to 1.</param>
    public void Read(IReadOnlyList<ScreenLayer> layers, Vector2 windowSize, float blend = 1)
    {
        this.blend = blend;
        items.Clear();
        for (var i = 0; i < layers.Count; i++)
            Add(layers[i].Box, layers[i].ToPixels(windowSize), windowSize);
    }

    /// <summary>Reads one tree alone, which fills the picture.</summary>
    public void Read(Box root, Vector2 pictureSize)
    {
        items.Clear();
        var scale = pictureSize / root.Size;
        Add(root, new(scale.X, 0, 0, -scale.Y, root.Pivot.X * pictureSize.X, (1 - root.Pivot.Y) * pictureSize.Y), pictureSize);
    }

    /// <summary>The frontmost widget at a pixel that blocks the pointer; null when the pointer reaches the game.</summary>
    public Widget? FindSolid(Vector2 pixel)
    {
        for (var i = items.Count - 1; i >= 0; i--)
            if (items[i].Widget.BlocksPointer && items[i].Contains(pixel))
                return items[i].Widget;
        return null;
    }

    void Add(Box root, Matrix3x2 toPixels, Vector2 size) =>
        VisitObject(root,
            new() { Matrix = toPixels, Clip = SKRect.Create(size.X, size.Y), Alpha = 1, Background = Palette.DarkBlue });

    void VisitChild(Transform transform, DrawContext context)
    {
        if (!transform.SceneObject.IsActive)
            return;
        var position = transform.LocalPosition;
        if (transform is Box box)
            position -= new Vector3(box.FrameDisplacement * (1 - blend), 0);
        var scale = transform.LocalScale;
        var rotation = transform.LocalRotation;
        if (rotation.IsIdentity)
        {
            context.Matrix = new Matrix3x2(scale.X, 0, 0, scale.Y, position.X, position.Y) * context.Matrix;
        }
        else
        {
            // A rotation about x or y is projected orthographically, as for a spinning coin.
            var right = Vector3.Transform(Vector3.UnitX, rotation) * scale.X;
            var up = Vector3.Transform(Vector3.UnitY, rotation) * scale.Y;
            context.Matrix = new Matrix3x2(right.X, right.Y, up.X, up.Y, position.X, position.Y) * context.Matrix;
        }
        VisitObject(transform, context);
    }

    void VisitObject(Transform transform, DrawContext context)
    {
        var box = transform as Box;
        var size = box ? box.Size : Vector2.Zero;
        var pivot = box ? box.Pivot : Vector2.Zero;
        if (transform.SceneObject.Get<Group>() is { IsActiveAndEnabled: true } group)
            group.Apply(ref context); // first, because it also holds for the widgets that were added before it
        var toPixels = new Matrix3x2(1, 0, 0, -1, -pivot.X * size.X, (1 - pivot.Y) * size.Y) * context.Matrix;
        var area = SKRect.Create(size.X, size.Y);
        var components = transform.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Widget { IsActiveAndEnabled: true } widget)
                Visit(widget, ref context, toPixels, area);
        var children = transform.Children;
        for (var i = 0; i < children.Count; i++)
            VisitChild(children[i], context);
    }

    void Visit(Widget widget, ref DrawContext context, in Matrix3x2 toPixels, SKRect area)
    {
        try
        {
            widget.BeforeDrawing();
            if (!IsForPointer || widget.BlocksPointer || widget is Control)
                AddItem(widget, context, toPixels, area);
            widget.ModifyContext(ref context, area, toPixels);
        }
        catch (Exception fault)
        {
            Log.Fault($"{widget} can't be placed", fault);
        }
    }

    void AddItem(Widget widget, in DrawContext context, in Matrix3x2 toPixels, SKRect area)
    {
        var bounds = SKRect.Intersect(WidgetItem.Map(widget.PaintBounds(area), toPixels), context.Clip);
        if (bounds is { Width: > 0, Height: > 0 } && context.Alpha > 0 || IncludesClipped)
            items.Add(new(widget, context, toPixels, bounds));
    }
}
