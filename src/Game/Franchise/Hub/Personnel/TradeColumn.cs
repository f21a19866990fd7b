using System;

namespace ZentrikFootball;

/// <summary>One team of a trade: who it is, what it needs, and its four slots.</summary>
sealed class TradeColumn
{
    readonly TeamPlate plate;
    readonly Label city;
    readonly Label needs;

    /// <param name="stepTeam">Null for the user's own column.</param>
    public TradeColumn(Layout panel, Action<TradeItemSlot> open, Action<TradeItemSlot> delete, Action<int>? stepTeam)
    {
        plate = new(panel, 12, 12, 100, 88);
        panel.Text(128, 26, 280, stepTeam is null ? "You give" : "You get", TextStyle.Caption, color: Palette.BrightBlue);
        city = panel.Text(128, 56, 280, "", TextStyle.Heading);
        needs = panel.Caption(128, 86, 280, "");
        if (stepTeam is not null)
        {
            panel.IconButton(panel.Width - 116, 32, Icon.Left, "previous team", () => stepTeam(-1));
            panel.IconButton(panel.Width - 60, 32, Icon.Right, "next team", () => stepTeam(1));
        }
        Slots = [.. Enumerable.Range(0, TradeSide.Slots).Select(i =>
            new TradeItemSlot(panel, 112 + i * 150, stepTeam is null, i, open, delete))];
    }

    public TradeItemSlot[] Slots { get; }

    public void Show(FranchiseLeague league, TradeSide side)
    {
        plate.Show(side.Team);
        city.Text = HubText.City(side.Team);
        needs.Text = $"TEAM NEEDS: {DepthChartManager.FindTeamPositionNeeds(side.Roster, league.DepthChartOf(side.Team))}";
        foreach (var slot in Slots)
            slot.Show(side, league.Calendar.SeasonYear);
    }
}
