namespace ZentrikFootball;

/// <summary>First and last names for generated players and coaches.</summary>
sealed class NameBanks
{
    static readonly WorldSlot<NameBanks> slot = new();

    readonly string[] first = TeamResourcesManager.LoadPlayerFirstNamesBank();
    readonly string[] last = TeamResourcesManager.LoadPlayerLastNameBank();

    static NameBanks Current => slot.Value ??= new();

    public static string DrawFirst() => Current.first.PickRandom() ?? "";

    public static string DrawLast() => Current.last.PickRandom() ?? "";
}
