using System;

namespace ZentrikFootball;

/// <summary>What a computer team thinks of a trade. Values are on the scale of overall ratings.</summary>
sealed class TradeValuation
{
    /// <summary>An offer that falls this much short is refused.</summary>
    const int Shortfall = 5;
    const float WeightOfLostStarter = .65f;
    const int IrreplaceableGap = 10;
    const int ValuePerSurplusPlayer = 3;

    const float WeightOfUnmatchedPlayer = .2f;

    readonly List<string> reasons = ["\"WE WOULD LIKE A BETTER OFFER.\""];
    readonly TeamAttributes roster;
    readonly DepthChart chart;
    readonly List<RosterPlayer> incoming;
    readonly List<RosterPlayer> outgoing;

    public TradeValuation(TradeSide user, TradeSide comp, DepthChart compDepthChart)
    {
        roster = comp.Roster;
        chart = compDepthChart;
        incoming = user.Players;
        outgoing = comp.Players;
        // The team says what it thinks of its own players even when none is offered in return.
        var fit = incoming.Sum(ValueOverStarters) - outgoing.Sum(LossOfStarter) + outgoing.Sum(ValueOfSurplus);
        var picks = user.Picks.Select(static pick => pick.Value);
        var offered = ValueOfOffer(incoming.Count > 0 ? picks.Prepend(ValueOf(incoming) + fit) : picks);
        var asked = (outgoing.Count > 0 ? PriceOf(outgoing) : 0) + comp.Picks.Sum(static pick => pick.Value);
        IsAccepted = asked < offered + Shortfall && !outgoing.Exists(LeavesNobody);
    }

    public bool IsAccepted { get; }

    public string Reasons => string.Join('\n', reasons.Distinct());

    /// <summary>The mean overall, a tenth more for every further player, less half a point for every year above 22.</summary>
    static int ValueOf(List<RosterPlayer> players)
    {
        var overall = Round(players.Sum(static player => player.Overall) / (float)players.Count);
        var age = Round(players.Sum(static player => player.Age) / (float)players.Count);
        return overall + Round(overall * .1f * (players.Count - 1)) - Round((age - 22) * .5f);
    }

    /// <summary>
    /// Never less than the dearest of them alone, however old or weak the others are. One player may go for picks. Each further one for
    /// whom none comes in return costs a fifth of his own price more, or a single high pick would buy half a line-up.
    /// </summary>
    int PriceOf(List<RosterPlayer> players)
    {
        var prices = players.Select(static player => ValueOf([player])).OrderDescending().ToList();
        var unmatched = prices.Skip(Math.Max(1, incoming.Count));
        return Math.Max(ValueOf(players), prices[0]) + Round(unmatched.Sum() * WeightOfUnmatchedPlayer);
    }

    /// <summary>
    /// Only the dearest part counts in full, so that many cheap ones don't buy a star. Each further one adds a tenth of that, or its own
    /// value where that is less.
    /// </summary>
    /// <param name="parts">The players together are one.</param>
    static int ValueOfOffer(IEnumerable<int> parts)
    {
        var dearestFirst = parts.OrderDescending().ToList();
        var bonus = Round(dearestFirst[0] * .1f);
        return dearestFirst[0] + dearestFirst.Skip(1).Sum(part => Math.Min(part, bonus));
    }

    /// <summary>Whether the team would have no player at his position.</summary>
    bool LeavesNobody(RosterPlayer player) => roster.FindNumberOfPlayersAtPosition(player.Position)
        <= outgoing.Count(other => other.Position == player.Position) - incoming.Count(other => other.Position == player.Position);

    int ValueOverStarters(RosterPlayer player)
    {
        var gain = player.Overall - roster.FindAverageRatingOfStarters(player.Position, chart, outgoing.ConvertAll(static own => own.Slot));
        if (gain < 0)
            reasons.Add($"\"WE HAVE LITTLE NEED FOR {player.ShortName}\".");
        return gain;
    }

    int LossOfStarter(RosterPlayer player)
    {
        var group = DepthChartManager.GetStartingPosition_Generic(chart, player.Slot);
        if (group == Position.None)
            return 0;
        var gap = player.Overall - roster.GetOverall(DepthChartManager.GetBestBenchPlayerAtPosition(group, chart, roster));
        if (gap > IrreplaceableGap)
            reasons.Add($"\"{player.ShortName} IS TOO VALUABLE TO US.\".");
        return Round(gap * WeightOfLostStarter);
    }

    int ValueOfSurplus(RosterPlayer player)
    {
        var surplus = roster.FindNumberOfPlayersAtPosition(player.Position) + incoming.Count(other => other.Position == player.Position)
            - DepthChartManager.GetTargetNumberOfPlayersForPosition(player.Position);
        if (surplus < 0 || LeavesNobody(player))
            reasons.Add($"\"OUR {player.Position}s ARE AN IMPORTANT PART OF OUR TEAM.\"");
        return ValuePerSurplusPlayer * surplus;
    }

    static int Round(float value) => (int)MathF.Round(value);
}
