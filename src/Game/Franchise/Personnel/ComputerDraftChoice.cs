namespace ZentrikFootball;

/// <summary>
/// Whom a computer team drafts, and for whom. It fills a group that is too thin, or else improves on its worst starter's group;
/// when no prospect does that, it takes the one whom it thinks best.
/// </summary>
readonly record struct ComputerDraftChoice(int Prospect, int ReplacedSlot)
{
    /// <summary>Counted from 0. Even then a kicker or punter is only considered every other time, and if he beats the team's own.</summary>
    const int FirstRoundForKickers = 5;

    /// <summary>Their ratings run higher than those of other players, and without this they would fill the first round.</summary>
    const int QuarterbackDiscount = 7;

    const int LargestError = 2;

    public static ComputerDraftChoice Make(TeamAttributes roster, DepthChart chart, TeamAttributes prospects, int round)
    {
        var undrafted = prospects.FilledSlots.Where(slot => prospects.roundDrafted[slot] < 1).ToList();
        var candidates = undrafted.FindAll(slot => prospects.pos[slot] is not (Position.K or Position.P)
            || round >= FirstRoundForKickers && World.Current.Random.Chance(50) && BeatsStarter(slot));
        if (candidates.Count == 0)
            candidates = undrafted;

        var (need, ratingToBeat, replaced) = FindNeed(roster, chart);
        var fitting = candidates.FindAll(slot => prospects.pos[slot] == need && prospects.GetOverall(slot) > ratingToBeat);
        if (fitting.Count > 0)
            return new(fitting.MaxBy(prospects.GetOverall), replaced);
        var best = candidates.MaxBy(Judge);
        return new(best, roster.FindWorstPlayerAtPosition(prospects.pos[best], 0, null));

        bool BeatsStarter(int kicker) =>
            prospects.GetOverall(kicker) > roster.FindAverageRatingOfStarters(prospects.pos[kicker], chart, null);

        // Clubs misjudge a little. Without that, equally good men would go position by position.
        int Judge(int slot) => prospects.GetOverall(slot) + World.Current.Random.Between(0, LargestError)
            - (prospects.pos[slot] == Position.QB ? QuarterbackDiscount : 0);
    }

    static (Position Need, int RatingToBeat, int Replaced) FindNeed(TeamAttributes roster, DepthChart chart)
    {
        var thinGroup = DepthChartManager.FindAnyMissingPositionsOnRoster(roster);
        if (thinGroup != Position.None)
            return (thinGroup, 0, DepthChartManager.FindLeastNeededPlayerOnTeam(roster, 0, null));
        var weakGroup = roster.pos[roster.FindWorstStarter(chart, null)];
        return (weakGroup, roster.FindAverageRatingOfStarters(weakGroup, chart, null),
            roster.FindWorstPlayerAtPosition(weakGroup, 0, null));
    }
}
