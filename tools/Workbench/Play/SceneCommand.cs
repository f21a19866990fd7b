using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class SceneCommand : ICommand
{
    public string Name => "scene";

    public string Usage => "NAME: plays one scene of the game in its window, for example Replay or Framework";

    public int Run(string[] arguments)
    {
        using (var world = new World())
        {
            GameStart.Prepare(world);
            if (arguments.Length != 1 || !world.Scenes.IsDefined(arguments[0]))
                throw new UsageException("The name of a scene is needed.");
        }
        return Launcher.Run(arguments[0]);
    }
}
