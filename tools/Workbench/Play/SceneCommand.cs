/*
 * Checks that a named scene exists and then launches the game with it.
 */
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class SceneCommand : ICommand
{
    public string Name => "scene";

    public string Usage => "NAME: plays one scene of the game in its window, for example Replay or Framework";

    public int Run(CommandLine arguments)
    {
        var scene = arguments.Operand("The name of a scene");
        arguments.End();

        // This world serves only to look up the name, so that a typing error is reported before
        // the launcher starts; it is closed by then.
        using (var world = new World())
        {
            GameStart.Prepare(world);
            if (!world.Scenes.IsDefined(scene))
                throw new UsageException($"There is no scene \"{scene}\".");
        }
        return Launcher.Run(scene);
    }
}
