using System;

namespace ZentrikFootball;

/// <summary>The user's coaches and scouts by role, their records, and the pool of coaches without a club.</summary>
public sealed class CoachingStaff(FranchiseLeague league)
{
    public static readonly CoachPositions[] Roles = Enum.GetValues<CoachPositions>()[..TeamAssetManager.NUMBER_OF_COACHES_ON_TEAM];

    /// <summary>Null for a vacant role.</summary>
    public CoachData? this[CoachPositions role]
    {
        get => league.UserRoster.coachingStaff![(int)role];
        internal set
        {
            league.UserRoster.coachingStaff![(int)role] = value;
            value?.CoachPosition = role;
        }
    }

    public IEnumerable<CoachData> Members => league.UserRoster.coachingStaff!.OfType<CoachData>();

    CoachData?[] Pool => league.FreeAgents.coachingStaff!;

    public static string RoleText(CoachPositions role) => Common.EnumToString(role.ToString());

    public int GetNumberOfExpiredContracts() => Members.Count(static coach => coach.YearsRemainingOnContract < 1);

    public int GetNumberOfVacantPositions() => Roles.Length - Members.Count();

    /// <summary>Only coaches whose role lets them use it.</summary>
    public int CountWithBadge(CoachBadgeName badge) => Members.Count(coach => coach.HasBadge((int)badge, validate: true));

    /// <summary>Coaches without a club who can be hired for the role, the best first.</summary>
    public List<CoachData> FindCandidates(CoachPositions role) => Pool.OfType<CoachData>()
        .Where(coach => coach.CoachPosition == role)
        .SelectionSortDescending(coach => CoachData.GetOverall(coach, role));

    /// <returns>Null when the coach has signed.</returns>
    public Refusal? OfferRenewal(CoachData coach, ContractOffer offer)
    {
        var refusal = offer.Evaluate(league.Finances.Funds);
        if (refusal is null)
            Sign(coach, offer);
        return refusal;
    }

    /// <summary>Hires a candidate who has accepted the offer. Whoever held his role is released.</summary>
    /// <returns>Why he was not hired; null when he was.</returns>
    public string? Hire(CoachData candidate, ContractOffer offer)
    {
        var role = candidate.CoachPosition;
        var payout = this[role] is { } holder ? ReleaseCost.Of(holder).Net : 0;
        if (!league.Finances.CanBear(payout - offer.Salary))
            return "YOU HAVE INSUFFICIENT FUNDS TO HIRE THIS COACH AND TO RELEASE THE ONE WHO HAS THIS POSITION";
        Pool[Array.IndexOf(Pool, candidate)] = null;
        if (this[role] is { } predecessor)
            Dismiss(predecessor);
        this[role] = candidate;
        Sign(candidate, offer);
        return null;
    }

    /// <returns>Why he was not released; null when he was.</returns>
    public string? ReleaseCoach(CoachData coach)
    {
        if (!league.Finances.CanBear(ReleaseCost.Of(coach).Net))
            return "YOU HAVE INSUFFICIENT FUNDS TO RELEASE THIS COACH AT THIS TIME";
        Dismiss(coach);
        return null;
    }

    /// <summary>Moves a coach into a vacant role, which leaves his own vacant.</summary>
    /// <returns>Why he was not moved; null when he was.</returns>
    public string? SwapCoachAssignments(CoachPositions from, CoachPositions to)
    {
        if (IsSwapADemotion(from, to))
            return $"YOU CANNOT DEMOTE YOUR {RoleText(from)} TO {RoleText(to)}";
        (this[from], this[to]) = (this[to], this[from]);
        return null;
    }

    /// <summary>Position coaches and scouts are of one rank.</summary>
    public static bool IsSwapADemotion(CoachPositions from, CoachPositions to)
    {
        return RankOf(to) < RankOf(from);

        static int RankOf(CoachPositions role) =>
            role switch { CoachPositions.Head_Coach => 2, <= CoachPositions.ST_Coordinator => 1, _ => 0 };
    }

    /// <summary>Who defends his place in a tier is not in the playoffs.</summary>
    internal void UpdateStatsFromGame(Fixture game)
    {
        var wins = game.IsWonBy(league.UserTeam) ? 1 : 0;
        var isPlayoffGame = !league.Calendar.InRegularSeason() && !league.Playoffs.IsRelegationGame(game);
        foreach (var coach in Members)
        {
            coach.CareerWins += wins;
            coach.CareerLosses += 1 - wins;
            if (!isPlayoffGame)
                continue;
            coach.PlayoffWins += wins;
            coach.PlayoffLosses += 1 - wins;
        }
    }

    internal void IncreasePlayoffAppearances()
    {
        foreach (var coach in Members)
            coach.PlayoffAppearances++;
    }

    internal void IncreaseChampionships()
    {
        foreach (var coach in Members)
            coach.Championships++;
    }

    void Sign(CoachData coach, ContractOffer offer)
    {
        coach.Salary = offer.Salary;
        coach.YearsRemainingOnContract = offer.Years;
        league.Finances.ChangeFunds(-offer.Salary, FinancialCategory.CoachSalaries);
    }

    /// <summary>In a full pool he takes the place of any other coach.</summary>
    void Dismiss(CoachData coach)
    {
        league.Finances.ChangeFunds(ReleaseCost.Of(coach).Net, FinancialCategory.CoachSalaries);
        this[coach.CoachPosition] = null;
        var free = Array.IndexOf(Pool, null);
        Pool[free >= 0 ? free : World.Current.Random.Int(0, Pool.Length)] = coach;
    }
}
