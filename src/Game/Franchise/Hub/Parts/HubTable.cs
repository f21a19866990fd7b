using System;

namespace ZentrikFootball;

/// <summary>A table of items that adds lines as it needs them, and keeps one of them selected.</summary>
public sealed class HubTable<T>
{
    readonly List<HubLine> lines = [];
    readonly SceneObject? emptyNote;
    IReadOnlyList<T> items = [];

    public HubTable(Layout parent, float x, float y, float width, float height, TableColumn[] columns, EmptyNote? whenEmpty = null,
        Action<int>? sort = null)
    {
        Frame = parent.Table(x, y, width, height, columns, sort);
        emptyNote = whenEmpty?.Build(parent.Area(x, y, width, height));
    }

    public LineTable Frame { get; }

    /// <summary>Called when a line is clicked or gets the focus. Without it the table shows no selection.</summary>
    public Action<T>? Highlighted { get; set; }

    /// <summary>Called when the confirm key or button is pressed on a line.</summary>
    public Action<T>? Picked { get; set; }

    public int SelectedIndex { get; private set; }

    public bool IsEmpty => items.Count == 0;

    public T Selected => items[SelectedIndex];

    public Button? SelectedButton => IsEmpty ? null : lines[SelectedIndex].Button;

    public void Show(IReadOnlyList<T> newItems, Action<HubLine, T> fill, int selectedIndex = 0)
    {
        items = newItems;
        while (lines.Count < items.Count)
            AddLine();
        for (var i = 0; i < lines.Count; i++)
        {
            lines[i].Button.SceneObject.SetActive(i < items.Count);
            if (i < items.Count)
                fill(lines[i], items[i]);
        }
        emptyNote?.SetActive(IsEmpty);
        Frame.Bar.Value = 1;
        if (IsEmpty)
            return;
        Select(Math.Clamp(selectedIndex, 0, items.Count - 1));
        Frame.View.ScrollIntoView(SelectedButton!.Box);
    }

    void AddLine()
    {
        var index = lines.Count;
        var line = new HubLine(Frame.AddLine(() => Press(index)));
        line.Button.Focused += () => Select(index);
        lines.Add(line);
    }

    void Press(int index)
    {
        Select(index);
        if (WidgetHost.Current.IsNavigating)
            Picked?.Invoke(Selected);
    }

    void Select(int index)
    {
        SelectedIndex = index;
        if (Highlighted is null)
            return;
        for (var i = 0; i < items.Count; i++)
        {
            lines[i].Highlight(i == index);
            lines[i].Marker.Color = i == index ? Palette.Yellow : Color.Clear;
        }
        Highlighted(Selected);
    }
}
