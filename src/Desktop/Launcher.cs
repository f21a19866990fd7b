using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Starts the game, and tells the player in plain words when it can't run.</summary>
static unsafe class Launcher
{
    const string Title = "Zentrik Football";

    /// <param name="arguments">The name of a scene to begin with, or nothing.</param>
    public static int Run(string[] arguments)
    {
        var dataFolder = Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Title);
        var logFile = Path.Combine(dataFolder, "log.txt");
        using var world = new World(new() { DataFolder = dataFolder, Seed = (ulong)DateTime.Now.Ticks });
        world.Log.WriteTo(logFile);
        try
        {
            Play(world, arguments.Length > 0 ? arguments[0] : GameStart.FirstScene);
            return 0;
        }
        catch (NoDisplayException reason)
        {
            Log.Error(reason.Message);
            Tell(reason.Message);
        }
        catch (Exception fault)
        {
            Log.Fault("The game ended", fault);
            Tell($"Zentrik Football had to stop: {fault.Message} More stands in {logFile}.");
        }
        return 1;
    }

    static void Play(World world, string scene)
    {
        using var window = new GameWindow(world, Title);
        using var loudspeaker = new Loudspeaker(world.System<AudioMixer>());
        using var drawer = new FrameDrawer(world, window);
        world.Display.LinkOpened += window.Open;
        GameStart.Begin(world, scene);
        new GameLoop(world, window, drawer.Draw).Run();
    }

    static void Tell(string message)
    {
        Console.Error.WriteLine(message);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Title, message, null);
    }
}
