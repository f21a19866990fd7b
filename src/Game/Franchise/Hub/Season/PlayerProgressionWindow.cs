using System;

namespace ZentrikFootball;

/// <summary>The ratings of the user's players against last year's, by unit and position.</summary>
public sealed class PlayerProgressionWindow : HubWindow
{
    const float FilterWidth = 144, TableTop = Top + Measures.ControlHeight + Measures.Gap;
    const float DetailsHeight = 208, DetailsTop = Measures.ContentBottom - DetailsHeight, CardWidth = 616;

    static readonly Position[][] unitPositions =
    [
        [Position.QB, Position.RB, Position.TE, Position.WR, Position.OL],
        [Position.DL, Position.LB, Position.DB],
        [Position.K, Position.P],
    ];

    static readonly TableColumn[] columns =
        [new("Player", 240, Align.Left), .. Enumerable.Repeat(new TableColumn("OVR", 69), TeamAttributes.AttributeCount + 1)];

    static readonly EmptyNote whenEmpty =
        new(Icon.Person, "No player at this position", "This year's draft picks have no last year to compare with.");

    readonly List<(SceneObject Row, TabStrip Tabs)> filters = [];
    TabStrip units = null!;
    HubTable<RosterPlayer> table = null!;
    SceneObject details = null!;
    PlayerDisplaySlot card = null!;
    RatingChanges changes = null!;

    protected override Control? DefaultControl => table.SelectedButton;

    /// <summary>The grade in white; the change behind it takes the color of the cell.</summary>
    public static string GetAttributeText(int newValue, int oldValue)
    {
        var change = newValue == oldValue ? "" : $"({HubText.Signed(newValue - oldValue)})";
        return $"<color=#ffffff>{HubText.Grade(newValue)}</Color><size=18>{change}</size>";
    }

    protected override void Build(Layout window)
    {
        AddBanner("Player progression");
        units = new(window, Left, Top, 720, ["Offense", "Defense", "Special teams"], ShowUnit);
        foreach (var positions in unitPositions)
        {
            var row = window.Section("positions");
            var names = Array.ConvertAll(positions, static position => $"{position}");
            filters.Add((row.SceneObject,
                new(row, Left + FullWidth - names.Length * FilterWidth, Top, names.Length * FilterWidth, names,
                    i => FilterByPosition(positions[i]))));
        }
        var detailsArea = window.Area(Left, DetailsTop, FullWidth, DetailsHeight, "details");
        details = detailsArea.SceneObject;
        card = new(detailsArea, 0, 0, CardWidth, DetailsHeight);
        changes = new(detailsArea.Panel(CardWidth + Measures.Gap, 0, FullWidth - CardWidth - Measures.Gap, DetailsHeight));
        table = new(window, Left, TableTop, FullWidth, DetailsTop - Measures.Gap - TableTop, columns, whenEmpty)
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
        details.SetActive(false);
        table.Show([.. League.Moves.UserPlayers.Where(player => player.Position == position && !player.IsRookie)], FillLine);
        SelectDefault();
    }

    /// <summary>Who was not here last year has no changes.</summary>
    void FillLine(HubLine line, RosterPlayer player)
    {
        line.Set(player.FullName);
        var lastYear = PlayerProgressionManager.FindLastYear(League, player) ?? player;
        foreach (var (cell, now, before) in line.Cells.Skip(1).Zip(RatingsIn(player), RatingsIn(lastYear)))
        {
            cell.HasMarkup = true;
            cell.Show(GetAttributeText(now, before), now == before ? Color.White : now > before ? Palette.Green : Palette.Red);
        }

        IEnumerable<int> RatingsIn(RosterPlayer year) =>
            PlayerBrowser.RatingsOf(year.Roster, year.Slot, player.Position).Prepend(year.Roster.GetOverall(year.Slot, player.Position));
    }

    void SetPlayer(RosterPlayer player)
    {
        var (roster, slot) = player;
        details.SetActive(true);
        card.SetPlayerData(player, League.UserTeam, player.FullName, $"{player.Position} | #{player.Number} | AGE: {player.Age}",
            $"{PlayerCard.FormatHeight(roster.height[slot])} | {roster.weight[slot]} LBS");
        if (PlayerProgressionManager.FindLastYear(League, player) is not { } lastYear)
        {
            changes.Show([], "He was not here last year.");
            return;
        }
        var ratings = TeamAttributes.GetAttributeOrder(player.Position)!
            .Select(attribute => (attribute, Change: RatingIn(player, attribute) - RatingIn(lastYear, attribute)));
        changes.Show([.. ratings.Where(static rating => rating.Change != 0)], "None of his ratings has changed.");

        static int RatingIn(RosterPlayer year, int attribute) => year.Roster.GetAttributeArrayByIndex(attribute)![year.Slot];
    }
}
