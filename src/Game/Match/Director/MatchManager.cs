using System;
using System.Collections;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// Directs one match: keeps spot, down and line to gain, snaps the ball, runs the live play and rules on it. Others tell it what has
/// happened. Depths are measured from the offense's own goal line; see <see cref="FieldObjectsManager"/>.
/// </summary>
public sealed partial class MatchManager : SingletonBehaviour<MatchManager>
{
    /// <summary>Ticks between two decisions of the player AI.</summary>
    public const int aiActionInterval = 4;

    public KickControlScript kickScript = null!;
    public BallScript ballScript = null!;
    public GUI_OptionsMenu optionsScript = null!;
    public CameraMovement cameraScript = null!;
    public Camera mainCamera = null!;
    public PlaybookManager playsSelection = null!, playsSelectionP2 = null!;
    public PenaltyManager penaltyManager = null!;
    public readonly PlayclockTimeManager playclockTimeManager = new();

    /// <summary>Seconds in a quarter.</summary>
    public int gameLength;

    public Vector3 windSpeed;
    public bool buttonPassing, buttonPassingP2;
    public bool soundOn = true;
    public readonly Vector3 kickoffLocation = new(0, .1f, KICKOFF_LOCATION);

    /// <summary>Depth of the next snap.</summary>
    public float ballOn { get; private set; } = KICKOFF_LOCATION;

    /// <summary>Lateral position of the next snap.</summary>
    public float ballOnHash { get; private set; }

    /// <summary>Depth of the current play's snap.</summary>
    public float savedLineOfScrim { get; private set; } = KICKOFF_LOCATION;

    /// <summary>Depth at which the last play ended.</summary>
    public float tempBallPos { get; private set; }

    /// <summary>Depth of the line to gain.</summary>
    public float firstDown { get; private set; }

    /// <summary>Counted up before the clean-up, so 5 means a failed fourth down.</summary>
    public int down { get; private set; } = 1;

    /// <summary>The current or next play is the try after a touchdown.</summary>
    public bool runningPat { get; private set; }

    /// <summary>A try has to be played although the quarter's time is up.</summary>
    public bool extendTime { get; private set; }

    /// <summary>Player one receives the kickoff of the second half.</summary>
    public bool getBallAtHalf { get; private set; }

    public bool runClock { get; private set; }
    public bool allowSnap { get; private set; }

    // What has happened in the current play.
    public bool turnover { get; private set; }
    public bool fumbleOccured { get; private set; }
    public int brokenTackles { get; private set; }
    public bool onsideKick => Play.savedOffPlay == Plays.self.spc_onsideKick;

    /// <summary>Depth at which the carrier lost the ball on the last fumble.</summary>
    public float fumbleSpot { get; private set; }

    /// <summary>Whole ticks since the snap.</summary>
    public int playTimer;

    /// <summary>
    /// Ticks since the snap, ticks that a fumbled ball has lain on the ground, and ticks that a tackled man has had it.
    /// <see cref="LivePlay"/> and <see cref="BallRules"/> count them.
    /// </summary>
    public float playTicks, fumbleTimer, tackledTimer;

    Routine? allowSnapDelay;

    public delegate void OnBallStateEvent(BallState state);

    /// <summary>Raised on every write of <see cref="ballState"/>, also of the same value.</summary>
    public event OnBallStateEvent? BallStateEvent;

    public MatchState currentMatchState { get; private set; }

    public BallState ballState
    {
        get;
        private set
        {
            field = value;
            BallStateEvent?.Invoke(value);
        }
    }

    /// <summary>The last play that stood. While a play is live this is still the one before it.</summary>
    public PlayOutcome LastPlay { get; set; } = new();

    public int lastPlayYardsGained => ConvertDistanceToYards(LastPlay.Spot - LastPlay.LineOfScrimmage);
    public PlayEndType lastPlayEndType => LastPlay.End;

    /// <summary>Negative once a play has run past the end of the quarter.</summary>
    public int SecondsLeft => gameLength - (int)MathF.Ceiling(TimeManager.ClockTimer());

    public int MinutesLeft => SecondsLeft / 60;

    public bool IsTimeUp => TimeManager.ClockTimer() >= gameLength;

    public void SetBallState(BallState newBallState) => ballState = newBallState;

    /// <param name="delay">Game seconds; 0 allows the snap at once.</param>
    public void AllowSnap(float delay)
    {
        DisallowSnap();
        if (delay == 0)
            allowSnap = true;
        else
            allowSnapDelay = StartRoutine(AllowSnapDelay(delay));
    }

    public void DisallowSnap()
    {
        allowSnapDelay?.Stop();
        allowSnap = false;
    }

    /// <summary>Leaves the computer's snap alone, in coach mode too: no press would allow it again.</summary>
    public void DisallowSnapFromPreplayWindow()
    {
        if (Game.HasHumanControl)
            DisallowSnap();
    }

    public void SetRunGameClock(bool _runClock) => runClock = _runClock;

    public bool IsGameClockRunning() => runClock;

    public void SetWindValue()
    {
        windSpeed = PersistentData.windType switch
        {
            0 => Vector3.Zero,
            1 => new(Dice.Float(-7, 7), 0, Dice.Float(-4, 4)),
            2 => new(Dice.Float(-13, 13), 0, Dice.Float(-7, 7)),
            _ => windSpeed,
        };
        SpinWindArrow();
    }

    public void SpinWindArrow() => kickScript.SetWind();

    public bool IsKick() => kickScript.kickMeter.ActiveSelf;

    public void ShakeCamera() => cameraScript.shakeOnce(.75f, .2f, .05f);

    IEnumerator AllowSnapDelay(float delay)
    {
        yield return Wait.Seconds(delay);
        allowSnap = true;
    }
}
