using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// When the computer's offense snaps the ball.
public sealed partial class PlayersManager
{
    const float TimeToSnap = 3, TimeToSnapSpread = 1.5f;

    /// <summary>A leading team lets the play clock run down to this.</summary>
    const int LateSnapSeconds = 10;

    Routine? snapBallRoutine;

    static bool IsSnapHeld => Game.DoNotAllowSnap || Game.HasScreenOverlay || Penalties.isPenaltyOnPlay
        || MatchUIManager.hotRouteScriptSelectingHTRec || MatchUIManager.defensiveHotRoutesIsSelectingPlayer;

    static bool IsRunningDownClock => Game.Offense.Lead > 0 && TimeManager.isFourthQuarter && Match.MinutesLeft <= 1 && Match.runClock
        && Penalties.optDelayOfGame && Match.playclockTimeManager.GetTime() > LateSnapSeconds;

    public void AISnapBall()
    {
        StopAISnapBallRoutine();
        snapBallRoutine = StartRoutine(AISnapBallRoutine(TimeToSnap));
    }

    public void StopAISnapBallRoutine() => snapBallRoutine?.Stop();

    IEnumerator AISnapBallRoutine(float timeToSnap)
    {
        while (true)
        {
            yield return Wait.Seconds(timeToSnap + Dice.Float(0, TimeToSnapSpread));
            if (Game.IsPlayOver)
                yield break;
            if (IsSnapHeld)
                continue;
            Game.Defense.Control.RememberDefender();
            if (Penalties.IsPenaltyBeforePlay())
            {
                Penalties.StopPlayBeforeSnap(1);
                yield break;
            }
            if (!IsRunningDownClock)
                break;
        }
        Match.SnapBall(Devices.Pointer.Position);
    }
}
