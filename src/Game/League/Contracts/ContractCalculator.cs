using System;

namespace ZentrikFootball;

/// <summary>What players and coaches ask for. Money is whole dollars.</summary>
public static partial class ContractCalculator
{
    public const int leagueMinimumSalary = 500_000;

    const int Step = 100_000;

    /// <summary>Percentage of the highest salary, from a player rated 99 down to one rated 65.</summary>
    static readonly int[] salaryDistribution =
        [100, 99, 97, 95, 93, 90, 87, 84, 80, 75, 70, 64, 58, 52, 46, 40, 35, 30, 26, 22, 18, 15, 12, 10, 9, 8, 7, 6, 5, 4, 4, 3, 3, 2, 1];

    /// <summary>What a rookie gets of it, by the round in which he was drafted.</summary>
    static readonly float[] salaryAdjustmentByDraftRound = [1, .65f, .55f, .5f, .45f, .4f, .35f, .35f];

    /// <summary>0 for an open slot.</summary>
    public static int GetDesiredYearlySalary(TeamAttributes teamAttributes, int playerIndex, bool addVariance)
    {
        var position = teamAttributes.pos[playerIndex];
        if (position == Position.None)
        {
            Log.Info($"Attempting to get desired salary from a playerIndex that has been removed from team. Index: {playerIndex}");
            return 0;
        }
        var yearsPro = teamAttributes.yearsPro[playerIndex];
        var salary = GetBaseSalary(teamAttributes.GetOverall(playerIndex), GetMaxSalaryForPosition(position)) + 50_000 * yearsPro;
        if (yearsPro > 0)
            return ApplyVariance(salary, addVariance);
        var round = Math.Clamp(teamAttributes.roundDrafted[playerIndex], 0, salaryAdjustmentByDraftRound.Length - 1);
        return Round(.6f * ApplyVariance(Round(salaryAdjustmentByDraftRound[round] * salary), addVariance));
    }

    public static int GetDesiredCoachSalary(CoachData coach, CoachPositions position, bool addVariance)
    {
        var salary = GetBaseSalary(CoachData.GetOverall(coach, position), GetMaxSalaryForCoach(position));
        return ApplyVariance(salary + 20_000 * coach.Experience, addVariance);
    }

    public static int GetDesiredYearsOnContract(int age, bool addVariance) => age switch
    {
        < 25 => addVariance ? World.Current.Random.Between(2, 4) : 3,
        < 30 => addVariance ? World.Current.Random.Between(3, 5) : 4,
        < 35 => addVariance ? World.Current.Random.Between(4, 6) : 5,
        _ => addVariance ? World.Current.Random.Between(1, 7) : 5,
    };

    public static int GetMaxSalaryForPosition(Position position)
    {
        switch (position)
        {
            case Position.QB: return 30_000_000;
            case Position.DL: return 20_000_000;
            case Position.WR: return 18_000_000;
            case Position.DB: return 17_000_000;
            case Position.RB or Position.LB: return 15_000_000;
            case Position.OL: return 12_000_000;
            case Position.TE: return 10_000_000;
            case Position.K or Position.P: return 5_000_000;
            default:
                Log.Info($"Unknown position specified for GetMaxSalaryForPosition: {position}");
                return 0;
        }
    }

    public static int GetMaxSalaryForCoach(CoachPositions position)
    {
        switch (position)
        {
            case CoachPositions.Head_Coach: return 10_000_000;
            case <= CoachPositions.ST_Coordinator: return 5_000_000;
            case <= CoachPositions.North_East_Scout: return 2_000_000;
            default:
                Log.Info($"Unknown coach position specified for GetMaxSalaryForCoach: {position}");
                return 0;
        }
    }

    static int GetBaseSalary(int overall, int maxSalary) => Math.Max(leagueMinimumSalary,
        Round(salaryDistribution[Math.Clamp(99 - overall, 0, salaryDistribution.Length - 1)] * .01f * maxSalary));

    /// <summary>Optionally varies a salary by up to a tenth, then rounds it.</summary>
    static int ApplyVariance(int salary, bool addVariance)
    {
        if (addVariance)
        {
            var tenth = Round(.1f * salary);
            salary += World.Current.Random.Int(-tenth, tenth);
        }
        return Math.Max(leagueMinimumSalary, Round(salary / (float)Step) * Step);
    }

    static int Round(float amount) => (int)MathF.Round(amount);
}
