using System;

namespace ZentrikFootball;

/// <summary>Screens that no menu of the game leads to. Each has a scene of its own, for trying it out.</summary>
static class ExtraScenes
{
    static readonly (string Name, Action<Layout> Build)[] all =
    [
        ("Classic Player Editor", ClassicEditorLayout.Build),
        ("Data Grid", DataGridLayout.Build),
        ("Setup Options", SetupOptionsLayout.Build),
        ("Menu Kit", MenuKitLayout.Build),
        ("Title Options", TitleOptionsLayout.Build),
    ];

    /// <param name="addLibraries">Adds the managers that every main scene has.</param>
    public static void Define(World world, Action addLibraries)
    {
        foreach (var (name, build) in all)
        {
            world.Scenes.Define(name, () =>
            {
                addLibraries();
                var screen = Layout.Screen(name);
                screen.Backdrop();
                build(screen);
            });
        }
    }
}
