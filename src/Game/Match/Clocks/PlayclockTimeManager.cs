using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The seconds that the offense has to snap the ball.</summary>
public sealed class PlayclockTimeManager
{
    public const int PLAY_CLOCK_LENGTH = 40;

    float time;

    public bool runPlayClock { get; set; }

    public int GetTime() => PLAY_CLOCK_LENGTH - (int)time;

    public void AddToPlayClock(float add) => time += add;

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
