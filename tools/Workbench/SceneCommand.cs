using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class SceneCommand : ICommand
{
    public string Name => "scene";

    public string Usage => "NAME: plays one scene of the game in its window, for example Practice";

    public int Run(string[] arguments) =>
        Launcher.Run(arguments.Length == 1 ? arguments[0] : throw new UsageException("The name of a scene is needed."));
}
