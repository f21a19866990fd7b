/*
 * Builds the movable markers of a match once and stores them in the fields of the
 * FieldObjectsManager instance, which must exist by then and becomes their parent. Small builders
 * make the line, tee, stake and down marker from simple meshes, while Held and Official add
 * people. Each returned object is the one to move: people, signs and numbers hang below it or are
 * offset within it, so they follow along.
 */
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Makes what <see cref="FieldObjectsManager"/> moves about: painted lines, chain stakes, down markers, officials.</summary>
public static class FieldMarkers
{
    /// <summary>The way to look from each sideline to the field.</summary>
    const float East = -90, West = 90;

    static readonly Pixel orange = new(240, 110, 30), black = new(30, 30, 34), white = new(230, 230, 230);

    public static FieldObjectsManager Build()
    {
        var field = FieldObjectsManager.instance;
        var parent = field.Transform;
        field.lineOfScrimmage = PaintedLine("line of scrimmage", parent, new(.08f, .25f, .95f, .62f));
        field.firstDownLine = PaintedLine("first-down line", parent, new(1, .86f, .05f, .72f));
        field.tee = Tee(parent);

        // Position 0 holds the picture for first down, so down n is found at n - 1.
        field.downMarkerTextures = [.. Enumerable.Range(1, 4).Select(PaintDown)];
        // Both down markers share this one material, so a change of its texture shows on both
        // sidelines at once.
        field.downMarkerMaterial = new("solid") { IsTwoSided = true, MainTexture = field.downMarkerTextures[0] };
        // Painted once and shared: the officials wear both, and the chain crew wears the same
        // trousers.
        var (shirt, trousers) = (OfficialClothes.PaintShirt(), OfficialClothes.PaintTrousers());
        field.chainGangMarkerLOS_East = Held(Stake("chain, rear", parent), trousers, East);
        field.chainGangMarkerLOS_West = Held(Stake("chain, rear", parent), trousers, West);
        field.chainGangMarkerFirstDown_East = Held(Stake("chain, front", parent), trousers, East);
        field.chainGangMarkerFirstDown_West = Held(Stake("chain, front", parent), trousers, West);
        field.chainGangDown_East = Held(DownMarker(parent, field.downMarkerMaterial), trousers, East);
        field.chainGangDown_West = Held(DownMarker(parent, field.downMarkerMaterial), trousers, West);
        field.refereesSidelineEast = Official(parent, shirt, trousers, East);
        field.refereesSidelineWest = Official(parent, shirt, trousers, West);
        return field;
    }

    /// <summary>Across the whole field. The object stands where the rules say, a little above the ground; what is seen lies on it.</summary>
    static SceneObject PaintedLine(string name, Transform parent, Color color)
    {
        // Half the width along the field, so the line is .12 wide. The drop is built into the
        // mesh, so whoever moves the line sets only the object's own position.
        const float HalfWidth = .06f, Drop = -.036f;
        var builder = new MeshBuilder();
        builder.AddFace(
            new(FieldObjectsManager.LEFT_OUT_OF_BOUNDS, Drop, -HalfWidth), new(FieldObjectsManager.RIGHT_OUT_OF_BOUNDS, Drop, -HalfWidth),
            new(FieldObjectsManager.RIGHT_OUT_OF_BOUNDS, Drop, HalfWidth), new(FieldObjectsManager.LEFT_OUT_OF_BOUNDS, Drop, HalfWidth), new(255, 255, 255));
        // The white corners leave the tint to the material's color, whose alpha of .62 or .72 lets
        // the turf show through.
        return Show(name, parent, builder.Build(name), new("solid") { Blend = Blend.Alpha, Color = color });
    }

    static SceneObject Tee(Transform parent)
    {
        var mesh = SolidMesh.OfProp();
        mesh.AddPipe(Vector3.Zero, new(0, .04f, 0), .09f, black);
        var tee = mesh.Show("tee", parent);
        // Stays hidden until someone activates it.
        tee.SetActive(false);
        return tee;
    }

    static SceneObject Stake(string name, Transform parent)
    {
        var mesh = SolidMesh.OfProp();
        mesh.AddPipe(Vector3.Zero, new(0, 2.1f, 0), .022f, white);
        mesh.AddPipe(new(0, .1f, 0), new(0, 1.7f, 0), .05f, orange);
        mesh.AddBox(new(0, 2.15f, 0), new(.05f, .32f, .32f), orange);
        // A little thicker than the orange box, so it stands out by .005 on both faces. At equal
        // thickness the two surfaces would coincide and flicker.
        mesh.AddBox(new(0, 2.15f, 0), new(.06f, .14f, .14f), black);
        return mesh.Show(name, parent);
    }

    static SceneObject DownMarker(Transform parent, Material number)
    {
        var mesh = SolidMesh.OfProp();
        mesh.AddPipe(Vector3.Zero, new(0, 2.0f, 0), .022f, white);
        mesh.AddPipe(new(0, .1f, 0), new(0, 1.6f, 0), .05f, orange);
        var marker = mesh.Show("down marker", parent);
        // The sign is a mesh of its own because it needs the shared number material, while the
        // pole keeps the one for props. Being thin in X, it turns its broad faces to the
        // sidelines.
        var sign = SolidMesh.OfProp();
        sign.AddBox(new(0, 2.2f, 0), new(.06f, .46f, .40f), white);
        sign.Show("number", marker.Transform, number, castsShadow: true);
        return marker;
    }

    static Picture PaintDown(int down) => Picture.Draw(128, 128, canvas =>
    {
        canvas.Clear(new(0xffe07018));
        new BlockLetters(96, 60, SKColors.Black) { Stroke = 1.4f }.Draw(canvas, $"{down}", 64, 64);
    });

    static SceneObject Official(Transform parent, Picture shirt, Picture trousers, float yaw)
    {
        // An empty object carries the place and the body below it carries the yaw, so moving the
        // official along the field leaves his facing alone.
        var place = new SceneObject("official", parent);
        var man = PersonModel.Build("body", place.Transform, shirt, trousers, Color.Of(30, 30, 34));
        // A random start keeps the officials from moving in step.
        man.Take("idle", World.Current.EffectsRandom.Float(0, 3));
        man.Transform.LocalEulerAngles = new(0, yaw, 0);
        return place;
    }

    /// <summary>One of the chain crew stands behind what he holds.</summary>
    static SceneObject Held(SceneObject piece, Picture trousers, float yaw)
    {
        var vest = Picture.Draw(8, 8, static canvas => canvas.Clear(new(0xff2a4f9a)));
        var man = PersonModel.Build("chain crew", piece.Transform, vest, trousers, Color.Of(34, 60, 130));
        man.Take("idle", World.Current.EffectsRandom.Float(0, 3));
        man.Transform.LocalEulerAngles = new(0, yaw, 0);
        // Behind means away from the field. On the west side he looks toward +X and so stands at
        // -.2, on the east side at +.2; both are .12 further along the field, beside the pole. The
        // comparison is exact, so yaw has to be one of the two constants.
        man.Transform.LocalPosition = new(yaw == West ? -.2f : .2f, 0, .12f);
        return piece;
    }

    static SceneObject Show(string name, Transform parent, Mesh mesh, Material material)
    {
        var renderer = new SceneObject(name, parent).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material) = (mesh, material);
        return renderer.SceneObject;
    }
}
