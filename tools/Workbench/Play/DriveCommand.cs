using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class DriveCommand : ICommand
{
    public string Name => "drive";
    public string Usage => $"SCRIPT|- {SessionArguments.Usage}: plays the game by a script; see docs/playtest.md";

    public int Run(CommandLine arguments)
    {
        var scriptFile = arguments.Operand("A script");
        var options = arguments.Session();
        arguments.End();

        var script = scriptFile == "-" ? Console.In.ReadToEnd() : File.ReadAllText(scriptFile);
        var takesPictures = script.Contains("picture ", StringComparison.Ordinal); // also behind an "if"
        using var offscreen = takesPictures ? new OffscreenRenderer((int)options.ScreenSize.X, (int)options.ScreenSize.Y) : null;
        var session = new GameSession(options with { IsRendered = takesPictures });
        var runner = new ScriptRunner(session)
        {
            Output = Console.Out,
            SavePicture = (world, file) => File.WriteAllBytes(file, offscreen!.Capture(world, withInterface: true).ToPng()),
        };
        var hasFailed = false;
        try
        {
            runner.Run(script);
        }
        catch (ScriptException fault)
        {
            Console.Error.WriteLine(fault.Message);
            hasFailed = true;
        }
        finally
        {
            session.Dispose(); // before the errors are counted: the last saves are written now
        }
        foreach (var error in session.Errors)
            Console.Error.WriteLine($"Error: {error}");
        return hasFailed || session.Errors.Count > 0 ? 1 : 0;
    }
}
