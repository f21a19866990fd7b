namespace Engine;

/// <summary>
/// Lets the rest of a double or triple click, or tap, reach only what was already in that place at the first press: it was meant for that.
/// </summary>
sealed class DoubleClickGuard(WidgetHost host)
{
    /// <summary>Layout units that a mouse may slip between the two clicks. Two taps can lie anywhere.</summary>
    const float ClickReach = 12;

    /// <summary>The interface as it was at the first press, before that had any effect.</summary>
    readonly WidgetList before = new() { IsForPointer = true };

    /// <summary>The texts of its list rows.</summary>
    readonly Dictionary<Control, string> rows = [];

    readonly PressSeries series = new();
    Vector2 pressedPixel;

    /// <summary>The last click or tap was meant for something that has gone.</summary>
    public bool IsSpent { get; private set; }

    /// <param name="control">What lies under the pointer now.</param>
    public bool TakesPress(Control? control, Vector2 pixel, bool isTap)
    {
        var isRepeat = series.IsRunning && (isTap || IsSamePlace(pixel));
        IsSpent = isRepeat && WasForAnother(control, pixel);
        if (IsSpent)
        {
            series.Repeat();
            return false;
        }
        series.Start();
        pressedPixel = pixel;
        Remember();
        return true;
    }

    bool IsSamePlace(Vector2 pixel) =>
        Vector2.Distance(pixel, pressedPixel) <= ClickReach * host.Layers[0].ScaleIn(WidgetHost.WindowSize);

    /// <summary>Every press of a button over the field counts, unless the first one was for a window.</summary>
    bool WasForAnother(Control? control, Vector2 pixel)
    {
        var widget = before.FindSolid(pixel);
        var former = widget ? widget.SceneObject.InParents<Control>() : null;
        if (control && !IsInWindow(control) && !(former && IsInWindow(former)))
            return false;
        if (former != control)
            return !(former is Button { IsHint: true } && control is Button { IsHint: true } && former.Name == control.Name);
        return control && rows.TryGetValue(control, out var text) && text != ListRow.TextOf(control);
    }

    void Remember()
    {
        before.Read(host.Layers, WidgetHost.WindowSize);
        rows.Clear();
        foreach (ref readonly var item in before.Items)
            if (item.Widget is Control control && ListRow.TextOf(control) is { } text)
                rows[control] = text;
    }

    static bool IsInWindow(Control control)
    {
        if (control.SceneObject.InParents<ScreenLayer>() is { TakesFocus: true })
            return true;
        for (var place = control.Transform; place; place = place.Parent)
            if (place.SceneObject.Get<Group>() is { SlidesIn: true })
                return true;
        return false;
    }
}
