namespace ZentrikFootball;

/// <summary>The stadiums that can be chosen, and the one that is.</summary>
public static class StadiumSetDatabase
{
    sealed class Selection
    {
        public readonly List<StadiumSet> Stadiums = StadiumSet.All.FindAll(static stadium => stadium.useInMobileBuilds);
        public int Index;
    }

    static readonly WorldSlot<Selection> slot = new();

    static Selection Current => slot.Value ??= new();

    public static int GetTotalStadiums() => Current.Stadiums.Count;

    public static StadiumSet GetStadiumData() => Current.Stadiums[Current.Index];

    public static StadiumSet GetRandomStadium() => World.Current.Random.Pick(Current.Stadiums);

    /// <summary>An index past the end, from a time with more stadiums, means the first.</summary>
    public static void SetCurrentStadiumIndex(int index) => Current.Index = index >= 0 && index < GetTotalStadiums() ? index : 0;

    public static void SetNextStadium() => Step(1);

    public static void SetPrevStadium() => Step(-1);

    /// <summary>The next question loads the list again and begins with the first.</summary>
    public static void ClearStadiumDatabase() => slot.Value = null;

    static void Step(int steps)
    {
        Current.Index = Cycle.Step(Current.Index, steps, GetTotalStadiums());
        SavedGameManager.self.exhibitionSettings.StadiumSetIndex = Current.Index;
        SavedGameManager.self.SaveExhibitionSettings();
    }
}
