using System;

namespace ZentrikFootball;

/// <summary>A row of tabs. They take no focus: bumpers or triggers step through them.</summary>
public sealed class TabStrip
{
    readonly SceneObject[] markers;
    readonly List<Image> alerts = [];
    readonly Action<int> open;

    public TabStrip(Layout parent, float x, float y, float width, string[] names, Action<int> open)
    {
        this.open = open;
        foreach (var (tab, name) in parent.Tabs(x, y, width, names, Select, out markers).Zip(names))
        {
            tab.TakesFocus = false;
            alerts.Add(tab.Inside().Fill((tab.Box.Width + TextStyle.Button.WidthOf(name)) / 2 + 5, 10, 10, 10, Color.Clear, radius: 5));
        }
    }

    public int Index { get; private set; }

    public void Select(int index)
    {
        Mark(index);
        open(index);
    }

    /// <summary>Shows a tab as open without opening it.</summary>
    public void Mark(int index)
    {
        Index = index;
        markers.ShowOnly(index);
    }

    /// <summary>Puts a dot on the tabs behind which something waits for the user.</summary>
    public void ShowAlerts(Func<int, bool> needsAttention)
    {
        foreach (var (i, dot) in alerts.Index())
            dot.Color = needsAttention(i) ? Palette.Orange : Color.Clear;
    }

    /// <summary>Stops at both ends.</summary>
    public void Step(int step)
    {
        if (markers.InRange(Index + step))
            Select(Index + step);
    }

    public void StepAround(int step) => Select(Cycle.Step(Index, step, markers.Length));
}
