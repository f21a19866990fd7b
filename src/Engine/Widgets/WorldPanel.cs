namespace Engine;

/// <summary>
/// Renders the widgets in and below its object onto a quad in the 3D scene, such as a name over a player's head. The object's scale
/// is the size of a layout unit there. With the camera's rotation it faces the viewer, with 90 degrees about x it lies on the turf.
/// Its widgets take no input.
/// </summary>
public sealed class WorldPanel : Component
{
    readonly Picture picture = new(1, 1);
    [NotCopied] WidgetSurface? surface;

    public float PixelsPerUnit { get; set; } = 1;

    protected internal override void OnCreated()
    {
        var low = -Box.Pivot * Box.Size;
        var high = (Vector2.One - Box.Pivot) * Box.Size;
        var quad = new MeshBuilder();
        quad.AddFace(new(low, 0), new(high.X, low.Y, 0), new(high, 0), new(low.X, high.Y, 0), Pixel.White);
        var renderer = Get<MeshRenderer>() is { } copied ? copied : Add<MeshRenderer>();
        renderer.Mesh = quad.Build("panel");
        renderer.Material = new("flat") { Blend = BlendMode.Alpha, MainTexture = picture };
    }

    protected internal override void OnEnabled() => SceneObject.World.System<WidgetHost>().Add(this);

    protected internal override void OnDisabled() => SceneObject.World.System<WidgetHost>().Remove(this);

    protected internal override void OnDestroyed() => surface?.Dispose();

    internal void Draw()
    {
        surface ??= new();
        var size = Vector2.Max(Vector2.One, Box.Size * PixelsPerUnit);
        if (surface.Update(Box, (int)size.X, (int)size.Y).Count > 0)
            surface.CopyTo(picture);
    }

    Box Box => (Box)Transform;
}
