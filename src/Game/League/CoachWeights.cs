using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>What ratings and badges count in the overall of a coach in one role.</summary>
sealed class CoachWeights
{
    static readonly Dictionary<CoachPositions, CoachWeights> All = Read();

    readonly float[] weights;
    readonly Dictionary<int, int> bonuses;

    CoachWeights(float[] weights, Dictionary<int, int> bonuses) => (this.weights, this.bonuses) = (weights, bonuses);

    /// <summary>None for a role that nobody can be rated in.</summary>
    public static CoachWeights? For(CoachPositions role) => All.GetValueOrDefault(role);

    /// <summary>In single precision, development before motivation: sums near a half depend on it.</summary>
    public float Rate(CoachData coach) =>
        coach.Offense * weights[0] + coach.Defense * weights[1] + coach.Evaluation * weights[2]
        + coach.Development * weights[4] + coach.Motivation * weights[3] + coach.Discipline * weights[5];

    public int BonusOf(int badge) => bonuses.GetValueOrDefault(badge);

    static Dictionary<CoachPositions, CoachWeights> Read()
    {
        var bonuses = RuleTable.Read("coach-badges").ToDictionary(static row => row[0], static row => RuleTable.Items(row[1])
            .Select(RuleTable.Words).ToDictionary(
                static words => (int)Enum.Parse<CoachBadgeName>(words[0]), static words => int.Parse(words[1], CultureInfo.InvariantCulture)));
        return RuleTable.Read("coach-weights")
            .SelectMany(static row => RuleTable.Words(row[0]), static (row, role) => (row, role))
            .ToDictionary(static pair => Enum.Parse<CoachPositions>(pair.role), pair => new CoachWeights(
                [.. pair.row[1..].Select(static cell => float.Parse(cell, CultureInfo.InvariantCulture))], bonuses[pair.role]));
    }
}
