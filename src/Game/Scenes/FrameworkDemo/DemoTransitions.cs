namespace ZentrikFootball;

/// <summary>Builds the demo's transitions, all of the kind that was chosen last, and their pictures.</summary>
static class DemoTransitions
{
    public enum Kind { Dissolve, Distort, Empty }

    const int PictureSize = 256;

    static readonly WorldSlot<Kind> chosen = new();

    /// <summary>Leaves the active scene through the loading scene.</summary>
    public static void SwitchTo(string sceneName, Kind? kind = null)
    {
        chosen.Value = kind ?? chosen.Value;
        var transition = Build(Camera.Main!, TransitionType.Out);
        transition.Add<SceneTransitionHelper>().transitionType = TransitionType.Out;
        transition.SceneObject.SetActive(true);
        SceneManager.StartUseLoadingScene();
        SceneManager.SwitchToScene(sceneName);
    }

    public static void BuildIn(Camera camera) => Build(camera, TransitionType.In).Add<SceneTransitionHelper>().SceneObject.SetActive(true);

    public static void BuildLoadingOut(Camera camera) =>
        Build(camera, TransitionType.Out).Add<LoadingOutTransitionHelper>().SceneObject.SetActive(true);

    /// <summary>Inactive, so that its companion can be set up before it is created.</summary>
    static Transition Build(Camera camera, TransitionType type)
    {
        var holder = new SceneObject($"{type} Transition");
        holder.SetActive(false);
        var covering = type == TransitionType.Out ? AnimationCurve.EaseInOut(0, 1) : AnimationCurve.EaseInOut(1, 0);
        Transition transition = chosen.Value switch
        {
            Kind.Dissolve => AddDissolve(holder, covering),
            Kind.Distort => AddDistort(holder),
            _ => AddEmpty(holder, covering),
        };
        transition.cameraType = Vanta.CameraType.Target;
        transition.cameraTarget = camera;
        transition.source = SourceType.Texture;
        return transition;
    }

    static DissolveTransition AddDissolve(SceneObject holder, AnimationCurve covering)
    {
        var dissolve = holder.Add<DissolveTransition>();
        dissolve.curve = covering;
        dissolve.sourceTexture = Plain(Palette.MediumBlue);
        dissolve.emissionTexture = dissolve.sourceTexture;
        dissolve.dissolveTexture = Noise.Compute(PictureSize, static (x, y) => new(Clouds(x, y, seed: 1) * 1.6f - .25f));
        return dissolve;
    }

    /// <summary>It draws nothing before and after its play, so the warp swells and subsides.</summary>
    static DistortTransition AddDistort(SceneObject holder)
    {
        var distort = holder.Add<DistortTransition>();
        distort.curve = new(isEased: true, (0, 0), (.5f, .35f), (1, 0));
        distort.distortMagnitude = new(isEased: true, (0, 0), (.5f, 1), (1, 0));
        distort.sourceTexture = Plain(Palette.BrightBlue);
        distort.distortTexture = Noise.Compute(PictureSize, static (x, y) => new(Clouds(x, y, seed: 1), Clouds(x, y, seed: 7), 0));
        return distort;
    }

    /// <summary>Its picture is its own mask, so a faint ramp from black makes a wipe to the dark.</summary>
    static EmptyTransition AddEmpty(SceneObject holder, AnimationCurve covering)
    {
        const float Brightest = .12f;
        var empty = holder.Add<EmptyTransition>();
        empty.curve = new(isEased: true, (0, covering.Evaluate(0) * 1.5f * Brightest), (1, covering.Evaluate(1) * 1.5f * Brightest));
        empty.dissolvePower = AnimationCurve.Constant(0);
        empty.sourceTexture = Noise.Compute(PictureSize, static (x, _) => new(Brightest * (1 - float.Abs(2 * x - 1))));
        return empty;
    }

    static float Clouds(float x, float y, int seed)
    {
        const int Period = 6;
        return Noise.Layered(x * Period, y * Period, Period, layers: 4, seed);
    }

    static Picture Plain(Color color) => new(1, 1) { [0, 0] = color.ToPixel() };
}
