namespace ZentrikFootball.Playtest;

/// <summary>
/// Keeps the monkey in matches: starts the next one whenever it has left, and notices a match that is stuck although its menus
/// still open and close.
/// </summary>
public sealed class MatchWatchdog(GameSession session, MonkeyInput input, Rng random)
{
    const int LongestWaitForSnap = 4 * 60 * Clock.FramesPerSecond;
    /// <summary>Match seconds, so that breaks and the end come often.</summary>
    public const int ShortQuarter = 40;

    const int LongestPlay = 60 * Clock.FramesPerSecond;
    const int LongestFreeze = 10 * Clock.FramesPerSecond;

    long lastSnap;
    long lastMoving;
    bool wasLive;
    bool wasOver;

    public int Started { get; private set; }
    public int Finished { get; private set; }
    public int Snaps { get; private set; }

    /// <summary>The debug keys can stop time on purpose.</summary>
    bool IsDebugging => session.World.Scenes.FindFirst<DebugCameraMovement>() is { areDebugControlsOn: true };

    /// <returns>What is stuck; null when the match is alive.</returns>
    public string? Watch()
    {
        if (!GUIManager.instance)
            StartMatch();
        if (Game.GameIsOver && !wasOver)
            Finished++;
        wasOver = Game.GameIsOver;
        if (Game.IsPlayActive != wasLive)
        {
            wasLive = !wasLive;
            lastSnap = session.Frames;
            Snaps += wasLive ? 1 : 0;
        }
        if (session.World.Clock.TimeScale > 0 || GUIManager.instance.IsMatchHeld || IsDebugging)
            lastMoving = session.Frames;
        if (session.Frames - lastMoving > LongestFreeze)
            return "Game time stands still although no window holds it.";
        if (wasLive && MatchManager.instance.playTimer > LongestPlay)
            return "A play has lasted for a minute.";
        return session.Frames - lastSnap > LongestWaitForSnap ? "No play has begun or ended for four minutes." : null;
    }

    void StartMatch()
    {
        QuickMatchType[] types = input == MonkeyInput.Pad
            ? Enum.GetValues<QuickMatchType>()
            : [QuickMatchType.PlayerVsAI, QuickMatchType.PlayerVsAI, QuickMatchType.CoachMode, QuickMatchType.AIVsAI];
        var type = random.Pick(types);
        if (input == MonkeyInput.Pad)
        {
            SavedGameManager.self.gameSettings.ignoreControllers = false;
            session.Press(1, GamepadButton.LeftStick);
        }
        session.StartMatch(type, () =>
        {
            SavedGameManager.self.gameSettings.SetDefaultGameSettings();
            SavedGameManager.self.gameSettings.SetDefaultPenaltySettings();
            PersistentData.userIsHome = random.Chance(50);
            PersistentData.injuriesOn = true;
        });
        MatchManager.instance.gameLength = ShortQuarter;
        Started++;
        lastSnap = lastMoving = session.Frames;
    }
}
