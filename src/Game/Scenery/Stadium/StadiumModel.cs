namespace ZentrikFootball;

/// <summary>A stadium in the scene. Its materials say what hangs on the walls and who sits on the stands.</summary>
sealed class StadiumModel
{
    readonly SceneObject root;

    public StadiumModel(Transform? parent, Mesh stands, Mesh signs, Mesh ribbon, Mesh suites, Mesh board, Mesh crowd, List<Vector3> lamps)
    {
        root = new("stadium", parent);
        Show(stands, "stands");
        Signs = Show(signs, "signs");
        Ribbon = Show(ribbon, "glow");
        Show(suites, "suites");
        Jumbotron = Show(board, "glow");
        Crowd = Show(crowd, "crowd");
        Floodlights.Build(root.Transform, lamps);
        Ribbon.Set("scroll", new Vector4(1 / 34f, .02f, 0, 0));
        Jumbotron.Set("scroll", new Vector4(1, 0, 0, 0));
    }

    public Material Signs { get; }
    public Material Ribbon { get; }
    public Material Jumbotron { get; }
    public Material Crowd { get; }

    Material Show(Mesh mesh, string shader)
    {
        var renderer = new SceneObject(mesh.Name, root.Transform).Add<MeshRenderer>();
        renderer.Mesh = mesh;
        return renderer.Material = new(shader) { IsTwoSided = true };
    }
}
