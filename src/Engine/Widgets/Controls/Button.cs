using SkiaSharp;

namespace Engine;

/// <summary>A clickable control. Its caption is a label on the same object.</summary>
public class Button : Control
{
    ButtonLook look;
    Color? fill;

    public ButtonLook Look { get => look; set => Set(ref look, value); }

    /// <summary>Overrides the color of the look, to mark a choice.</summary>
    public Color? Fill { get => fill; set => Set(ref fill, value); }

    /// <summary>The handler bound by the layout. <see cref="ClearListeners"/> keeps it.</summary>
    public Action? Action { get; set; }

    /// <summary>A pointer presses it as soon as it comes down, because the moment matters. Other buttons wait until it lets go.</summary>
    public bool ActsOnTouch { get; set; }

    /// <summary>It stands for a key and bears its command as a name. The next page has one of its own for the same command.</summary>
    public bool IsHint { get; set; }

    /// <summary>For listeners added and removed at run time.</summary>
    public event Action? Clicked;

    public void ClearListeners() => Clicked = null;

    public bool IsBound => Action is not null || Clicked is not null;

    public override void Press()
    {
        if (!IsInteractable)
            return;
        Raise(Action, "click");
        Raise(Clicked, "click");
    }

    internal override void OnPointerDown(Vector2 position)
    {
        if (ActsOnTouch)
            Press();
    }

    internal override void OnPointerUp(bool isInside)
    {
        if (!ActsOnTouch)
            base.OnPointerUp(isInside);
    }

    internal override bool IsOutlinedUnderPointer => look != ButtonLook.Invisible && base.IsOutlinedUnderPointer;

    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels)
    {
        if (!IsMarked)
            base.ModifyContext(ref context, area, toPixels);
        if (look == ButtonLook.Line && IsFocused)
            context.Background = Palette.MediumBlue;
        else if ((IsInteractable || fill is not null) && Surface is { A: > .5f } surface)
            context.Background = surface;
    }

    protected internal override void Paint(Painter painter, SKRect area)
    {
        if (IsMarked)
            painter.Fill(area, fill!.Value);
        switch (look)
        {
            case ButtonLook.Invisible:
                break;
            case ButtonLook.Line:
                PaintLine(painter, area);
                break;
            default:
                PaintBody(painter, area, Surface!.Value);
                break;
        }
    }

    void PaintLine(Painter painter, SKRect area)
    {
        var background = Color.Lerp(fill ?? Palette.MediumBlue.WithAlpha(0), Palette.MediumBlue, FocusWeight(painter));
        var pressed = PressWeight(painter);
        if (background.A > 0 || pressed > 0)
            painter.Fill(area, Color.Lerp(background, Palette.DarkBlue, pressed), 0);
        PaintOutline(painter, area);
    }

    /// <summary>The border under the pointer and the focus ring, both inside the row.</summary>
    internal void PaintOutline(Painter painter, SKRect area)
    {
        PaintHover(painter, area);
        PaintRing(painter, area, isInside: true);
    }

    /// <summary>A disabled button with a fill shows somebody else's choice, so it isn't grayed out.</summary>
    bool IsMarked => !IsInteractable && look != ButtonLook.Line && fill is not null;

    Color? Surface => fill ?? look switch
    {
        ButtonLook.Main => Palette.BrightBlue,
        ButtonLook.Danger => Palette.Danger,
        ButtonLook.Plain => Palette.MediumBlue,
        _ => null,
    };
}
