using System;

namespace ZentrikFootball;

/// <summary>Chooses the positions that a region's scout looks for. However it is closed, the choice is kept.</summary>
sealed class ScoutingFocusDialog
{
    static readonly Position[] choices = [.. TeamAttributes.allPositions, Position.EMPTY];

    readonly HubDialog dialog;
    readonly int[] chosen = new int[Scouting.MaxFocusPositions];
    readonly Label[] values = new Label[Scouting.MaxFocusPositions];
    readonly Button[] rows = new Button[Scouting.MaxFocusPositions];

    public ScoutingFocusDialog(HubWindow owner, Action<IEnumerable<Position>> save)
    {
        dialog = owner.AddDialog("Scouting focus", 640, 400);
        dialog.RenameCancel("Done");
        dialog.Closed = () => save(chosen.Select(static index => choices[index]));
        foreach (var row in Enumerable.Range(0, rows.Length))
        {
            values[row] = dialog.Body.StepperRow(
                HubDialog.Padding, 84 + row * 72, dialog.InnerWidth, $"Position {row + 1}",
                step => Choose(row, chosen[row] + step), out rows[row]);
        }
    }

    public void Show(ScoutingRegion region, IReadOnlyList<Position> focus)
    {
        dialog.Title.Text = $"{HubText.Of(region)} REGION SCOUTING FOCUS";
        for (var row = 0; row < rows.Length; row++)
            Choose(row, Array.IndexOf(choices, row < focus.Count ? focus[row] : Position.EMPTY));
        dialog.Show(rows[0]);
    }

    void Choose(int row, int index)
    {
        chosen[row] = Math.Clamp(index, 0, choices.Length - 1);
        values[row].Text = $"{choices[chosen[row]]}";
    }
}
