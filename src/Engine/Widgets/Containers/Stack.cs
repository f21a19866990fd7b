namespace Engine;

/// <summary>Arranges its children in a row or a column, keeping their sizes. Hidden ones take no space.</summary>
public class Stack : InvisibleWidget
{
    public bool IsRow { get; set; }

    public float Gap { get; set; }

    public float Padding { get; set; }

    /// <summary>Alignment along the stack's axis when space is left over.</summary>
    public Align Align { get; set; }

    /// <summary>Children get the stack's full width, or height in a row.</summary>
    public bool Stretches { get; set; }

    /// <summary>The stack grows and shrinks with its children.</summary>
    public bool FitsContent { get; set; }

    /// <summary>Lays out the children now. This happens automatically before drawing and hit testing.</summary>
    public virtual void Arrange()
    {
        var children = Transform.Children;
        var total = 2 * Padding - Gap;
        var growing = 0f;
        for (var i = 0; i < children.Count; i++)
        {
            if (!IsArranged(children[i], out var box, out var item))
                continue;
            if (box.SceneObject.Get<Stack>() is { FitsContent: true } inner)
                inner.Arrange();
            total += Length(box) + Gap;
            growing += item ? item.Grow : 0;
        }
        if (FitsContent)
            Box.Size = IsRow ? Box.Size with { X = MathF.Max(0, total) } : Box.Size with { Y = MathF.Max(0, total) };
        var free = MathF.Max(0, (IsRow ? Box.Width : Box.Height) - total);
        var at = Padding + (growing > 0 ? 0 : Align switch { Align.Left => 0, Align.Center => free / 2, _ => free });
        for (var i = 0; i < children.Count; i++)
        {
            if (!IsArranged(children[i], out var box, out var item))
                continue;
            var length = Length(box) + (item && growing > 0 ? free * item.Grow / growing : 0);
            SetRect(box, at, length);
            at += length + Gap;
        }
    }

    protected internal override void BeforeDrawing() => Arrange();

    float Length(Box box) => IsRow ? box.Width : box.Height;

    void SetRect(Box box, float at, float length)
    {
        var across = IsRow ? Box.Height : Box.Width;
        var own = Stretches ? across - 2 * Padding : IsRow ? box.Height : box.Width;
        var lateral = Stretches ? Padding : IsRow ? (across - own) / 2 : Padding;
        if (IsRow)
            box.SetRect(at, lateral, length, own);
        else
            box.SetRect(lateral, at, own, length);
    }

    static bool IsArranged(Transform child, out Box box, out StackItem? item)
    {
        box = (child as Box)!;
        item = child.SceneObject.Get<StackItem>();
        return child is Box && child.SceneObject.ActiveSelf && !(item && item.IsIgnored);
    }
}
