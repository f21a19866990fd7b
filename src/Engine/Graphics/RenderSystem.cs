namespace Engine;

/// <summary>What there is to draw, kept up to date for whoever draws. It needs no screen and no graphics card.</summary>
public sealed class RenderSystem : IWorldSystem
{
    readonly List<Camera> cameras = [];
    readonly List<Renderer> renderers = [];
    readonly List<Precipitation> precipitations = [];

    public IReadOnlyList<Camera> Cameras => cameras;
    public IReadOnlyList<Renderer> Renderers => renderers;
    public IReadOnlyList<Precipitation> Precipitations => precipitations;

    /// <summary>Somebody draws this world. What only pleases the eye need not be built otherwise.</summary>
    public bool IsRendered { get; set; }

    /// <summary>What the player chose.</summary>
    public Quality Quality { get; set; } = Quality.Medium;

    /// <summary>The processor has to draw, for want of a graphics card. Every choice then means one step less.</summary>
    public bool IsSoftware { get; set; }

    public Quality EffectiveQuality => IsSoftware && Quality is (Quality.Medium or Quality.High) ? Quality - 1 : Quality;

    public Atmosphere Atmosphere { get; set; } = new();

    /// <summary>Textures and values that every shader may ask for; those of its own material come first.</summary>
    public Material Globals { get; } = new("");

    /// <summary>
    /// The finished picture goes through these materials one after the other before it is shown. Each finds what was drawn so far in
    /// its main texture.
    /// </summary>
    public List<Material> ScreenPasses { get; } = [];

    public Camera? MainCamera
    {
        get
        {
            Camera? main = null;
            foreach (var camera in cameras)
                if (camera.SceneObject.Tag == "MainCamera")
                    return camera;
                else if (camera.Target is null && camera.Viewport.Z == 1 && (main is null || camera.Depth > main.Depth))
                    main = camera;
            return main;
        }
    }

    public void EndFrame()
    {
        for (var i = 0; i < cameras.Count; i++)
            cameras[i].TakeSnapshot();
        for (var i = 0; i < renderers.Count; i++)
            renderers[i].TakeSnapshot();
    }

    internal void Add(Camera camera) => cameras.Add(camera);

    internal void Remove(Camera camera) => cameras.Remove(camera);

    internal void Add(Renderer renderer) => renderers.Add(renderer);

    internal void Remove(Renderer renderer) => renderers.Remove(renderer);

    internal void Add(Precipitation precipitation) => precipitations.Add(precipitation);

    internal void Remove(Precipitation precipitation) => precipitations.Remove(precipitation);
}
