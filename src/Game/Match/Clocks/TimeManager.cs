using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The game clock, which counts the elapsed seconds of the quarter. Overtime replays the last seconds of the fourth.</summary>
public sealed class TimeManager : SingletonBehaviour<TimeManager>
{
    const int OvertimeSeconds = 59;

    /// <summary>The play clock's seconds from which a player can run it on.</summary>
    const int ShortestPlayClock = 3;

    float clockTimer;

    /// <summary>The clock when the last play of a drive ended; not above 0 if that was in an earlier quarter.</summary>
    float clockLastDown;

    int currentQuarter = 1;

    public static int quarter { get => instance.currentQuarter; set => instance.currentQuarter = value; }

    public static bool isFirstQuarter => quarter == 1;
    public static bool isSecondQuarter => quarter == 2;
    public static bool isThirdQuarter => quarter == 3;
    public static bool isFourthQuarter => quarter == 4;

    /// <summary>While the offense could snap and has the time for that.</summary>
    public static bool CanRunClock =>
        Match.allowSnap && Match.IsGameClockRunning() && Match.playclockTimeManager.GetTime() >= ShortestPlayClock;

    /// <summary>Until the last play of a quarter has been ruled on, the clock runs past its end.</summary>
    static float TimeOfDown => MathF.Min(instance.clockTimer, Match.gameLength);

    public static float ClockTimer() => instance.clockTimer;

    public static void SetClockTimer(float time)
    {
        instance.clockTimer = time;
        Hud.RunClock(time);
    }

    public static void AddToTimer(float time) => instance.clockTimer += time;

    public static bool IsClockAccelerated() => Settings.AcceleratedClock;

    public static void EndOfFirstQuarter() => StartQuarter(2);

    public static void EndOfSecondQuarter()
    {
        BroadcastEnd(Quarter.Second);
        FatigueManager.ResetAllFatigueVales();
        StartQuarter(3);
    }

    public static void EndOfThirdQuarter() => StartQuarter(4);

    /// <summary>Starts overtime.</summary>
    public static void EndOfFourthQuarter()
    {
        Announcer.PlayEndOfQuarter();
        SetClockTimer(Match.gameLength - OvertimeSeconds);
        StartDrive();
        Gui.quarterTxt.Text = "OT";
    }

    public static void EndOfRegulation() => BroadcastEnd(Quarter.Fourth);

    /// <summary>The drive's time counts from here, not from the last play of the other side.</summary>
    public static void StartDrive() => instance.clockLastDown = TimeOfDown;

    /// <summary>Adds the time since the previous play to the drive.</summary>
    public static void PlayFinished()
    {
        var now = TimeOfDown;
        Stats.driveTimeInSeconds += (int)(MathF.Ceiling(now) - MathF.Ceiling(instance.clockLastDown));
        instance.clockLastDown = now;
    }

    public static void RunClockIfAllowed(float seconds)
    {
        if (CanRunClock)
            instance.PlayerGuidedRunClock(seconds);
    }

    /// <summary>Runs the game clock and the play clock on together.</summary>
    public void PlayerGuidedRunClock(float amount)
    {
        clockTimer += amount;
        Match.playclockTimeManager.AddToPlayClock(amount);
    }

    static void StartQuarter(int next)
    {
        Announcer.PlayEndOfQuarter();
        quarter = next;
        instance.clockLastDown -= Match.gameLength;
        Gui.quarterTxt.Text = DownText.Ordinal(next);
        SetClockTimer(0);
    }

    static void BroadcastEnd(Quarter ended) =>
        NotificationCenter<QuarterObject>.Broadcast(ZentrikFootballNotificationIDs.updateQuater, new(ended, QuarterState.End));
}
