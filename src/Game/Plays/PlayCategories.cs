namespace ZentrikFootball;

/// <summary>A playbook sorted by the situations in which the computer calls its plays. A play may serve in several, or in none.</summary>
sealed class PlayCategories<T> where T : PlayData
{
    /// <summary>Plays further down in a set are only for people.</summary>
    const int PlaysOfASet = 25;

    public List<T> Goal { get; } = [];
    public List<T> ShortRun { get; } = [];
    public List<T> ShortPass { get; } = [];
    public List<T> MidRun { get; } = [];
    public List<T> MidPass { get; } = [];
    public List<T> Long { get; } = [];

    /// <summary>The offence's last hope, and the defence's answer to it.</summary>
    public List<T> Bomb { get; } = [];

    public static IEnumerable<(FormationPositions Layout, T Play)> PlaysToFile(List<FormationData> playbook) =>
        from set in playbook
        from play in set.GetPlays().Take(PlaysOfASet)
        select (set.GetFormationPositions(), (T)play);

    public void ReportGaps(string bombName, bool isPlayerOne)
    {
        Report(Goal, "Goal");
        Report(ShortRun, "Short Run");
        Report(ShortPass, "Short Pass");
        Report(MidRun, "Mid Run");
        Report(MidPass, "Mid Pass");
        Report(Long, "Long Pass");
        Report(Bomb, bombName);

        void Report(List<T> plays, string name)
        {
            if (plays.Count == 0)
                Log.Info($"No {name} plays for this formation. Player 1: {isPlayerOne}");
        }
    }
}
