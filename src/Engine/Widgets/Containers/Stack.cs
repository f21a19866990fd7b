namespace Engine;

/// <summary>Arranges its children in a row or a column, keeping their sizes. Hidden ones take no space.</summary>
public class Stack : InvisibleWidget
{
    public bool IsRow { get; set; }

    public float Gap { get; set; }

    public float Padding { get; set; }

    /// <summary>Alignment along the stack's axis when space is left over.</summary>
    public Align Align { get; set; }

    /// <summary>The stack grows and shrinks with its children.</summary>
    public bool FitsContent { get; set; }

    /// <summary>Lays out the children now. This happens automatically before drawing and hit testing.</summary>
    public virtual void Arrange()
    {
        var children = Transform.Children;
        var total = 2 * Padding - Gap;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is not Box { SceneObject.ActiveSelf: true } box)
                continue;
            if (box.SceneObject.Get<Stack>() is { FitsContent: true } inner)
                inner.Arrange();
            total += Length(box) + Gap;
        }
        if (FitsContent)
            Box.Size = IsRow ? Box.Size with { X = MathF.Max(0, total) } : Box.Size with { Y = MathF.Max(0, total) };
        var free = MathF.Max(0, (IsRow ? Box.Width : Box.Height) - total);
        var at = Padding + Align switch { Align.Left => 0, Align.Center => free / 2, _ => free };
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is not Box { SceneObject.ActiveSelf: true } box)
                continue;
            if (IsRow)
                box.SetRect(at, (Box.Height - box.Height) / 2, box.Width, box.Height);
            else
                box.SetRect(Padding, at, box.Width, box.Height);
            at += Length(box) + Gap;
        }
    }

    protected internal override void BeforeDrawing() => Arrange();

    float Length(Box box) => IsRow ? box.Width : box.Height;
}
