using System.Diagnostics;

namespace ZentrikFootball.Desktop;

/// <summary>The main loop: fixed 60 Hz logic frames, and interpolated rendering at the display's rate.</summary>
sealed class GameLoop(World world, GameWindow window, Action<float> draw, TerminationRequest termination)
{
    /// <summary>After a stall, such as a window being dragged, the game resumes instead of catching up.</summary>
    const double MaxCatchUp = .1;

    const double FrameLength = 1.0 / Clock.FramesPerSecond;

    public void Run()
    {
        var clock = Stopwatch.StartNew();
        var accumulator = FrameLength;
        var last = clock.Elapsed;
        while (!world.Display.WantsToQuit)
        {
            if (termination.IsReceived)
            {
                EndAtOnce();
                return;
            }
            var wasSuspended = world.Display.IsSuspended;
            window.ProcessEvents();
            var isSuspended = world.Display.IsSuspended;
            var wasJustSuspended = isSuspended && !wasSuspended;
            if (wasJustSuspended)
                world.Step(); // one last frame, in which keys are let go and the game hears that nobody looks
            var now = clock.Elapsed;
            var passed = (now - last).TotalSeconds;
            world.Display.RenderDeltaTime = (float)passed;
            accumulator = Math.Min(accumulator + passed, MaxCatchUp);
            last = now;
            for (; accumulator >= FrameLength && !isSuspended; accumulator -= FrameLength)
                world.Step();
            if (window.IsShown && (!isSuspended || wasJustSuspended || window.MustRedraw))
            {
                draw(isSuspended ? 1 : (float)(accumulator / FrameLength));
                window.Present();
            }
            LimitFrameRate(clock.Elapsed - now);
        }
    }

    /// <summary>Nobody is watching any more, so what is left to do is neither drawn nor slowed down.</summary>
    void EndAtOnce()
    {
        world.Display.Terminate();
        while (!world.Display.WantsToQuit)
            world.Step();
    }

    /// <summary>Limits the frame rate where vertical sync does not.</summary>
    void LimitFrameRate(TimeSpan used)
    {
        var left = TimeSpan.FromSeconds(1 / window.RefreshRate) - used;
        if (left > TimeSpan.FromMilliseconds(1.5))
            Thread.Sleep(left - TimeSpan.FromMilliseconds(1));
    }
}
