namespace Vanta;

/// <summary>Eases the game into slow motion for some real time and back to full speed, physics steps along with it.</summary>
public sealed class SlowMotionController : SingletonBehaviour<SlowMotionController>
{
    bool slowMotionEnabled;
    float slowMotionSpeed;
    float slowMotionDuration;
    float slowMotionChangeSpeed;
    float regularTimeScale;
    float regularPhysicsStep;

    static Clock Clock => World.Current.Clock;

    /// <param name="speed">The time scale to reach.</param>
    /// <param name="duration">In real seconds.</param>
    /// <param name="changeSpeed">By how much the time scale changes in a real second.</param>
    public static void SetupSlowMotion(float speed, float duration, float changeSpeed) =>
        (instance.slowMotionSpeed, instance.slowMotionDuration, instance.slowMotionChangeSpeed) = (speed, duration, changeSpeed);

    public void _Enable() => slowMotionEnabled = true;

    public void _Disable()
    {
        slowMotionEnabled = false;
        Clock.TimeScale = regularTimeScale;
        Clock.PhysicsStep = regularPhysicsStep;
    }

    protected override void OnFirstFrame() => (regularTimeScale, regularPhysicsStep) = (Clock.TimeScale, Clock.PhysicsStep);

    protected override void OnFrame()
    {
        if (!slowMotionEnabled)
            return;
        if (slowMotionDuration > 0)
        {
            slowMotionDuration = MoveTowards(slowMotionDuration, 0, Clock.UnscaledDelta);
            Approach(slowMotionSpeed);
        }
        else if (Clock.TimeScale < 1)
        {
            Approach(1);
        }
    }

    void Approach(float speed)
    {
        Clock.TimeScale = MoveTowards(Clock.TimeScale, speed, slowMotionChangeSpeed * Clock.UnscaledDelta);
        // A step of 0 would never use up the time it covers.
        Clock.PhysicsStep = regularPhysicsStep * float.Clamp(Clock.TimeScale, .01f, 1);
    }

    static float MoveTowards(float value, float target, float most) =>
        float.Abs(target - value) <= most ? target : value + float.Sign(target - value) * most;
}
