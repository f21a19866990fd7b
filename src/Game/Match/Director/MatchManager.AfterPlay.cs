using System;
using System.Collections;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// From the whistle to the next play call: the penalty decision, the spot, the comments and the clean-up.
public sealed partial class MatchManager
{
    const float WaitAfterWhistle = 2, WaitAfterCleanUp = 1.4f;
    const int CarrierCommentPercent = 70;

    Routine? afterPlayRoutine;

    /// <summary>A play has been snapped and its ruling hasn't begun: however many whistles follow, it is ruled on once.</summary>
    bool isRulingPending;

    /// <summary>Raised when a play or a foul before the snap has been ruled on, with the accepted penalty, before the clean-up.</summary>
    public event Action<Penalty?>? PlayRuled;

    /// <summary>True from the whistle until the play has been cleaned up.</summary>
    public bool IsRulingOnPlay { get; private set; }

    public void ChooseNewPlay()
    {
        ReopenPlayCalling();
        checkForEnd = true;
    }

    /// <summary>Abandons a play that has been set up but not snapped.</summary>
    public void ResetPlay()
    {
        DisallowSnap();
        Play.playOver = true;
        FatigueManager.RecoverAllPlayers();
        Devices.Pointer.IsVisible = true;
        Players.FinishPlayForAllPlayers();
        Players.DeactivatePlayers();
        Players.ReleaseUserPlayers();
        HidePreSnapControls();
        playclockTimeManager.ResetPlayClock();
    }

    void TimoutCalled()
    {
        // The clean-up is about to offer the next play anyway.
        if (IsRulingOnPlay)
            return;
        Play.playOver = true;
        Players.DeactivatePlayers();
        PopupStats.self.HideWindow();
        ReopenPlayCalling();
        foreach (var side in PlayCallingScreens.Sides)
            if (side.PlayCalling.formation == Plays.self.specialOffPlays || side.PlayCalling.formation == Plays.self.kickoffPlays)
                side.PlayCalling.HideFlipBtns();
    }

    void ReopenPlayCalling()
    {
        DisallowSnap();
        Play.playSelectedOff = Play.playSelectedDef = false;
        HidePreSnapControls();
        PlayCallingScreens.Show();
    }

    void HidePreSnapControls()
    {
        Hud.HideOnScreenButtons();
        Hud.downAndDistMarker.Hide();
        Hud.HideActivePlayerNameAndStatus();
        Hud.HideActivePlayerNameAndStatusP2();
        kickScript.Deactivate();
    }

    void BeginRuling()
    {
        if (IsRulingOnPlay || !isRulingPending && !penaltyManager.IsPrePlayPenalty)
            return;
        isRulingPending = false;
        IsRulingOnPlay = true;
        afterPlayRoutine = SceneObject.World.Scheduler.Run(_PlayIsOver());
    }

    IEnumerator _PlayIsOver()
    {
        yield return WaitUnpaused(WaitAfterWhistle);
        var wasSnapped = !penaltyManager.IsPrePlayPenalty;
        var ownEndType = Play.playEndType;
        if (wasSnapped)
            CloseSnappedPlay();
        if (penaltyManager.isPenaltyOnPlay)
            yield return DecidePenalty();

        Penalty? accepted = penaltyManager.isPenaltyOnPlay && penaltyManager.isPenaltyAccepted ? penaltyManager.GetPenaltyOnPlay() : null;
        if (accepted is not null && wasSnapped)
            Stats.ForgetPlay();
        if (accepted is not null || !wasSnapped)
            ReplayDown(accepted);
        else
            LetPlayStand(ownEndType);
        PlayRuled?.Invoke(accepted);

        if (turnover)
            ADManager.instance.ShowAd(_ => AdvanceToNextPlay());
        else
            AdvanceToNextPlay();
        yield return Wait.Seconds(WaitAfterCleanUp);
    }

    void CloseSnappedPlay()
    {
        lastPlayYardsGained = 0;
        if (!turnover)
        {
            Stats.CountDrivePlay();
            TimeManager.PlayFinished();
        }
        if (Game.IsRunOrPass && Game.BallHolderIsNotNull && Players.tackler is { } tackler)
            penaltyManager.IsPenaltyAfterPlay(tackler);
    }

    IEnumerator DecidePenalty()
    {
        runClock = false;
        Announcer.PlayFlagAfterPlay();
        yield return null;
        // A foul before the snap has been decided already: its window's answer was the whistle.
        if (penaltyManager.IsPrePlayPenalty)
            yield break;
        var userCanDecide = Game.IsPlayerVsPlayer || Game.IsNotAIvsAI && !penaltyManager.IsAgainstPlayer1();
        Gui.penaltyGUI.ShowPenaltyDecision(penaltyManager.GetPenaltyOnPlay(), userCanDecide);
        while (Gui.penaltyGUI.penaltyInformation.ActiveSelf)
            yield return null;
        if (!userCanDecide)
            ResetPlay();
    }

    void ReplayDown(Penalty? accepted)
    {
        if (accepted is { type: PenaltyType.KickoffOutOfBounds })
        {
            ChangePossession(ChangePosType.Location, KICKOFF_OOB_LOCATION);
            CountPenalty(accepted.Value);
        }
        else
        {
            RestoreMatchState();
            if (accepted is not null)
                ApplyPenalty();
        }
        extendTime &= runningPat;
        // A foul before the snap changes the situation too, so the computer has to call its play anew.
        Play.playIsCleanedUp = false;
        penaltyManager.ClearPenalty();
        EndPlay(PlayEndType.Penalty);
        ChooseNewPlay();
    }

    /// <param name="ownEndType">How the play itself ended; the penalty window's answer has overwritten it.</param>
    void LetPlayStand(PlayEndType ownEndType)
    {
        if (penaltyManager.isPenaltyOnPlay)
            penaltyManager.ClearPenalty();
        Play.playEndType = lastPlayEndType = ownEndType;
        down++;
        if (Game.BallHolderIsNotNull || Game.IsPuntOrKickoff || fumbleOccured)
            SpotBall();
        CommentOnPlay();
    }

    void SpotBall()
    {
        var ball = ballScript.trans.Position;
        var hasLeftField = Game.PET_IsOOB || Gridiron.IsObjectOutOfBounds(ball);
        // A carrier who falls forward gains the ground. One who has left the field gains nothing by running on.
        if (!turnover)
            ballOn = hasLeftField ? Gridiron.tempBallPos : MathF.Max(ball.Z, Gridiron.tempBallPos);
        if (Game.PET_IsNotTouchdown && HasFallenIntoEndZone())
        {
            runClock = false;
            BallRules.AnnounceTouchdown();
            ExtendTimeForTry();
            Play.playEndType = PlayEndType.Touchdown;
        }
        lastPlayYardsGained = ConvertDistanceToYards(ballOn - savedLineOfScrim);
        Stats.TrackStats(savedLineOfScrim);
        savedLineOfScrim = ballOn;
        ballOnHash = Math.Clamp(ball.X, LEFT_HASH_XPOS, RIGHT_HASH_XPOS);
    }

    bool HasFallenIntoEndZone() => turnover
        ? Game.PET_IsTackle && Players.Carrier is { } returner && returner.trans.Position.Z <= 0
        : ballOn >= GOAL_LINE && Game.BallHolderIsNotNull && Game.IsNotPunt;

    void CommentOnPlay()
    {
        if (Game.PET_IsTackle && Players.Carrier is { } carrier)
            carrier.ResetSpeedFloat();
        if (TimeManager.quarter >= 3)
            Commentary.PlayHalftimeReportSequence();
        var wasCarrierStopped = !turnover && (Game.PET_IsTackle || Game.PET_IsOOB || Game.PET_IsQBSlide);
        if (wasCarrierStopped)
            Announcer.AddPlayEndingAddition();

        if (turnover && Game.IsRunOrPass && fumbleOccured)
            Analyst.PlayFumble();
        else if (turnover && Game.IsRunOrPass)
            Analyst.PlayInterception();
        else if (Game.PET_IsTouchdown)
            Analyst.PlayTouchdown();
        else if (wasCarrierStopped && SceneObject.World.EffectsRandom.Chance(CarrierCommentPercent))
            Analyst.PlayCommentOnPlay_BallHolder();
        else if (!turnover)
            Analyst.PlayCommentOnPlay_DownAndDist();
    }

    void AdvanceToNextPlay()
    {
        Play.CleanUpPlay();
        PopupStats.self.UpdateStats();
        if (Game.IsAIvsAI && !Game.IsPuntOrKickoff && Stats.currentDrivePlays >= 1)
            PopupStats.self.ShowWindow();
        IsRulingOnPlay = false;
        Play.SetUpRequestedPlay();
    }
}
