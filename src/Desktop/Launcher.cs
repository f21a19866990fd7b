using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Starts the game, and tells the player in plain words when it can't run.</summary>
public static unsafe class Launcher
{
    const string Title = "Zentrik Football";

    /// <summary>Of Windows' own message box.</summary>
    const uint ErrorIcon = 0x10;

    /// <param name="scene">A scene to start in instead of the first.</param>
    /// <returns>The exit code: 0 on a normal exit.</returns>
    public static int Run(string scene = SceneNames.Splash)
    {
        var dataFolder = Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Title);
        string? problem;
        try
        {
            problem = Run(dataFolder, scene);
        }
        catch (Exception fault) // before there was a log, or in closing it
        {
            problem = $"Zentrik Football had to stop: {fault.Message}";
        }
        if (problem is null)
            return 0;
        ShowError(problem);
        return 1;
    }

    /// <returns>What the player must be told, now that everything is saved and closed. Null after a normal exit.</returns>
    static string? Run(string dataFolder, string scene)
    {
        var logFile = Path.Combine(dataFolder, "log.txt");
        using var termination = new TerminationRequest();
        using var world = new World(new() { DataFolder = dataFolder, Seed = (ulong)DateTime.Now.Ticks });
        if (world.System<SavedRecords>().IsUsedByAnotherCopy)
            return "Zentrik Football is already running.";
        if (!Directory.Exists(world.Options.ContentFolder))
            return $"Zentrik Football needs the folder {world.Options.ContentFolder}.\nPlease unpack the whole download.";
        world.Log.WriteTo(logFile);
        try
        {
            Play(world, scene, termination);
            return null;
        }
        catch (NoDisplayException reason)
        {
            Log.Error(reason.Message);
            return reason.Message;
        }
        catch (Exception fault)
        {
            Log.Fault("The game ended", fault);
            return $"Zentrik Football had to stop: {fault.Message} See {logFile} for details.";
        }
    }

    static void Play(World world, string scene, TerminationRequest termination)
    {
        Precompiler.Start();
        using var window = new GameWindow(world, Title);
        using var audio = new AudioOutput(world);
        window.SoundDeviceAdded += audio.OpenNewDevice;
        using var renderer = new FrameRenderer(world, window);
        world.Display.LinkOpened += window.Open;
        world.Display.AttentionNeeded += window.BringUp;
        world.Scenes.SceneLoaded += loaded => Log.Info($"Scene \"{loaded.Name}\" is loaded.");
        GameStart.Begin(world, scene);
        window.Show();
        new GameLoop(world, window, renderer.Draw, termination).Run();
    }

    static void ShowError(string message)
    {
        try
        {
            Console.Error.WriteLine(message);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The terminal is closed, or its output goes to a full disk. The message box shows all the same.
        }
        try
        {
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Title, message, null);
        }
        catch (DllNotFoundException) // SDL itself is missing
        {
            if (OperatingSystem.IsWindows()) // where there is no console to read
                MessageBoxW(0, message, Title, ErrorIcon);
        }
    }

    [DllImport("user32", CharSet = CharSet.Unicode, ExactSpelling = true)]
    static extern int MessageBoxW(nint owner, string text, string caption, uint type);
}
