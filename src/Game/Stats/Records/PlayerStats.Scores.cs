using System;

namespace ZentrikFootball;

// Ratings and scores, and the search for the best players by them.
public sealed partial class PlayerStats
{
    /// <summary>As an index to exclude: every slot takes part. As an answer: there is no such player.</summary>
    public const int Nobody = -1;

    const float HighestRatingTerm = 2.375f;
    const int AttemptsForCompletionBonus = 6;

    /// <summary>The passer rating, from 0 to 158.</summary>
    public int GetQBRating(int playerIndex)
    {
        float attempts = qbAtt[playerIndex];
        if (attempts < 1)
            return 0;
        var completions = Term((qbComp[playerIndex] / attempts - .3f) / .2f);
        var yards = Term((qbPassYards[playerIndex] / attempts - 3) * .25f);
        var touchdowns = Term(qbTds[playerIndex] / attempts / .05f);
        var interceptions = Term((.095f - qbInts[playerIndex] / attempts) / .04f);
        return (int)MathF.Round((completions + yards + touchdowns + interceptions) * 100 / 6);

        static float Term(float value) => Math.Clamp(value, 0, HighestRatingTerm);
    }

    public float GetOffensiveStatScore(int slot)
    {
        var rushing = .25f * rushes[slot] + .5f * rushYards[slot];
        var receiving = .5f * receptions[slot] + .5f * recYards[slot];
        var passing = .25f * qbPassYards[slot] + CompletionBonus(slot);
        var scoring = 25 * (tds[slot] + qbTds[slot]);
        var mistakes = drops[slot] + 5 * (fumbles[slot] + qbInts[slot]);
        return rushing + receiving + passing + scoring - mistakes;
    }

    public float GetDefensiveStatScore(int slot) =>
        10 * (fumRec[slot] + ints[slot]) + 8 * sacks[slot] + 4 * forcedFumbles[slot] + knockDowns[slot] + 2 * tackles[slot];

    public float GetTotalStatScore(int slot) => GetOffensiveStatScore(slot) + GetDefensiveStatScore(slot);

    public int GetOverallMVP(int excludeIndex) => FindBest(GetTotalStatScore, excludeIndex);

    public int GetOffensiveMVP(int excludeIndex) => FindBest(GetOffensiveStatScore, excludeIndex);

    public int GetDefensiveMVP(int excludeIndex) => FindBest(GetDefensiveStatScore, excludeIndex);

    /// <summary>Of equals the lower slot, whatever they have done; <see cref="Nobody"/> when the team has no such player.</summary>
    public int GetMVPByPosition(Position position, TeamAttributes teamAttributes, int excludeIndex) => Enumerable.Range(0, tds.Length)
        .Where(slot => slot != excludeIndex && teamAttributes.pos[slot] == position)
        .DefaultIfEmpty(Nobody)
        .MaxBy(slot => slot == Nobody ? 0 : GetTotalStatScore(slot));

    /// <summary>Of equals the higher slot, so that a rookie without a score is still found; slot 0 when there is no rookie.</summary>
    public int GetRookieMVP(TeamAttributes teamAttributes, int excludeIndex) => Enumerable.Range(0, tds.Length).Reverse()
        .Where(slot => slot != excludeIndex && teamAttributes.yearsPro[slot] < 1 && GetTotalStatScore(slot) >= 0)
        .DefaultIfEmpty(0)
        .MaxBy(GetTotalStatScore);

    /// <summary>Of equals the lower slot; slot 0 when no value is above -1.</summary>
    public int GetPlayerWithMost_Stat(int[] stat) => stat.Max() > -1 ? Array.IndexOf(stat, stat.Max()) : 0;

    public int GetPlayerWithMost_PassYards() => GetPlayerWithMost_Stat(qbPassYards);

    public int GetPlayerWithMost_RushYards() => GetPlayerWithMost_Stat(rushYards);

    public int GetPlayerWithMost_ReceivingYards() => GetPlayerWithMost_Stat(recYards);

    int CompletionBonus(int slot) => qbAtt[slot] < AttemptsForCompletionBonus ? 0 : (qbComp[slot] / (float)qbAtt[slot]) switch
    {
        > .95f => 10,
        > .9f => 8,
        > .85f => 6,
        > .8f => 4,
        > .75f => 2,
        > .7f => 1,
        _ => 0,
    };

    /// <summary>Of equals the lower slot; slot 0 when nobody scores above 0.</summary>
    int FindBest(Func<int, float> scoreOf, int excludeIndex)
    {
        var bestSlot = 0;
        var bestScore = 0f;
        for (var slot = 0; slot < tds.Length; slot++)
        {
            var score = scoreOf(slot);
            if (slot == excludeIndex || score <= bestScore)
                continue;
            bestSlot = slot;
            bestScore = score;
        }
        return bestSlot;
    }
}
