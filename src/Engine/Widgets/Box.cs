namespace Engine;

/// <summary>
/// The rectangle of a widget. The local position leads from the parent's pivot to its own, x right, y up. Anchors are the
/// points of the parent to which the corners keep their distance when the parent is resized.
/// </summary>
public sealed class Box : Transform
{
    Vector2 size = new(100);
    Vector2 pivot = new(.5f);

    public Vector2 Size
    {
        get => size;
        set
        {
            if (size == value)
                return;
            var former = size;
            size = value;
            foreach (var child in ChildSpan)
                if (child is Box box)
                    box.Follow(former);
        }
    }

    public float Width { get => size.X; set => Size = size with { X = value }; }

    public float Height { get => size.Y; set => Size = size with { Y = value }; }

    /// <summary>
    /// The origin for resizing, rotation and scale: 0 to 1 from the lower left.
    /// Moving it leaves the rectangle where it is.
    /// </summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            var step = (value - pivot) * size;
            pivot = value;
            Position2D += step;
            foreach (var child in Children)
                child.LocalPosition -= new Vector3(step, 0);
        }
    }

    /// <summary>
    /// How far it moved in the last logic frame to stay with something in the 3D scene. The move is interpolated like the scene's.
    /// </summary>
    public Vector2 FrameDisplacement { get; set; }

    /// <summary>0 to 1 of the parent's size, from its lower left corner. Set both before the position.</summary>
    public Vector2 AnchorMin { get; set; } = new(.5f);

    public Vector2 AnchorMax { get; set; } = new(.5f);

    /// <summary>Offset from the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => Position2D - AnchorAt(pivot);
        set => Position2D = AnchorAt(pivot) + value;
    }

    /// <summary>Offset from the lower anchor to the lower left corner. Moving one corner leaves the other.</summary>
    public Vector2 OffsetMin
    {
        get => Corner - AnchorAt(Vector2.Zero);
        set => Span(AnchorAt(Vector2.Zero) + value, Corner + size);
    }

    /// <summary>Offset from the upper anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => Corner + size - AnchorAt(Vector2.One);
        set => Span(Corner, AnchorAt(Vector2.One) + value);
    }

    /// <summary>Sets the rectangle, measured from the parent's upper left corner with y down, and anchors it there.</summary>
    public void SetRect(float x, float y, float width, float height)
    {
        AnchorMin = AnchorMax = new(0, 1);
        Size = new(width, height);
        Corner = AnchorAt(Vector2.Zero) + new Vector2(x, -y - height);
    }

    /// <summary>Fills the parent and grows with it.</summary>
    public void Fill()
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        Span(AnchorAt(Vector2.Zero), AnchorAt(Vector2.One));
    }

    internal override SceneObject CloneObject(string name, Transform? parent)
    {
        var twin = CloneObject<Box>(name, parent);
        var box = (Box)twin.Transform;
        box.size = size;
        box.pivot = pivot;
        box.AnchorMin = AnchorMin;
        box.AnchorMax = AnchorMax;
        return twin;
    }

    Vector2 Position2D
    {
        get => new(LocalPosition.X, LocalPosition.Y);
        set => LocalPosition = new(value, LocalPosition.Z);
    }

    /// <summary>Lower left corner in the parent's space.</summary>
    Vector2 Corner { get => Position2D - pivot * size; set => Position2D = value + pivot * size; }

    Vector2 AnchorAt(Vector2 fraction) => AnchorAt(fraction, Parent is Box parent ? parent.size : default);

    Vector2 AnchorAt(Vector2 fraction, Vector2 parentSize) =>
        (AnchorMin + (AnchorMax - AnchorMin) * fraction - (Parent is Box parent ? parent.pivot : default)) * parentSize;

    void Span(Vector2 lowerLeft, Vector2 upperRight)
    {
        Size = upperRight - lowerLeft;
        Corner = lowerLeft;
    }

    void Follow(Vector2 formerParentSize)
    {
        var lowerLeft = Corner - AnchorAt(Vector2.Zero, formerParentSize);
        var upperRight = Corner + size - AnchorAt(Vector2.One, formerParentSize);
        Span(AnchorAt(Vector2.Zero) + lowerLeft, AnchorAt(Vector2.One) + upperRight);
    }
}
