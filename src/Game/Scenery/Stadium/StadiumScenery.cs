namespace ZentrikFootball;

/// <summary>A whole stadium with its ground and all that belongs there in every match. Its plan lies in content/stadiums.</summary>
public static class StadiumScenery
{
    public static void Build(string plan)
    {
        var world = World.Current;
        SharedPatterns.Offer(world.System<Drawing>().Globals);
        var root = new SceneObject("Stadium").Transform;
        if (world.Assets.Get<string>($"stadiums/{plan}") is not { } text)
            return;
        FieldModel.Build(root);
        StadiumBuilder.Build(root, new(text));
        GroundEquipment.BuildGoals(root);
        GroundEquipment.BuildPylonsAndBenches(root);
    }
}
