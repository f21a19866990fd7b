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

    /// <param name="name">The name of its field in the open library.</param>
    public static FormationData FindSet(string name) =>
        typeof(Plays).GetField(name)?.GetValue(Plays.self) as FormationData
            ?? throw new UsageException($"There is no play set \"{name}\".");
}
