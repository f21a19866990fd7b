namespace ZentrikFootball;

/// <summary>The heads-up display: game and play clock, and the buttons over the field.</summary>
public sealed partial class MatchUIManager : SingletonBehaviour<MatchUIManager>
{
    /// <summary>A value of <see cref="visibleTimer"/> that is past all its triggers.</summary>
    public const int TimerIdle = 101;

    /// <summary>Every reading of the clock up to an hour, so that a tick allocates nothing.</summary>
    static readonly string[] clockTexts = [.. Enumerable.Range(0, 3601).Select(static seconds => $"{seconds / 60}:{seconds % 60:00}")];

    [Length(5)] public ReceiverButton[] receiverButtons = [];
    public AudibleScript audibleSelection = null!;
    public HotRouteScript hotRouteScript = null!;
    public DefensiveHotRoutes defensiveHotRoutes = null!;
    public DownAndDistanceMarker downAndDistMarker = null!;

    /// <summary>The buttons that step through the defenders before the snap.</summary>
    public SceneObject ins1 = null!;

    public SceneObject snapPlate = null!, showOffensivePlayArtButton = null!, showDefensivePlayArtButton = null!;

    /// <summary>The game clock as last shown.</summary>
    public int displaySeconds, displayMinutes;

    /// <summary>Counts frames from the choice of a play to the snap; <see cref="TimerIdle"/> while no play is chosen.</summary>
    public int visibleTimer { get; set; } = TimerIdle;

    public static bool hotRouteScriptSelectingHTRec => instance.hotRouteScript && instance.hotRouteScript.selectingHTRec;

    public static bool defensiveHotRoutesIsSelectingPlayer => instance.defensiveHotRoutes && instance.defensiveHotRoutes.isSelectingPlayer;

    public void SetVisibleTimer(int time) => visibleTimer = time;

    /// <summary>Seconds left, as last shown.</summary>
    public int DisplayedTime => displayMinutes * 60 + displaySeconds;

    /// <param name="clockTimer">Seconds elapsed in the quarter.</param>
    public void RunClock(float clockTimer)
    {
        var remaining = MatchManager.instance.gameLength - (int)Math.Ceiling(clockTimer);
        if (remaining == DisplayedTime)
            return;
        displayMinutes = remaining / 60;
        displaySeconds = remaining % 60;
        GUIManager.instance.clockTxt.Text = clockTexts[Math.Clamp(remaining, 0, clockTexts.Length - 1)];
    }

    public void DisplayPlayClock(PlayclockTimeManager p) => GUIManager.instance.playClock.Text = $":{p.GetTime():00}";

    public void ResetPlayClock() => GUIManager.instance.playClock.Text = $":{PlayclockTimeManager.PLAY_CLOCK_LENGTH}";

    public void HideOnScreenButtons()
    {
        GUIManager.instance.HidePrePlayWindows();
        HideMobileButtons();
    }

    public void HideMobileButtons()
    {
        snapPlate.SetActive(false);
        showOffensivePlayArtButton.SetActive(false);
        showDefensivePlayArtButton.SetActive(false);
        ins1.SetActive(false);
    }

    /// <summary>While a receiver is picked. The defender keeps his own.</summary>
    public void HideOffensiveMobileButtons()
    {
        snapPlate.SetActive(false);
        showOffensivePlayArtButton.SetActive(false);
    }

    /// <summary>The buttons are player one's: nothing shows when player two's offense asks for them.</summary>
    public void ShowOffensiveMobileButtons()
    {
        if (!Game.IsPlayerOneOnOffense)
        {
            ShowDefensiveMobileButtons();
            return;
        }
        showOffensivePlayArtButton.SetActive(true);
        snapPlate.SetActive(Game.HasHumanControl);
    }

    public void ShowDefensiveMobileButtons()
    {
        if (!Game.IsPlayerOneOnDefense || Game.IsKickoff)
            return;
        showDefensivePlayArtButton.SetActive(Game.IsRunOrPass);
        ins1.SetActive(Game.HasHumanControl);
    }

    public void SetRecieverButtons(bool active)
    {
        foreach (var button in receiverButtons)
            button.mainGO.SetActive(active);
    }

    protected override void OnFirstFrame()
    {
        ColorStatusRings();
        HideMobileButtons();
    }
}
