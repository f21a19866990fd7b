using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>The options that all commands share which work the game through its input devices.</summary>
static class SessionArguments
{
    public const string Usage = "[--seed N] [--data FOLDER] [--scene NAME] [--controllers] [--finger]";

    public static SessionOptions Session(this CommandLine arguments) => new()
    {
        Seed = arguments.Seed(),
        DataFolder = arguments.Text("--data"),
        Scene = arguments.Text("--scene") ?? SceneNames.Splash,
        AllowsControllers = arguments.Flag("--controllers"),
        UsesFinger = arguments.Flag("--finger"),
    };
}
