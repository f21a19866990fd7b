using System;

namespace ZentrikFootball;

/// <summary>A negotiation with a player or a coach: the terms on the table, and the hidden ones that he wants.</summary>
/// <param name="isCoach">Coaches sign for longer, and never find a contract too long.</param>
public sealed class ContractOffer(int salary, int years, int desiredSalary, int desiredContractLength, bool isCoach)
{
    const int SalaryStep = 100_000;
    const int YearsThatPlayersYield = 2;

    static readonly IntRange coachYears = new(4, 6);

    public int Salary { get; private set; } = salary;

    public int Years { get; private set; } = years;

    int MaxYears => isCoach ? 10 : 7;

    /// <summary>The opening offer and the wish are separate draws, so the first may be too low.</summary>
    public static ContractOffer For(RosterPlayer player)
    {
        var asked = AskedContract.Of(player);
        return new(
            ContractCalculator.GetDesiredYearlySalary(player.Roster, player.Slot, addVariance: true),
            ContractCalculator.GetDesiredYearsOnContract(player.Age, addVariance: true),
            DrawWish(player, asked.Salary),
            asked.Years,
            isCoach: false);
    }

    public static ContractOffer For(CoachData coach) => new(
        ContractCalculator.GetDesiredCoachSalary(coach, coach.CoachPosition, addVariance: true),
        coachYears.Draw(),
        ContractCalculator.GetDesiredCoachSalary(coach, coach.CoachPosition, addVariance: false),
        coachYears.Draw(),
        isCoach: true);

    public void IncreaseAnnualSalary() => Salary = int.CreateSaturating((long)Salary + SalaryStep);

    /// <summary>A rookie may ask for less than the minimum. His salary stays.</summary>
    public void DecreaseAnnualSalary() => Salary = Math.Min(Salary, Math.Max(Salary - SalaryStep, ContractCalculator.leagueMinimumSalary));

    public void IncreaseContractYears() => Years = Math.Min(Years + 1, MaxYears);

    public void DecreaseContractYears() => Years = Math.Max(Years - 1, 1);

    /// <summary>The wished salary is always accepted, and one up to a tenth lower when the length suits him.</summary>
    /// <returns>Null when he accepts.</returns>
    public Refusal? Evaluate(long availableFunds)
    {
        if (Salary > availableFunds)
        {
            var who = isCoach ? "COACH" : "PLAYER";
            return new(Refusal.InsufficientFunds, $"YOU CANNOT OFFER THIS {who} MORE MONEY THAN YOU HAVE AVAILABLE.");
        }
        var tolerance = Math.Max((int)MathF.Round(.1f * desiredSalary), SalaryStep);
        if (Salary < desiredSalary - tolerance)
            return Rejection("");
        var suitsLength = isCoach ? Years >= desiredContractLength : Math.Abs(Years - desiredContractLength) <= YearsThatPlayersYield;
        if (Salary >= desiredSalary || suitsLength)
            return null;
        return Rejection(Years < desiredContractLength ? " OR A LONGER CONTRACT" : " OR A SHORTER CONTRACT");

        static Refusal Rejection(string alternative) => new("OFFER REJECTED:", $"\"MY CLIENT WOULD LIKE A HIGHER SALARY{alternative}.\"");
    }

    /// <summary>
    /// Within a tenth of what he asks. The same player gets the same draw, or one would only have to open his offer again until it is low.
    /// </summary>
    static int DrawWish(RosterPlayer player, int asked)
    {
        var random = new Rng((ulong)(asked + player.Roster.portraitID[player.Slot]));
        return asked + random.Int(-asked / 10, asked / 10);
    }
}
