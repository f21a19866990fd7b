using System;

namespace ZentrikFootball;

/// <summary>Locomotion: running, idling, pivoting and strafing.</summary>
public sealed partial class PlayerAnimatorRules
{
    /// <summary>
    /// Field units in a game second at full speed and playback 1. Passes lead a receiver by what he runs at this speed with a good
    /// rating, so ball and player meet.
    /// </summary>
    public const float RunSpeed = 5;

    /// <summary>Field units a second at which a quarterback can close in on his back while he holds the ball out.</summary>
    public const float HandoffSpeed = 5;

    /// <summary>
    /// How soon playback above 1 stops paying off. The faster man always stays the faster one, but nobody outruns what legs can do when
    /// a chase speeds his clips up.
    /// </summary>
    const float Strain = 4;

    /// <summary>
    /// What is left of his speed to a player who keeps his eyes on a pass, and to a back who waits for a toss, which has to catch up with
    /// him. A longer throw leads by more, so deep passes are often overthrown.
    /// </summary>
    const float ReceiverTrackingFactor = .89f, DefenderTrackingFactor = .96f, TossTrackingFactor = .7f;

    /// <summary>
    /// The same for the defenders of a person who plays the computer, apart from the one whom he steers. A person is hardly ever sacked and
    /// makes nearly every kick, and would win too often.
    /// </summary>
    const float PersonsDefenderTrackingFactor = .85f;

    /// <summary>
    /// By how much a man of the kicking team may be faster or slower than usual, drawn for each kick. If they always arrived in the same
    /// order, a returner would find the same gap at every kick of a club.
    /// </summary>
    const float CoverageSpread = .2f;

    /// <summary>Of a defender who keeps his eyes on the line. Sideways he runs with his hips turned, as fast as he backpedals.</summary>
    const float StrafeSpeed = 4.2f;

    const float FakeDropSpeed = 3.5f, PocketSpeed = 1.8f, IdleSpeed = .05f;

    /// <summary>
    /// From here on, in degrees, a turn on the run is a pivot, which costs speed. A man with the ball bends his run instead while he can:
    /// he changes his mind about the hole more than once.
    /// </summary>
    const float PivotAngle = 45, CarrierPivotAngle = 70;

    /// <summary>Field units a second of a short adjustment in any direction, and the rate per second at which he gets up to it.</summary>
    const float AdjustSpeed = 2.8f, SideStepResponse = 14;

    /// <summary>Exponential decay rate of the speed after the whistle, per second.</summary>
    const float AfterPlayDrag = 3.2f;

    /// <summary>The AI's block type of a lineman who drops into his pass set.</summary>
    const int PassBlockBegin = 3;

    void MoveFreely(Animator animator)
    {
        if (animator.GetBool(Parameter.IsBlocking))
            Keep(animator, PlayerState.Block, animator.GetBool(Parameter.LeftSideOfBlocker) ? "block-left" : "block", momentum: StopTime);
        else if (IsInPocket(animator))
            Keep(animator, PlayerState.Pocket, "pocket", .2f);
        else if (animator.GetBool(Parameter.OnOffense) && animator.GetInteger(Parameter.BlockType) == PassBlockBegin
            && animator.GetFloat(Parameter.Speed) < IdleSpeed)
            Keep(animator, PlayerState.Backpedal, "pass-set");
        else if (animator.GetBool(Parameter.IsStrafing))
            Run(animator, PlayerState.DefenderStrafe);
        else if (animator.GetFloat(Parameter.Speed) < IdleSpeed)
            Keep(animator, PlayerState.Idle, StandsReady(animator) ? "ready" : "idle", .3f, StopTime);
        else if (IsOpeningUp(animator))
            Run(animator, animator.GetFloat(Parameter.Angle) < 0 ? PlayerState.QBPivotLeft : PlayerState.QBPivotRight);
        else if (!TryTurn(animator))
            Run(animator, PlayerState.Locomotion);
    }

    /// <summary>During a play only the quarterback and a man with the ball stand upright.</summary>
    static bool StandsReady(Animator animator) => !IsPasser(animator) && !animator.GetBool(Parameter.HasBall);

    /// <summary>Once he has thrown he never comes back to it, though his stance still says so.</summary>
    static bool IsInPocket(Animator animator) =>
        IsPasser(animator) && animator.PlayType == PlayType.Pass && animator.Stance == StanceAnimation.QBUnderCenter
        && !animator.GetBool(Parameter.HasThrown)
        && !(animator.GetBool(Parameter.IsSprinting) && animator.GetFloat(Parameter.Speed) >= .1f);

    /// <summary>A quarterback turning away from the center to meet his back.</summary>
    static bool IsOpeningUp(Animator animator) =>
        IsPasser(animator) && animator.PlayType == PlayType.Run
        && animator.Stance == StanceAnimation.QBUnderCenter
            && MathF.Abs(animator.GetFloat(Parameter.Angle)) > 90;

    static void Run(Animator animator, AnimatorState state)
    {
        // Whoever has the ball wants to get away, and is up to speed sooner.
        const float CarrierMomentum = .12f;
        if (animator.State() != state)
            animator.Enter(Base, state, null, .18f, animator.GetBool(Parameter.HasBall) ? CarrierMomentum : null);
    }

    /// <summary>Sharp turns have clips of their own: pivots on the run, side starts from idle.</summary>
    bool TryTurn(Animator animator)
    {
        var angle = animator.GetFloat(Parameter.Angle);
        var off = MathF.Abs(angle);
        if (!animator.GetBool(Parameter.AllowPivot))
            return false;
        if (animator.State() == PlayerState.Idle && off > 60)
            return off > 135 ? Start(animator, PlayerState.StartBack, "start-back")
                : Start(animator, angle < 0 ? PlayerState.StartLeft : PlayerState.StartRight, angle < 0 ? "start-left" : "start-right");
        var pivotAngle = animator.GetBool(Parameter.HasBall) ? CarrierPivotAngle : PivotAngle;
        if (animator.State() != PlayerState.Locomotion || off <= pivotAngle || animator.GetFloat(Parameter.Speed) < .3f)
            return false;
        var turn = Math.Clamp((int)MathF.Round(off / 45), 1, 4);
        return angle < 0
            ? Start(animator, PlayerState.PivotsLeft[turn - 1], leftPivots[turn - 1])
            : Start(animator, PlayerState.PivotsRight[turn - 1], rightPivots[turn - 1]);
    }

    /// <summary>Converts the steering parameters to a local velocity in metres a second.</summary>
    static void Steer(Animator animator)
    {
        var state = animator.State();
        // Steering turns a player towards his goal even while he pivots to it.
        animator.MaxRootYaw = IsOneOf(animator, turns) ? animator.GetFloat(Parameter.Angle) : null;
        var metres = 1 / animator.BodyTransform.Scale.Y;
        if (state == PlayerState.Locomotion && animator.GetBool(Parameter.SideSteps))
            animator.LocomotionVelocity = Accelerated(animator, StrafeVelocity(animator, AdjustSpeed) * metres);
        else if (state == PlayerState.Locomotion || state == PlayerState.QBPivotLeft || state == PlayerState.QBPivotRight)
            animator.LocomotionVelocity = new(
                animator.LocomotionVelocity.X * MathF.Exp(-SideStepResponse * World.Current.Clock.Delta), RunningSpeed(animator) * metres);
        else if (state == PlayerState.DefenderStrafe || state == PlayerState.Pocket)
            animator.LocomotionVelocity =
                StrafeVelocity(animator, state == PlayerState.Pocket ? PocketSpeed : StrafeSpeed) * metres;
        else if (state == PlayerState.Handoff || state == PlayerState.Fake && animator.GetBool(Parameter.HandBall))
            animator.LocomotionVelocity = StrafeVelocity(animator, HandoffSpeed) * metres;
        else if (state == PlayerState.Fake)
            animator.LocomotionVelocity = ToLocal(animator, -Vector3.UnitZ) * (FakeDropSpeed * metres);
        else if (state == PlayerState.AfterPlay)
            animator.LocomotionVelocity *= MathF.Exp(-AfterPlayDrag * World.Current.Clock.Delta);
        else
            animator.LocomotionVelocity = default;
    }

    static Vector2 Accelerated(Animator animator, Vector2 velocity) =>
        Vector2.Lerp(velocity, animator.LocomotionVelocity, MathF.Exp(-SideStepResponse * World.Current.Clock.Delta));

    /// <summary>Field units a second at playback 1.</summary>
    static float RunningSpeed(Animator animator)
    {
        var tracking = animator.GetBool(Parameter.TracksBall) ? TrackingFactor(animator) : 1;
        var covering = CoversKick(animator) ? CoveringFactor(animator) : 1;
        var effort = animator.GetFloat(Parameter.Effort);
        var excess = animator.PlaybackSpeed * effort - 1;
        if (excess > 0)
            effort = (1 + excess / (1 + Strain * excess)) / animator.PlaybackSpeed;
        return MathF.Min(animator.GetFloat(Parameter.Speed), 1) * RunSpeed * effort * tracking * covering;
    }

    static float TrackingFactor(Animator animator) => animator.PlayType == PlayType.Run && !animator.IsPlayAction ? TossTrackingFactor
        : animator.GetBool(Parameter.OnOffense) ? ReceiverTrackingFactor
        : animator.GetBool(Parameter.FacesComputer) && !animator.GetBool(Parameter.ControlledByUser) ? PersonsDefenderTrackingFactor
        : DefenderTrackingFactor;

    /// <summary>Whoever a user takes over runs at his usual speed.</summary>
    static bool CoversKick(Animator animator) => animator.PlayType is PlayType.Kickoff or PlayType.Punt
        && animator.GetBool(Parameter.OnOffense) && !animator.GetBool(Parameter.ControlledByUser);

    /// <summary>By the number from 0 to 99 that was drawn for him and this play.</summary>
    static float CoveringFactor(Animator animator)
    {
        const float MeanNumber = 50;
        return 1 + CoverageSpread * (animator.GetInteger(Parameter.RandomNumber) / MeanNumber - 1);
    }

    /// <summary>The strafe direction is given in world space; below length 1 it also scales the speed.</summary>
    static Vector2 StrafeVelocity(Animator animator, float speed)
    {
        var direction = new Vector3(animator.GetFloat(Parameter.Right), 0, animator.GetFloat(Parameter.Forward));
        if (direction.LengthSquared() > 1)
            direction = Vector3.Normalize(direction);
        return ToLocal(animator, direction) * speed;
    }

    static Vector2 ToLocal(Animator animator, Vector3 direction) =>
        new(Vector3.Dot(direction, animator.Transform.Right), Vector3.Dot(direction, animator.Transform.Forward));
}
