using System;

namespace ZentrikFootball;

/// <summary>A menu row that steps through a list of captions, without wrapping.</summary>
public sealed class OptionRow(OptionGroup group, SceneObject highlight)
{
    Label value = null!;
    Button previous = null!, next = null!;

    /// <summary>Raised whenever a position is applied, also the one that is shown already.</summary>
    public event Action<int>? Applied;

    public OptionGroup Group { get; } = group;
    public IReadOnlyList<string> Captions { get; set; } = [];

    /// <summary>The position that stands in for one outside the list, such as from an old or damaged file.</summary>
    public int DefaultIndex { get; set; }

    public int Index { get; private set; }
    public string Caption => value.Text;
    public bool IsHighlighted { get => highlight.ActiveSelf; internal set => highlight.SetActive(value); }

    public void AddPager(Layout row, float x, float y, float width) => value = row.Pager(x, y, width, row.SceneObject.Name, step =>
    {
        Highlight();
        Step(step);
    }, out previous, out next);

    public void Select(int index)
    {
        Index = Contains(index) ? index : DefaultIndex;
        value.Text = Captions[Index];
        previous.IsInteractable = Contains(Index - 1);
        next.IsInteractable = Contains(Index + 1);
        Applied?.Invoke(Index);
    }

    public void Step(int step)
    {
        if (Contains(Index + step))
            Select(Index + step);
    }

    public void Highlight() => Group.Highlight(this);

    bool Contains(int index) => index >= 0 && index < Captions.Count;
}
