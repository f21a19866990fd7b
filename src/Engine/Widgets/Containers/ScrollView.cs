using SkiaSharp;

namespace Engine;

/// <summary>A clipped viewport onto larger content.</summary>
public sealed class ScrollView : Widget
{
    /// <summary>Layout units for each line of the wheel.</summary>
    public const float WheelStep = Measures.RowHeight;

    Box? content;

    public ScrollView() => BlocksPointer = true;

    /// <summary>What is scrolled; the first child when none is set.</summary>
    public Box Content
    {
        get
        {
            if (!content)
                content = (Box)Transform.Children[0];
            return content;
        }
        set => content = value;
    }

    /// <summary>The drawn offset snaps to multiples of this, so that only whole rows show. 0 for smooth scrolling.</summary>
    public float LineHeight { get; set; }

    /// <summary>Layout units that are scrolled past at the left and the top.</summary>
    public Vector2 Offset
    {
        get
        {
            var position = Content.LocalPosition;
            var corner = new Vector2(position.X, position.Y) + (new Vector2(0, 1) - Content.Pivot) * Content.Size;
            var own = (new Vector2(0, 1) - Box.Pivot) * Box.Size;
            return new(own.X - corner.X, corner.Y - own.Y);
        }
        set
        {
            var distance = Vector2.Clamp(value, Vector2.Zero, Overflow) - Offset;
            if (distance != Vector2.Zero)
                Content.LocalPosition += new Vector3(-distance.X, distance.Y, 0);
        }
    }

    /// <summary>0 at the left and the top, 1 at the far ends.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(Overflow.X > 0 ? Offset.X / Overflow.X : 0, Overflow.Y > 0 ? Offset.Y / Overflow.Y : 0);
        set
        {
            ArrangeContent();
            Offset = value * Overflow;
        }
    }

    /// <summary>Visible fraction of the content, 0 to 1.</summary>
    public Vector2 VisibleFraction => Vector2.Min(Vector2.One, Box.Size / Vector2.Max(Content.Size, Vector2.One));

    public void ScrollBy(Vector2 distance) => Offset += distance;

    /// <summary>Scrolls the least distance that makes a descendant fully visible.</summary>
    public void ScrollIntoView(Box inside)
    {
        ArrangeContent();
        var upper = Content.ToLocal(inside.ToWorld(new((0 - inside.Pivot.X) * inside.Width, (1 - inside.Pivot.Y) * inside.Height, 0)));
        var start = new Vector2(upper.X + Content.Pivot.X * Content.Width, (1 - Content.Pivot.Y) * Content.Height - upper.Y);
        var end = start + inside.Size;

        // Along an axis on which it is larger than the view, any offset that keeps the view inside it will do.
        var endAligned = end - Box.Size;
        Offset = Vector2.Clamp(Offset, Vector2.Min(start, endAligned), Vector2.Max(start, endAligned));
    }

    protected internal override void Paint(Painter painter, SKRect area) { }

    /// <summary>Clamps the offset in case the content has shrunk.</summary>
    protected internal override void BeforeDrawing()
    {
        ArrangeContent();
        ScrollBy(Vector2.Zero);
    }

    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels)
    {
        context.ClipTo(area, toPixels);
        if (LineHeight > 0)
            context.Matrix = Matrix3x2.CreateTranslation(0, MathF.Round(Offset.Y / LineHeight) * LineHeight - Offset.Y) * context.Matrix;
    }

    /// <summary>Lays out rows that were added or hidden in this frame.</summary>
    void ArrangeContent()
    {
        if (Content.SceneObject.Get<Stack>() is { } lines)
            lines.Arrange();
    }

    Vector2 Overflow => Vector2.Max(Vector2.Zero, Content.Size - Box.Size);
}
