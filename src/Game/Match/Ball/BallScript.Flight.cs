using System;
using System.Collections;

namespace ZentrikFootball;

// Launching, flying and re-spotting the ball.
public sealed partial class BallScript
{
    /// <summary>The collider's radius for snaps, kicks and loose balls.</summary>
    const float LargeColliderSize = .2f;

    /// <summary>Every pass and kick comes down through this height at its target.</summary>
    const float AimHeight = 1;

    /// <summary>Degrees a second about the long axis of a pass; radians a second end over end of a kick.</summary>
    const float SpiralRate = 2400, TumbleRate = 13;

    /// <summary>Launch angles in degrees. That of a pass is the base angle times its loft.</summary>
    const float BasePassAngle = 25, MinPassAngle = 15, MaxPassAngle = 45, OnsideKickAngle = 20;

    /// <summary>How far the ball flies before it can touch anybody. A short pass is one within the range.</summary>
    const float ReleaseClearance = 1, ShortPassClearance = .75f, ShortPassRange = 2, KickClearance = 3;

    /// <summary>A deflected ball dies: its top speed, and the field units that it drops in each physics step.</summary>
    const float DeflectedSpeed = 3, DeflectedDrop = .15f;

    /// <summary>What a dead ball keeps of its speed in each physics step, once its center is this near to the turf.</summary>
    const float RollingDrag = .97f, RollingHeight = .15f;

    static readonly Quaternion lyingFlat = Angles.ToRotation(0, 0, 1), onTee = Angles.ToRotation(70, 0, 0);

    MatchManager match = null!;
    float passAngle;

    /// <summary>Whether it turns end over end, as a kick does, and a pass that has hit somebody.</summary>
    bool tumbles;

    Routine? colliderDelay, homing;

    Clock Clock => SceneObject.World.Clock;

    Scheduler Scheduler => SceneObject.World.Scheduler;

    protected override void OnFirstFrame()
    {
        match = MatchManager.instance;
        match.BallStateEvent += BallStateChanged;
        rigidbd.Touched += OnTouched;
        SetVolume(AudioManager.self.GetGameSFXVolume());
    }

    void BallStateChanged(BallState state)
    {
        switch (state)
        {
            case BallState.BeforeSnap or BallState.PlayersHands:
                SetBody(collides: false, isFrozen: true);
                break;
            case BallState.InAirPass:
                rigidbd.IsFrozen = false;
                KeepColliderOff(Vector3.Distance(trans.Position, passTarget) > ShortPassRange ? ReleaseClearance : ShortPassClearance);
                break;
            case BallState.InAirToss or BallState.InAirSnap:
                rigidbd.IsFrozen = true;
                KeepColliderOff(ReleaseClearance);
                break;
            case BallState.OnGround or BallState.KickHitGround or BallState.Fumble:
                SetBody(collides: true, isFrozen: false);
                ballCollider.Radius = LargeColliderSize;
                break;
            case BallState.Kick:
                rigidbd.IsFrozen = false;
                ballCollider.Radius = LargeColliderSize;
                KeepColliderOff(KickClearance);
                break;
            case BallState.PlayOver when !trans.Parent:
                SetBody(collides: true, isFrozen: false);
                break;
        }
    }

    void SetBody(bool collides, bool isFrozen)
    {
        colliderDelay?.Stop();
        ballCollider.Enabled = collides;
        rigidbd.IsFrozen = isFrozen;
    }

    void KeepColliderOff(float dist)
    {
        colliderDelay?.Stop();
        colliderDelay = Scheduler.Run(AvoidCollisions(dist));
    }

    /// <summary>Keeps the collider off until the ball is clear of the hands it came from.</summary>
    IEnumerator AvoidCollisions(float dist)
    {
        var start = trans.Position;
        ballCollider.Enabled = false;
        while (Vector3.Distance(trans.Position, start) < dist)
            yield return null;
        ballCollider.Enabled = true;
    }

    public void Snap()
    {
        ballCollider.Radius = LargeColliderSize;
        SendTo(Game.IsPunt ? Game.Punter : Game.OffensiveQB, BallState.InAirSnap);
    }

    public void Toss(PlayerAI trgt)
    {
        toss = true;
        SendTo(trgt, BallState.InAirToss);
    }

    void SendTo(PlayerAI receiver, BallState state)
    {
        Release(usesGravity: state == BallState.InAirSnap);
        match.SetBallState(state);
        homing?.Stop();
        homing = Scheduler.Run(_MovingBall(receiver, state));
    }

    /// <summary>Snaps and tosses are not simulated: they home in on their player.</summary>
    IEnumerator _MovingBall(PlayerAI receiver, BallState state)
    {
        const float TossSpeed = 5, SnapSpeed = 10, FieldGoalSnapSpeed = 12, PuntSnapSpeed = 15;
        const int LeadTicks = 10;
        // Hands can't follow a snap. They wait on its path, so many field units before its aim.
        const float HandReach = .34f;
        var isToss = state == BallState.InAirToss;
        var speed = isToss ? TossSpeed : Game.IsPunt ? PuntSnapSpeed : Game.IsFG ? FieldGoalSnapSpeed : SnapSpeed;
        var arrivalDistance = isToss ? .65f : .9f;
        var height = Vector3.UnitY * (isToss ? .6f : .85f);
        var shownIK = receiver.rig.ShownIK;
        while (Game.IsPlayActive && match.ballState == state)
        {
            var toAim = receiver.trans.Position + receiver.rigidbd.Velocity * (GameTick.Length * LeadTicks) + height - trans.Position;
            var step = speed * Clock.Delta;
            var direction = toAim.Normalized();
            trans.Position += direction * step;
            if (!Game.IsFG) // a holder kneels, with his hands ready below that path
                shownIK.ReachFor(receiver.trans, height - direction * HandReach);
            shownIK.Look.Offset = trans.Position - receiver.trans.Position;
            // The aim leads a runner by more than the arrival distance, so getting there counts too.
            if (Vector3.Distance(trans.Position, receiver.trans.Position) < arrivalDistance || toAim.Length() < step)
            {
                GiveTo(receiver);
                yield break;
            }
            yield return null;
        }
        shownIK.ReachFor(null);
    }

    public void Throw(Vector3 target, float passD, bool bulletPass, int throwPower)
    {
        const float BulletLoft = .5f, LobLoft = .7f, LoftPerStep = .04f, LoftPerMissingPower = .0005f;
        Release(usesGravity: true);
        passTarget = target;
        tumbles = false;
        // A longer pass and a weaker arm need more air.
        var fiveYardSteps = MathF.Round(passD / (5 * FieldObjectsManager.ONE_YARD_LENGTH));
        var loft = (bulletPass ? BulletLoft : LobLoft) + (LoftPerStep + (100 - throwPower) * LoftPerMissingPower) * fiveYardSteps;
        passAngle = Game.IsRun ? BasePassAngle : Math.Clamp(BasePassAngle * loft, MinPassAngle, MaxPassAngle);
    }

    public void Kick(Vector3 target, float kickAngle)
    {
        isMuffed = false;
        PlayBallSound(BallSound.Kicked);
        Release(usesGravity: true);
        passAngle = match.onsideKick ? OnsideKickAngle : kickAngle;
        rigidbd.Velocity = BallisticVel(target, passAngle);
        trans.LookAt(target with { Y = 0 });
        Tumble();
    }

    void Tumble()
    {
        tumbles = true;
        rigidbd.AngularVelocity = trans.Right * -TumbleRate;
    }

    void Release(bool usesGravity)
    {
        rigidbd.UsesGravity = usesGravity;
        rigidbd.DetectsCollisions = true;
        Scheduler.Run(_ReleaseBall());
    }

    /// <summary>The ball leaves after this frame's animation, from where the hand then is.</summary>
    IEnumerator _ReleaseBall()
    {
        yield return Phase.LateFrame;
        if (match.ballState == BallState.PlayersHands)
            yield break;
        Detach();
        if (Game.IsPlayActive && match.ballState == BallState.InAirPass)
            rigidbd.Velocity = BallisticVel(passTarget, passAngle);
    }

    void Detach()
    {
        SetParent(null);
        trans.LocalScale = new(BallScale);
    }

    /// <summary>A fumble: the ball lies loose on the turf.</summary>
    public void DropAt(Vector3 position)
    {
        Stop();
        Detach();
        trans.Place(position, lyingFlat);
        rigidbd.UsesGravity = true;
        rigidbd.DetectsCollisions = true;
        match.SetBallState(BallState.KickHitGround);
    }

    /// <summary>The launch velocity at an angle in degrees that reaches a target. Also sets <see cref="passVelocity"/>.</summary>
    public Vector3 BallisticVel(Vector3 target, float angle)
    {
        // A target right under a ball that is held high has no solution; it gets the gentlest toss there is.
        const float ShortestRange = .05f;
        var offset = target with { Y = AimHeight } - trans.Position;
        var range = (offset with { Y = 0 }).Length();
        var radians = float.DegreesToRadians(angle);
        var slope = MathF.Tan(radians);
        passVelocity = MathF.Sqrt(MathF.Max(range + offset.Y / slope, ShortestRange) * PhysicsSystem.Gravity / MathF.Sin(2 * radians));
        return (offset with { Y = range * slope }).Normalized() * passVelocity;
    }

    protected override void OnPhysicsStep()
    {
        if (match.ballState == BallState.InAirPass)
        {
            if (!tumbles)
                PointAlongArc();
        }
        else if (match.ballState == BallState.InAirDeflected)
        {
            ClampVelocity(DeflectedSpeed);
            trans.Position -= Vector3.UnitY * DeflectedDrop;
        }
        else if (match.ballState != BallState.Kick && Game.IsPlayCleanedUp)
        {
            FreezeAfterPlay();
        }
        else if (Game.IsPlayInactive && trans.Position.Y < RollingHeight)
        {
            // Or it would roll on, and the camera with it, for as long as somebody thinks about a flag.
            rigidbd.Velocity *= RollingDrag;
            rigidbd.AngularVelocity *= RollingDrag;
        }
    }

    /// <summary>The nose drops as the ball closes in.</summary>
    void PointAlongArc()
    {
        var height = Vector3.Distance(trans.Position, passTarget) * MathF.Tan(float.DegreesToRadians(passAngle)) / 2;
        trans.LookAt(passTarget with { Y = height });
        trans.Rotation *= Angles.ToRotation(0, 0, (float)(Clock.Time * SpiralRate % 360));
    }

    /// <summary>Scales the velocity down until none of its components exceeds the limit.</summary>
    public void ClampVelocity(float maxVelocity)
    {
        var size = Vector3.Abs(rigidbd.Velocity);
        var largest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        if (largest > maxVelocity)
            rigidbd.Velocity *= maxVelocity / largest;
    }

    /// <summary>Puts the ball on its spot, or on the tee.</summary>
    public void FreezeAfterPlay()
    {
        Stop();
        Detach();
        var spot = MatchManager.instance;
        if (FieldObjectsManager.instance.ballOnTee)
            trans.Place(new(-.2f, BALL_ON_FIELD_HEIGHT, spot.ballOn - BALL_LENGTH), onTee);
        else
            trans.Place(new(spot.ballOnHash + .1f, 0, spot.ballOn), lyingFlat);
    }

    public void PlayBallSound(BallSound i)
    {
        if (!match.soundOn)
            return;
        var sounds = AudioManager.self.gameAudio;
        aud.Clip = i switch
        {
            BallSound.HitGround => sounds.GetBallHitGroundSound(),
            BallSound.Kicked => sounds.GetBallKickedSound(),
            BallSound.Caught => sounds.GetBallCaughtSound(),
            _ => aud.Clip,
        };
        if (aud.Clip is not null)
            aud.Play();
    }
}
