using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class WindowsCommand : ICommand
{
    public string Name => "windows";
    public string Usage => "FOLDER [--width W] [--height H] [--only TEXT]: draws every window of a match and reports illegible texts";

    public int Run(string[] arguments)
    {
        if (arguments.Length == 0)
            throw new UsageException("A folder is needed.");
        var options = new PlayArguments(arguments[1..], "--width", "--height", "--only");
        var width = options.Number<int>("--width") ?? 1280;
        var height = options.Number<int>("--height") ?? 720;
        var folder = Directory.CreateDirectory(arguments[0]).FullName;
        var findings = 0;
        using var offscreen = new OffscreenRenderer(width, height);
        var tour = new WindowTour(options.Session with { IsRendered = true, ScreenSize = new(width, height) }, (name, session) =>
        {
            if (!name.Contains(options["--only"] ?? ""))
                return;
            File.WriteAllBytes(Path.Combine(folder, name + ".png"), offscreen.Capture(session.World, withInterface: true).ToPng());
            foreach (var finding in LegibilityAudit.Run(session.World, width, height))
                Console.WriteLine($"{++findings}. {name}: {finding}");
        });
        tour.Run();
        tour.Errors.ForEach(Console.Error.WriteLine);
        return findings + tour.Errors.Count > 0 ? 1 : 0;
    }
}
