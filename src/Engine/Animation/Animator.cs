namespace Engine;

/// <summary>
/// A man's movement as the game's rules know it: parameters, states, clips with events, and the way that clips give to the object.
/// All of it runs the same with and without a window. The pose is worked out once a frame; drawing blends the last two.
/// </summary>
public sealed partial class Animator : Component, IPoseSource
{
    readonly AnimationSystem system = World.Current.System<AnimationSystem>();
    AnimatorLayer[] layers = [];
    AnimatorRules? rules;
    Transform? body;

    /// <summary>Has to be set before the object is switched on.</summary>
    public AnimatorRules Rules
    {
        get => rules ?? throw new InvalidOperationException($"The animator of {this} has no rules.");
        set => (rules, values) = (value, [.. value.Defaults]);
    }

    /// <summary>The visible body: the object itself or one below it. Its scale takes metres to field units.</summary>
    public Transform BodyTransform { get => body ? body : Transform; set => body = value; }

    /// <summary>How fast movements play, and with them how fast the man runs.</summary>
    public float PlaybackSpeed { get; set; } = 1;

    /// <summary>Whether movements take the object along.</summary>
    public bool AppliesRootMotion { get; set; } = true;

    /// <summary>What clips say to the game, in the frame in which it happens.</summary>
    public event Action<ClipEvent>? EventReached;

    /// <summary>A state counts from the moment in which it is entered, not when the old movement has faded.</summary>
    public AnimatorState State(int layer = 0) => layers[layer].State;

    public int StateHash(int layer = 0) => layers[layer].State.PathHash;

    public void SetLayerWeight(int layer, float weight) => layers[layer].Weight = weight;

    /// <summary>Everything as at first: whoever is switched on again knows nothing of the last play.</summary>
    protected internal override void OnEnabled()
    {
        values = [.. Rules.Defaults];
        (PlaybackSpeed, AppliesRootMotion, LocomotionVelocity, MaxRootYaw) = (1, true, default, null);
        layers = [.. Rules.DefaultStates.Select(static state => new AnimatorLayer(state))];
        Rules.Begin(this);
        ResetPose();
        system.Add(this);
    }

    protected internal override void OnDisabled() => system.Remove(this);
}
