namespace ZentrikFootball;

/// <summary>Draws injuries from the table "injuries". Who gets hurt, and the countdown, are up to the match and the franchise.</summary>
public static class InjuryManager
{
    /// <summary>More plays than any match has.</summary>
    const int OutForTheMatch = 10_000;
    const int ChanceOfGameInjury = 50;

    static readonly IntRange playsMissed = new(5, 19);

    /// <summary>By <see cref="InjuryType"/>.</summary>
    static readonly Kind[] kinds =
    [
        .. RuleTable.Read("injuries").Select(static row => new Kind(
            row.Enum<InjuryType>("type"), row.Int("chance"), row["category"],
            row.Has("timeframe") ? row["timeframe"] : null, row.Has("weeks") ? IntRange.Parse(row["weeks"]) : null)),
    ];

    /// <param name="allowMildGameInjures">Half of these injuries are then over within the match.</param>
    public static void CreateAndSetPlayerInjury(
        TeamAttributes teamAttributes, DepthChart teamDepthChart, int playerIndex, bool allowMildGameInjures)
    {
        var random = World.Current.Random;
        var isGameInjury = allowMildGameInjures && !random.Chance(100 - ChanceOfGameInjury);
        var type = DetermineInjuryType(random.Int(0, 100), isGameInjury);
        var category = GetInjuryCategory(type);
        var job = (int)DepthChartManager.GetStartingPosition_Specific(teamDepthChart, playerIndex);
        // The week in which it happens counts down too, hence one more.
        teamAttributes.injury[playerIndex] = isGameInjury
            ? new(type, category, job, "", 0, playsMissed.Draw())
            : new(type, category, job, GetRecoveryTimeframe(type), GetWeeksToRecover(type) + 1, OutForTheMatch);
    }

    /// <param name="rand">From 0 to 99.</param>
    public static InjuryType DetermineInjuryType(int rand, bool isGameInjury)
    {
        var sum = 0;
        foreach (var kind in kinds.Where(kind => kind.Weeks is null == isGameInjury))
        {
            sum += kind.Chance;
            if (rand < sum)
                return kind.Type;
        }
        return isGameInjury ? InjuryType.Leg_Injury : InjuryType.Hamstring;
    }

    /// <summary>One type is misspelt, and keeps its name for the sake of saved games.</summary>
    public static string GetInjuryName(InjuryType injury) =>
        injury == InjuryType.Seperated_Shoulder ? "SEPARATED SHOULDER" : Common.EnumToString(injury.ToString());

    public static string GetInjuryCategory(InjuryType injury) => KindOf(injury)?.Category ?? Unknown(injury, "");

    public static string GetRecoveryTimeframe(InjuryType injury) => KindOf(injury)?.Timeframe ?? Unknown(injury, "");

    /// <summary>A new draw at every call.</summary>
    public static int GetWeeksToRecover(InjuryType injury) => KindOf(injury)?.Weeks?.Draw() ?? Unknown(injury, 1);

    static Kind? KindOf(InjuryType injury) => kinds.ElementAtOrDefault((int)injury);

    static T Unknown<T>(InjuryType injury, T fallback)
    {
        Log.Info($"Unknown InjuryType Specified: {injury}");
        return fallback;
    }

    /// <param name="Weeks">Null for an injury that is over within the match.</param>
    sealed record Kind(InjuryType Type, int Chance, string Category, string? Timeframe, IntRange? Weeks);
}
