namespace ZentrikFootball;

/// <summary>A player by the roster and slot that hold him. It follows the slot, so it is stale once he has moved.</summary>
public readonly record struct RosterPlayer(TeamAttributes Roster, int Slot)
{
    public string FullName => Roster.fullName[Slot] ?? "";

    public string ShortName => Roster.GetFirstLetterAndLastName(Slot);

    public Position Position => Roster.pos[Slot];

    public int Number => Roster.number[Slot];

    public int Age => Roster.age[Slot];

    public int Overall => Roster.GetOverall(Slot);

    public string Grade => TeamAttributes.GetAttributeGradeFromNumber(Overall);

    public int Salary => Roster.salary[Slot];

    public int YearsRemaining => Roster.yearsRemainingOnContract[Slot];

    public bool NeedsContract => YearsRemaining < 1;

    public bool IsRookie => Roster.yearsPro[Slot] == 0;

    public bool IsInjured => Roster.injury[Slot] is not null;

    /// <summary>Everybody on a roster, in slot order.</summary>
    public static IEnumerable<RosterPlayer> AllOf(TeamAttributes roster) =>
        roster.FilledSlots.Select(slot => new RosterPlayer(roster, slot));

    internal void SetContract(int salary, int years)
    {
        Roster.salary[Slot] = salary;
        Roster.yearsOnContract[Slot] = years;
        Roster.yearsRemainingOnContract[Slot] = years;
    }
}
