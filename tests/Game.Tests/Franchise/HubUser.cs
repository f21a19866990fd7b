using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>Works the real game's franchise with the mouse alone, or with a controller alone.</summary>
sealed class HubUser(bool usesPad = false) : IDisposable
{
    public GameSession Session { get; } = new(new() { AllowsControllers = usesPad });

    public bool UsesPad => usesPad;

    public void Dispose() => Session.Dispose();

    public void OpenSlots() => new MenuUser(Session).OpenSlots();

    public void CreateFranchise()
    {
        OpenSlots();
        Press("Start", "Start franchise");
    }

    public void Press(params string[] captions)
    {
        foreach (var caption in captions)
            Press(caption, ordinal: 1);
    }

    public void Press(string caption, int ordinal) => Session.Play($"use {caption} #{ordinal}");

    /// <summary>For what a controller reaches by buttons of its own, not by the focus.</summary>
    public void Use(string caption, string padButtons) => Session.Play($"use {caption} or {padButtons}");

    public void Back() => Use("Back", "East");

    public void AssertShows(string text) => Assert.True(Session.Shows(text), $"No \"{text}\" among:\n{Session.Describe()}");

    public void Restart() => Session.Play("reopen");

    /// <summary>What a restart would show, at a fraction of its cost.</summary>
    public static void AssertSaved()
    {
        SavedGameManager.self.ReadFranchise(1, out var save);
        Assert.Null(StateComparer.FindDifference(FranchiseManager.self.League, new(save!)));
    }
}
