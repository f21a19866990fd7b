using System;

namespace ZentrikFootball;

/// <summary>Position tabs over a table of players, with the card of the selected one beside them.</summary>
public sealed class PlayerBrowser
{
    public const float TableWidth = Measures.Width - 2 * Measures.Margin - Measures.Gap - PlayerCard.Width;

    /// <summary>Name, position, overall and the seventeen ratings.</summary>
    public static readonly TableColumn[] RatingColumns =
        [new("Player", 244, Align.Left), new("Pos", 46),
            .. Enumerable.Repeat(new TableColumn("OVR", 46.3f), TeamAttributes.AttributeCount + 1)];

    readonly Position[] positions;

    /// <param name="top">The tabs and the card begin here.</param>
    /// <param name="footer">Room that is left free below the table.</param>
    public PlayerBrowser(Layout page, TableColumn[] columns, EmptyNote whenEmpty, float top, float footer = 0,
        Position[]? positions = null)
    {
        this.positions = positions ?? TeamAttributes.allPositions;
        var tableTop = top + Measures.ControlHeight;
        Tabs = new(page, Measures.Margin, top, TableWidth, Array.ConvertAll(this.positions, static group => $"{group}"), _ => Refresh(0));
        Table = new(page, Measures.Margin, tableTop, TableWidth, Measures.ContentBottom - footer - tableTop, columns, whenEmpty);
        Card = new(page, top);
    }

    public TabStrip Tabs { get; }

    public HubTable<RosterPlayer> Table { get; }

    public PlayerPanel Card { get; }

    public Position Position => positions[Tabs.Index];

    public required Func<Position, IReadOnlyList<RosterPlayer>> FindPlayers { get; init; }

    /// <summary>Null for a table of <see cref="RatingColumns"/> that shows them as they are.</summary>
    public Action<HubLine, RosterPlayer>? FillLine { get; init; }

    /// <summary>The abbreviations of the ratings, those first that matter most at the position.</summary>
    public static void ShowRatingHeaders(LineTable table, Position position)
    {
        table.Legend.Text = RatingLegend.For(position);
        foreach (var (header, rating) in table.Headers[^TeamAttributes.AttributeCount..].Zip(TeamAttributes.GetAttributeOrder(position)!))
            header.Text = TeamAttributes.GetAttributeAbbreviation(rating);
    }

    public static IEnumerable<int> RatingsOf(TeamAttributes roster, int slot, Position position) =>
        TeamAttributes.GetAttributeOrder(position)!.Select(rating => roster.GetAttributeArrayByIndex(rating)![slot]);

    public static void FillRatings(HubLine line, RosterPlayer player) =>
        FillRatings(line, player, player.Overall, RatingsOf(player.Roster, player.Slot, player.Position));

    /// <param name="ratings">In the order of the headers.</param>
    public static void FillRatings(HubLine line, RosterPlayer player, int overall, IEnumerable<int> ratings)
    {
        line.Set([player.FullName, player.Position, .. ratings.Prepend(overall).Select(HubText.Grade)]);

        // Most ratings don't belong to a player's position. Dimmed, they let the others stand out.
        foreach (var cell in line.Cells.Where(static cell => cell.Text == HubText.Grade(0)))
            cell.Color = Palette.MediumGray;
    }

    /// <summary>Lists the open tab anew after its players have changed, and stays near the same line.</summary>
    public void Refresh() => Refresh(Table.SelectedIndex);

    void Refresh(int selectedIndex)
    {
        if (Table.Frame.Headers.Length == RatingColumns.Length)
            ShowRatingHeaders(Table.Frame, Position);
        Card.Hide();
        Table.Show(FindPlayers(Position), FillLine ?? FillRatings, selectedIndex);
        FranchiseManager.self.SelectUIItem(Table.SelectedButton);
    }
}
