namespace Engine;

/// <summary>Makes an object visible. Disabling it hides the object.</summary>
public abstract class Renderer : Component
{
    TransformSnapshot previous, current;

    public Material[] Materials { get; set; } = [];

    public Material Material { get => Materials[0]; set => Materials = [value]; }

    /// <summary>Copies of the object get materials of their own, so that a color set on one never shows on another.</summary>
    public bool OwnsMaterials { get; set; }

    public bool CastsShadow { get; set; }

    /// <summary>The world matrix interpolated between the last two logic frames; 1 is the current one.</summary>
    public Matrix4x4 GetInterpolatedMatrix(float blend) => TransformSnapshot.Interpolate(previous, current, blend) ?? Transform.Matrix;

    protected internal override void OnCreated()
    {
        if (OwnsMaterials)
            Materials = [.. Materials.Select(static material => material.Copy())];
    }

    protected internal override void OnEnabled() => SceneObject.World.System<RenderSystem>().Add(this);

    protected internal override void OnDisabled() => SceneObject.World.System<RenderSystem>().Remove(this);

    /// <summary>Records the world matrix at the end of a logic frame.</summary>
    internal virtual void TakeSnapshot()
    {
        previous = current;
        current = new(Transform.Matrix);
    }
}
