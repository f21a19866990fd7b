namespace Engine;

/// <summary>Mouse and first-finger input on widgets: hovering, clicking, dragging, scrolling.</summary>
sealed class PointerInput(WidgetHost host)
{
    /// <summary>Layout units that the pointer may move before a press on a list row becomes a scroll.</summary>
    const float DragThreshold = 12;

    readonly WidgetList list = new() { IsForPointer = true };
    Control? hovered;
    Control? pressed;
    ScrollView? scrolled;
    Vector2 pressedAt;
    Vector2 last, testedAt;

    /// <summary>Frames between hit tests under a resting pointer; each walks the whole widget tree.</summary>
    const int RestingInterval = 8;

    public bool IsOnWidget { get; private set; }

    public void Advance()
    {
        var devices = World.Current.Devices;
        if (host.IsNavigating && devices.Touches.Count == 0)
        {
            Hover(null);
            IsOnWidget = false;
            return;
        }
        var touch = devices.Touches.Count > 0 ? devices.Touches[0] : default(Touch?);
        var position = touch is { } finger ? finger.Position : devices.Pointer.Position;
        var isResting = touch is null && position == testedAt && devices.Pointer.Wheel == 0;
        if (isResting && World.Current.Clock.Frame % RestingInterval != 0)
            return;
        testedAt = position;
        var pixel = new Vector2(position.X, WidgetHost.WindowSize.Y - position.Y);
        list.Read(host.Layers, WidgetHost.WindowSize);
        var under = list.FindSolid(pixel);
        IsOnWidget = under;
        var control = under ? under.SceneObject.InParents<Control>() : null;
        if (control && !control.CanTakeInput)
            control = null;
        var isFingerLifted = devices.Active == ActiveDevice.Touch && touch is null;
        // A mouse that lies idle must not pick whatever opens under it while somebody uses the keys.
        Hover(isFingerLifted || host.IsNavigating ? null : control);
        if (devices.Pointer.Wheel != 0 && under && under.SceneObject.InParents<ScrollView>() is { } view)
            view.ScrollBy(new(0, -devices.Pointer.Wheel * ScrollView.WheelStep));
        if (touch is { } held)
            HandleTouch(held.Phase, control, under, pixel);
    }

    void HandleTouch(TouchPhase phase, Control? control, Widget? under, Vector2 pixel)
    {
        if (phase == TouchPhase.Began)
        {
            pressed = control;
            pressedAt = pixel;
            last = pixel;
            scrolled = null;
            if (!control || control.CanTakeFocus)
                host.Focus.Select(control);
            if (control)
            {
                control.ShowPress(true);
                control.OnPointerDown(ToControlSpace(control, pixel));
            }
            return;
        }
        if (phase != TouchPhase.Canceled)
            Drag(under, pixel);
        last = pixel;
        if (phase is not (TouchPhase.Ended or TouchPhase.Canceled))
            return;
        var released = pressed;
        pressed = null;
        scrolled = null;
        if (!released)
            return;
        released.ShowPress(false);
        if (released.CanTakeInput && phase == TouchPhase.Ended)
            released.OnPointerUp(released == control);
    }

    void Drag(Widget? under, Vector2 pixel)
    {
        var scale = host.Layers.Count > 0 ? host.Layers[0].ScaleIn(WidgetHost.WindowSize) : 1;
        if (scrolled)
        {
            scrolled.ScrollBy((last - pixel) / scale);
            return;
        }
        if (pressed && pressed.CanTakeInput)
            pressed.OnDrag(ToControlSpace(pressed, pixel));
        if (Vector2.Distance(pixel, pressedAt) < DragThreshold * scale || pressed && pressed.UsesDrag)
            return;
        var start = pressed ? pressed : under;
        scrolled = start ? start.SceneObject.InParents<ScrollView>() : null;
        if (!scrolled || !pressed)
            return;
        pressed.ShowPress(false);
        pressed = null;
    }

    void Hover(Control? control)
    {
        if (control == hovered)
            return;
        if (hovered)
            hovered.OnPointer(false);
        hovered = control;
        if (control)
            control.OnPointer(true);
    }

    /// <summary>A pixel in the control's own units, from its upper left corner.</summary>
    Vector2 ToControlSpace(Control control, Vector2 pixel)
    {
        foreach (ref readonly var item in list.Items)
            if (ReferenceEquals(item.Widget, control) && Matrix3x2.Invert(item.ToPixels, out var inverse))
                return Vector2.Transform(pixel, inverse);
        return default;
    }
}
