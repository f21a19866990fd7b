using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>What ratings and badges count in the overall of a coach in one role.</summary>
sealed class CoachWeights
{
    static readonly string[] columns = ["offense", "defense", "evaluation", "motivation", "development", "discipline"];

    static readonly Dictionary<string, Dictionary<int, int>> bonusTable = RuleTable.ReadByName("coach-badges", "roles", static row =>
        row.Items("bonuses").Select(static item => item.Split(' ')).ToDictionary(
            static words => (int)Enum.Parse<CoachBadgeName>(words[0]), static words => int.Parse(words[1], CultureInfo.InvariantCulture)));

    static readonly Dictionary<string, float[]> weightTable = RuleTable.ReadByName("coach-weights", "roles", static row =>
        Array.ConvertAll(columns, row.Float));

    static readonly CoachWeights?[] byRole = Array.ConvertAll(Enum.GetNames<CoachPositions>(), static role =>
        weightTable.TryGetValue(role, out var weights) ? new CoachWeights(weights, bonusTable[role]) : null);

    readonly float[] weights;
    readonly Dictionary<int, int> bonuses;

    CoachWeights(float[] weights, Dictionary<int, int> bonuses) => (this.weights, this.bonuses) = (weights, bonuses);

    /// <summary>Null for a role that nobody can be rated in.</summary>
    public static CoachWeights? For(CoachPositions role) => byRole.ElementAtOrDefault((int)role);

    /// <summary>In single precision, development before motivation: sums near a half depend on it.</summary>
    public float Rate(CoachData coach) =>
        coach.Offense * weights[0] + coach.Defense * weights[1] + coach.Evaluation * weights[2]
        + coach.Development * weights[4] + coach.Motivation * weights[3] + coach.Discipline * weights[5];

    public int BonusOf(int badge) => bonuses.GetValueOrDefault(badge);
}
