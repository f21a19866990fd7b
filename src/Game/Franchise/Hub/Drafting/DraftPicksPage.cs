namespace ZentrikFootball;

/// <summary>The user's picks in the next draft, round by round: how many he holds, where they fall, and whom he took.</summary>
sealed class DraftPicksPage(Layout page, float top)
{
    const int NotSetYet = -1;

    static readonly EmptyNote whenEmpty = new(Icon.Swap, "You hold no pick in this draft");

    readonly CardGrid<PlayerDisplaySlot> cards = new(page, top + 8, columns: 3, cardHeight: 196, whenEmpty,
        static cell => new(cell, 0, 0, cell.Width, cell.Height, hasCaption: true));

    public void Show(FranchiseLeague league)
    {
        var picks = Enumerable.Range(0, league.Data.numberOfDraftRounds).SelectMany(round =>
            PlacesIn(round).Select(place => (round, place)));
        cards.Show([.. picks], (card, pick) => ShowPick(league, card, pick.round, pick.place));

        IEnumerable<int> PlacesIn(int round) => league.Data.draftStarted
            ? league.Draft.FindDraftPickPositionsInRound(league.UserTeam, round)
            : league.Draft.FindIssuersOfHeldPicks(league.UserTeam, new(round, Year: 0)).Select(static _ => NotSetYet);
    }

    static void ShowPick(FranchiseLeague league, PlayerDisplaySlot card, int round, int place)
    {
        var overall = league.Draft.OverallPickOf(round, place);
        card.Caption.Text = $"Round {round + 1}";
        card.Portrait.ShowClub(league.UserTeam);
        if (place == NotSetYet)
            card.SetLines("PICK TBD", "", "");
        else if (league.Data.draftPicks[place, round] == Draft.None)
            card.SetLines($"OVERALL PICK  #{overall}", $"PICK IN ROUND  #{place + 1}", "");
        else if (new RosterPlayer(league.DraftClass, league.Data.draftPicks[place, round]) is { Position: not Position.None } player)
            card.SetPlayerData(player, PortraitPlate.NoClub, player.FullName, $"{player.Position} | PICK #{overall}",
                $"OVR: {player.Grade}");
        else
            card.SetLines("RELEASED", $"PICK #{overall}", "");
    }
}
