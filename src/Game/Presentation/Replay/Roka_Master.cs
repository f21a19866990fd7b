namespace Quillo;

/// <summary>
/// The root of an object tree that is recorded. For a replay it shows a copy that has only the looks of the tree, while the live one is
/// hidden and held; afterwards the live tree is as it was.
/// </summary>
public sealed class Roka_Master : Component
{
    /// <summary>Off: the four lists below hold the whole tree. On: they are the scene's choice.</summary>
    public bool manuallyAssignComponents;

    /// <summary>Off: every recorded object is given a slave. On: only those that already have one are recorded.</summary>
    public bool manuallyAssignSlaves;

    /// <summary>The objects that are recorded, and put back after a replay.</summary>
    public List<Transform> trans = [];

    /// <summary>What a replay hides, makes intangible and holds.</summary>
    public List<Renderer> meshes = [];
    public List<CapsuleCollider> colliders = [];
    public List<FreeBody> rigidBodies = [];

    readonly List<Roka_Slave> slaves = [];
    readonly List<ReplayPuppet> puppets = [];
    [NotCopied] SavedState? savedState;

    /// <summary>The copy that is shown during a replay.</summary>
    public SceneObject? clone { get; private set; }

    static Roka_Engine Recorder => Roka_Engine.instance;

    public void Initialize()
    {
        GatherComponents();
        if (!manuallyAssignSlaves)
        {
            foreach (var part in trans.Where(static part => !part.Get<Roka_Slave>()))
                part.Add<Roka_Slave>();
        }
        slaves.Clear();
        slaves.AddRange(SceneObject.AllInChildren<Roka_Slave>());
    }

    public void SaveRecording(int replayIndex)
    {
        foreach (var slave in slaves)
            slave.SaveLastRecording(replayIndex);
    }

    protected override void OnEnabled()
    {
        Recorder.Register(this);
        Recorder.RecordFrame += RecordFrame;
        Recorder.PlayFrame += PlayFrame;
        Recorder.ReplayingEvent += ReplayEvent;
    }

    protected override void OnDisabled()
    {
        StopReplay();
        Recorder.Unregister(this);
        Recorder.RecordFrame -= RecordFrame;
        Recorder.PlayFrame -= PlayFrame;
        Recorder.ReplayingEvent -= ReplayEvent;
    }

    protected override void OnFirstFrame() => Initialize();

    void RecordFrame()
    {
        foreach (var slave in slaves)
            slave.RecordFrame();
    }

    void PlayFrame()
    {
        foreach (var puppet in puppets)
            puppet.Step(Recorder.frame, Recorder.frame + Recorder.Direction, Recorder.timeStep);
    }

    void ReplayEvent(bool replay)
    {
        if (replay)
            StartReplay();
        else
            StopReplay();
    }

    void GatherComponents()
    {
        if (manuallyAssignComponents)
            return;
        trans = SceneObject.AllInChildren<Transform>();
        meshes = SceneObject.AllInChildren<Renderer>();
        colliders = SceneObject.AllInChildren<CapsuleCollider>();
        rigidBodies = SceneObject.AllInChildren<FreeBody>();
    }

    void StartReplay()
    {
        clone = CopyLooks(Transform, parent: null, []);
        GatherComponents(); // the tree may have changed since the first frame
        savedState = new(this);
        savedState.Suspend();
    }

    void StopReplay()
    {
        if (clone)
            clone.DestroyNow();
        clone = null;
        puppets.Clear();
        savedState?.Restore();
        savedState = null;
    }

    /// <summary>Copies meshes and skeletons only, so that the copy neither thinks nor collides.</summary>
    SceneObject CopyLooks(Transform original, Transform? parent, Dictionary<BodyRig, BodyRig> rigs)
    {
        var copy = new SceneObject(original.Name, parent);
        copy.Transform.LocalScale = parent ? original.LocalScale : original.Scale;
        copy.Transform.Place(original.Position, original.Rotation);
        if (original.Get<Roka_Slave>()?.GetRecording(Recorder.replayIndex) is { } frames)
        {
            var puppet = frames[0].Skeleton is null ? copy.Add<ReplayPuppet>() : copy.Add<SkeletonPuppet>();
            puppet.Frames = frames;
            puppet.Step(0, 0, seconds: 0);
            puppets.Add(puppet);
        }
        if (original.Get<BodyRig>() is { } rig && copy.InParents<IPoseSource>() is not null)
        {
            rigs[rig] = copy.Add<BodyRig>();
            rigs[rig].BoneScales = rig.BoneScales;
        }
        foreach (var renderer in original.SceneObject.GetAll<MeshRenderer>().Where(renderer => renderer.Enabled))
        {
            var shown = copy.Add<MeshRenderer>();
            shown.Mesh = renderer.Mesh;
            shown.Materials = renderer.Materials;
            shown.CastsShadow = renderer.CastsShadow;
            shown.Rig = renderer.Rig ? rigs.GetValueOrDefault(renderer.Rig) : null;
        }
        foreach (var child in original.Children.Where(child => child.SceneObject.ActiveSelf))
            CopyLooks(child, copy.Transform, rigs);
        return copy;
    }
}
