using System;

namespace ZentrikFootball;

/// <summary>One of the four windows that lie under the <see cref="HubFrame"/>.</summary>
public abstract class HubTab : HubWindow
{
    protected const float TabTop = HubFrame.Height + 24;
    protected const float TabHeight = Measures.ContentBottom - TabTop;
    protected const float HalfHeight = (TabHeight - Measures.Gap) / 2;
    protected const float LowerHalf = TabTop + HalfHeight + Measures.Gap;

    /// <summary>Of the status card of a tab that is a menu.</summary>
    protected const float StatusWidth = 440;

    /// <summary>The card or tile that was opened last, to which the focus returns.</summary>
    Control? lastOpened;

    protected override Control? DefaultControl => lastOpened;

    protected sealed override void Build(Layout window)
    {
        Commands.Triggers("tab", Franchise.frame.Tabs.Step);
        BuildCards(window);
    }

    protected sealed override void Open()
    {
        Franchise.frame.Show(League, Array.IndexOf(Franchise.Tabs, this));
        SetAllCards();
    }

    protected abstract void BuildCards(Layout window);

    protected abstract void SetAllCards();

    /// <summary>Fills the room beside the status card with tiles in two columns.</summary>
    protected MenuTile[] AddMenu(Layout window, (Icon Icon, string Name, string Line, Action Open)[] entries)
    {
        const float Width = (FullWidth - StatusWidth) / 2 - Measures.Gap;
        var rows = (entries.Length + 1) / 2;
        var height = (TabHeight + Measures.Gap) / rows - Measures.Gap;
        var tiles = new MenuTile[entries.Length];
        foreach (var (i, (icon, name, line, open)) in entries.Index())
        {
            var x = Left + StatusWidth + Measures.Gap + i % 2 * (Width + Measures.Gap);
            var isAloneInRow = i == entries.Length - 1 && i % 2 == 0;
            var width = isAloneInRow ? 2 * Width + Measures.Gap : Width;
            tiles[i] = new(window, x, TabTop + i / 2 * (height + Measures.Gap), width, height, icon, name, line, open);
            RememberWhenOpened(tiles[i].Button);
        }
        return tiles;
    }

    protected void RememberWhenOpened(Button button)
    {
        lastOpened ??= button;
        button.Clicked += () => lastOpened = button;
    }
}
