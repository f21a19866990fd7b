namespace ZentrikFootball;

/// <summary>
/// One pass play of a practice, over and over: two lines of men come out of their stances and block, one man throws, one catches and is
/// brought down. Nothing is decided here but who goes where; the rest is animation and physics.
/// </summary>
public sealed partial class Scrimmage : Component
{
    const int Center = 2, Passer = 5;

    static readonly Quaternion upfield = Quaternion.Identity, downfield = Angles.ToRotation(0, 180, 0);

    readonly List<Post> posts = [];
    ScrimmagePlayer center = null!, passer = null!, receiver = null!, cornerback = null!, safety = null!;
    Vector3 spot;

    /// <summary>Where a man stands before each snap, and how.</summary>
    readonly record struct Post(ScrimmagePlayer Man, Vector3 Place, Quaternion Facing, StanceAnimation Stance);

    public FreeBody Ball { get; private set; } = null!;

    public ScrimmagePlayer Receiver => receiver;

    public ScrimmagePlayer Safety => safety;

    public IEnumerable<ScrimmagePlayer> Players => posts.Select(static post => post.Man);

    /// <summary>Uniforms only matter to those who watch.</summary>
    public bool IsWatched { get; set; }

    /// <param name="spot">Where the ball lies before the snap.</param>
    public static Scrimmage Build(Vector3 spot)
    {
        var scrimmage = new SceneObject("Scrimmage").Add<Scrimmage>();
        scrimmage.spot = spot;
        scrimmage.LineUp();
        return scrimmage;
    }

    void Dress()
    {
        foreach (var (man, _, facing, stance) in posts)
        {
            var isLineman = stance == StanceAnimation.LinemanBeforePlay;
            var number = (isLineman ? 60 : 11) + posts.FindIndex(post => post.Man == man);
            PracticeKit.Put(man.Rig.Figure.SceneObject.Get<UniformManager>()!, facing == upfield, number, isLineman ? 305 : 205);
        }
    }

    protected override void OnFirstFrame()
    {
        if (IsWatched)
            Dress();
        StartRoutine(Play());
    }

    void LineUp()
    {
        for (var slot = 0; slot < 5; slot++)
        {
            var across = (slot - Center) * .62f;
            var blocker = Put("lineman", slot, true, new(across, 0, -.35f), StanceAnimation.LinemanBeforePlay);
            var rusher = Put("rusher", slot, false, new(across, 0, .5f), StanceAnimation.LinemanBeforePlay);
            (blocker.Opponent, rusher.Opponent) = (rusher, blocker);
        }
        center = posts[Center * 2].Man;
        passer = Put("quarterback", Passer, true, new(0, 0, -.82f), StanceAnimation.QBUnderCenter);
        receiver = Put("receiver", 8, true, new(4.4f, 0, -.35f), StanceAnimation.WRBeforePlay);
        cornerback = Put("cornerback", 8, false, new(4.1f, 0, 2), StanceAnimation.DBBeforePlay);
        safety = Put("safety", 9, false, new(.5f, 0, 14), StanceAnimation.DBBeforePlay);
        Ball = new SceneObject("ball").Add<FreeBody>();
        Ball.Collider = Ball.Add<CapsuleCollider>();
        BallModel.AddTo(Ball.SceneObject);
        passer.Animator.EventReached += told =>
        {
            if (told.Name == "ExecuteThrow")
                Throw();
        };
        Ball.Touched += (man, part) =>
        {
            if (man == receiver.Rig.Body && part.Layer == PhysicsLayer.Catching)
                Catch();
        };
    }

    ScrimmagePlayer Put(string name, int slot, bool onOffense, Vector3 place, StanceAnimation stance)
    {
        var player = ScrimmagePlayer.Build(name, slot, onOffense);
        posts.Add(new(player, spot + place, onOffense ? upfield : downfield, stance));
        return player;
    }
}
