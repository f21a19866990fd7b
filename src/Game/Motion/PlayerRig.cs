namespace ZentrikFootball;

/// <summary>A player's animator, colliders, ragdoll and ball attachment points. His object is a scene root at ground level.</summary>
public sealed class PlayerRig : Component
{
    /// <summary>Field units from his middle at which an opponent's limb starts a block.</summary>
    const float BlockRadius = .22f;

    public Animator Animator { get; private set; } = null!;
    public BodyIK IK { get; private set; } = null!;

    /// <summary>Moves only what is drawn; colliders and the ball's attachment points stay where they are.</summary>
    public BodyIK ShownIK { get; private set; } = null!;
    public UprightBody Body { get; private set; } = null!;
    public Ragdoll Ragdoll { get; private set; } = null!;

    public PlayerFall Fall { get; private set; } = null!;

    /// <summary>The skinned model.</summary>
    public Transform Figure { get; private set; } = null!;

    /// <summary>At chest height; can be rotated independently of the player.</summary>
    public Transform Pivot { get; private set; } = null!;

    /// <summary>Attachment points: a ball parented to one of them needs no local offset or rotation.</summary>
    public Transform RightHand { get; private set; } = null!;
    public Transform LeftHand { get; private set; } = null!;
    public Transform BothHands { get; private set; } = null!;
    public Transform RightArm { get; private set; } = null!;

    /// <summary>Whether anything is parented to an attachment point.</summary>
    public bool IsHoldingBall =>
        RightHand.Children.Count + LeftHand.Children.Count + BothHands.Children.Count + RightArm.Children.Count > 0;

    /// <summary>Follow the final pose, ragdoll included.</summary>
    public Transform Hips { get; private set; } = null!;
    public Transform Head { get; private set; } = null!;

    /// <summary>Builds an inactive player.</summary>
    public static PlayerRig Build(string name)
    {
        var player = new SceneObject(name);
        player.SetActive(false);
        var rig = player.Add<PlayerRig>();
        rig.Assemble();
        return rig;
    }

    protected override void OnFrame() => Animator.SetBool(Parameter.HoldsInBothHands, BothHands.Children.Count > 0);

    void Assemble()
    {
        Figure = PlayerModel.Build("Figure", Transform).Transform;
        Pivot = Part("Pivot", Transform);
        Pivot.LocalPosition = new(0, .75f, 0);
        Animator = Add<Animator>();
        Animator.Rules = World.Current.System<PlayerAnimatorRules>();
        Animator.BodyTransform = Figure;
        Animator.EventReached += DispatchClipEvent;
        IK = Add<BodyIK>();
        ShownIK = Figure.SceneObject.Add<BodyIK>();
        Body = Add<UprightBody>();
        Body.Animator = Animator;
        Body.Parts = PlayerParts.All;
        Body.Capsule = Capsule(.1f, PhysicsLayer.PlayerCapsule);
        Body.BlockCollider = Capsule(BlockRadius, PhysicsLayer.Blocking);
        Ragdoll = Add<Ragdoll>();
        Fall = Add<PlayerFall>();
        Add<PlayerCollisions>();
        Add<PlayerAreaDetection>();
        Add<TackleGrip>();
        RightHand = Follower("Right Hand", BallSpots.RightHand);
        LeftHand = Follower("Left Hand", BallSpots.LeftHand);
        BothHands = Follower("Both Hands", BallSpots.BothHands);
        RightArm = Follower("Right Arm", BallSpots.RightArm);
        Hips = Follower("Hips", BoneSocket.Joint(Bone.Pelvis));
        Head = Follower("Head", BoneSocket.Joint(Bone.Head));
    }

    CapsuleCollider Capsule(float radius, int layer)
    {
        var capsule = Add<CapsuleCollider>();
        capsule.Radius = radius;
        capsule.Layer = layer;
        return capsule;
    }

    Transform Follower(string name, BoneSocket spot)
    {
        var node = Part(name, Figure);
        Animator.Attach(node, spot);
        return node;
    }

    void DispatchClipEvent(ClipEvent clipEvent)
    {
        if (Get<IPlayerClipEvents>() is not { } receiver)
            return;
        switch (clipEvent.Name)
        {
            case "ExecuteThrow": receiver.ExecuteThrow(); break;
            case "ExecuteKick": receiver.ExecuteKick(); break;
            case "ExecuteHandoff": receiver.ExecuteHandoff(toss: clipEvent.Argument == "true"); break;
            case "BeginPlayActionSequence": receiver.BeginPlayActionSequence(); break;
            case "FinishQBKneel": receiver.FinishQBKneel(); break;
            case "SpikeBall": receiver.SpikeBall(); break;
            case "UseRagdollFall": receiver.UseRagdollFall(); break;
            case "PerformAfterPlayActions": receiver.PerformAfterPlayActions(); break;
            case "AllowRotation": receiver.AllowRotation(); break;
            case "SetOnGround": receiver.SetOnGround(); break;
            case "PlaySound": receiver.PlaySound(int.Parse(clipEvent.Argument)); break;
            default: Log.Error($"A clip has the unknown event \"{clipEvent.Name}\"."); break;
        }
    }

    static Transform Part(string name, Transform parent) => new SceneObject(name, parent).Transform;
}
