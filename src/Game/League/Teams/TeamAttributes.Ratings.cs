using System;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

public sealed partial class TeamAttributes
{
    /// <summary>How good the player would be at a position.</summary>
    public int GetOverall(int index, Position p)
    {
        if (OverallWeights.For(p) is not { } weights)
        {
            Log.Info($"Unknown position specified: {p}");
            return 0;
        }
        var sum = OverallWeights.Sum(weights, new RatedSlot(this, index));
        // Kickers and punters may pass 99.
        return (int)MathF.Round(p is Position.K or Position.P ? sum : Math.Min(sum, 99));
    }

    /// <summary>At his own position.</summary>
    public int GetOverall(int i) => GetOverall(i, pos[i]);

    /// <summary>
    /// The mean of a group's best players, as many as start. The depth chart has no say; a short group is filled up with the best
    /// of the others.
    /// </summary>
    public int FindAverageRatingOfStarters(Position p, DepthChart? teamDepthChart, List<int>? excludedPlayerIndexes)
    {
        var count = p switch
        {
            Position.QB or Position.RB or Position.TE or Position.K or Position.P => 1,
            Position.WR => 3,
            Position.OL => 5,
            Position.DL or Position.LB or Position.DB => 4,
            _ => 0,
        };
        List<int> taken = [.. excludedPlayerIndexes ?? []];
        var sum = 0;
        for (var i = 0; i < count; i++)
        {
            var slot = FindBestPlayerAtPosition(p, taken, isDraftClass: false);
            if (slot < 0)
                break;
            sum += GetOverall(slot);
            taken.Add(slot);
        }
        return count == 0 ? 0 : (int)MathF.Round(sum / (float)count);
    }

    /// <summary>Nothing, offense, defense and special teams.</summary>
    public int[] GetTeamRatings(DepthChart teamDepthChart) =>
        [0, GetTeamRating_OFF(teamDepthChart), GetTeamRating_DEF(teamDepthChart), GetTeamRating_SPC(teamDepthChart)];

    public int GetTeamRating_OFF(DepthChart teamDepthChart) =>
        (2 * Mean(Position.QB) + 2 * Mean(Position.RB) + Mean(Position.WR) + Mean(Position.OL) + Mean(Position.TE)) / 7;

    public int GetTeamRating_DEF(DepthChart teamDepthChart) => (Mean(Position.DL) + Mean(Position.LB) + Mean(Position.DB)) / 3;

    public int GetTeamRating_SPC(DepthChart teamDepthChart) =>
        (2 * Mean(Position.K) + 2 * Mean(Position.P) + Mean(Position.OL) + Mean(Position.DB) + Mean(Position.WR)) / 7;

    /// <summary>
    /// Adds a change to one rating after another of everybody at some positions. Nothing is clamped, so that the opposite change undoes
    /// it exactly.
    /// </summary>
    public void UpdateAllPlayersAttributes(Dictionary<PlayerCharacteristic, int> attributes, params Position[] positions)
    {
        foreach (var (characteristic, change) in attributes)
        {
            if (characteristic is not (SPEED or TLK_BRK or FUMBLE or CATCH or BLKING or THR_ACC
                or BLK_BRK or TACKLE or THR_PWR or AWARE or COVER or HIT_PWR or ENDUR))
                continue;
            var ratings = this[characteristic];
            for (var i = 0; i < ratings.Length; i++)
                if (positions.Contains(pos[i]))
                    ratings[i] += change;
        }
    }

    int Mean(Position group) => FindAverageRatingOfStarters(group, null, null);

    readonly record struct RatedSlot(TeamAttributes Roster, int Slot) : IRated
    {
        public int this[PlayerCharacteristic characteristic] => Roster[characteristic][Slot];
    }
}
