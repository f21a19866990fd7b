using System;

namespace ZentrikFootball;

/// <summary>One round of one draft in the pick chooser.</summary>
sealed class TradeDraftPickSlot
{
    readonly Label round;
    readonly Label availablePicks;

    public TradeDraftPickSlot(Layout column, float top, DraftPick pick, Action<DraftPick> choose)
    {
        Pick = pick;
        var tile = column.ButtonTile(12, top, column.Width - 24, 84, pick.RoundText, () => choose(pick));
        tile.AsButton().Fill = HubLayoutExtensions.Raised;
        round = tile.Text(0, 28, tile.Width, "", TextStyle.Button, Align.Center);
        round.HasMarkup = true;
        availablePicks = tile.Caption(0, 58, tile.Width, "", Align.Center);
    }

    public DraftPick Pick { get; }

    public void Show(int numberOfPicks)
    {
        var isAvailable = numberOfPicks > 0;
        round.Show(isAvailable ? $"- {Pick.RoundText} -" : $"<s>{Pick.RoundText}</s>", isAvailable ? Color.White : Palette.Red);
        availablePicks.Show(numberOfPicks == 1 ? "1 PICK AVAILABLE" : $"{numberOfPicks} PICKS AVAILABLE",
            isAvailable ? Palette.Green : Palette.Red);
    }
}
