/*
 * Settles where a transition draws and which picture it shows in a frame. ActivateRender enters it
 * in the TransitionRender of its target camera, which calls RenderImage whenever passes are
 * collected. RenderToCamera then chooses between the lingering image, the waiting image and the
 * plain effect, by the flags that Prepare, Wait, Play and End set. The effects fill their
 * materials through SetMaterialTexture, which takes a given texture or a camera snapshot.
 */
namespace Vanta;

/// <summary>The camera that a transition draws on, its materials and its snapshots.</summary>
public abstract partial class Transition
{
    protected const string SourceTex = "_SourceTex", Progress = "_t", Params = "_Params";

    static readonly WorldSlot<ITexture> previous = new();

    public CameraType cameraType;
    public Camera? cameraTarget;
    public ToType target;
    public ITexture? targetTexture;
    public SourceType source;
    public ITexture? sourceTexture;

    /// <summary>
    /// Stays null when no target camera is found; DoPlay then ends the transition without playing
    /// it.
    /// </summary>
    TransitionRender? transitionRender;
    RenderTexture? snapshotTexture;

    /// <summary>An image that one scene's transition leaves for the next scene's.</summary>
    public static ITexture? previousTexture { get => previous.Value; set => previous.Value = value; }

    public abstract string shader { get; }

    public bool isRenderActive { get; private set; }

    public Material material => field ??= new(shader) { IsTwoSided = true };

    public Material waitingMaterial => field ??= new(shader) { IsTwoSided = true };

    /// <summary>The target of all snapshots; made once for each size of the screen.</summary>
    public RenderTexture renderTexture
    {
        get
        {
            var size = SceneObject.World.Display.Size;
            // End clears the field, so the next snapshot gets a new texture, as it does after a
            // change of size, say from 1280x720 to 1920x1080.
            if (snapshotTexture is null || new Vector2(snapshotTexture.Width, snapshotTexture.Height) != size)
                snapshotTexture = CreateScreenTexture();
            return snapshotTexture;
        }
    }

    public Camera? GetTargetCamera()
    {
        Trace();
        // With cameras at depths 0, 2 and 5, All gives the one at 5, or null if there are no
        // cameras. Target without a camera falls back to the main one.
        return cameraType switch
        {
            CameraType.All => SceneObject.World.System<RenderSystem>().Cameras.MaxBy(static camera => camera.Depth),
            CameraType.Target when cameraTarget => cameraTarget,
            _ => Camera.Main,
        };
    }

    /// <summary>Registers with the renderer of the target camera, if there is such a camera, or leaves it.</summary>
    public void ActivateRender(bool active)
    {
        // Records the request, so it is true even if no camera was found to draw on.
        isRenderActive = active;
        // The renderer found first is kept while active; a new cameraType or cameraTarget counts
        // only after a deactivation.
        if (active && !transitionRender)
            transitionRender = GetTransitionRender();
        if (!transitionRender)
            return;
        if (active)
        {
            transitionRender.AddRender(this);
            return;
        }
        transitionRender.RemoveRender(this);
        transitionRender = null;
    }

    /// <summary>The camera that carries the main tag is not rendered.</summary>
    public ITexture CameraSnapshot(Camera? cam) => CameraSnapshot(cam && cam.SceneObject.Tag != Camera.MainTag ? [cam] : []);

    /// <summary>Cameras that have a render target of their own are left out.</summary>
    public ITexture CameraSnapshot(Camera[] cams)
    {
        Trace();
        // The cameras render into the one shared texture in the order given, so a later snapshot
        // overwrites an earlier one. An empty array renders nothing and returns the texture as it
        // is.
        foreach (var cam in cams.Where(static cam => cam.Target is null))
            cam.RenderOnce(renderTexture);
        return renderTexture;
    }

    public void SetMaterialTexture(MaterialType materialType, SourceType source, ITexture? sourceTexture)
    {
        Trace();
        if (source == SourceType.ToCameraSnapShot)
            return;
        // The parameters hide the fields of the same names, which lets MaskedTransition give its
        // waiting material the emission image whatever the source field says.
        var picture = source == SourceType.Texture ? sourceTexture
            : cameraType == CameraType.All ? CameraSnapshot(CameraExtentions.GetAllCameraDepthSorted())
            : CameraSnapshot(GetTargetCamera());
        (materialType == MaterialType.Waiting ? waitingMaterial : material).Set(SourceTex, picture);
    }

    /// <summary>Adds what it draws over the camera's image in this frame.</summary>
    public virtual void RenderImage(List<ScreenPass> passes)
    {
        // A texture target skips the waiting and lingering images and adds the effect pass in each
        // state.
        if (target == ToType.Texture)
            passes.Add(new(material, targetTexture));
        else
            RenderToCamera(passes);
    }

    protected virtual void OnLingerRender(List<ScreenPass> passes) => SetTranistionState(TransitionState.Linger);

    protected virtual void OnWaitRender(List<ScreenPass> passes)
    {
        // A transition that was told to wait unprepared is prepared by its first drawing; later
        // calls return at once.
        Prepare();
        SetTranistionState(TransitionState.Wait);
    }

    protected RenderTexture CreateScreenTexture()
    {
        var size = SceneObject.World.Display.Size;
        return new((int)size.X, (int)size.Y);
    }

    void RenderToCamera(List<ScreenPass> passes)
    {
        if (isLingering)
        {
            OnLingerRender(passes);
        }
        else if (isWaiting || isPreparing)
        {
            OnWaitRender(passes);
        }
        else if (!hasFirstUpdate && transitionHelper?.NeedsFirstUpdate() == true)
        {
            // The base method prepares and sets hasFirstUpdate, which is never reset, so the
            // waiting image is forced only once.
            OnFirstUpdate();
            OnWaitRender(passes);
        }
        else
        {
            passes.Add(new(material));
        }
    }

    TransitionRender? GetTransitionRender()
    {
        Trace();
        if (GetTargetCamera() is not { } targetCamera)
            return null;
        Trace($"\ncam : {targetCamera.SceneObject.Scene.Name}", "Transition Messages");
        return targetCamera.SceneObject.GetOrAdd<TransitionRender>();
    }
}
