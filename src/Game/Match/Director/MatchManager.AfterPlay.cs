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

    /// <summary>The most ground that a tackled carrier gains by falling forward.</summary>
    public const int LongestFallYards = 2;

    const float LongestFall = LongestFallYards * ONE_YARD_LENGTH;

    Routine? afterPlayRoutine;

    /// <summary>Follows the carrier who was diving at the whistle, if he was.</summary>
    Routine? diveRoutine;

    /// <summary>Raised when a play or a foul before the snap has been ruled on, with the accepted penalty, before the clean-up.</summary>
    public event Action<Penalty?>? PlayRuled;

    /// <summary>True from the whistle until the play has been cleaned up.</summary>
    public bool IsRulingOnPlay => Play.Phase == PlayPhase.Ruling;

    /// <summary>The play that has just been ruled on counts, although a penalty was accepted.</summary>
    public bool HasKeptGain { get; private set; }

    public void ChooseNewPlay()
    {
        DisallowSnap();
        Players.DeactivatePlayers();
        HidePreSnapControls();
        PopupStats.self.HideWindow();
        PlayCallingScreens.Show();
    }

    /// <summary>Abandons a play that has been set up but not snapped. Both elevens stay until the next one is called.</summary>
    public void ResetPlay()
    {
        DisallowSnap();
        Players.ReleaseUserPlayers(); // a steered defender stops only while the play is still set up
        Play.Abandon();
        FatigueManager.RecoverAllPlayers();
        Devices.Pointer.IsVisible = true;
        Players.FinishPlayForAllPlayers();
        HidePreSnapControls();
        playclockTimeManager.ResetPlayClock();
    }

    void TimoutCalled()
    {
        // The clean-up is about to offer the next play anyway.
        if (IsRulingOnPlay)
            return;
        Play.Abandon();
        ChooseNewPlay();
        foreach (var side in PlayCallingScreens.Sides)
            if (side.PlayCalling.formation == Plays.self.specialOffPlays || side.PlayCalling.formation == Plays.self.kickoffPlays)
                side.PlayCalling.HideFlipBtns();
    }

    void HidePreSnapControls()
    {
        Hud.HideOnScreenButtons();
        Hud.downAndDistMarker.Hide();
        Hud.HideActivePlayerNameAndStatus();
        Hud.HideActivePlayerNameAndStatusP2();
        kickScript.Deactivate();
    }

    IEnumerator _PlayIsOver()
    {
        var wasSnapped = !penaltyManager.IsPrePlayPenalty;
        if (wasSnapped)
        {
            yield return WatchFall();
            CloseSnappedPlay();
        }
        var ownEndType = Play.playEndType;
        if (penaltyManager.isPenaltyOnPlay)
            yield return DecidePenalty();

        Penalty? accepted = penaltyManager.isPenaltyOnPlay && penaltyManager.isPenaltyAccepted ? penaltyManager.GetPenaltyOnPlay() : null;
        HasKeptGain = accepted is not null && IsPenaltyAddedToGain;
        if (HasKeptGain)
            KeepGain(ownEndType);
        else if (accepted is not null && wasSnapped)
        {
            Stats.ForgetPlay();
            TimeManager.PlayFinished(); // The drive goes on, also after a turnover.
        }
        if (wasSnapped && (accepted is null || HasKeptGain))
            Stats.CountPlay();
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
        diveRoutine?.Stop();
        tempBallPos = FindSpotAfterFall() ?? tempBallPos; // from here on it stays as it is, whoever slides on or is pushed
        if (!turnover)
            TimeManager.PlayFinished();
        if (Game.IsRunOrPass && Game.BallHolderIsNotNull && Players.tackler is { } tackler)
            penaltyManager.IsPenaltyAfterPlay(tackler);
    }

    /// <summary>A carrier who is touched in the air gains the rest of his flight, but nothing by sliding on.</summary>
    IEnumerator FollowDive(PlayerAI diver)
    {
        while (diver.isAirborne)
        {
            yield return null;
            var ball = ballScript.trans.Position;
            if (Gridiron.IsObjectOutOfBounds(ball))
                yield break;
            tempBallPos = turnover ? MathF.Min(tempBallPos, ball.Z) : MathF.Max(tempBallPos, ball.Z);
        }
    }

    /// <summary>
    /// The wait after the whistle. A ball that a falling carrier takes over the goal line meanwhile scores at once, wherever he rolls.
    /// </summary>
    IEnumerator WatchFall()
    {
        var wait = WaitInGameTime(WaitAfterWhistle);
        while (wait.MoveNext())
        {
            yield return null;
            if (FindSpotAfterFall() is not { } spot || (turnover ? spot > 0 : spot < GOAL_LINE || Game.IsPunt))
                continue;
            tempBallPos = spot;
            runClock = false;
            BallRules.AnnounceTouchdown();
            ExtendTimeForTry();
            Play.playEndType = PlayEndType.Touchdown;
        }
    }

    /// <summary>The spot with a tackled carrier's fall. Null when nobody was tackled with the ball, or for a touchback.</summary>
    float? FindSpotAfterFall()
    {
        if (!Game.PET_IsTackle && !Game.PET_IsOOB || Game.BallHolderIsNull)
            return null;
        if (turnover && tempBallPos > GOAL_LINE)
            return null; // a touchback, also when he falls out of the end zone
        var ball = ballScript.trans.Position;
        var fall = diveRoutine is not null || Game.PET_IsOOB || Gridiron.IsObjectOutOfBounds(ball) ? 0 : ball.Z - tempBallPos;
        return tempBallPos + (turnover ? Math.Clamp(fall, -LongestFall, 0) : Math.Clamp(fall, 0, LongestFall));
    }

    IEnumerator DecidePenalty()
    {
        runClock = false;
        if (!penaltyManager.IsPrePlayPenalty)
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
        runsOnAfterFoul = CanRunOnAfterFoul;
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
        penaltyManager.ClearPenalty();
        EndPlay(PlayEndType.Penalty);
        ChooseNewPlay();
    }

    /// <param name="ownEndType">How the play itself ended; the penalty window's answer has overwritten it.</param>
    void LetPlayStand(PlayEndType ownEndType)
    {
        if (penaltyManager.isPenaltyOnPlay)
            penaltyManager.ClearPenalty();
        Play.playEndType = ownEndType;
        down++;
        if (Game.BallHolderIsNotNull || Game.IsPuntOrKickoff || fumbleOccured)
            SpotBall();
        LastPlay = DescribePlay();
        if (LastPlay.HasBeatenDefense && Players.Carrier is { } carrier)
            Players.Memory.Remember(Play.savedOffPlay, carrier);
        if (Game.IsRunOrPass)
            Play.CallLog.Add(Game.Offense, Play.savedOffPlay, Play.savedDefPlay, LastPlay.Yards);
        CommentOnPlay();
    }

    /// <summary>The commentary may still refer to a player of an earlier drive, who has changed sides since.</summary>
    PlayOutcome DescribePlay() => new()
    {
        Type = Play.playType,
        End = Play.playEndType,
        Down = beforePlay.Down,
        IsForClock = Game.IsQBKneel || Game.IsQBSpike,
        IsTry = runningPat,
        LineOfScrimmage = beforePlay.YardLine,
        LineToGain = firstDown,
        Spot = ballOn,
        WasThrown = Game.IsPass && Game.BallIsThrown,
        WasFumbled = fumbleOccured,
        IsTurnover = turnover,
        Passer = Game.OffensiveQB.indexOnTeam,
        Attacker = Commentary.offPlayerReference is { onOffense: true } attacker ? attacker.indexOnTeam : PlayOutcome.Nobody,
        Defender = Commentary.defPlayerReference is { onOffense: false } defender ? defender.indexOnTeam : PlayOutcome.Nobody,
    };

    void SpotBall()
    {
        if (!turnover)
            ballOn = tempBallPos;
        Stats.TrackStats(savedLineOfScrim);
        savedLineOfScrim = ballOn;
        ballOnHash = FindHash();
    }

    float FindHash() => Math.Clamp(ballScript.trans.Position.X, LEFT_HASH_XPOS, RIGHT_HASH_XPOS);

    void CommentOnPlay()
    {
        if (LastPlay.End == PlayEndType.Tackle && Players.Carrier is { } carrier)
            carrier.ResetSpeedFloat();
        // The report drops whatever is said behind it, such as the new score.
        if (TimeManager.quarter >= 3 && LastPlay is { IsScore: false, IsTry: false })
            Commentary.PlayHalftimeReportSequence();
        if (LastPlay is { IsTry: true, IsRunOrPass: true, IsTouchdown: false })
        {
            Announcer.PlayFailedTwoPoint();
            BallRules.AnnounceScoreUnchanged();
        }
        if (LastPlay.IsFumbleRecovered && !CommentaryManager.IsHalfOver)
        {
            Announcer.PlayFumbleRecovered();
            return;
        }
        if (LastPlay.IsCarrierStopped)
            Announcer.AddPlayEndingAddition();
        if (LastPlay is { IsStoppedOnDowns: true, IsTry: false, IsSafety: false })
            Announcer.PlayFailedFourthDown();
        if (LastPlay.IsForClock)
            return;

        if (LastPlay is { IsTurnover: true, IsRunOrPass: true, WasFumbled: true })
            Analyst.PlayFumble();
        else if (LastPlay is { IsTurnover: true, IsRunOrPass: true })
            Analyst.PlayInterception();
        else if (LastPlay.IsTouchdown)
            Analyst.PlayTouchdown();
        else if (LastPlay.IsCarrierStopped && SceneObject.World.EffectsRandom.Chance(CarrierCommentPercent))
            Analyst.PlayCommentOnPlay_BallHolder();
        else if (!LastPlay.IsTurnover)
            Analyst.PlayCommentOnPlay_DownAndDist();
    }

    void AdvanceToNextPlay()
    {
        runClock |= runsOnAfterFoul;
        runsOnAfterFoul = false;
        Play.CleanUpPlay();
        PopupStats.self.UpdateStats();
        if (Game.IsAIvsAI && !Game.IsPuntOrKickoff && Stats.currentDrivePlays >= 1)
            PopupStats.self.ShowWindow();
        Play.SetUpRequestedPlay();
    }
}
