using System;

namespace ZentrikFootball;

/// <summary>
/// Whom a computer team drafts, and for whom. It fills a group that is too thin, or else improves on its worst starter's group;
/// when no prospect does that, it takes the one who helps it most elsewhere.
/// </summary>
readonly record struct ComputerDraftChoice(int Prospect, int ReplacedSlot)
{
    /// <summary>Counted from 0. Even then a kicker or punter is only considered every other time, and if he beats the team's own.</summary>
    const int FirstRoundForKickers = 5;

    public static ComputerDraftChoice Make(TeamAttributes roster, DepthChart chart, TeamAttributes prospects, int round)
    {
        var undrafted = prospects.FilledSlots.Where(slot => prospects.roundDrafted[slot] < 1).ToList();
        var ratings = RosterPlayer.AllOf(roster).ToLookup(static player => player.Position, static player => player.Overall);
        var candidates = undrafted.FindAll(slot => prospects.pos[slot] is not (Position.K or Position.P)
            || round >= FirstRoundForKickers && World.Current.Random.Chance(50) && HelpOf(slot).LineUp > 0);
        if (candidates.Count == 0)
            candidates = undrafted;

        var (need, ratingToBeat, replaced) = FindNeed(roster, chart);
        var fitting = candidates.FindAll(slot => prospects.pos[slot] == need && prospects.GetOverall(slot) > ratingToBeat);
        if (fitting.Count > 0)
            return new(fitting.MaxBy(prospects.GetOverall), replaced);
        var best = candidates.MaxBy(HelpOf);
        return new(best, roster.FindWorstPlayerAtPosition(prospects.pos[best], 0, null));

        // The line-up counts first, then the bench. By their ratings alone, which run higher, quarterbacks would fill the first round.
        (int LineUp, int Bench, int Overall) HelpOf(int slot)
        {
            var (position, overall) = (prospects.pos[slot], prospects.GetOverall(slot));
            var own = ratings[position].OrderDescending().ToList();
            return (GainOver(own.Take(DepthChartManager.GetNumberOfStartersForPosition(position))), GainOver(own), overall);

            int GainOver(IEnumerable<int> players) => Math.Max(0, overall - players.LastOrDefault());
        }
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
