namespace Engine;

/// <summary>The registry of cameras, renderers and render settings that a renderer reads. It needs no screen and no GPU.</summary>
public sealed class RenderSystem : IWorldSystem
{
    readonly List<Camera> cameras = [];
    readonly List<Renderer> renderers = [];
    readonly List<Precipitation> precipitations = [];
    readonly List<ScreenPass> screenPasses = [];

    public IReadOnlyList<Camera> Cameras => cameras;
    public IReadOnlyList<Renderer> Renderers => renderers;
    public IReadOnlyList<Precipitation> Precipitations => precipitations;

    /// <summary>A renderer is attached. Purely visual objects need not be built otherwise.</summary>
    public bool IsRendered { get; set; }

    /// <summary>The quality that the player chose.</summary>
    public Quality Quality { get; set; } = Quality.Medium;

    /// <summary>Rendering runs in software, which lowers the effective quality by one level.</summary>
    public bool IsSoftware { get; set; }

    public Quality EffectiveQuality => IsSoftware && Quality is (Quality.Medium or Quality.High) ? Quality - 1 : Quality;

    public Atmosphere Atmosphere { get; set; } = new();

    /// <summary>Uniforms and textures available to every shader; a material's own take precedence.</summary>
    public Material Globals { get; } = new("");

    /// <summary>What the image effects of the cameras asked for in the last frame, to be applied in order.</summary>
    public IReadOnlyList<ScreenPass> ScreenPasses => screenPasses;

    /// <summary>See <see cref="Camera.RenderOnce"/>. The renderer empties it.</summary>
    public Queue<(Camera Camera, RenderTexture Texture)> RenderRequests { get; } = [];

    public Camera? MainCamera
    {
        get
        {
            Camera? main = null;
            foreach (var camera in cameras)
                if (camera.SceneObject.Tag == Camera.MainTag)
                    return camera;
                else if (camera.IsOnScreen && camera.Viewport.Z == 1 && (main is null || camera.Depth > main.Depth))
                    main = camera;
            return main;
        }
    }

    public void EndFrame()
    {
        screenPasses.Clear();
        for (var i = 0; i < cameras.Count; i++)
            if (cameras[i].IsOnScreen && cameras[i].Get<IImageEffect>() is Component { Enabled: true } and IImageEffect effect)
                effect.AddPasses(screenPasses);
        if (!IsRendered)
            return;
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
