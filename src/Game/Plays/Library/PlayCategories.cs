using System;

namespace ZentrikFootball;

/// <summary>A playbook sorted by the situations in which the computer calls its plays. A play may serve in several, or in none.</summary>
sealed class PlayCategories<T> where T : PlayData
{
    /// <summary>Plays further down in a set are never called by the computer.</summary>
    const int MaxPlaysPerSet = 25;

    public List<T> Goal { get; } = [];
    public List<T> ShortRun { get; } = [];
    public List<T> ShortPass { get; } = [];
    public List<T> MidRun { get; } = [];
    public List<T> MidPass { get; } = [];
    public List<T> Long { get; } = [];

    /// <summary>Desperation passes, and the prevent defense against them.</summary>
    public List<T> Bomb { get; } = [];

    public PlayCategories() { }

    /// <param name="categorize">Puts a play into the lists that it belongs to.</param>
    public PlayCategories(
        List<FormationData> playbook, Action<PlayCategories<T>, FormationPositions, T> categorize, string bombName, bool isPlayerOne)
    {
        foreach (var set in playbook)
            foreach (var play in set.GetPlays().Take(MaxPlaysPerSet))
                categorize(this, set.GetFormationPositions(), (T)play);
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
