using System;

namespace ZentrikFootball;

/// <summary>What a computer team thinks of a trade. Values are on the scale of <see cref="DraftPick.Value"/>.</summary>
sealed class TradeValuation
{
    /// <summary>An offer that falls this much short is refused. At 5, any trifle on top of a pick would buy one of the round before.</summary>
    const float Shortfall = 4.9f;

    /// <summary>Steeper than the ratings themselves: reserves as good as free agents must not buy high picks.</summary>
    const int ValuePerPoint = 2;
    const int WorthlessOverall = 42;

    /// <summary>About what a player loses by growing older. Too little, and a user would always swap old men for young ones.</summary>
    const float CostPerYear = 1.75f;
    const int FullValueAge = 22;

    /// <summary>Players change clubs less easily than picks, or a user could trade his way up in small steps.</summary>
    const int CostOfChange = 3;

    /// <summary>High, or clubs would pay nearly as much for a good reserve as for a starter.</summary>
    const int CostPerUnneededPoint = 4;

    /// <summary>Two rounds of the draft. With less, the user would sign and sell a dozen free agents in every season.</summary>
    const int FreeAgentDiscount = 22;

    /// <summary>Of a reserve. Whoever is worth no more may come along with the dearest part of a trade.</summary>
    const float SmallValue = 64;

    /// <summary>As a part of its value. Free picks on top of every trade would add up to whole drafts.</summary>
    const float PriceOfFurtherPick = .15f;

    const int IrreplaceableGap = 10;
    const int CostPerMissingPlayer = 3;

    /// <summary>One for each player at most, the weightiest. The panel that shows them has no room for more.</summary>
    readonly List<string> reasons = ["\"WE WOULD LIKE A BETTER OFFER.\""];

    /// <summary>The positions of those whom the reasons call too valuable.</summary>
    readonly HashSet<Position> irreplaceable = [];

    readonly FreeAgency freeAgency;
    readonly List<RosterPlayer> before;

    /// <summary>Without those who were free agents. If they made up for a star who leaves, he would cost just a pick.</summary>
    readonly List<RosterPlayer> after;

    readonly List<RosterPlayer> incoming;
    readonly List<RosterPlayer> outgoing;

    public TradeValuation(TradeSide user, TradeSide comp)
    {
        freeAgency = user.FreeAgency;
        incoming = user.Players;
        outgoing = comp.Players;
        before = [.. RosterPlayer.AllOf(comp.Roster)];
        after = [.. before.Except(outgoing), .. incoming.Where(player => !freeAgency.WasFreeAgent(player))];
        var offered = PartsOf(incoming.Select(ValueOfNewcomer), user.Picks);
        var asked = PartsOf(outgoing.Select(ValueOf), comp.Picks);
        var cost = CostOfCompanions(asked, offered) + CostOfLineUp() + CostOfShortages();
        if (incoming.Count + outgoing.Count > 0)
            cost += CostOfChange;
        IsAccepted = Combine(asked, offered) + cost < Combine(offered, asked) + Shortfall && !outgoing.Exists(LeavesNobody);
    }

    public bool IsAccepted { get; }

    /// <summary>Each of them has counted against the offer.</summary>
    public string Reasons => string.Join('\n', reasons);

    /// <summary>The dearest first.</summary>
    static List<Part> PartsOf(IEnumerable<float> players, List<DraftPick> picks) =>
    [
        .. players.Select(static value => new Part(value, 0))
            .Concat(picks.Select(static pick => new Part(pick.Value, PriceOfFurtherPick * pick.Value)))
            .OrderByDescending(static part => part.Value),
    ];

    /// <summary>Little more than the dearest part, or many cheap ones would buy a star: two equal ones are worth one point more.</summary>
    /// <remarks>Leaves out further parts that face one of the other side: what pays for a companion must not count twice.</remarks>
    static float Combine(List<Part> side, List<Part> other) =>
        MathF.Log2(side.Where((_, i) => i == 0 || i >= other.Count).Sum(static part => MathF.Pow(2, part.Value)));

    /// <summary>For each further part the user must offer one as good, or he would get good young players on top of every trade.</summary>
    static float CostOfCompanions(List<Part> asked, List<Part> offered)
    {
        var cost = 0f;
        for (var i = 1; i < asked.Count; i++)
        {
            var match = offered.ElementAtOrDefault(i).Value;
            if (asked[i].Value > match)
                cost += Math.Max(asked[i].LeastCost, asked[i].Value - Math.Max(SmallValue, match));
        }
        return cost;
    }

    static float ValueOf(RosterPlayer player) =>
        ValuePerPoint * (player.Overall - WorthlessOverall) - CostPerYear * (player.Age - FullValueAge);

    /// <summary>The best players of a position, as many as start there.</summary>
    static List<int> FindStarters(List<RosterPlayer> players, Position position) =>
    [
        .. players.Where(player => player.Position == position).Select(static player => player.Overall).OrderDescending()
            .Take(DepthChartManager.GetNumberOfStartersForPosition(position)),
    ];

    /// <summary>
    /// Whoever neither starts nor replaces somebody as weak is needed less, and anybody could have had a free agent. But each is worth half
    /// his value at least.
    /// </summary>
    float ValueOfNewcomer(RosterPlayer player)
    {
        var replaced = outgoing.Where(own => own.Position == player.Position).Select(static own => own.Overall);
        // A former free agent may replace the only one at his position.
        var weakestStarter = FindStarters(after, player.Position).TakeLast(1);
        var needed = replaced.Concat(weakestStarter).DefaultIfEmpty().Min();
        var needDiscount = CostPerUnneededPoint * Math.Max(0, needed - player.Overall);
        var freeAgentDiscount = freeAgency.WasFreeAgent(player) ? FreeAgentDiscount : 0;
        if (freeAgentDiscount > needDiscount)
            reasons.Add($"\"ANY CLUB COULD HAVE SIGNED {player.ShortName}.\"");
        else if (needDiscount > 0)
            reasons.Add($"\"WE HAVE LITTLE NEED FOR {player.ShortName}\".");
        var value = ValueOf(player);
        return value - Math.Min(needDiscount + freeAgentDiscount, Math.Max(0, value / 2));
    }

    /// <summary>Newcomers may make up for starters who leave. A better line-up is worth no more, or it would pay for reserves.</summary>
    int CostOfLineUp()
    {
        var losses = outgoing.Concat(incoming).Select(static player => player.Position).Distinct().ToDictionary(
            static position => position, position => FindStarters(before, position).Sum() - FindStarters(after, position).Sum());
        var loss = losses.Values.Sum();
        if (loss <= 0)
            return 0;
        foreach (var leaving in outgoing.GroupBy(static player => player.Position).Where(group => losses[group.Key] > IrreplaceableGap))
        {
            reasons.Add($"\"{leaving.MaxBy(static player => player.Overall).ShortName} IS TOO VALUABLE TO US.\".");
            irreplaceable.Add(leaving.Key);
        }
        return ValuePerPoint * loss;
    }

    int CostOfShortages()
    {
        var cost = 0;
        foreach (var (position, leaving) in outgoing.CountBy(static player => player.Position))
        {
            var left = after.Count(player => player.Position == position);
            var missing = DepthChartManager.GetTargetNumberOfPlayersForPosition(position) - left;
            var lost = Math.Min(missing, leaving - incoming.Count(player => player.Position == position));
            if (lost <= 0)
                continue;
            if (leaving > 1 || !irreplaceable.Contains(position))
                reasons.Add($"\"OUR {position}s ARE AN IMPORTANT PART OF OUR TEAM.\"");
            cost += CostPerMissingPlayer * lost;
        }
        return cost;
    }

    bool LeavesNobody(RosterPlayer player) => !after.Concat(incoming).Any(other => other.Position == player.Position);

    /// <param name="LeastCost">When it comes along and the user offers nothing as good for it.</param>
    readonly record struct Part(float Value, float LeastCost);
}
