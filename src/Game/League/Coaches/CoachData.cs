using System;

namespace ZentrikFootball;

/// <summary>A coach or a scout: who he is, what he can do, and what he has won.</summary>
public sealed partial class CoachData
{
    /// <summary>What an empty badge slot holds.</summary>
    public const int NoBadge = -1;

    public string? FirstName { get; set; }
    public string? LastName { get; set; }
    public int Skin { get; set; }
    public int Portrait { get; set; }
    public int Age { get; set; }

    /// <summary>Years of coaching.</summary>
    public int Experience { get; set; }
    public int Salary { get; set; }
    public int YearsRemainingOnContract { get; set; }
    public int CareerWins { get; set; }
    public int CareerLosses { get; set; }
    public int PlayoffWins { get; set; }
    public int PlayoffLosses { get; set; }
    public int Championships { get; set; }
    public int PlayoffAppearances { get; set; }
    public int Offense { get; set; }
    public int Defense { get; set; }
    public int Evaluation { get; set; }
    public int Motivation { get; set; }
    public int Development { get; set; }
    public int Discipline { get; set; }
    public int Potential { get; set; }
    public CoachPositions CoachPosition { get; set; }

    // A CoachBadgeName, or NoBadge.
    public int Badge1 { get; set; }
    public int Badge2 { get; set; }
    public int Badge3 { get; set; }
    public int Badge4 { get; set; }

    public string FullName => $"{FirstName} {LastName}";

    public string FirstInitalAndLastName => string.IsNullOrEmpty(FirstName) ? LastName ?? "" : $"{FirstName[0]}. {LastName}";

    /// <summary>
    /// How good a coach is in a role, which need not be his own. Badges count even where their own rules would not let him use them.
    /// </summary>
    public static int GetOverall(CoachData coach, CoachPositions position)
    {
        if (CoachWeights.For(position) is not { } weights)
        {
            Log.Info($"Unknown CoachPosition specified: {position}");
            return 0;
        }
        var sum = weights.Rate(coach);
        foreach (var badge in coach.Badges.Distinct())
            sum += weights.BonusOf(badge);
        return (int)MathF.Round(Math.Min(sum, 99));
    }
}
