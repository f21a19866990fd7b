using SkiaSharp;

namespace Engine;

/// <summary>An interactive widget: it can be pressed, focused and disabled.</summary>
public abstract class Control : Widget
{
    /// <summary>Seconds that a hover, press or focus transition takes.</summary>
    const float TransitionDuration = .08f;

    bool isInteractable = true;
    Tween hover, press, ring;

    protected Control() => BlocksPointer = true;

    /// <summary>When false, it is grayed out and takes no input.</summary>
    public bool IsInteractable { get => isInteractable; set => Set(ref isInteractable, value); }

    /// <summary>Explicit focus links. They take precedence over neighbours found by position.</summary>
    public Control? Up { get; set; }
    public Control? Down { get; set; }
    public Control? Left { get; set; }
    public Control? Right { get; set; }

    /// <summary>When false, the focus leaves only through the explicit links.</summary>
    public bool FindsNeighbours { get; set; } = true;

    /// <summary>When false, only the pointer operates it.</summary>
    public bool TakesFocus { get; set; } = true;

    /// <summary>
    /// Keys and controller buttons can press it as soon as its window opens, because it only leads on and Back leads out again.
    /// </summary>
    public bool TakesPressesAtOnce { get; set; }

    public bool IsFocused => SceneObject.World.System<WidgetHost>().Focus.Current == this;

    /// <summary>The player sees it marked: by the focus ring or by the border under the pointer.</summary>
    public bool IsOutlined => ring.Target > 0 || hover.Target > 0;

    /// <summary>Raised when the control gains or loses the focus.</summary>
    public event Action? Focused;
    public event Action? Unfocused;

    public event Action? PointerEntered;
    public event Action? PointerLeft;

    /// <summary>The control consumes drags, so a scroll view around it doesn't scroll.</summary>
    internal virtual bool UsesDrag => false;

    internal bool CanTakeInput => IsActiveAndEnabled && isInteractable;

    /// <summary>Whether navigation or the pointer may focus it; code can always select it.</summary>
    public bool CanTakeFocus => CanTakeInput && TakesFocus && SceneObject.InParents<ScreenLayer>() is { TakesFocus: true };

    /// <summary>Whether the mouse pointing at it outlines it, in a window where keys press controls.</summary>
    internal virtual bool IsOutlinedUnderPointer => CanTakeInput && SceneObject.InParents<ScreenLayer>() is { TakesFocus: true };

    internal Control? NeighbourAt(Direction direction) => direction switch
    {
        Direction.Up => Up,
        Direction.Down => Down,
        Direction.Left => Left,
        _ => Right,
    };

    /// <summary>Does what a click or the confirm button does.</summary>
    public virtual void Press() { }

    /// <summary>The pointer was pressed on it. Positions are measured from the upper left corner.</summary>
    internal virtual void OnPointerDown(Vector2 position) { }

    internal virtual void OnDrag(Vector2 position) { }

    /// <param name="isInside">The pointer still is over the control.</param>
    internal virtual void OnPointerUp(bool isInside)
    {
        if (isInside)
            Press();
    }

    /// <summary>A stick or arrow key step while it has the focus.</summary>
    /// <returns>True when the control consumed the step, so that the focus stays.</returns>
    internal virtual bool OnNavigate(Direction direction) => false;

    /// <summary>Keys and text while it has the focus.</summary>
    internal virtual void OnKeys(InputDevices devices) { }

    internal virtual void OnFocus(bool hasFocus) => Raise(hasFocus ? Focused : Unfocused, "focus");

    internal void OnPointer(bool isOver)
    {
        ShowHover(isOver);
        Raise(isOver ? PointerEntered : PointerLeft, "pointer");
    }

    /// <summary>Changes only the appearance.</summary>
    public void ShowHover(bool on) => Transition(ref hover, on);

    public void ShowPress(bool on) => Transition(ref press, on);

    public void ShowRing(bool on) => Transition(ref ring, on);

    /// <summary>Raises an event; a listener that throws is logged and does not stop the others.</summary>
    protected void Raise(Action? listeners, string about) => listeners.Raise(this, about);

    protected internal override SKRect PaintBounds(SKRect area) => SKRect.Inflate(area, 8, 8);

    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels) =>
        context.IsDisabled |= !isInteractable;

    /// <summary>Fill and border in the control's present state.</summary>
    protected void PaintBody(Painter painter, SKRect area, Color fill)
    {
        if (!isInteractable)
        {
            painter.Border(area, Palette.Line);
            return;
        }
        painter.Fill(area, Darkened(painter, fill));
        if (fill == Palette.MediumBlue)
            painter.Border(area, Palette.Line);
        PaintHover(painter, area);
        PaintRing(painter, area);
    }

    protected float HoverWeight(Painter painter) => hover.At(painter.Now);

    protected float PressWeight(Painter painter) => press.At(painter.Now);

    protected float FocusWeight(Painter painter) => ring.At(painter.Now);

    protected Color Darkened(Painter painter, Color fill) =>
        Color.Lerp(fill, Color.Black.WithAlpha(fill.A), .4f * PressWeight(painter));

    protected void PaintHover(Painter painter, SKRect area)
    {
        if (HoverWeight(painter) * (1 - PressWeight(painter)) is > 0 and var fraction)
            painter.Border(area, Color.White.WithAlpha(fraction), 2);
    }

    /// <summary>The focus ring. It is drawn outside the control so that it shows on any fill; on list rows, inside.</summary>
    protected void PaintRing(Painter painter, SKRect area, bool isInside = false)
    {
        var fraction = FocusWeight(painter);
        if (fraction == 0)
            return;
        if (isInside)
            painter.Border(area, Palette.Yellow.WithAlpha(fraction), 3);
        else
            painter.Border(SKRect.Inflate(area, 5, 5), Palette.Yellow.WithAlpha(fraction), 3, Measures.Radius + 4);
    }

    void Transition(ref Tween state, bool on)
    {
        if (state.Target == (on ? 1 : 0))
            return;
        state.To(on ? 1 : 0, TransitionDuration, SceneObject.World.Clock.RealTime);
        RedrawFor(TransitionDuration);
    }
}
