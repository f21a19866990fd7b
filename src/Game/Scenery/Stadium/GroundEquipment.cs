using System;

namespace ZentrikFootball;

/// <summary>What stands on the ground in every stadium: goals, pylons, benches.</summary>
static class GroundEquipment
{
    const float Unit = 1.905f;
    static readonly Pixel yellow = new(240, 205, 40), pad = new(38, 60, 125), orange = new(250, 130, 30);

    /// <summary>Goals stay apart: the match hides them when they would stand in the way.</summary>
    public static SceneObject BuildGoals(Transform? parent)
    {
        var mesh = SolidMesh.OfStadium();
        foreach (var end in (int[])[1, -1])
            AddGoal(mesh, end);
        return mesh.Show("goal posts", parent);
    }

    /// <summary>Behind the goals, to stop kicked balls. They begin out of sight.</summary>
    public static SceneObject BuildNets(Transform? parent)
    {
        const float HalfWidth = 4.5f, Low = 3.2f, High = 13, Behind = 28.8f * Unit + 6;
        var mesh = SolidMesh.OfStadium();
        foreach (var end in (int[])[1, -1])
            mesh.AddWall(
                new(-HalfWidth, Low, end * Behind), new(HalfWidth, Low, end * Behind), new(HalfWidth, High, end * Behind), new(-HalfWidth, High, end * Behind), new(60, 64, 70));
        var nets = mesh.Show("goal nets", parent, new("solid") { IsTwoSided = true, Blend = Blend.Alpha, Color = Color.White.WithAlpha(.35f) });
        nets.SetActive(false);
        return nets;
    }

    public static void BuildPylonsAndBenches(Transform? parent)
    {
        const float HalfWidth = FieldObjectsManager.RIGHT_OUT_OF_BOUNDS * Unit + .07f, GoalLine = 24 * Unit, EndLine = 28.8f * Unit;
        var mesh = SolidMesh.OfStadium();
        foreach (var side in (int[])[1, -1])
        {
            foreach (var z in (float[])[GoalLine, -GoalLine, EndLine, -EndLine])
                mesh.AddBox(new(side * HalfWidth, .23f, z), new(.12f, .46f, .12f), orange);
            for (var bench = -2; bench <= 2; bench++)
                AddBench(mesh, new(side * (HalfWidth + 6.2f), 0, bench * 5.4f), -side);
        }
        mesh.Show("pylons and benches", parent);
    }

    /// <summary>One padded post behind the end line bends forward and carries the crossbar over it.</summary>
    static void AddGoal(SolidMesh mesh, int end)
    {
        const float Setback = 2, BendStart = 2, Top = 13.7f;
        const float BarHeight = FieldObjectsManager.FG_CROSSBAR_HEIGHT * Unit, HalfWidth = FieldObjectsManager.FG_POST_OFFSET * Unit;
        const int BendSteps = 5;
        var bar = end * 28.8f * Unit;
        var foot = new Vector3(0, 0, bar + end * Setback);

        mesh.AddPipe(foot, foot + new Vector3(0, BendStart, 0), .09f, yellow);
        for (var i = 0; i < BendSteps; i++)
            mesh.AddPipe(Bend(i), Bend(i + 1), .09f, yellow);
        mesh.AddPipe(new(-HalfWidth, BarHeight, bar), new(HalfWidth, BarHeight, bar), .075f, yellow);
        foreach (var x in (float[])[-HalfWidth, HalfWidth])
            mesh.AddPipe(new(x, BarHeight, bar), new(x, Top, bar), .055f, yellow);
        mesh.AddPipe(foot, foot + new Vector3(0, 1.8f, 0), .22f, pad);

        Vector3 Bend(int step)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / 2 / BendSteps);
            return foot + new Vector3(0, BendStart + (BarHeight - BendStart) * sin, -end * Setback * (1 - cos));
        }
    }

    /// <param name="towards">The side on which the field lies.</param>
    static void AddBench(SolidMesh mesh, Vector3 middle, int towards)
    {
        Pixel seat = new(205, 208, 212), frame = new(96, 100, 108);
        mesh.AddBox(middle + new Vector3(0, .46f, 0), new(.42f, .06f, 4.6f), seat);
        mesh.AddBox(middle + new Vector3(-towards * .24f, .78f, 0), new(.05f, .42f, 4.6f), seat);
        foreach (var z in (float[])[-1.9f, 0, 1.9f])
            mesh.AddBox(middle + new Vector3(0, .22f, z), new(.4f, .44f, .08f), frame);
    }
}
