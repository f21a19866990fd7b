namespace ZentrikFootball.Workbench;

static class PlayLibrary
{
    /// <summary>Builds the library in the current world, with default depth charts.</summary>
    public static Plays Open()
    {
        new SceneObject("Depth charts").Add<DepthChartManager>();
        new SceneObject("Plays").Add<Plays>();
        World.Current.Step();
        return Plays.self;
    }
}
