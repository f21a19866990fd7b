using System;

namespace ZentrikFootball;

/// <summary>The ratings of the user's players against last year's, by unit and position.</summary>
public sealed class PlayerProgressionWindow : HubWindow
{
    const float FilterWidth = 180, TableTop = Top + 2 * Measures.ControlHeight + 24;

    static readonly Position[][] Units =
    [
        [Position.QB, Position.RB, Position.TE, Position.WR, Position.OL],
        [Position.DL, Position.LB, Position.DB],
        [Position.K, Position.P],
    ];

    static readonly TableColumn[] Columns =
        [new("Player", 240, Align.Left), .. Enumerable.Repeat(new TableColumn("OVR", 69), TeamAttributes.AttributeCount + 1)];

    readonly List<(SceneObject Row, TabStrip Tabs)> filters = [];
    TabStrip units = null!;
    HubTable<RosterPlayer> table = null!;
    PlayerDisplaySlot card = null!;

    protected override Control? DefaultControl => table.SelectedButton;

    /// <summary>The grade in white; the change behind it takes the colour of the cell.</summary>
    public static string GetAttributeText(int newValue, int oldValue)
    {
        var change = newValue == oldValue ? "" : $"({HubText.Signed(newValue - oldValue)})";
        return $"<color=#ffffff>{HubText.Grade(newValue)}</Color><size=18>{change}</size>";
    }

    protected override void Build(Layout window)
    {
        AddBanner("Player progression");
        units = new(window, Left, Top, 900, ["Offense", "Defense", "Special teams"], ShowUnit);
        foreach (var positions in Units)
        {
            var row = window.Section("positions");
            var names = Array.ConvertAll(positions, static position => $"{position}");
            filters.Add((row.SceneObject,
                new(row, Left, Top + 56, names.Length * FilterWidth, names, i => FilterByPosition(positions[i]))));
        }
        card = new(window, Left + 916, Top, FullWidth - 916, 104);
        table = new(window, Left, TableTop, FullWidth, Measures.ContentBottom - TableTop, Columns, "No player at this position.")
        {
            Highlighted = SetPlayer,
        };
        Commands.Triggers("unit", units.Step).Bumpers("position", step => filters[units.Index].Tabs.Step(step));
    }

    protected override void Open() => units.Select(0);

    void ShowUnit(int unit)
    {
        foreach (var (i, filter) in filters.Index())
            filter.Row.SetActive(i == unit);
        filters[unit].Tabs.Select(0);
    }

    /// <summary>This year's draft picks have no last year.</summary>
    void FilterByPosition(Position position)
    {
        PlayerBrowser.ShowRatingHeaders(table.Frame, position);
        card.Hide();
        table.Show([.. League.Moves.UserPlayers.Where(player => player.Position == position && !player.IsRookie)], FillLine);
        SelectDefault();
    }

    void FillLine(HubLine line, RosterPlayer player)
    {
        var rosters = League.Records.Rosters;
        var lastYear = player.Roster == League.PracticeSquad ? rosters.GetPreviousYearAttributes_PracticeSquad()
            : rosters.GetPreviousYearAttributes();
        line.Set(player.FullName);
        foreach (var (cell, now, before) in line.Cells.Skip(1).Zip(RatingsIn(player.Roster), RatingsIn(lastYear ?? player.Roster)))
            cell.Show(GetAttributeText(now, before), now == before ? Color.White : now > before ? Palette.Green : Palette.Red);

        IEnumerable<int> RatingsIn(TeamAttributes roster) =>
            PlayerBrowser.RatingsOf(roster, player.Slot, player.Position).Prepend(roster.GetOverall(player.Slot, player.Position));
    }

    void SetPlayer(RosterPlayer player) => card.SetPlayerData(player, League.UserTeam, player.FullName,
        $"{player.Position} | #{player.Number} | AGE: {player.Age}", $"{HubText.Height(player)} | {player.Roster.weight[player.Slot]} LBS");
}
