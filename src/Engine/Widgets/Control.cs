using SkiaSharp;

namespace Engine;

/// <summary>A widget that people work with: it can be pressed, focused and switched off.</summary>
public abstract class Control : Widget
{
    /// <summary>Seconds until a change of state is fully seen.</summary>
    const float TransitionDuration = .08f;

    bool isInteractable = true;
    Tween hover, press, ring;

    protected Control() => BlocksPointer = true;

    /// <summary>Off, it is shown in gray and takes no input.</summary>
    public bool IsInteractable { get => isInteractable; set => Set(ref isInteractable, value); }

    /// <summary>Where the focus goes from here. Set ones come before those that are found by place.</summary>
    public Control? Up { get; set; }
    public Control? Down { get; set; }
    public Control? Left { get; set; }
    public Control? Right { get; set; }

    /// <summary>Off, the focus leaves only to the neighbours set here.</summary>
    public bool FindsNeighbours { get; set; } = true;

    /// <summary>Off, only the pointer works it.</summary>
    public bool TakesFocus { get; set; } = true;

    public bool IsFocused => SceneObject.World.System<WidgetHost>().Focus.Current == this;

    /// <summary>The focus came here, or went.</summary>
    public event Action? Focused;
    public event Action? Unfocused;

    public event Action? PointerEntered;
    public event Action? PointerLeft;

    /// <summary>Dragging works the control itself, so a list below it doesn't scroll.</summary>
    internal virtual bool UsesDrag => false;

    internal bool CanTakeInput => IsActiveAndEnabled && isInteractable;

    /// <summary>The focus can come here without being sent by code.</summary>
    internal bool CanTakeFocus => CanTakeInput && TakesFocus && SceneObject.InParents<ScreenLayer>() is { TakesFocus: true };

    internal Control? NeighbourAt(Direction direction) => direction switch
    {
        Direction.Up => Up,
        Direction.Down => Down,
        Direction.Left => Left,
        _ => Right,
    };

    /// <summary>Does what a click or the confirm button does.</summary>
    public virtual void Press() { }

    /// <summary>The pointer went down on it. Places count from the upper left corner.</summary>
    internal virtual void OnPointerDown(Vector2 position) { }

    internal virtual void OnDrag(Vector2 position) { }

    /// <param name="isInside">The pointer still is over the control.</param>
    internal virtual void OnPointerUp(bool isInside)
    {
        if (isInside)
            Press();
    }

    /// <summary>A step of the stick or an arrow key while it has the focus.</summary>
    /// <returns>True when the control has used it, so that the focus stays.</returns>
    internal virtual bool OnNavigate(Direction direction) => false;

    /// <summary>Keys and text while it has the focus.</summary>
    internal virtual void OnKeys(InputDevices devices) { }

    internal virtual void OnFocus(bool hasFocus) => Tell(hasFocus ? Focused : Unfocused, "focus");

    internal void OnPointer(bool isOver)
    {
        ShowHover(isOver);
        Tell(isOver ? PointerEntered : PointerLeft, "pointer");
    }

    /// <summary>Only the look: as if the pointer were over it.</summary>
    public void ShowHover(bool on) => Transition(ref hover, on);

    public void ShowPress(bool on) => Transition(ref press, on);

    public void ShowRing(bool on) => Transition(ref ring, on);

    /// <summary>Calls every listener; one that fails is logged and stops neither the others nor the game.</summary>
    protected void Tell(Action? listeners, string about) => listeners.Tell(this, about);

    protected internal override SKRect PaintBounds(SKRect area) => SKRect.Inflate(area, 8, 8);

    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels) => context.IsDisabled |= !isInteractable;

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

    protected Color Darkened(Painter painter, Color fill) => Color.Mix(fill, Color.Black.WithAlpha(fill.A), .4f * PressWeight(painter));

    protected void PaintHover(Painter painter, SKRect area)
    {
        if (HoverWeight(painter) * (1 - PressWeight(painter)) is > 0 and var fraction)
            painter.Border(area, Color.White.WithAlpha(fraction), 2);
    }

    /// <summary>The one sign of the focus. It stands off the control, so it shows on every fill; on lines of a list it lies inside.</summary>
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
