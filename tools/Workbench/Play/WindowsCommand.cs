/*
 * Tours the windows of a match or of the franchise hub, saves a picture of each and audits its
 * texts. Both tours call Visit at every window, which checks the frame times, captures the screen
 * and counts the findings. The exit code is 1 if there are findings or session errors; slow frames
 * are printed but do not count.
 */
using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class WindowsCommand : ICommand
{
    const int SlowFrameMilliseconds = 50;

    public string Name => "windows";
    public string Usage => "FOLDER [--width W] [--height H] [--only TEXT] [--week W [--season S]]: "
        + "draws every window of a match, or with --week of the franchise hub, and reports illegible texts and slow frames";

    public int Run(CommandLine arguments)
    {
        var folder = arguments.Operand("A folder");
        var width = arguments.Count("--width") ?? 1280;
        var height = arguments.Count("--height") ?? 720;
        var only = arguments.Text("--only") ?? "";
        var hubWeek = arguments.Count("--week");
        var season = arguments.Count("--season") ?? 1;
        var sessionOptions = arguments.Session() with { IsRendered = true, ScreenSize = new(width, height) };
        arguments.End();

        Directory.CreateDirectory(folder);
        var findings = 0;
        // Visit draws with this renderer, so it has to exist before either tour starts, in the
        // same size as the session's screen.
        using var offscreen = new OffscreenRenderer(width, height);
        var errors = hubWeek is { } week ? HubTour.Run(sessionOptions, season, week, Visit) : RunMatchTour();
        errors.ForEach(Console.Error.WriteLine);
        return findings + errors.Count > 0 ? 1 : 0;

        List<string> RunMatchTour()
        {
            var tour = new WindowTour(sessionOptions, Visit);
            tour.Run();
            return tour.Errors;
        }

        void Visit(string name, GameSession session)
        {
            if (session.SlowestFrame > SlowFrameMilliseconds)
                Console.WriteLine($"{name}: a frame on the way here took {session.SlowestFrame:0} ms");
            // The reset comes before the filter below, so that a skipped window does not pass its
            // slow frame on to the next one.
            session.SlowestFrame = 0;
            // The match is case-sensitive. Windows left out are still visited and timed, but
            // neither drawn nor audited.
            if (!name.Contains(only))
                return;
            File.WriteAllBytes(Path.Combine(folder, name + ".png"), offscreen.Capture(session.World, withInterface: true).ToPng());
            // The number runs on across all windows, so the last one printed is also the total
            // that decides the exit code.
            foreach (var finding in LegibilityAudit.Run(session.World, width, height))
                Console.WriteLine($"{++findings}. {name}: {finding}");
        }
    }
}
