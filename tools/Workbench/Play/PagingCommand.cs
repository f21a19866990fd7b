/*
 * Measures what it costs to page through clubs and uniforms on several screens, and whether memory
 * settles. For each screen a fresh session runs a script that ends with a click on the paging
 * button, which leaves the pointer there. MeasureStep then only has to press and release, and its
 * times are gathered into rounds, each printed as a median and the memory still held.
 */
using System.Diagnostics;
using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class PagingCommand : ICommand
{
    const int Rounds = 4, Steps = TeamAssetManager.NUMBER_OF_BASE_TEAMS;

    /// <summary>How to reach each screen, and the button that pages it.</summary>
    static readonly (string Name, string Script, string Button)[] screens =
    [
        ("clubs in team select", "click Quick match\nclick Against", "next team"),
        ("uniforms in team select", "click Quick match\nclick Against\nclick Choose team\nclick Uniform", "next uniform"),
        ("clubs in the player editor", "click Customize\nclick Players", "next team"),
        ("clubs in the team editor", "click Customize\nclick Teams", "next team"),
        ("clubs in the uniform editor", "click Customize\nclick Uniforms\nuntil Uniform editor", "next team"),
        ("uniforms in the uniform editor", "click Customize\nclick Uniforms\nuntil Uniform editor", "next uniform"),
    ];

    public string Name => "paging";
    public string Usage =>
        ": pages through clubs and uniforms; prints the median cost of a step and the memory after each round";

    public int Run(CommandLine arguments)
    {
        arguments.End();
        using var offscreen = new OffscreenRenderer((int)Measures.Width, (int)Measures.Height);
        foreach (var (name, script, button) in screens)
        {
            using var session = new GameSession();
            // The last click already turns one page, and the wait lets it pass before measuring
            // starts.
            new ScriptRunner(session).Run($"until Press any key\npoint 800 450\n{script}\nclick {button}\nwait 1");
            // This query is lazy: the rounds run, in order, when string.Concat reads them below,
            // so the session must still be open there.
            var rounds = Enumerable.Range(0, Rounds).Select(_ =>
            {
                var steps = Enumerable.Range(0, Steps).Select(_ => MeasureStep(session, offscreen)).Order().ToList();
                // The times are sorted, so the middle one is the median, and a few slow steps
                // hardly move it. The forced collection leaves out garbage, and the shift by 20
                // turns bytes into units of 1024 × 1024.
                return $"{steps[Steps / 2],7:0.0} ms {GC.GetTotalMemory(forceFullCollection: true) >> 20,4} MB";
            });
            Console.WriteLine($"{name,-32}{string.Concat(rounds)}");
        }
        return 0;
    }

    /// <summary>Clicks where the pointer is: the slowest logic frame that follows, plus what the new textures add to a 3D frame.</summary>
    static double MeasureStep(GameSession session, OffscreenRenderer offscreen)
    {
        const int Frames = 30;
        var slowest = 0.0;
        for (var frame = 0; frame < Frames; frame++)
        {
            // The button goes down before the first frame and up before the second; the other
            // frames catch work that follows later.
            if (frame < 2)
                session.World.Devices.PostPointer(PointerButton.Left, isDown: frame == 0);
            slowest = Math.Max(slowest, Time(session.World.Step));
        }
        // Both draws show the same state, so their difference is the cost of the first one alone.
        // With a slowest step of 6 ms and draws of 12 and 8 ms the result is 10. If the second
        // draw is slower, nothing is added.
        var firstDraw = Time(() => offscreen.Draw(session.World));
        return slowest + Math.Max(0, firstDraw - Time(() => offscreen.Draw(session.World)));
    }

    static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
