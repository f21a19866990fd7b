using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// A player model on a screen of the interface: it stands by itself, out of sight of the field, and has a camera of its own that draws
/// into a part of the window. What lies over that part has to leave it free.
/// </summary>
public sealed class ModelPreview : Component
{
    /// <summary>Each preview has a layer that no other preview sees.</summary>
    const int FirstLayer = 20, Layers = 8;

    static readonly WorldSlot<int> previews = new();

    Camera view = null!;
    SKRect area;

    public UniformManager Model { get; private set; } = null!;

    /// <param name="area">In units of the layout.</param>
    public static ModelPreview Build(string name, Transform? parent, SKRect area)
    {
        var preview = new SceneObject(name, parent).Add<ModelPreview>();
        preview.area = area;
        previews.Value++;
        preview.Assemble(FirstLayer + previews.Value % Layers);
        return preview;
    }

    /// <summary>Degrees that the model is turned to the right.</summary>
    public void Turn(float degrees) => Model.Transform.LocalEulerAngles = new(0, 180 + degrees, 0);

    protected override void OnLateFrame() => FitIntoWindow();

    void FitIntoWindow()
    {
        var window = SceneObject.World.Display.Size;
        var scale = Measures.ScaleIn(window);
        var corner = (window - new Vector2(Measures.Width, Measures.Height) * scale) / 2;
        view.Viewport = new(
            (corner.X + area.Left * scale) / window.X, 1 - (corner.Y + area.Bottom * scale) / window.Y,
            area.Width * scale / window.X, area.Height * scale / window.Y);
    }

    void Assemble(int layer)
    {
        Transform.Position = new(0, -50, 0);
        Model = PlayerModel.Build("model", Transform);
        Model.Add<StillPose>().SetClip("idle");
        foreach (var piece in Model.SceneObject.AllInChildren<Transform>(activeOnly: false))
            piece.SceneObject.Layer = layer;
        Turn(0);
        view = new SceneObject("preview camera", Transform).Add<Camera>();
        view.Depth = 10;
        view.LayerMask = 1 << layer;
        view.Background = Background.None;
        view.FieldOfView = 12;
        view.Transform.LocalPosition = new(0, .62f, -5.6f);
        view.Transform.LookAt(Transform.Position + new Vector3(0, .52f, 0));
        FitIntoWindow(); // a screen that opens after the late-frame hooks is drawn before their next turn
    }
}
