using System;
using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// When the computer's offense snaps the ball.
public sealed partial class PlayersManager
{
    /// <summary>Game seconds from the line-up to the snap.</summary>
    const float TimeToSnap = 3, TimeToSnapSpread = 1.5f;

    /// <summary>
    /// A leading team lets the play clock run down to the first. At the second the ball is snapped, however short the wait was.
    /// </summary>
    public const int LateSnapSeconds = 7, LastSnapSeconds = 3;

    /// <summary>
    /// Real seconds for which a defender who gives out assignments can hold up one snap, and game seconds that he has after it.
    /// </summary>
    const float AssignmentTime = 5, TimeAfterAssignment = 1;

    /// <summary>Game seconds from the end of a hold to the snap of a coached team.</summary>
    const float TimeAfterHold = .5f;

    /// <summary>With fewer seconds left in a half, a coached team snaps as soon as it may.</summary>
    const int HurrySeconds = 15;

    Routine? snapBallRoutine;

    /// <summary>The computer has lined up with a late lead, and lets the clock run.</summary>
    public bool IsRunningDownClock
    {
        get
        {
            var isWaiting = Game.AllowSnap && Game.IsPlayInactive && Game.IsPlayNotOver && !Game.Offense.IsHumanControlled;
            return isWaiting && Match.runClock && TimeManager.isFourthQuarter && Match.MinutesLeft <= 1 && Game.Offense.Lead > 0
                && (Match.playclockTimeManager.GetTime() > LateSnapSeconds || Match.playclockTimeManager.OutlastsQuarter);
        }
    }

    static bool IsTimeStopped => World.Current.Clock.Delta == 0;

    static bool IsSnapHeld => Game.DoNotAllowSnap || Game.HasScreenOverlay || Penalties.isPenaltyOnPlay
        || MatchUIManager.hotRouteScriptSelectingHTRec || IsCoached && Gui.prePlayWindow.gui_TeamStrategyOffense.showingOptions;

    static bool IsCoached => Game.IsCoachMode && Game.Offense.IsUser;

    /// <summary>The half could end before the ball is snapped, which only a late lead makes welcome.</summary>
    static bool IsHurried => IsCoached && Match.runClock && TimeManager.quarter is 2 or 4 && Match.SecondsLeft < HurrySeconds
        && !(TimeManager.isFourthQuarter && Game.Offense.Lead > 0);

    static bool IsSnapDue => Match.playclockTimeManager.GetTime() <= LastSnapSeconds || IsHurried;

    public void AISnapBall()
    {
        StopAISnapBallRoutine();
        snapBallRoutine = StartRoutine(AISnapBallRoutine());
    }

    public void StopAISnapBallRoutine() => snapBallRoutine?.Stop();

    IEnumerator AISnapBallRoutine()
    {
        var clock = SceneObject.World.Clock;
        var timeToSnap = TimeToSnap + Dice.Float(0, TimeToSnapSpread);
        var assignmentTime = AssignmentTime;
        while (IsTimeStopped || IsSnapHeld || IsRunningDownClock || timeToSnap > 0 && !IsSnapDue)
        {
            yield return null;
            if (Game.IsPlayOver)
                yield break;
            timeToSnap -= clock.Delta;
            if (IsCoached && IsSnapHeld)
                timeToSnap = MathF.Max(timeToSnap, TimeAfterHold);
            if (!MatchUIManager.defensiveHotRoutesIsSelectingPlayer || assignmentTime <= 0 || IsTimeStopped)
                continue;
            assignmentTime -= clock.UnscaledDelta;
            timeToSnap = MathF.Max(timeToSnap, TimeAfterAssignment);
        }
        Game.Defense.Control.RememberDefender();
        if (Penalties.IsPenaltyBeforePlay())
            Penalties.StopPlayBeforeSnap(1);
        else
            Match.SnapBall(Devices.Pointer.Position);
    }
}
