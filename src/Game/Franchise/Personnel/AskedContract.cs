namespace ZentrikFootball;

/// <summary>The terms at which an unsigned player signs without negotiation.</summary>
public readonly record struct AskedContract(RosterPlayer Player, int Salary, int Years)
{
    public static AskedContract Of(RosterPlayer player) => new(player,
        ContractCalculator.GetDesiredYearlySalary(player.Roster, player.Slot, addVariance: false),
        ContractCalculator.GetDesiredYearsOnContract(player.Age, addVariance: false));
}
