namespace Engine;

/// <summary>State changes, root motion and clip events.</summary>
public sealed partial class Animator
{
    /// <summary>A body turned by more degrees than this in one frame takes so many seconds to run the new way.</summary>
    const float SnapTurn = 30, SnapTurnMomentum = .2f;

    readonly StridePlayer stride = new(World.Current.System<AnimationSystem>().Library.Cycles);

    // World space, so that momentum keeps its direction when game code turns the object.
    Vector3 travel, previousTravel;
    float blendTime = 1, blendAge, velocityFade, fadeTime;

    /// <summary>Metres a second (right, forward) while the base layer has no clip or an auto-stepping one.</summary>
    public Vector2 LocomotionVelocity { get; set; }

    /// <summary>
    /// Limit of a clip's root yaw in signed degrees, so that root motion and steering together never overshoot.
    /// </summary>
    public float? MaxRootYaw { get; set; }

    /// <summary>Scales how far the current clip's root motion travels. Entering a state on the base layer resets it to 1.</summary>
    public float RootMotionScale { get; set; } = 1;

    public MotionClip? Clip(int layer = 0) => layers[layer].Player.Clip;

    /// <summary>Seconds since the state of a layer was entered.</summary>
    public float StateTime(int layer = 0) => layers[layer].Time;

    /// <summary>Whether the layer's clip has reached its end. Never true for loops and locomotion.</summary>
    public bool IsFinished(int layer = 0) => layers[layer].Player.IsFinished;

    /// <summary>Enters a state. Without a clip the base layer plays procedural locomotion, and other layers play nothing.</summary>
    /// <param name="fade">Transition time in seconds.</param>
    /// <param name="momentum">Seconds over which the old velocity gives way to the new; by default a little longer than the fade.</param>
    public void Enter(int layer, AnimatorState state, MotionClip? clip, float fade = .16f, float? momentum = null)
    {
        var entered = layers[layer];
        if (entered.Player.Clip is { } interrupted)
            foreach (var clipEvent in interrupted.Events)
                if (clipEvent.Always && clipEvent.Time > entered.Player.Time)
                    EventReached.Raise(clipEvent, this, clipEvent.Name);
        entered.State = state;
        entered.Time = 0;
        if (layer == 0)
        {
            velocityFade = momentum ?? fade * 1.5f;
            RootMotionScale = 1;
            stride.Sideways = clip?.Sideways ?? 0;
        }
        // Locomotion keeps its stride from one state to the next.
        if (entered.Player.Clip is null && clip is null)
            return;
        entered.Player.Start(clip, Rules.LoopPhase(this));
        fadeTime = MathF.Max(fadeTime, fade);
    }

    /// <summary>Runs the state machine, advances the clips, applies root motion and raises clip events.</summary>
    internal void Advance(float seconds)
    {
        fadeTime = 0;
        velocityFade = MathF.Abs(smoother.RecordGameMoves(seconds)) > SnapTurn ? SnapTurnMomentum : 0;
        Rules.Decide(this);
        if (fadeTime > 0)
            StartFade();
        var played = seconds * PlaybackSpeed;
        foreach (var layer in layers)
        {
            layer.Time += seconds;
            layer.Player.Advance(played);
        }
        if (seconds > 0)
            ApplyRootMotion(seconds, played);
        smoother.Settle();
        foreach (var layer in layers)
            if (layer.Player.Clip is { } clip)
                ApplyCurvesAndEvents(layer, clip, played);
    }

    void ApplyRootMotion(float seconds, float played)
    {
        var rootMotion = LocomotionVelocity * played;
        var yaw = 0f;
        if (layers[0].Player is { Clip: { AutoSteps: false } clip, Time: var time })
        {
            // The frame in which a clip ends still travels a whole frame, or the next state would blend in from a standstill.
            if (!clip.Loops && time - played < clip.Length)
                time = MathF.Min(time, clip.Length);
            var from = clip.Root(time - played);
            var to = clip.Root(time);
            var local = from.FromGround(to.Position);
            rootMotion = new Vector2(-local.X, local.Z) * RootMotionScale;
            yaw = to.Yaw - from.Yaw;
            if (MaxRootYaw is { } limit)
                yaw = Math.Clamp(yaw, MathF.Min(limit, 0), MathF.Max(limit, 0));
        }
        var velocity = (Transform.Right * rootMotion.X + Transform.Forward * rootMotion.Y) / seconds;
        // The velocity of the previous state is blended out, not dropped.
        if (velocityFade > 0)
        {
            previousTravel = travel;
            blendTime = velocityFade;
            blendAge = 0;
        }
        blendAge = MathF.Min(blendAge + seconds, blendTime);
        var t = blendAge / blendTime;
        travel = Vector3.Lerp(previousTravel, velocity, t * t * (3 - 2 * t));
        if (!AppliesRootMotion)
            return;
        Transform.Position += travel * (BodyTransform.Scale.Y * seconds);
        if (yaw != 0)
            Transform.Rotation = Angles.ToRotation(0, yaw, 0) * Transform.Rotation;
    }

    void ApplyCurvesAndEvents(AnimatorLayer layer, MotionClip clip, float played)
    {
        for (var i = 0; i < clip.CurveCount; i++)
        {
            var (parameter, value) = clip.Curve(i, layer.Player.Time);
            SetFloat(parameter, value);
        }
        foreach (var item in clip.Events)
            if (layer.Player.HasPassed(item.Time, played))
                EventReached.Raise(item, this, item.Name);
    }
}
