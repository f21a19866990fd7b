using System;

namespace ZentrikFootball;

/// <summary>What ending a contract early brings back of this year's salary, and what has to be paid for the years to come.</summary>
public readonly record struct ReleaseCost(bool IsUnderContract, long Refund, long Payout)
{
    public long Net => Refund - Payout;

    public static ReleaseCost Of(RosterPlayer player) => player.NeedsContract ? default : Of(player.Salary, player.YearsRemaining - 1);

    /// <summary>Unlike a player, a coach is paid out for the current year too.</summary>
    public static ReleaseCost Of(CoachData coach) =>
        coach.YearsRemainingOnContract < 1 ? default : Of(coach.Salary, coach.YearsRemainingOnContract);

    static ReleaseCost Of(int salary, long yearsPaidOut) =>
        new(true, (long)MathF.Round(.5f * salary), (long)MathF.Round(.3f * (yearsPaidOut * salary)));
}
