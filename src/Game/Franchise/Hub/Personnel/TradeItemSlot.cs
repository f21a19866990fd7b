using System;

namespace ZentrikFootball;

/// <summary>One of the four places in a team's side of an offer.</summary>
sealed class TradeItemSlot
{
    const float Height = 142, Inset = 5;

    readonly PlayerDisplaySlot display;
    readonly Label addText;
    readonly Button deleteButton;

    public TradeItemSlot(Layout panel, float top, bool isUserTeam, int slotIndex, Action<TradeItemSlot> open, Action<TradeItemSlot> delete)
    {
        IsUserTeam = isUserTeam;
        SlotIndex = slotIndex;
        var name = $"{(isUserTeam ? "own" : "their")} item {slotIndex + 1}";
        var tile = panel.ButtonTile(12, top, panel.Width - 24, Height, name, () => open(this));
        OpenButton = tile.AsButton();
        OpenButton.Fill = HubLayoutExtensions.Raised;
        addText = tile.Text(0, Height / 2, tile.Width, "ADD TRADE ITEM", TextStyle.Button, Align.Center, Palette.LightGray);
        addText.Icon = Icon.Plus;
        display = new(tile, Inset, Inset, tile.Width - 2 * Inset, Height - 2 * Inset, hasCaption: true);
        deleteButton = tile.IconButton(tile.Width - 58, 10, Icon.Cross, "remove item", () => delete(this));
        deleteButton.TakesFocus = false;
    }

    public bool IsUserTeam { get; }

    public int SlotIndex { get; }

    public Button OpenButton { get; }

    public void Show(TradeSide side, int nextDraftYear)
    {
        var isEmpty = side.IsFree(SlotIndex);
        addText.Enabled = isEmpty;
        deleteButton.SceneObject.SetActive(!isEmpty);
        display.Hide();
        if (side.PlayerAt(SlotIndex) is { } player)
        {
            display.Caption.Text = $"OVR: {player.Grade}";
            display.SetPlayerData(player, side.Team, player.ShortName, $"{player.Position}   #{player.Number}   AGE: {player.Age}",
                $"CONTRACT: {player.YearsRemaining} YR / {Money.Short(player.Salary)}");
        }
        else if (side.PickAt(SlotIndex) is { } pick)
        {
            display.Caption.Text = "";
            display.Portrait.ShowClub(side.Team);
            display.SetLines(pick.RoundText, $"{nextDraftYear + pick.Year} DRAFT", "");
        }
    }
}
