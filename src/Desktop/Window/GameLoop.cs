using System.Diagnostics;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Sixty logic frames a second whatever the display does; pictures at the display's own rate, each somewhere between two frames.
/// </summary>
sealed class GameLoop(World world, GameWindow window, Action<float> draw)
{
    /// <summary>After a longer halt, such as a window being dragged, the game goes on from where it was instead of racing.</summary>
    const double LongestCatchUp = .1;

    const double FrameLength = 1.0 / Clock.FramesPerSecond;

    public void Run()
    {
        var clock = Stopwatch.StartNew();
        var debt = FrameLength;
        var last = clock.Elapsed;
        while (!world.Display.WantsToQuit)
        {
            var wasResting = world.Display.IsResting;
            window.Attend();
            var rests = world.Display.IsResting;
            if (rests && !wasResting)
                world.Step(); // one last frame, in which keys are let go and the game hears that nobody looks
            var now = clock.Elapsed;
            var passed = (now - last).TotalSeconds;
            world.Display.PictureTime = (float)passed;
            debt = Math.Min(debt + passed, LongestCatchUp);
            last = now;
            for (; debt >= FrameLength && !rests; debt -= FrameLength)
                world.Step();
            if (window.IsShown)
            {
                draw(rests ? 1 : (float)(debt / FrameLength));
                window.Show();
            }
            RestUntilNextPicture(clock.Elapsed - now);
        }
    }

    /// <summary>Where vertical sync doesn't hold the loop back, this does.</summary>
    void RestUntilNextPicture(TimeSpan used)
    {
        var left = TimeSpan.FromSeconds(1 / window.RefreshRate) - used;
        if (left > TimeSpan.FromMilliseconds(1.5))
            Thread.Sleep(left - TimeSpan.FromMilliseconds(1));
    }
}
