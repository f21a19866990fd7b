namespace Engine;

/// <summary>Tracks the one control that keys and controllers operate.</summary>
public sealed class Focus
{
    const int HistoryLength = 8;

    readonly WidgetHost host;
    readonly NeighbourFinder finder;
    readonly List<Control> former = [];
    Control? current;

    internal Focus(WidgetHost host)
    {
        this.host = host;
        finder = new(host);
    }

    /// <summary>Null when the control has been hidden, disabled or destroyed.</summary>
    public Control? Current => current && current.CanTakeInput ? current : null;

    /// <summary>When the focus came to its control or was last shown there, in real seconds.</summary>
    internal double SelectedAt { get; private set; }

    /// <summary>The player has moved the focus to its control or pressed that, so he knows where it is.</summary>
    internal bool WasChosenByPlayer { get; set; }

    /// <summary>It had the focus before, as when a dialog in front of it has been closed.</summary>
    internal bool HasReturned { get; private set; }

    public void Select(Control? control)
    {
        if (control && !control.CanTakeInput)
            control = null;
        var last = current;
        current = control;
        if (last != control)
        {
            SelectedAt = World.Current.Clock.RealTime;
            WasChosenByPlayer = false;
            HasReturned = control && former.Contains(control);
            if (last)
            {
                Remember(last);
                last.ShowRing(false);
                last.OnFocus(false);
            }
            if (control && Current == control) // a listener may have sent it elsewhere
                control.OnFocus(true);
        }
        if (!Current)
            return;
        if (current!.SceneObject.InParents<ScrollView>() is { } view)
            view.ScrollIntoView(current.Box);
        current.ShowRing(host.IsNavigating);
    }

    /// <summary>Makes keys and controllers start at a control. While neither is in use, it is remembered but not focused.</summary>
    public void StartAt(Control? control)
    {
        if (host.IsNavigating)
            Select(control);
        else if (control)
            Remember(control);
    }

    /// <summary>Selects the topmost control that can be reached.</summary>
    public void SelectFirst() => Select(finder.First());

    /// <summary>Shows where the focus is. If it is nowhere, it returns to where it was, or goes to the topmost control.</summary>
    internal void Show()
    {
        if (!Current)
            Select(FindStart());
        if (current)
            current.ShowRing(host.IsNavigating);
        SelectedAt = World.Current.Clock.RealTime;
        WasChosenByPlayer = HasReturned = false;
    }

    public void Clear() => Select(null);

    internal bool CanReach(Control control) => finder.CanReach(control);

    internal void Refresh()
    {
        // The focus only returns to windows that stayed open: a dialog always starts afresh.
        former.RemoveAll(static control => !control || !control.CanTakeInput);
        if (former.Count > HistoryLength)
            former.RemoveAt(0);
        if (Current)
            current!.ShowRing(host.IsNavigating);
        else if (current is not null) // gone or off since the last frame
            Select(host.IsNavigating ? FindPrevious() : null);
    }

    /// <summary>Drops the focus when something covers it, so that no key reaches a control behind a window.</summary>
    internal void ClearIfCovered()
    {
        if (current && !finder.CanReach(current))
            Select(null);
    }

    /// <param name="isRepeat">The direction has been held for a while. Only a new press gives a control the focus that none had.</param>
    internal void Step(Direction direction, bool isRepeat)
    {
        if (Current is not { } from)
            Begin(direction, isRepeat);
        else if (!from.OnNavigate(direction) && Neighbour(from, direction) is { } next)
            Select(next);
    }

    /// <returns>False in a window without text fields, where Tab may mean something else.</returns>
    internal bool StepThroughForm(bool isBack)
    {
        if (finder.FindInForm(Current, isBack ? -1 : 1) is not { } next)
            return false;
        Select(next);
        return true;
    }

    void Begin(Direction direction, bool isRepeat)
    {
        if (FindStart() is { } first)
        {
            if (!isRepeat)
                Select(first);
        }
        else if (finder.FrontList() is { } list && direction is Direction.Up or Direction.Down) // a page of text
            list.ScrollBy(new(0, direction == Direction.Up ? -ScrollView.WheelStep : ScrollView.WheelStep));
    }

    void Remember(Control control)
    {
        former.Remove(control);
        former.Add(control);
    }

    /// <summary>Where the focus goes when no control has it.</summary>
    Control? FindStart() => FindPrevious() is { } last ? last : finder.First();

    /// <summary>The most recently focused control that is still reachable.</summary>
    Control? FindPrevious() => former.FindLast(control => control.CanTakeFocus && finder.CanReach(control));

    Control? Neighbour(Control from, Direction direction)
    {
        // Hidden or disabled links are skipped.
        var next = from.NeighbourAt(direction);
        for (var steps = 0; next && !next.CanTakeInput && steps < 100; steps++)
            next = next.NeighbourAt(direction);
        if (next && next.CanTakeInput)
            return next;
        return from.FindsNeighbours ? finder.Find(from, direction) : null;
    }
}
