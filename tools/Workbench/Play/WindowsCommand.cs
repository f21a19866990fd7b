using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class WindowsCommand : ICommand
{
    const int SlowFrameMilliseconds = 50;

    public string Name => "windows";
    public string Usage => "FOLDER [--width W] [--height H] [--only TEXT] [--week W [--season S]]: "
        + "draws every window of a match, or with --week of the franchise hub, and reports illegible texts and slow frames";

    public int Run(string[] arguments)
    {
        if (arguments.Length == 0)
            throw new UsageException("A folder is needed.");
        var options = new PlayArguments(arguments[1..], "--width", "--height", "--only", "--week", "--season");
        var width = options.Number<int>("--width") ?? 1280;
        var height = options.Number<int>("--height") ?? 720;
        var folder = Directory.CreateDirectory(arguments[0]).FullName;
        var findings = 0;
        using var offscreen = new OffscreenRenderer(width, height);
        var sessionOptions = options.Session with { IsRendered = true, ScreenSize = new(width, height) };
        var errors = options.Number<int>("--week") is { } week
            ? HubTour.Run(sessionOptions, options.Number<int>("--season") ?? 1, week, Visit)
            : RunMatchTour();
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
            session.SlowestFrame = 0;
            if (!name.Contains(options["--only"] ?? ""))
                return;
            File.WriteAllBytes(Path.Combine(folder, name + ".png"), offscreen.Capture(session.World, withInterface: true).ToPng());
            foreach (var finding in LegibilityAudit.Run(session.World, width, height))
                Console.WriteLine($"{++findings}. {name}: {finding}");
        }
    }
}
