using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// From the loaded scene to the first kickoff.
public sealed partial class MatchManager
{
    public void StartAIVsAIGame() => StartGame(playerOneKicks: Dice.Int(0, 2) == 1);

    /// <summary>Whoever kicks off receives the second half.</summary>
    public void StartGame(bool playerOneKicks)
    {
        getBallAtHalf = playerOneKicks;
        if (playerOneKicks)
            Play.ShowKickoffPlays();
        else
            Play.ShowKickReturnPlays();
    }

    protected override void OnCreated()
    {
        Difficulty = new();
        gameLength = PersistentData.QuarterSeconds;
        GUIManager.ResumeTime();
        playclockTimeManager.ResetPlayClock();
        SetWindValue();
        cameraScript.init();
        cameraScript.SetCameraType(Game.HasHumanControl ? CameraType.Normal : CameraType.Coach);
        cameraScript.SetNewCamPos();
        optionsScript.Init();
    }

    protected override void OnEnabled()
    {
        Play.PlayActiveEvent += PlayActiveChanged;
        NotificationCenter.AddListener(ZentrikFootballNotificationIDs.setupPlayBegin, SetupPlayBegin);
        NotificationCenter.AddListener(ZentrikFootballNotificationIDs.timeoutCalled, TimoutCalled);
        NotificationCenter<QuarterObject>.AddListener(ZentrikFootballNotificationIDs.updateQuater, UpdateQuater);
    }

    protected override void OnDisabled()
    {
        if (PlayManager.Exists())
            Play.PlayActiveEvent -= PlayActiveChanged;
        NotificationCenter.RemoveListener(ZentrikFootballNotificationIDs.setupPlayBegin, SetupPlayBegin);
        NotificationCenter.RemoveListener(ZentrikFootballNotificationIDs.timeoutCalled, TimoutCalled);
        NotificationCenter<QuarterObject>.RemoveListener(ZentrikFootballNotificationIDs.updateQuater, UpdateQuater);
        liveRoutine?.Stop();
        afterPlayRoutine?.Stop();
    }

    protected override void OnFirstFrame()
    {
        var stadium = PersistentData.stadiumSet;
        PortraitManager.self.ClearTeamPlayerPortraits();
        cameraScript.SetCameraPanPath(stadium.panPathPoints, stadium.panPathAngles);
        cameraScript.BeginIntroPan();
        PlayCallingScreens.ShowClubs();
        Hud.RunClock(0);
        Gui.formationInd.SetActive(false);
        ballScript.trans.Position = new(ballOnHash, 0, ballOn + .5f);
        BackgroundMusicManager.instance?.Stop();
    }
}
