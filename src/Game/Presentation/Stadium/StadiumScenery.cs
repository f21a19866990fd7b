namespace ZentrikFootball;

/// <summary>
/// A whole stadium with its ground and all that belongs there in every match. Its plan lies in content/stadiums under the name of its
/// scene.
/// </summary>
public static class StadiumScenery
{
    /// <summary>Every stadium is a scene of its own, loaded beside the match.</summary>
    public static void Define(World world)
    {
        foreach (var stadium in StadiumSet.All)
        {
            var name = stadium.sceneName;
            world.Scenes.Define(name, () => Build(name));
        }
    }

    /// <summary>A stadium in the colors of the club that plays at home there, with its light and weather.</summary>
    public static void BuildForHomeGame(StadiumSet stadium, int homeTeam, int weather = Skies.Clear, int timeOfDay = Skies.Day)
    {
        var root = Build(stadium.sceneName);
        World.Current.System<StadiumMaterials>().Dress(stadium, homeTeam);
        Skies.Set(root, timeOfDay, weather);
    }

    static Transform Build(string sceneName)
    {
        var world = World.Current;
        var root = new SceneObject(sceneName).Transform;
        if (StadiumPlan.Load(sceneName) is not { } plan)
            return root;
        var surroundings = new SurroundingsBuilder(plan);
        SharedPatterns.Register(world.System<RenderSystem>().Globals);
        FieldModel.Build(root);
        StadiumBuilder.Build(root, plan);
        surroundings.Build(root);
        var manager = root.SceneObject.Add<StadiumManager>();
        manager.audioSrc = manager.Add<AudioSource>();
        manager.fgUprights = [GroundEquipment.BuildGoal(root, end: -1), GroundEquipment.BuildGoal(root, end: 1)];
        manager.fgNets = GroundEquipment.BuildNets(root);
        GroundEquipment.BuildPylonsAndBenches(root);
        if (MatchManager.Exists())
            StadiumLife.Build(root, plan, manager.fgUprights);
        return root;
    }
}
