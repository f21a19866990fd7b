namespace Engine;

/// <summary>Mouse and finger input on widgets: hovering, clicking, dragging, scrolling.</summary>
sealed class PointerInput(WidgetHost host)
{
    /// <summary>Layout units that the pointer may move before a press on a list row becomes a scroll.</summary>
    const float DragThreshold = 12;

    readonly WidgetList list = new() { IsForPointer = true };
    long? followedFinger;
    Control? pressed;
    ScrollView? scrolled;
    Vector2 pressedAt;
    Vector2 last, testedAt;

    /// <summary>Frames between hit tests under a resting pointer; each walks the whole widget tree.</summary>
    const int RestingInterval = 8;

    public bool IsOnWidget { get; private set; }

    public DoubleClickGuard DoubleClicks { get; } = new(host);

    /// <summary>The control that the mouse points at. Null while another device is in use.</summary>
    public Control? Hovered { get; private set; }

    public void Advance()
    {
        var devices = World.Current.Devices;
        if (host.IsNavigating && devices.Touches.Count == 0)
        {
            Hover(null);
            IsOnWidget = false;
            return;
        }
        var isResting = devices.Touches.Count == 0 && devices.Pointer.Position == testedAt && devices.Pointer.Wheel == 0;
        if (isResting && World.Current.Clock.Frame % RestingInterval != 0)
            return;
        list.Read(host.Layers, WidgetHost.WindowSize);
        var touch = FollowFinger(devices.Touches);
        testedAt = touch is { } finger ? finger.Position : devices.Pointer.Position;
        var under = FindSolid(testedAt);
        IsOnWidget = under || pressed; // a held slider follows the pointer beyond its edge
        var control = ControlOf(under);
        var isFingerLifted = devices.Active == ActiveDevice.Touch && touch is null;
        // A mouse that lies idle must not pick whatever opens under it while somebody uses the keys.
        Hover(isFingerLifted || host.IsNavigating ? null : control);
        if (devices.Pointer.Wheel != 0 && under && under.SceneObject.InParents<ScrollView>() is { } view)
            view.ScrollBy(new(0, -devices.Pointer.Wheel * ScrollView.WheelStep));
        if (touch is { } held)
            HandleTouch(held.Phase, control, under, ToPixel(testedAt));
    }

    /// <param name="position">Pixels from the lower left corner.</param>
    public Widget? FindSolid(Vector2 position) => list.FindSolid(ToPixel(position));

    static Vector2 ToPixel(Vector2 position) => new(position.X, WidgetHost.WindowSize.Y - position.Y);

    Control? ControlOf(Widget? widget)
    {
        var control = widget ? widget.SceneObject.InParents<Control>() : null;
        return control && control.CanTakeInput && host.ObeysPointerOn(control) ? control : null;
    }

    /// <summary>
    /// One finger works the widgets. While it holds none, such as on the stick, the next that lands on a control takes over.
    /// </summary>
    Touch? FollowFinger(IReadOnlyList<Touch> touches)
    {
        Touch? followed = null;
        for (var i = 0; i < touches.Count; i++)
            if (touches[i].Finger == followedFinger)
                followed = touches[i];
        if (followed is not null && (pressed || scrolled))
            return followed;
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i].Phase != TouchPhase.Began)
                continue;
            followed ??= touches[i];
            if (!ControlOf(FindSolid(touches[i].Position)))
                continue;
            followed = touches[i];
            break;
        }
        followedFinger = followed?.Finger;
        return followed;
    }

    void HandleTouch(TouchPhase phase, Control? control, Widget? under, Vector2 pixel)
    {
        if (phase == TouchPhase.Began)
        {
            var isTaken = DoubleClicks.TakesPress(control, pixel, isTap: World.Current.Devices.Active == ActiveDevice.Touch);
            if (!isTaken)
                control = null;
            pressed = control;
            pressedAt = pixel;
            last = pixel;
            scrolled = null;
            if (isTaken && (!control || !IsInList(control)))
                Choose(control);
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
        if (!released.CanTakeInput || phase != TouchPhase.Ended)
            return;
        // A part of it may have appeared under the finger.
        var isInside = control == released || control && control.Transform.IsDescendantOf(released.Transform);
        if (isInside && IsInList(released))
            Choose(released);
        released.OnPointerUp(isInside);
    }

    /// <summary>Whoever comes down there may only want to scroll.</summary>
    static bool IsInList(Control control) => !control.UsesDrag && control.SceneObject.InParents<ScrollView>();

    void Choose(Control? control)
    {
        if (!host.ObeysKeyboard || control && !control.CanTakeFocus)
            return;
        host.Focus.Select(control);
        host.Focus.WasChosenByPlayer = true;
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
        if (control == Hovered)
            return;
        if (Hovered)
            Hovered.OnPointer(false);
        Hovered = control;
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
