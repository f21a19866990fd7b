namespace Engine;

/// <summary>How the rules move a man, and the way that he goes by it.</summary>
public sealed partial class Animator
{
    readonly StridePlayer stride = new(World.Current.System<AnimationSystem>().Library.Cycles);
    Vector2 travel, velocityOffset;
    float blendTime = 1, blendAge, velocityFade, fadeTime;

    /// <summary>How fast he goes while the first layer has no clip, or one that treads: metres a second to his right and ahead.</summary>
    public Vector2 LocomotionVelocity { get; set; }

    /// <summary>
    /// Degrees to his right that a clip may still turn him, if somebody else turns him too; then the two never go past the mark.
    /// </summary>
    public float? MaxRootYaw { get; set; }

    /// <summary>
    /// Where in a round he begins what goes round: eleven men who wait or struggle side by side don't do it in step.
    /// </summary>
    float LoopPhase => InstanceId * .618f % 1;

    public MotionClip? Clip(int layer = 0) => layers[layer].Player.Clip;

    /// <summary>Seconds since the state of a layer was entered.</summary>
    public float StateTime(int layer = 0) => layers[layer].Time;

    /// <summary>Whether the clip of a layer has come to its end. Loops never do, nor does running.</summary>
    public bool IsFinished(int layer = 0) => layers[layer].Player.IsFinished;

    /// <summary>Goes to a state. Without a clip the first layer runs freely and the others rest.</summary>
    /// <param name="fade">Seconds until hardly anything is left of the old movement.</param>
    public void Enter(int layer, AnimatorState state, MotionClip? clip, float fade = .16f)
    {
        var entered = layers[layer];
        if (entered.Player.Clip is { } cut)
            foreach (var promised in cut.Events)
                if (promised.Always && promised.Time > entered.Player.Time)
                    EventReached.Tell(promised, this, promised.Name);
        (entered.State, entered.Time) = (state, 0);
        if (layer == 0)
            (velocityFade, stride.Sideways) = (fade, clip?.Sideways ?? 0);
        // Whoever runs on runs on with the same legs.
        if (entered.Player.Clip is null && clip is null)
            return;
        entered.Player.Start(clip, LoopPhase);
        fadeTime = MathF.Max(fadeTime, fade);
    }

    /// <summary>Decides, moves on, takes the object along and tells what happened.</summary>
    internal void Advance(float seconds)
    {
        (fadeTime, velocityFade) = (0, 0);
        lag.RecordGameMoves(seconds);
        Rules.Decide(this);
        if (fadeTime > 0)
            StartFade(seconds);
        var played = seconds * PlaybackSpeed;
        foreach (var layer in layers)
        {
            layer.Time += seconds;
            layer.Player.Advance(played);
        }
        if (seconds > 0)
            ApplyRootMotion(seconds, played);
        foreach (var layer in layers)
            if (layer.Player.Clip is { } clip)
                ApplyCurvesAndEvents(layer, clip, played);
    }

    void ApplyRootMotion(float seconds, float played)
    {
        var (way, yaw) = (LocomotionVelocity * played, 0f);
        if (layers[0].Player is { Clip: { AutoSteps: false } clip, Time: var time })
        {
            var (from, to) = (clip.Root(time - played), clip.Root(time));
            var seen = from.FromGround(to.Position);
            (way, yaw) = (new(-seen.X, seen.Z), to.Yaw - from.Yaw);
            if (MaxRootYaw is { } most)
                yaw = Math.Clamp(yaw, MathF.Min(most, 0), MathF.Max(most, 0));
        }
        // He keeps for a moment what speed he had in the movement before.
        if (velocityFade > 0)
            (velocityOffset, blendTime, blendAge) = (travel - way / seconds, velocityFade * 1.5f, 0);
        blendAge = MathF.Min(blendAge + seconds, blendTime);
        var share = blendAge / blendTime;
        travel = way / seconds + velocityOffset * (1 - share * share * (3 - 2 * share));
        if (!AppliesRootMotion)
            return;
        var scale = BodyTransform.Scale.Y * seconds;
        Transform.Position += (Transform.Right * travel.X + Transform.Forward * travel.Y) * scale;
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
                EventReached.Tell(item, this, item.Name);
    }
}
