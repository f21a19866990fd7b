using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The seconds that the offense has to snap the ball.</summary>
public sealed class PlayclockTimeManager
{
    public const int PLAY_CLOCK_LENGTH = 40;

    float time;

    public bool runPlayClock { get; set; }

    /// <summary>The quarter will be over before the ball has to be snapped.</summary>
    public bool OutlastsQuarter => Match.gameLength - TimeManager.ClockTimer() < PLAY_CLOCK_LENGTH - time;

    public int GetTime() => PLAY_CLOCK_LENGTH - (int)time;

    /// <summary>It stops at 0, where only the rule against a delay of game has any use for it.</summary>
    public void AddToPlayClock(float add) => time = MathF.Min(time + add, PLAY_CLOCK_LENGTH);

    public void ResetPlayClock()
    {
        time = 0;
        Gui.playClock.Text = $":{PLAY_CLOCK_LENGTH}";
    }

    public void StopAndReset()
    {
        runPlayClock = false;
        ResetPlayClock();
    }
}
