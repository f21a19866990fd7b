using System;

namespace ZentrikFootball;

/// <summary>
/// One of the 22 players on the field. Decisions run every fourth tick and only set <see cref="target"/> and flags; steering turns the
/// target into animator parameters every frame, and root motion does the running. This file holds the data.
/// </summary>
public sealed partial class PlayerAI : Component
{
    /// <summary>Field units that others keep from his middle, however thin his capsule is.</summary>
    const float ShoulderHalfWidth = .18f;

    // The body.
    public PlayerRig rig = null!;
    public SceneObject mainGO = null!;
    public Animator anim = null!;
    public Transform trans = null!, pivotTrans = null!, playerTrans = null!;
    public Transform rightHandFinger = null!, leftHandFinger = null!, rightHandMaster = null!;
    public CapsuleCollider capCollider = null!, bufferCollider = null!;
    public UniformManager uniManager = null!;
    public AudioSource aud = null!;
    public UprightBody rigidbd = null!;
    public Ragdoll ragdoll = null!;
    public BodyIK bodyIK = null!;

    // Who he is, copied from the roster before every play.
    public string firstName = "", lastName = "", playerName = "";
    public int number, height, weight;
    public int tackleBreaking, fumbling, catching, blocking, throwingAccuracy, throwingPower, kickingPower, kickingAccuracy;
    public int blockBreaking, tackling, fitness, awareness, agility, coverage, hitPower, endurance, discipline;
    public Position playerPosition;
    public bool onUserTeam;
    public float fatigue;

    /// <summary>His slot in the arrays of his team's roster.</summary>
    public int indexOnTeam;

    /// <summary>Animator playback speed from his speed rating, and the same as it was at the set-up.</summary>
    public float speed, savedSpeed;

    // His assignment in this play.
    public int indexInFormation { get; private set; }
    public Position formationPosition { get; private set; }
    public bool onOffense { get; private set; }
    public StanceAnimation savedStance { get; private set; }
    public BlockType blockType { get; internal set; }
    public DefenseType defType { get; private set; }
    public Vector3 startingPos { get; private set; }
    public Zone zone { get; private set; }
    public Vector3 homePos => zone.homePos;

    /// <summary>On offense his route, x measured from the ball; on defense the assignment as the play library has it.</summary>
    public short[] path { get; private set; } = [];

    /// <summary>On defense the receiver he covers; on offense the defender who covers him man to man.</summary>
    public PlayerAI? coverageOn { get; internal set; }

    public PlayerAI? coveringPlayerScript { get; private set; }

    // Steering.
    public Vector3 target { get; private set; }
    public float turnSpeed { get; private set; } = savedTurnSpeed;
    public bool reachedGoal { get; private set; }
    public bool isLocalAvoiding { get; private set; }
    public bool affectedByMove { get; private set; }
    public bool isDiving { get; private set; }

    /// <summary>He has taken off for a dive and not landed yet. After that he slides, still diving.</summary>
    public bool isAirborne { get; private set; }

    /// <summary>Added to <see cref="speed"/> on the current leg of a route.</summary>
    public float speedMod { get; private set; }

    /// <summary>Game ticks of sprint left in this play.</summary>
    public float sprint { get; internal set; }

    // Blocking.
    public bool lookForBlockers { get; private set; }
    public PlayerAI? blockTarget { get; private set; }

    // Pursuit, tackles and catches.
    public TackleType tackleType { get; private set; }
    public bool isTackled { get; internal set; }
    public bool isTackling { get; private set; }
    public bool isGettingUp { get; private set; }
    public bool hasDeflectedPass { get; private set; }
    public bool hasAttemptedCatch { get; private set; }
    public bool hasReactedToPass { get; internal set; }
    public bool droppedPass { get; private set; }

    /// <summary>Set when a defender has dropped his assignment and pursues the ball carrier.</summary>
    public bool killBH { get; private set; }

    static readonly WorldSlot<SharedState> shared = new();

    public event Action<bool>? IsGoingForThrownBallEvent;

    public bool isGoingForThrownBall
    {
        get;
        private set
        {
            field = value;
            IsGoingForThrownBallEvent?.Invoke(value);
        }
    }

    /// <summary>Set for a second after a catch, during which nobody fumbles.</summary>
    public static bool justCaughtPass { get => Shared.JustCaughtPass; set => Shared.JustCaughtPass = value; }

    /// <summary>The fake of a play-action pass is over.</summary>
    public static bool finishPAHandoff { get => Shared.FinishedPlayAction; set => Shared.FinishedPlayAction = value; }

    /// <summary>-1 when the running play is mirrored, else 1.</summary>
    public static int flipVal { get => Shared.Flip; set => Shared.Flip = value; }

    /// <summary>The playback speed of everybody who races for a pass.</summary>
    static float currentAdjustedAnimSpeedForPass { get => Shared.PassRaceSpeed; set => Shared.PassRaceSpeed = value; }

    static SharedState Shared => shared.Value ??= new();

    /// <summary>Builds an inactive player as a scene root.</summary>
    public static PlayerAI Build(string name)
    {
        var rig = PlayerRig.Build(name);
        var player = rig.Add<PlayerAI>();
        player.rig = rig;
        player.mainGO = rig.SceneObject;
        player.trans = rig.Transform;
        player.anim = rig.Animator;
        player.pivotTrans = rig.Pivot;
        player.playerTrans = rig.Figure;
        player.rightHandFinger = rig.RightHand;
        player.leftHandFinger = rig.LeftHand;
        player.rightHandMaster = rig.RightArm;
        player.capCollider = rig.Body.Capsule!;
        player.bufferCollider = rig.Body.BlockCollider!;
        player.uniManager = rig.Figure.Get<UniformManager>()!;
        player.aud = rig.Add<AudioSource>();
        player.rigidbd = rig.Body;
        player.rigidbd.HalfWidth = ShoulderHalfWidth;
        player.ragdoll = rig.Ragdoll;
        player.bodyIK = rig.IK;
        return player;
    }

    public void SetTarget(Vector3 _target) => target = _target;

    public Vector3 GetTarget() => target;

    public void SetPosition(Vector3 position) => trans.Position = position;

    public void SetPositionAdditive(Vector3 addedPosition) => trans.Position += addedPosition;

    public void SetRotation(Quaternion r) => trans.Rotation = r;

    /// <param name="r">Euler angles in degrees.</param>
    public void SetRotation(Vector3 r) => trans.EulerAngles = r;

    public void SetRotationAdditive(Quaternion addedAngle) => trans.Rotation *= addedAngle;

    public void SetVolume(float vol) => aud.Volume = vol;

    public Animator GetAnimator() => anim;

    public string GetName() => playerName;

    public int GetNumber() => number;

    public Vector3 GetStartingPos() => startingPos;

    public float GetSpeed() => speed;

    public int GetCatching() => catching;

    public int GetBlocking() => blocking;

    public int GetBlockBreaking() => blockBreaking;

    public int GetTackling() => tackling;

    public int GetTackleBreaking() => tackleBreaking;

    public int GetFumbling() => fumbling;

    public int GetThrowingAccuracy() => throwingAccuracy;

    public int GetKickingAccuracy() => kickingAccuracy;

    public int GetKickingPower() => GetExaggeratedValue(kickingPower);

    /// <summary>Spreads ratings apart: 50 gives 31, 80 gives 81, 100 gives 150.</summary>
    public static int GetExaggeratedValue(int value) => (int)Math.Round(value * (Math.Pow(value / 100.0, 3) + .5));

    sealed class SharedState
    {
        public bool JustCaughtPass, FinishedPlayAction;
        public int Flip = 1;
        public float PassRaceSpeed = 1;
    }
}
