namespace Engine;

/// <summary>A perspective camera that looks along its object's forward axis. Cameras render in ascending order of depth.</summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";

    const float Near = .1f, Far = 400;

    TransformSnapshot previous, current;
    Matrix4x4 previousProjection, currentProjection;

    public float Depth { get; set; }

    /// <summary>Vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 50;

    /// <summary>Vertical lens shift in half heights of the picture: a positive one moves everything up without tilting the view.</summary>
    public float LensShift { get; set; }

    public Background Background { get; set; }
    public Color BackgroundColor { get; set; } = Color.Black;

    /// <summary>The render target; null for the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>The display that it renders to. The window is display 0; what goes to any other is not drawn.</summary>
    public int TargetDisplay { get; set; }

    public bool IsOnScreen => Target is null && TargetDisplay == 0;

    /// <summary>Normalised viewport: lower left corner and size, 0 to 1.</summary>
    public Vector4 Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>Bit mask of the layers that it renders.</summary>
    public int LayerMask { get; set; } = ~0;

    /// <summary>The first camera tagged <see cref="MainTag"/>, else the full-screen one with the greatest depth.</summary>
    public static Camera? Main => World.Current.System<RenderSystem>().MainCamera;

    public Vector2 Size
    {
        get
        {
            var whole = Target is { } target ? new(target.Width, target.Height) : SceneObject.World.Display.Size;
            return whole * new Vector2(Viewport.Z, Viewport.W);
        }
    }

    public Matrix4x4 View => CreateView(Transform.Matrix);

    public Matrix4x4 Projection
    {
        get
        {
            var aspect = MathF.Max(Size.X, 1) / MathF.Max(Size.Y, 1);
            var centred = Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, aspect, Near, Far);
            return centred with { M32 = LensShift };
        }
    }

    /// <summary>Projects a world position: x and y in pixels from the lower left, z the view depth (negative behind the camera).</summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var seen = Vector4.Transform(world, View * Projection);
        var corner = Corner;
        if (seen.W == 0)
            return new(corner, 0);
        var place = corner + (new Vector2(seen.X, seen.Y) / seen.W / 2 + new Vector2(.5f)) * Size;
        return new(place, seen.W);
    }

    /// <summary>The ray from the camera through a screen position.</summary>
    public (Vector3 Start, Vector3 Direction) GetScreenRay(Vector2 screen)
    {
        var spot = (screen - Corner) / Size * 2 - Vector2.One;
        var slope = MathF.Tan(FieldOfView * MathF.PI / 360);
        var inView = new Vector3(spot.X * slope * Size.X / Size.Y, (spot.Y - LensShift) * slope, 1);
        return (Transform.Position, Vector3.Normalize(Vector3.Transform(inView, Transform.Rotation)));
    }

    /// <summary>The world matrix interpolated between the last two logic frames; 1 is the current one.</summary>
    public Matrix4x4 GetInterpolatedMatrix(float blend) => TransformSnapshot.Interpolate(previous, current, blend) ?? Transform.Matrix;

    /// <summary>The same for the projection, which changes while the camera zooms.</summary>
    public Matrix4x4 GetInterpolatedProjection(float blend) => blend < 1 && TransformSnapshot.AreContinuous(previous, current)
        ? Matrix4x4.Lerp(previousProjection, currentProjection, blend)
        : Projection;

    public static Matrix4x4 CreateView(Matrix4x4 place)
    {
        var position = place.Translation;
        var forward = Vector3.Normalize(new(place.M31, place.M32, place.M33));
        return Matrix4x4.CreateLookAtLeftHanded(position, position + forward, Vector3.Normalize(new(place.M21, place.M22, place.M23)));
    }

    /// <summary>Also renders into a texture of the screen's size, once, before the next picture is drawn.</summary>
    public void RenderOnce(RenderTexture texture)
    {
        var renderSystem = SceneObject.World.System<RenderSystem>();
        if (renderSystem.IsRendered)
            renderSystem.RenderRequests.Enqueue((this, texture));
    }

    protected internal override void OnEnabled() => SceneObject.World.System<RenderSystem>().Add(this);

    protected internal override void OnDisabled() => SceneObject.World.System<RenderSystem>().Remove(this);

    internal void TakeSnapshot()
    {
        previous = current;
        current = new(Transform.Matrix);
        previousProjection = currentProjection;
        currentProjection = Projection;
    }

    Vector2 Corner => Target is null ? SceneObject.World.Display.Size * new Vector2(Viewport.X, Viewport.Y) : default;
}
