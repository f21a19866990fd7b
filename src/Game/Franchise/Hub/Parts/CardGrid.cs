using System;

namespace ZentrikFootball;

/// <summary>Cards in rows that scroll, over the width of a window. It adds rows as it needs them.</summary>
sealed class CardGrid<TCard>
{
    readonly Layout list;
    readonly ScrollBar bar;
    readonly SceneObject? emptyNote;
    readonly int columns;
    readonly float cardHeight;
    readonly Func<Layout, TCard> buildCard;
    readonly List<Layout> rows = [];
    readonly List<(SceneObject Cell, TCard Card)> cells = [];

    /// <param name="buildCard">Builds a card that fills the given cell.</param>
    public CardGrid(Layout page, float top, int columns, float cardHeight, EmptyNote? whenEmpty, Func<Layout, TCard> buildCard,
        float footer = 0)
    {
        this.columns = columns;
        this.cardHeight = cardHeight;
        this.buildCard = buildCard;
        var panel = page.Panel(Measures.Margin, top, page.Width - 2 * Measures.Margin, Measures.ContentBottom - footer - top);
        list = panel.List(Measures.Gap, Measures.Gap, panel.Width - Measures.Gap, panel.Height - 2 * Measures.Gap, out bar, gap: 8);
        emptyNote = whenEmpty?.Build(panel);
    }

    public void Show<T>(IReadOnlyList<T> items, Action<TCard, T> fill)
    {
        while (cells.Count < items.Count)
            AddRow();
        foreach (var (i, row) in rows.Index())
            row.SceneObject.SetActive(i * columns < items.Count);
        foreach (var (i, (cell, card)) in cells.Index())
        {
            cell.SetActive(i < items.Count);
            if (i < items.Count)
                fill(card, items[i]);
        }
        emptyNote?.SetActive(items.Count == 0);
        bar.Value = 1;
    }

    void AddRow()
    {
        var row = list.Area(0, 0, list.Width, cardHeight, "row");
        var step = (list.Width + 8) / columns;
        rows.Add(row);
        for (var column = 0; column < columns; column++)
        {
            var cell = row.Area(column * step, 0, step - 8, cardHeight, "card");
            cells.Add((cell.SceneObject, buildCard(cell)));
        }
    }
}
