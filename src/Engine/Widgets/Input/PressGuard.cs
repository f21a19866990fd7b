namespace Engine;

/// <summary>
/// Keeps a press of a key or controller button from answering a window that has only just opened, because it was meant for what stood there
/// before. A click of the mouse goes where the player points; <see cref="DoubleClickGuard"/> looks after the second one of a double click.
/// </summary>
sealed class PressGuard(Focus focus)
{
    // Real seconds until a window takes presses: when a press opened it, and when it came by itself.
    const double TimeToSee = .5, TimeToRead = 1;

    Control? pressed;
    string? pressedText;
    double pressedAt = double.NegativeInfinity, steppedAt = double.NegativeInfinity, sceneShownAt = double.NegativeInfinity;

    static double Now => World.Current.Clock.RealTime;

    public void OnStep() => steppedAt = Now;

    public void OnSceneShown() => sceneShownAt = Now;

    /// <param name="taker">The control that takes the press. Null when none does.</param>
    public void OnPress(Control? taker)
    {
        pressedAt = Now;
        if (taker)
            (pressed, pressedText) = (taker, ListRow.TextOf(taker));
    }

    public bool TakesPress(Control control)
    {
        var isTap = Now < pressedAt + WidgetHost.DoublePressInterval;
        if (isTap && control == pressed && ListRow.TextOf(control) != pressedText)
            return false; // as of two men who have just swapped their lines
        if (control.TakesPressesAtOnce && !(isTap && focus.HasReturned))
            return true;
        var hasFocusJustCome = !focus.WasChosenByPlayer && Now < focus.SelectedAt + TimeToRead;
        return !(isTap && hasFocusJustCome) && !HasJustOpened(control.SceneObject);
    }

    /// <summary>Whether this is part of a window that nobody can have read yet.</summary>
    public bool HasJustOpened(SceneObject part)
    {
        for (var place = part.Transform; place; place = place.Parent)
            if (place.SceneObject.Get<Group>() is { SlidesIn: true, TakesPressesAtOnce: false } window && IsNew(window))
                return true;
        return false;
    }

    bool IsNew(Group window)
    {
        if (window.ShownAt <= sceneShownAt)
            return Now < sceneShownAt + TimeToRead;
        return steppedAt < window.ShownAt && Now < window.ShownAt + (window.WasOpenedByPress ? TimeToSee : TimeToRead);
    }
}
