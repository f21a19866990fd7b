namespace ZentrikFootball.Playtest;

// What a player at the keyboard sees over the field, from the toss to the live play.
public sealed partial class WindowTour
{
    void VisitTossAndKickoff()
    {
        Show("toss", "wait 2");
        Show("toss-won", "click Heads\nuntil selects");
        SkipToss(PlayManager.instance.ShowKickoffPlays);
        Show("kickoff-plays");
        Show("kick", "key 1\nwait 2");
    }

    /// <summary>At home the computer calls the toss.</summary>
    void VisitHomeMatch()
    {
        session.StepUntil(static () => Gui.matchupWindow.headsButton.Fill != Gui.matchupWindow.tailsButton.Fill);
        Show("toss-computer-calls");
        SkipToss(PlayManager.instance.ShowKickReturnPlays);
        Show("kick-return-plays");
        Do("key 1");
        session.StepUntil(static () => Game.BallIsThrown);
        Show("kick-in-the-air", "wait 2");
        Show("controller-ignored", "pad 1 South");
    }

    static void SkipToss(Action showPlays)
    {
        Gui.matchupWindow.StopRoutines();
        Gui.matchupWindow.HideMatchupWindow();
        MatchManager.instance.cameraScript.SetCameraType(CameraType.Normal);
        showPlays();
    }

    void VisitOffense()
    {
        session.SkipToFirstDown(MatchSide.User);
        Show("offense-formations", "key Down Down Right");
        Show("offense-plays", "key Enter");
        SetTutorial(true);
        PickCard(IsPlainPass);
        Show("offense-tutorial");
        Show("offense-lined-up", "key Enter\nwait 2");
        Show("offense-play-art", "hold LeftShift\nwait 1");
        Show("offense-adjust", "release LeftShift\nkey Tab");
        Show("hot-route-receivers", "key H\nwait .7");
        Show("hot-route", "key 2");
        Show("strategy", "key Escape G Right Right Right");
        Show("audible", "key Escape V");
        Show("passing-tip", "key Escape Tab\nwait 1\nkey Space\nuntil tap on the icon");
        Show("passing", "key Enter\nwait .4");
        Do("key 1");
        session.StepUntil(static () => Game.BallIsThrown || Game.IsPlayInactive);
        Show("pass-in-the-air");
        FinishPlay();
    }

    void VisitRunAndAimedPass()
    {
        CallPlay("Down", static play => play is PlayDataOff { playType: PlayType.Run });
        Show("running-tip", "wait 2\nkey Space\nuntil follow your blockers");
        Show("running", "key Enter\nhold W\nwait .6");
        Do("release W");
        FinishPlay();

        Settings.ButtonPassingP1 = MatchManager.instance.buttonPassing = false;
        CallPlay("Down Down Down", IsPlainPass);
        Show("aimed-passing-tip", "wait 2\nkey Space\nuntil tap on the screen");
        Show("aimed-passing", "key Enter\nmove 1100 300\nwait 1");
        FinishPlay();
    }

    void VisitFieldGoal()
    {
        var match = MatchManager.instance;
        match.windSpeed = new(4, 0, 3);
        match.kickScript.SetWind();
        session.SkipToFirstDown(MatchSide.User);
        Show("special-teams-plays", "key Down Down Down Down Down Down Down Down Down Down Enter");
        PickCard(static play => play is PlayDataOff { playType: PlayType.FG });
        Show("field-goal", "wait 3");
        match.kickScript.Deactivate();
    }

    void VisitDefense()
    {
        session.SkipToFirstDown(MatchSide.Comp);
        Show("defense-formations");
        Show("defense-plays", "key Enter Down");
        Show("defense-tutorial", "key 3");
        Do("key Enter");
        Show("defense-adjust", "key Tab");
        Show("shift", "key X");
        Show("assignment-groups", "key Escape H");
        Show("assignment-players", "key 3");
        Show("assignment", "key 1");
        Show("assignment-cover", "key 5");
        Show("defense-play-art", "key 1 Tab\nclick Play art");
        session.StepUntil(static () => Game.IsPlayActive);
        Show("defense-live", "wait .7");
        SetTutorial(false);
        FinishPlay();
    }
}
