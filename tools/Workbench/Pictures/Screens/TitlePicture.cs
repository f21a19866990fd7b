using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class TitlePicture : ScreenPicture
{
    public override string Name => "title";

    public override string Usage => "[:start|customize|options|quick|credits|quit]: the title screen, steered by keys";

    protected override void Build(string[] parts)
    {
        var world = World.Current;
        world.System<RenderSystem>().IsRendered = true; // or there would be no players behind the menus
        GameStart.Begin(world);
        world.Scenes.Load(SceneNames.Title);
        world.Step();
        if (parts is ["start"])
            return;
        world.Devices.PostKey(Key.Space, true);
        world.Run(.3f);
        var title = TitleScreenScript.instance;
        switch (parts.FirstOrDefault())
        {
            case "customize":
                title.ShowMainMenu_CustomizeSection();
                break;
            case "options":
                title.ShowMainMenu_OptionsSection();
                break;
            case "quick":
                title.ShowQuickMatchTypes();
                break;
            case "credits":
                title.ShowCredits();
                break;
            case "quit":
                title.ShowConfirmExit();
                break;
        }
    }

    protected override Picture Paint(int width, int height)
    {
        using var offscreen = new OffscreenRenderer(width, height);
        return offscreen.Capture(World.Current, withInterface: true);
    }
}
