using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Makes the single things that mark a field, and the people who hold them.</summary>
static class MarkerProps
{
    static readonly Pixel orange = new(240, 110, 30), black = new(30, 30, 34), white = new(230, 230, 230);

    /// <summary>Across the whole field. What is seen lies on the ground below its object.</summary>
    public static SceneObject PaintedLine(string name, Transform? parent, Color color)
    {
        // The shader paints only the middle quarter.
        const float HalfWidth = 4 * .075f, Drop = -.028f;
        var builder = new MeshBuilder();
        builder.AddFace(
            new(-Field.HalfWidth, Drop, -HalfWidth), new(Field.HalfWidth, Drop, -HalfWidth),
            new(Field.HalfWidth, Drop, HalfWidth), new(-Field.HalfWidth, Drop, HalfWidth), Pixel.White);
        var line = new SceneObject(name, parent).Add<MeshRenderer>();
        line.Mesh = builder.Build(name);
        line.Material = new("painted-line") { Blend = BlendMode.Alpha, Color = color };
        return line.SceneObject;
    }

    public static SceneObject Tee(Transform? parent)
    {
        var mesh = SolidMesh.OfProp();
        mesh.AddPipe(Vector3.Zero, new(0, .13f, 0), .07f, black);
        var tee = mesh.Show("tee", parent);
        tee.SetActive(false);
        return tee;
    }

    /// <param name="side">1 on the right sideline, -1 on the left.</param>
    public static SceneObject Stake(string name, Transform? parent, int side)
    {
        var mesh = SolidMesh.OfProp();
        mesh.AddPipe(Vector3.Zero, new(0, 2.1f, 0), .022f, white);
        mesh.AddPipe(new(0, .1f, 0), new(0, 1.7f, 0), .05f, orange);
        mesh.AddBox(new(0, 2.15f, 0), new(.05f, .32f, .32f), orange);
        mesh.AddBox(new(0, 2.15f, 0), new(.06f, .14f, .14f), black);
        var stake = mesh.Show(name, parent);
        AddHolder(stake, side);
        return stake;
    }

    public static SceneObject DownMarker(Transform? parent, Material number, int side)
    {
        var mesh = SolidMesh.OfProp();
        mesh.AddPipe(Vector3.Zero, new(0, 2.0f, 0), .022f, white);
        mesh.AddPipe(new(0, .1f, 0), new(0, 1.6f, 0), .05f, orange);
        var marker = mesh.Show("down marker", parent);
        var sign = SolidMesh.OfProp();
        sign.AddBox(new(0, 2.2f, 0), new(.06f, .46f, .40f), white);
        sign.Show("number", marker.Transform, number, castsShadow: true);
        AddHolder(marker, side);
        return marker;
    }

    public static Picture PaintDown(int down) => Picture.Draw(128, 128, canvas =>
    {
        canvas.Clear(new(0xffe07018));
        new BlockLetters(96, 60, SKColors.Black) { Stroke = 1.4f }.Draw(canvas, $"{down}", 64, 64);
    });

    public static SceneObject Official(Transform? parent, int side)
    {
        var place = new SceneObject("official", parent);
        Stand(PersonModel.Build("body", place.Transform, Color.White, Color.Of(30, 30, 34), "official shirt"), side);
        return place;
    }

    /// <summary>One of the chain crew, with what he holds at his hand.</summary>
    static void AddHolder(SceneObject piece, int side)
    {
        var person = PersonModel.Build("chain crew", piece.Transform, Color.Of(42, 79, 154), Color.Of(34, 60, 130));
        person.Transform.LocalPosition = new(side * .095f, 0, .16f);
        Stand(person, side);
    }

    /// <summary>Looks at the field.</summary>
    static void Stand(LoopedPose person, int side)
    {
        person.SetClip("idle", World.Current.EffectsRandom.Float(0, 3));
        person.Transform.LocalEulerAngles = new(0, -90 * side, 0);
    }
}
