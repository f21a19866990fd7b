namespace Engine;

/// <summary>
/// Parameters, a layered state machine, clips with events, and root motion.
/// It runs the same with and without a window. The pose is evaluated once a frame; drawing interpolates the last two.
/// </summary>
public sealed partial class Animator : Component, IPoseSource
{
    readonly AnimationSystem system = World.Current.System<AnimationSystem>();
    AnimatorLayer[] layers = [];
    AnimatorRules? rules;
    Transform? body;

    /// <summary>Must be set before the object is activated.</summary>
    public AnimatorRules Rules
    {
        get => rules ?? throw new InvalidOperationException($"The animator of {this} has no rules.");
        set
        {
            rules = value;
            values = [.. value.Defaults];
        }
    }

    /// <summary>The visible body: the object itself or a child. Its scale converts metres to field units.</summary>
    public Transform BodyTransform { get => body ? body : Transform; set => body = value; }

    /// <summary>Scales clip time, and with it root motion.</summary>
    public float PlaybackSpeed { get; set; } = 1;

    /// <summary>Whether root motion moves the object.</summary>
    public bool AppliesRootMotion { get; set; } = true;

    /// <summary>Raised in the frame in which a clip passes one of its events.</summary>
    public event Action<ClipEvent>? EventReached;

    /// <summary>The current state, from the start of its transition.</summary>
    public AnimatorState State(int layer = 0) => layers[layer].State;

    public int StateHash(int layer = 0) => layers[layer].State.PathHash;

    public void SetLayerWeight(int layer, float weight) => layers[layer].Weight = weight;

    /// <summary>Resets parameters and states to their defaults.</summary>
    protected internal override void OnEnabled()
    {
        values = [.. Rules.Defaults];
        PlaybackSpeed = 1;
        AppliesRootMotion = true;
        LocomotionVelocity = default;
        MaxRootYaw = null;
        layers = [.. Rules.DefaultStates.Select(static state => new AnimatorLayer(state))];
        Rules.Begin(this);
        ResetPose();
        system.Add(this);
    }

    protected internal override void OnDisabled() => system.Remove(this);
}
