namespace ZentrikFootball;

/// <summary>The football's body. It follows the match's ball state; who holds it is the business of the players manager.</summary>
public sealed partial class BallScript : SingletonBehaviour<BallScript>
{
    /// <summary>Where the ball lies on the tee and after a walk-off: the height of its center, and how far it is behind its spot.</summary>
    public const float BALL_ON_FIELD_HEIGHT = .1485f, BALL_LENGTH = .197f;

    const float normalColliderSize = .1f, BallScale = .8f;

    public Transform trans = null!;
    public FreeBody rigidbd = null!;
    public CapsuleCollider ballCollider = null!;
    public AudioSource aud = null!, qbAudioSource = null!;

    /// <summary>Where the last pass was aimed; zero until the first pass of the match.</summary>
    public Vector3 passTarget;

    /// <summary>Launch speed of the last pass or kick.</summary>
    public float passVelocity;

    /// <summary>A toss is in flight.</summary>
    public bool toss;

    /// <summary>The kick in flight has bounced off the receiving team.</summary>
    public bool isMuffed;

    public static BallScript self => instance;

    public static BallScript Build()
    {
        var football = new SceneObject("Ball");
        football.Transform.LocalScale = new(BallScale);
        // The hands are posed for a ball of life size, and a smaller one gets lost from the broadcast camera.
        var model = BallModel.AddTo(football);
        model.Transform.LocalScale /= BallScale;
        model.Add<DistantBall>();
        var ball = football.Add<BallScript>();
        ball.trans = football.Transform;
        ball.ballCollider = football.Add<CapsuleCollider>();
        ball.rigidbd = football.Add<FreeBody>();
        ball.rigidbd.Collider = ball.ballCollider;
        ball.aud = football.Add<AudioSource>();
        ball.qbAudioSource = football.Add<AudioSource>();
        return ball;
    }

    public void SetVelocity(Vector3 v) => rigidbd.Velocity = v;

    /// <summary>Zeroes velocity and spin.</summary>
    public void Stop()
    {
        rigidbd.Velocity = default;
        rigidbd.AngularVelocity = default;
    }

    /// <summary>
    /// Puts the ball into one of a player's attachment points, which are posed for it, or releases it where it is when given none.
    /// </summary>
    public void SetParent(Transform? p)
    {
        if (trans.Parent != p)
            trans.SetParent(p);
        if (!p)
            return;
        trans.LocalPosition = default;
        trans.LocalRotation = Quaternion.Identity;
    }

    public void ResetColliderSize() => ballCollider.Radius = normalColliderSize;

    public void SetVolume(float vol) => aud.Volume = vol;
}
