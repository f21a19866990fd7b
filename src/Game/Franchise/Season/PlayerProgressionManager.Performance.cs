using System;
using static ZentrikFootball.Position;

namespace ZentrikFootball;

// How well a club did this season in what a player is responsible for, from 0 (the worst of the league) to 1 (the best).
// The yearly growth doesn't depend on it.
public static partial class PlayerProgressionManager
{
    /// <summary>No statistic tells a good kicker from a bad one.</summary>
    const float LeastOfKickers = .4f, MostOfKickers = .75f;

    const float Average = .5f;

    public static float GetPlayerPerformance(FranchiseLeague league, int teamIndex, Position p)
    {
        switch (p)
        {
            case QB or WR or SLT or TE:
                return Rank(static season => season.passYards);
            case RB or FB:
                return Rank(static season => season.rushYards);
            case >= OL and <= RT:
                return (Rank(static season => season.passYards) + Rank(static season => season.rushYards)) / 2;
            case K or P:
                return World.Current.Random.Float(LeastOfKickers, MostOfKickers);
            case >= DL and <= DE:
                return (Rank(static season => season.sacks) + RankOfFewest(static season => season.rushYardsAllowed)) / 2;
            case >= LB and <= MLB:
                return (Rank(static season => season.sacks) + RankOfFewest(static season => season.rushYardsAllowed)
                    + RankOfFewest(static season => season.passYardsAllowed)) / 3;
            case >= CB and <= DB:
                return RankOfFewest(static season => season.passYardsAllowed);
            default:
                Log.Info($"No position found for: {p}");
                return Average;
        }

        float Rank(Func<TeamSeasonStats, int> statistic)
        {
            var (value, min, max) = FindRange(statistic);
            return NormalizeValue(value, min, max);
        }

        float RankOfFewest(Func<TeamSeasonStats, int> statistic)
        {
            var (value, min, max) = FindRange(statistic);
            return ReverseNormalizeValue(value, min, max);
        }

        (int Value, int Min, int Max) FindRange(Func<TeamSeasonStats, int> statistic)
        {
            var values = league.Teams.Select(team => statistic(league.SeasonOf(team))).ToArray();
            return (values[teamIndex], values.Min(), values.Max());
        }
    }

    /// <summary>From 0 at the minimum to 1 at the maximum. Where all are equal, everybody is average.</summary>
    public static float NormalizeValue(int value, int min, int max) => max == min ? Average : (value - min) / (float)(max - min);

    public static float ReverseNormalizeValue(int value, int min, int max) => 1 - NormalizeValue(value, min, max);

    /// <summary>Of the user's club.</summary>
    public static bool IsPlayerAStarter(FranchiseLeague league, int playerIndex) =>
        DepthChartManager.GetStartingPosition_Generic(league.UserDepthChart, playerIndex) != None;

    public static bool IsPlayerInFormation(int playerIndex, short[] formation) => formation.Contains((short)playerIndex);
}
