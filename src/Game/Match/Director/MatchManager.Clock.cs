using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// What happens every physics step and every frame: the clocks, fouls before the snap, and the users' control.
public sealed partial class MatchManager
{
    /// <summary>Clock seconds per physics step, at clock speed 1 and game speed 1.</summary>
    const float ClockStep = .0025f;

    const float AcceleratedClockStep = .5f;

    /// <summary>The clock speed at which a second of the clock is a real one.</summary>
    const int RealTimeSpeed = 8;

    const int TwoMinutes = 120;

    /// <summary>Values of the interface's visible timer, which counts frames since the play call.</summary>
    const int CadenceFrame = 20, LastVisibleFrame = 99;

    int prePlayTimeSincePenaltyCheck;
    bool hasCalledCadence, wasClockRunningAtFoul;

    /// <summary>The two-minute warning has been given in this half.</summary>
    bool twoMinWarnDone;

    /// <summary>The two-minute warning has come during a play, and takes effect with the whistle.</summary>
    bool stopClockAfterPlay, showTwoMinWarningAfterPlay;

    /// <summary>Decided with the ruling, but only once the next play is offered the clock may run again.</summary>
    bool runsOnAfterFoul;

    protected override void OnPhysicsStep()
    {
        Hud.UpdatePlayerNamesAndStatuses(Game.IsPlayerOneOnOffense);
        if (Game.BallIsThrown || Game.IsNotKickoff && Game.IsNotFG)
            Players.SetBlockZone();
        var isRunningDown = Players.IsRunningDownClock;
        // Below real time the wait would be endless, and above it whoever trails couldn't call his timeout.
        var speed = isRunningDown ? Math.Max(Settings.ClockSpeed, RealTimeSpeed) : Settings.ClockSpeed;
        var step = speed * ClockStep / Settings.GlobalTimeScale;
        if (runClock && !IsClockHeldForRuling)
            RunGameClock(step);
        if (Game.IsPlayInactive && playclockTimeManager.runPlayClock)
            RunPlayClock(step);
        if (playclockTimeManager.GetTime() <= 0 && Settings.DelayOfGame)
            CallDelayOfGame();
        else if (allowSnap && !isRunningDown)
            RollPrePlayPenalty();
    }

    protected override void OnFrame()
    {
        Players.controlP1.Move();
        Players.controlP2.Move();
        if (HasQuarterRunOut)
        {
            if (afterPlayRoutine is { IsRunning: true } || penaltyManager.isPenaltyOnPlay)
                return;
            EndQuarter();
        }
        Players.UpdateBallHolder();
        if (Game.IsPlayInactive)
            UpdateBeforeSnap();
        else if (Game.HasHumanControl && Gui.AcceptsMatchInput)
            Players.UpdatePlayersForInput(playTimer);
    }

    /// <summary>Before the snap. The clock then waits for the next one, unless that helps the side that has fouled.</summary>
    public void StopClockForFoul()
    {
        wasClockRunningAtFoul = runClock;
        runClock = false;
    }

    /// <summary>When the next spot and down are known.</summary>
    public void OfferComputerTimeouts()
    {
        if (!Game.IsPlayerVsPlayer)
            TimeoutManager.CheckAITimeout(Team.Computer);
        if (Game.IsAIvsAI)
            TimeoutManager.CheckAITimeout(Team.Player1);
    }

    /// <summary>Whether the users' presses go to the players on the field, and not to a window.</summary>
    public bool IsFieldInputOpen => Game.HasHumanControl && Hud.visibleTimer > 0 && !Game.IsPlaybookVisible && !Game.HasScreenOverlay;

    /// <summary>
    /// A ruling takes two seconds. When it stops the clock, for a flag, a safety, a failed fourth down or a computer's timeout, the clock
    /// stands from the whistle on. So it does while the carrier may fall into the end zone, or it would have to be turned back.
    /// </summary>
    bool IsClockHeldForRuling => IsRulingOnPlay
        && (penaltyManager.isPenaltyOnPlay || MayFallIntoEndZone || IsClockStoppedBy(FindSpotAfterFall() ?? tempBallPos));

    bool MayFallIntoEndZone => tempBallPos > GOAL_LINE - LongestFall && ballScript.trans.Position.Y > BallRules.GroundHeight;

    bool IsClockStoppedBy(float spot)
    {
        var nextDown = ReachesLineToGain(spot, firstDown) ? 1 : down + 1;
        return spot < 0 || nextDown > DownText.LastDown
            || !Game.IsPlayerVsPlayer && TimeoutManager.WantsTimeout(Team.Computer, nextDown, spot)
            || Game.IsAIvsAI && TimeoutManager.WantsTimeout(Team.Player1, nextDown, spot);
    }

    /// <summary>
    /// Whoever trails late could else keep the leader from running out the clock, with a step across the line before each snap.
    /// </summary>
    bool CanRunOnAfterFoul => wasClockRunningAtFoul
        && penaltyManager.IsPrePlayPenalty && !penaltyManager.GetPenaltyOnPlay().side.IsOnOffense
        && TimeManager.isFourthQuarter && Game.Offense.Lead > 0;

    bool IsClockAccelerated
    {
        get
        {
            var isTwoMinuteDrill = TimeManager.quarter is 2 or 4 && MinutesLeft < 2;
            return TimeManager.IsClockAccelerated() && runClock && allowSnap && SecondsLeft >= 3 && !isTwoMinuteDrill
                && playclockTimeManager.GetTime() > Settings.AcceleratedClockValue;
        }
    }

    void RunGameClock(float step)
    {
        // A user who runs the clock down may have skipped a second since it was last shown.
        var before = Hud.DisplayedTime;
        TimeManager.AddToTimer(step);
        Hud.RunClock(TimeManager.ClockTimer());
        var endsHalf = TimeManager.isSecondQuarter || TimeManager.isFourthQuarter;
        if (before > TwoMinutes && SecondsLeft <= TwoMinutes && endsHalf && !twoMinWarnDone && Settings.TwoMinuteWarningEnabled)
            GiveTwoMinuteWarning();
    }

    void GiveTwoMinuteWarning()
    {
        twoMinWarnDone = true;
        if (Game.IsPlayActive)
        {
            stopClockAfterPlay = showTwoMinWarningAfterPlay = true;
            return;
        }
        ShowBanner("TWO MINUTE WARNING");
        runClock = false;
        // Between the whistle and the clean-up the next play is about to be offered anyway.
        if (IsRulingOnPlay)
            return;
        ResetPlay();
        ChooseNewPlay();
    }

    void RunPlayClock(float step)
    {
        if (IsClockAccelerated)
            TimeManager.instance.PlayerGuidedRunClock(AcceleratedClockStep);
        else
            playclockTimeManager.AddToPlayClock(step);
        // A quarterback who still signals a change has to be quick: nobody waits here for a delay of game.
        if (allowSnapDelay is { IsRunning: true } && playclockTimeManager.GetTime() <= PlayersManager.LastSnapSeconds)
            AllowSnap(0);
        Hud.DisplayPlayClock(playclockTimeManager);
    }

    void CallDelayOfGame()
    {
        runClock = false;
        playclockTimeManager.ResetPlayClock();
        var quarterback = Game.Offense.RecordOf(DepthChartManager.self.GetStartingQB(Game.IsPlayerOneOnOffense));
        penaltyManager.CallPenalty(PenaltyType.DelayOfGame, Game.Offense, quarterback);
        if (!penaltyManager.isPenaltyOnPlay)
            return;
        // No play may have been picked yet, and the foul must not be enforced from the previous one's state.
        turnover = false;
        SaveMatchStateBeforePlay();
        PlayCallingScreens.Hide();
        penaltyManager.StopPlayBeforeSnap();
    }

    void RollPrePlayPenalty()
    {
        if (++prePlayTimeSincePenaltyCheck <= PenaltyManager.PREPLAY_PENALTY_CHECKTIME)
            return;
        prePlayTimeSincePenaltyCheck = 0;
        if (!penaltyManager.isPenaltyOnPlay && penaltyManager.IsPenaltyBeforePlay())
            penaltyManager.StopPlayBeforeSnap();
    }

    void UpdateBeforeSnap()
    {
        if (Hud.visibleTimer < LastVisibleFrame)
            Hud.visibleTimer++;
        CallCadence();
        if (IsFieldInputOpen && Gui.AcceptsMatchInput)
            Players.SetUserPlayerIndex();
    }

    /// <summary>Once for each play that is set up, as soon as it can be snapped. An audible sets up no new one.</summary>
    void CallCadence()
    {
        if (Game.IsPlayOver)
            hasCalledCadence = false;
        if (hasCalledCadence || Game.IsPlayOver || !allowSnap || Hud.visibleTimer < CadenceFrame || !Game.IsRunOrPass)
            return;
        hasCalledCadence = true;
        AudioManager.self.qbAudio.PlayCadence();
    }
}
