namespace ZentrikFootball;

/// <summary>Prepares a new world for the game. Everything that plays, tests or draws the game starts from here.</summary>
public static class GameStart
{
    public const string FirstScene = "Splash Screen";

    /// <summary>Tells the world where its assets come from and how its scenes are built.</summary>
    public static void Prepare(World world)
    {
        world.Scenes.Define(FirstScene, () =>
        {
            var layer = SceneObject.With<Box>("layer").Add<ScreenLayer>();
            layer.LayoutSize = new(1600, 900);
            var title = SceneObject.With<Box>("title", layer.Transform).Add<Label>();
            ((Box)title.Transform).Put(0, 400, 1600, 100);
            (title.Text, title.Style, title.Align) = ("Zentrik Football", TextStyle.Hero, Align.Center);
        });
    }

    public static void Begin(World world)
    {
        Prepare(world);
        world.Scenes.Load(FirstScene);
    }
}
