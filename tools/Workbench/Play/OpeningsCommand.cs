/*
 * Measures how long the slowest frame takes on the way to each window of the franchise hub.
 * Without a data folder, Run prepares one and starts this same command again with --data, and that
 * second process does the measuring. There, Measure lets Paint record a pair of times after every
 * step of the session, while the tour calls Report at each window to print the worst frame and
 * empty the list.
 */
using System.Diagnostics;
using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class OpeningsCommand : ICommand
{
    const double LimitMilliseconds = 50;
    const int DefaultWidth = 1920, DefaultHeight = 1080;

    public string Name => "openings";
    public string Usage => "[--week W] [--season S] [--width W] [--height H]: opens every window of the hub in a fresh process; "
        + "prints the processor time of the slowest frame on the way to each";

    public int Run(CommandLine arguments)
    {
        var week = arguments.Count("--week") ?? 9;
        var season = arguments.Count("--season") ?? 1;
        var width = arguments.Count("--width") ?? DefaultWidth;
        var height = arguments.Count("--height") ?? DefaultHeight;
        var options = arguments.Session();
        arguments.End();

        // A given data folder marks the process that measures; this branch also keeps the new
        // process from starting yet another.
        if (options.DataFolder is not null)
            return Measure(options with { IsRendered = true, ScreenSize = new(width, height) });
        using var folder = HubTour.Prepare(options.Seed, season, week);

        // This process has just run the rules, so they are compiled already, which they are not for a player.
        var isHosted = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        // Under the dotnet host the process path is the host itself, which needs the path of the
        // program as its first argument. A program with its own executable needs none.
        string[] program = isHosted ? [Environment.GetCommandLineArgs()[0]] : [];
        // The prepared folder must outlive this process, so the wait below comes before the folder
        // is disposed.
        using var fresh = Process.Start(
            Environment.ProcessPath!, [.. program, Name, "--data", folder.Path, "--width", $"{width}", "--height", $"{height}"]);
        fresh.WaitForExit();
        return fresh.ExitCode;
    }

    static int Measure(SessionOptions options)
    {
        Precompiler.Start().Wait(); // the game does this while the splash screen shows
        using var surface = new WidgetSurface();
        using var session = new GameSession(options);
        var frames = new List<(double Logic, double Painting)>();
        var slowest = 0.0;
        session.Stepped += Paint;
        var tour = new HubTour(session, Report);
        tour.OpenMainMenu();
        // The frames up to the main menu would otherwise be charged to the first window.
        frames.Clear();
        Console.WriteLine($"{"",-32}{"ms",6}{"logic",8}{"painting",10}");
        tour.VisitWindows();
        Console.WriteLine($"{"slowest",-32}{slowest,6:0.0}");
        session.Errors.ForEach(Console.Error.WriteLine);
        return slowest < LimitMilliseconds && session.Errors.Count == 0 ? 0 : 1;

        void Paint()
        {
            var start = ThreadClock.Milliseconds;
            surface.Update(session.World, (int)options.ScreenSize.X, (int)options.ScreenSize.Y);
            frames.Add((session.LastFrame, ThreadClock.Milliseconds - start));
        }

        void Report(string name)
        {
            // Logic and painting are judged together per frame: of (10, 5) and (4, 20) the second
            // wins with 24. MaxBy throws on an empty list, so at least one step must lie between
            // two reports.
            var (logic, painting) = frames.MaxBy(static frame => frame.Logic + frame.Painting);
            Console.WriteLine($"{name,-32}{logic + painting,6:0.0}{logic,8:0.0}{painting,10:0.0}");
            slowest = Math.Max(slowest, logic + painting);
            frames.Clear();
        }
    }
}
