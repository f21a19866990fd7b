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

    public static void Build(string sceneName)
    {
        var world = World.Current;
        SharedPatterns.Offer(world.System<Drawing>().Globals);
        var root = new SceneObject(sceneName).Transform;
        if (world.Assets.Get<string>($"stadiums/{sceneName}") is not { } text)
            return;
        FieldModel.Build(root);
        StadiumBuilder.Build(root, new(text));
        var manager = root.SceneObject.Add<StadiumManager>();
        manager.fgUprights = GroundEquipment.BuildGoals(root);
        manager.fgNets = GroundEquipment.BuildNets(root);
        GroundEquipment.BuildPylonsAndBenches(root);
    }
}
