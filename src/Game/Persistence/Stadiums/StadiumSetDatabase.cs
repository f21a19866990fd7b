namespace ZentrikFootball;

/// <summary>The stadiums that can be chosen, and the one that is.</summary>
public static class StadiumSetDatabase
{
    sealed class Choice
    {
        public readonly List<StadiumSet> Stadiums = StadiumSet.All.FindAll(static stadium => stadium.useInMobileBuilds);
        public int Index;
    }

    static readonly WorldSlot<Choice> slot = new();

    static Choice Here => slot.Value ??= new();

    public static int GetTotalStadiums() => Here.Stadiums.Count;

    public static StadiumSet GetStadiumData() => Here.Stadiums[Here.Index];

    public static StadiumSet GetRandomStadium() => World.Current.Random.Pick(Here.Stadiums);

    /// <summary>An index past the end, from a time with more stadiums, means the first.</summary>
    public static void SetCurrentStadiumIndex(int index) => Here.Index = index >= 0 && index < GetTotalStadiums() ? index : 0;

    public static void SetNextStadium() => Step(1);

    public static void SetPrevStadium() => Step(-1);

    /// <summary>The next question loads the list again and begins with the first.</summary>
    public static void ClearStadiumDatabase() => slot.Value = null;

    static void Step(int steps)
    {
        Here.Index = Cycle.Step(Here.Index, steps, GetTotalStadiums());
        SavedGameManager.self.exhibitionSettings.StadiumSetIndex = Here.Index;
        SavedGameManager.self.SaveExhibitionSettings();
    }
}
