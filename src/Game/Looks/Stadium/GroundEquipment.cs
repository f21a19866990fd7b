using System;

namespace ZentrikFootball;

/// <summary>What stands on the ground in every stadium: goals, pylons, benches and what teams need there.</summary>
static class GroundEquipment
{
    /// <summary>Distance of the benches from the middle of the field.</summary>
    public const float BenchX = 15.3f;

    /// <summary>In metres.</summary>
    const float PostHeight = 13.7f;

    /// <summary>Centers of the benches along the field, from midfield.</summary>
    public static readonly float[] Benches = [-5.2f, 0, 5.2f];

    const float Unit = Field.MetresPerUnit;
    const float GoalLine = Field.Midfield * Unit, EndLine = Field.MidfieldToEndLine * Unit;
    static readonly Pixel yellow = new(240, 205, 40), pad = new(38, 60, 125), orange = new(250, 130, 30);

    /// <summary>An object of its own: the match hides a goal that would stand in the way.</summary>
    /// <param name="end">1 for the far end, -1 for the near one.</param>
    public static SceneObject BuildGoal(Transform? parent, int end)
    {
        var mesh = SolidMesh.OfStadium();
        AddGoal(mesh, end);
        return mesh.Show("goal posts", parent);
    }

    /// <summary>Behind the goals, to stop kicked balls. They begin out of sight.</summary>
    public static SceneObject BuildNets(Transform? parent)
    {
        const float HalfWidth = 4.5f, Low = 3.2f, High = 13, Behind = EndLine + 6;
        var mesh = SolidMesh.OfStadium();
        foreach (var end in (int[])[1, -1])
            mesh.AddWall(
                new(-HalfWidth, Low, end * Behind), new(HalfWidth, Low, end * Behind), new(HalfWidth, High, end * Behind),
                new(-HalfWidth, High, end * Behind), new(60, 64, 70));
        var nets = mesh.Show(
            "goal nets", parent, new("solid") { IsTwoSided = true, Blend = BlendMode.Alpha, Color = Color.White.WithAlpha(.35f) });
        nets.SetActive(false);
        return nets;
    }

    public static void BuildPylonsAndBenches(Transform? parent)
    {
        const float HalfWidth = Field.HalfWidth * Unit + .07f;
        var mesh = SolidMesh.OfStadium();
        foreach (var side in (int[])[1, -1])
        {
            foreach (var z in (float[])[GoalLine, -GoalLine, EndLine, -EndLine])
                mesh.AddBox(new(side * HalfWidth, .23f, z), new(.12f, .46f, .12f), orange);
            foreach (var bench in Benches)
                AddBench(mesh, new(side * BenchX * Unit, 0, bench * Unit));
            foreach (var z in (float[])[-23, 21.5f])
                AddDrinks(mesh, new(side * BenchX * Unit, 0, z));
        }
        mesh.Show("pylons and benches", parent);
    }

    /// <summary>The ribbons at the tops of the posts, by which kickers read the wind.</summary>
    public static SceneObject BuildStreamers(Transform? parent, int end)
    {
        const int Segments = 6;
        const float Length = 1.1f, HalfWidth = .07f;
        const float InFrontOfPost = .16f; // in a calm they hang along it
        var mesh = SolidMesh.OfStadium();
        foreach (var side in (int[])[-1, 1])
        {
            var top = new Vector3(side * Field.PostOffset * Unit, PostHeight, end * (EndLine - InFrontOfPost));
            for (var i = 0; i < Segments; i++)
                mesh.AddQuad(
                    Corner(top, i, -HalfWidth), Corner(top, i, HalfWidth), Corner(top, i + 1, HalfWidth), Corner(top, i + 1, -HalfWidth));
        }
        return mesh.Show("streamers", parent, new("streamer") { IsTwoSided = true });

        static Vertex Corner(Vector3 top, int segment, float across)
        {
            var down = Length * segment / Segments;
            return new(top + new Vector3(across, -down, 0), Vector3.UnitZ, new(down / Unit, across / Unit, 0, 0), new(255, 92, 24));
        }
    }

    /// <summary>One padded post behind the end line bends forward and carries the crossbar over it.</summary>
    static void AddGoal(SolidMesh mesh, int end)
    {
        const float Setback = 2, BendStart = 2;
        const float BarHeight = Field.CrossbarHeight * Unit, HalfWidth = Field.PostOffset * Unit;
        const float PipeRadius = .13f; // Thicker than life, or a kicker at midfield could not see his target.
        const int BendSteps = 5;
        var bar = end * EndLine;
        var foot = new Vector3(0, 0, bar + end * Setback);

        mesh.AddPipe(foot, foot + new Vector3(0, BendStart, 0), PipeRadius, yellow);
        for (var i = 0; i < BendSteps; i++)
            mesh.AddPipe(Bend(i), Bend(i + 1), PipeRadius, yellow);
        mesh.AddPipe(new(-HalfWidth, BarHeight, bar), new(HalfWidth, BarHeight, bar), PipeRadius, yellow);
        foreach (var x in (float[])[-HalfWidth, HalfWidth])
            mesh.AddPipe(new(x, BarHeight, bar), new(x, PostHeight, bar), PipeRadius, yellow);
        mesh.AddPipe(foot, foot + new Vector3(0, 1.8f, 0), .22f, pad);

        Vector3 Bend(int step)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / 2 / BendSteps);
            return foot + new Vector3(0, BendStart + (BarHeight - BendStart) * sin, -end * Setback * (1 - cos));
        }
    }

    static void AddBench(SolidMesh mesh, Vector3 middle)
    {
        const float Length = 5.2f;
        Pixel seat = new(108, 116, 128), frame = new(84, 88, 96);
        mesh.AddBox(middle + new Vector3(0, .44f, 0), new(.42f, .05f, Length), seat);
        foreach (var z in (float[])[-.45f, -.15f, .15f, .45f])
            mesh.AddBox(middle + new Vector3(0, .21f, z * Length), new(.36f, .42f, .06f), frame);
    }

    /// <summary>A table with two coolers and a stack of cups, and a trunk beside it.</summary>
    static void AddDrinks(SolidMesh mesh, Vector3 middle)
    {
        Pixel table = new(60, 64, 72), lid = new(236, 236, 232), cooler = new(236, 108, 32), trunk = new(44, 48, 56);
        mesh.AddBox(middle + new Vector3(0, .72f, 0), new(.6f, .05f, 1.5f), table);
        foreach (var z in (float[])[-.68f, .68f])
            mesh.AddBox(middle + new Vector3(0, .35f, z), new(.5f, .7f, .05f), table);
        foreach (var z in (float[])[-.45f, .05f])
        {
            mesh.AddPipe(middle + new Vector3(0, .75f, z), middle + new Vector3(0, 1.17f, z), .19f, cooler);
            mesh.AddPipe(middle + new Vector3(0, 1.17f, z), middle + new Vector3(0, 1.23f, z), .2f, lid);
        }
        mesh.AddPipe(middle + new Vector3(0, .75f, .5f), middle + new Vector3(0, .98f, .5f), .05f, lid);
        mesh.AddBox(middle + new Vector3(0, .3f, 1.4f), new(.6f, .6f, .9f), trunk);
    }
}
