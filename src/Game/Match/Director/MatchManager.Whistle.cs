using System;
using System.Collections;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The live play's routine, and the whistle that ends it.
public sealed partial class MatchManager
{
    bool checkedForInjuriesAlready;
    Routine? liveRoutine;

    /// <summary>Blows the whistle. A later call for the same play overwrites how it ended.</summary>
    public void EndPlay(PlayEndType type)
    {
        StopQuarterbackTimers();
        if (!checkedForInjuriesAlready)
            MatchInjuries.Roll(type);
        checkedForInjuriesAlready = true;
        UpdateInjuries(false);
        if (Game.IsPlayActive)
        {
            tempBallPos = FindDeadBallDepth();
            var isDownInOwnEndZone = turnover && tempBallPos > GOAL_LINE;
            if (type == PlayEndType.Tackle && !isDownInOwnEndZone && Players.Carrier is { isDiving: true } diver)
                diveRoutine = StartRoutine(FollowDive(diver));
        }
        if (Game.IsNotFG && Game.IsPlayActive)
            CallEndOfPlay(type);
        Devices.Pointer.IsVisible = true;
        ApplyClockRule(type);
        Players.EndPassing();

        if (Play.Whistle(penaltyManager.IsPrePlayPenalty))
            afterPlayRoutine = SceneObject.World.Scheduler.Run(_PlayIsOver());
        Play.playEndType = type;
        PlayerAI.finishPAHandoff = false;
        Players.controlP1.ReleaseButtons();
        Players.controlP2.ReleaseButtons();
        foreach (var player in Players.Everyone)
        {
            player.SetPlayActive(false);
            StartRoutine(DelayPlayOver(player));
        }
        if (showTwoMinWarningAfterPlay)
            ShowBanner("TWO MINUTE WARNING");
        showTwoMinWarningAfterPlay = stopClockAfterPlay = false;
    }

    /// <summary>The side that defended at the snap, or receives the kick, gets the ball.</summary>
    public void ReportTurnover() => turnover = true;

    /// <summary>The carrier has lost the ball at this depth.</summary>
    public void ReportFumble(float depth)
    {
        fumbleOccured = true;
        fumbleSpot = depth;
        fumbleTimer = 0;
    }

    public void ReportBrokenTackle() => brokenTackles++;

    public void UpdateInjuries(bool clearAllInjuries) => MatchInjuries.CountDown(clearAllInjuries);

    void PlayActiveChanged(bool isActive)
    {
        if (isActive)
            liveRoutine = SceneObject.World.Scheduler.Run(_PlayIsActive());
    }

    IEnumerator _PlayIsActive()
    {
        while (Game.IsPlayActive)
        {
            // Behind a pause menu or a camera flip nothing is decided.
            if (SceneObject.World.Clock.Delta > 0)
                LivePlay.Step();
            yield return null;
        }
    }

    void CallEndOfPlay(PlayEndType type)
    {
        // Of a try it is told when it has been ruled on: its carrier may fall over the line.
        if (!runningPat && type == PlayEndType.Tackle && !Game.IsQBKneel)
            Announcer.PlayTackled();
    }

    void ApplyClockRule(PlayEndType type)
    {
        var stopsClock = turnover || Game.IsSpecialTeamsPlay
            || type is PlayEndType.OOB or PlayEndType.Touchdown or PlayEndType.Incomplete or PlayEndType.Penalty or PlayEndType.MissedFG;
        if (stopsClock || stopClockAfterPlay)
            runClock = false;
        if (type == PlayEndType.Touchdown)
            ExtendTimeForTry();
    }

    void ExtendTimeForTry()
    {
        if (IsTimeUp && !runningPat)
            extendTime = true;
    }

    /// <summary>An incomplete pass or a missed field goal goes back to the line of scrimmage.</summary>
    float FindDeadBallDepth()
    {
        var ball = ballScript.trans.Position.Z;
        if (fumbleOccured && Game.BS_IsKickHitGround)
            return ball is < 0 or > GOAL_LINE ? ball : MathF.Min(ball, fumbleSpot); // A fumble gains no ground on its way out.
        if (turnover && Players.Carrier is { trans.Position.Z: > GOAL_LINE } returner)
            return MathF.Max(ball, returner.trans.Position.Z); // He hasn't left his end zone by holding the ball out of it.
        return Game.BallHolderIsNotNull || Game.IsPuntOrKickoff || turnover ? ball : savedLineOfScrim;
    }

    static IEnumerator DelayPlayOver(PlayerAI player)
    {
        player.anim.SetBool(Parameter.PlayOver, true);
        yield return Wait.Seconds(Dice.Float(.1f, .7f));
        // After a penalty the next play may be set up by now.
        if (Game.IsPlayOver)
            player.FinishPlay();
    }

    void SetupPlayBegin()
    {
        turnover = fumbleOccured = forceQBScamble = false;
        brokenTackles = playTimer = 0;
        playTicks = fumbleTimer = tackledTimer = 0;
        Players.tackler = null;
        diveRoutine = null;
    }
}
