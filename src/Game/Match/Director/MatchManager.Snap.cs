using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The snap, and the timers of the computer's quarterback.
public sealed partial class MatchManager
{
    /// <summary>The computer's quarterback still has to hold the ball.</summary>
    public bool qbWaitToThrow { get; private set; } = true;

    /// <summary>The computer's quarterback has held the ball for too long.</summary>
    public bool forceQBScamble { get; private set; }

    Routine? waitToThrowTimer, scrambleTimer;

    /// <summary>The on-screen snap button.</summary>
    public void SnapBallWithButton() => SnapOrKick(MatchSide.User);

    /// <summary>The on-screen kick button, and the space bar.</summary>
    public void KickBallFromButton() => SnapOrKick(MatchSide.User);

    /// <summary>A user's press. It counts when his side has the ball and nothing holds the play up.</summary>
    public void SnapOrKick(MatchSide side)
    {
        if (!allowSnap || !side.IsOnOffense || !side.IsHumanControlled || Game.IsPlaybookVisible || Game.HasScreenOverlay
            || MatchUIManager.hotRouteScriptSelectingHTRec || kickScript.kickMeter.ActiveSelf && !kickScript.IsReady)
            return;
        Players.SetUserPlayerIndex(); // a defender's last switch may come in this very frame
        side.Opponent.Control.RememberDefender();
        SnapBall(Devices.Pointer.Position);
    }

    /// <param name="inputPosition">Screen point of the touch or click, where the pass circle starts.</param>
    public void SnapBall(Vector2 inputPosition)
    {
        if (Game.IsPlaybookVisible || Game.IsPlayActive || Game.IsPlayOver || HasQuarterRunOut)
            return;
        if (Game.IsRunOrPass && penaltyManager.IsPenaltyOnSnap())
            penaltyManager.AnnounceFlag();
        Log.Info($"Snap: {Play.playType}, {Play.savedOffPlay.playName} against {Play.savedDefPlay.playName}");
        ResetForSnap();
        ClearScreenForSnap();
        if (Game.IsNotKickoff)
            AudioManager.self.qbAudio.PlaySnap();
        if (Game.IsPass && Game.Offense.IsHumanControlled)
            Players.PreparePassingAids(inputPosition);
        else if (Game.IsPass)
            StartQuarterbackTimers();
        if (Game.IsKickoff && Game.Defense.IsHumanControlled)
            Game.Defense.Control.Take(Slot.Returner);

        Play.Snap();
        foreach (var player in Players.Everyone)
            player.SetPlayActive(true);
        if (Game.IsNotKickoff)
            ballScript.Snap();
        DisallowSnap();
    }

    void ResetForSnap()
    {
        playclockTimeManager.StopAndReset();
        PlayerAI.finishPAHandoff = false;
        checkedForInjuriesAlready = false;
        Stats.RememberBeforeSnap();
        if (Game.IsNotKickoff && !runningPat)
        {
            runClock = true;
            if (down == 3)
                Game.Offense.TeamStats.thirdDownAtt++;
        }
        Commentary.ResetCommentVariables();
        Crowd.ForgetPass();
        DefensiveShiftsManager.self.allowShifts = false;
        DefensiveShiftsManager.self.ResetShifts();
    }

    void ClearScreenForSnap()
    {
        PopupStats.self.HideWindow();
        kickScript.Deactivate();
        MobileControllerManager.instance.ShowOnScreenControls(true);
        if (Gui.depthChartWindow.mainWindow.IsActive)
            Gui.depthChartWindow.HideDepthChart();
        PlayArtManager.self.DisableAllLines();
        PlayArtManager.self.allowShowPlayArt = false;
        Hud.downAndDistMarker.Hide();
        Hud.ins1.SetActive(false);
        Hud.HideOnScreenButtons();
        foreach (var side in PlayCallingScreens.Sides)
        {
            side.PlayCalling.HideAudibles();
            side.PlayCalling.HideFlipBtns();
        }
        // A passer without a controller aims with the pointer, or clicks on a receiver.
        var passesWithPointer = Game.IsPass && Game.IsPlayerOneOnOffense && !Users.IsUsingController(Player.One);
        if (Game.HasHumanControl && !passesWithPointer)
            Devices.Pointer.IsVisible = false;
    }

    void StartQuarterbackTimers()
    {
        waitToThrowTimer = StartRoutine(QBWaitToThrow());
        scrambleTimer = StartRoutine(ForceQBToScramble());
    }

    void StopQuarterbackTimers()
    {
        scrambleTimer?.Stop();
        waitToThrowTimer?.Stop();
        forceQBScamble = false;
        qbWaitToThrow = true;
    }

    IEnumerator QBWaitToThrow()
    {
        // He throws before the rushers are there.
        const float HurriedFactor = .6f;
        yield return WaitInGameTime(Difficulty.DrawThrowDelay() * (PlayCaller.ExpectsSack ? HurriedFactor : 1));
        if (Game.BallIsNotThrown)
            qbWaitToThrow = false;
    }

    IEnumerator ForceQBToScramble()
    {
        yield return WaitInGameTime(Dice.Float(3, 5));
        if (Game.BallIsThrown)
            yield break;
        Play.runnerHoleOffset = 0;
        forceQBScamble = true;
    }

    /// <summary>Waits for as much game time as passes in so many real seconds at the usual game speed.</summary>
    IEnumerator WaitInGameTime(float seconds)
    {
        var clock = SceneObject.World.Clock;
        while (seconds > 0)
        {
            yield return null;
            seconds -= clock.UnscaledDelta * (clock.TimeScale / SGD_GameSettings.DefaultGameSpeed);
        }
    }
}
