namespace Engine;

/// <summary>The one control that keys and controllers work on.</summary>
public sealed class Focus
{
    readonly WidgetHost host;
    readonly NeighbourFinder finder;
    Control? current;

    internal Focus(WidgetHost host) => (this.host, finder) = (host, new(host));

    /// <summary>None when the control was hidden, switched off or destroyed meanwhile.</summary>
    public Control? Current => current && current.CanTakeInput ? current : null;

    public void Select(Control? control)
    {
        if (control && !control.CanTakeInput)
            control = null;
        if (control != current)
        {
            var former = current;
            current = control;
            if (former)
            {
                former.ShowRing(false);
                former.OnFocus(false);
            }
            if (control)
                control.OnFocus(true);
        }
        if (control && control.SceneObject.InParents<ScrollView>() is { } view)
            view.Reveal(control.Box);
        Refresh();
    }

    public void Clear() => Select(null);

    internal void Refresh()
    {
        if (current && !current.CanTakeInput)
            Select(null);
        else if (current)
            current.ShowRing(host.IsSteered);
    }

    internal void Step(Direction direction)
    {
        if (Current is not { } from)
            Begin(direction);
        else if (!from.OnStep(direction) && Neighbour(from, direction) is { } next)
            Select(next);
    }

    void Begin(Direction direction)
    {
        if (finder.First() is { } first)
            Select(first);
        else if (finder.FrontList() is { } list && direction is Direction.Up or Direction.Down) // a page of text
            list.ScrollBy(new(0, direction == Direction.Up ? -ScrollView.WheelStep : ScrollView.WheelStep));
    }

    Control? Neighbour(Control from, Direction direction)
    {
        // A linked neighbour that is hidden or off hands on to the next one.
        var next = from.NeighbourAt(direction);
        for (var steps = 0; next && !next.CanTakeInput && steps < 100; steps++)
            next = next.NeighbourAt(direction);
        if (next && next.CanTakeInput)
            return next;
        return from.FindsNeighbours ? finder.Find(from, direction) : null;
    }
}
