using System.Collections;

namespace Vanta;

/// <summary>Shakes its object's local position by noise, at full strength for half of the time and then dying down.</summary>
public sealed class PerlinShake : CachedComponent
{
    public enum State { normal, shakning }

    const float NoiseRange = 1000;

    static readonly WorldSlot<PerlinShake> newest = new();

    public float duration = .5f;
    public float speed = 1;
    public float magnitude = .1f;
    public float commonDuration = 1;
    public float commonSpeed = 50;
    public float commonMagnitude = .07f;

    /// <summary>Set it to try the current values in the next frame.</summary>
    public bool test;

    Vector3 originalCamPos;

    /// <summary>The one created last.</summary>
    public static PerlinShake? instance => newest.Value;

    public State currentState { get; private set; }

    public void PlayShake(float duration, float speed, float magnitude)
    {
        this.duration = duration;
        this.speed = speed;
        this.magnitude = magnitude;
        StopRoutines();
        StartRoutine(Shake());
    }

    public void CommonShake() => PlayShake(commonDuration, commonSpeed, commonMagnitude);

    protected override void OnCreated()
    {
        newest.Value = this;
        originalCamPos = Transform.LocalPosition;
    }

    protected override void OnFrame()
    {
        if (!test)
            return;
        test = false;
        PlayShake(duration, speed, magnitude);
    }

    IEnumerator Shake()
    {
        currentState = State.shakning;
        var start = SceneObject.World.EffectsRandom.Float(-NoiseRange, NoiseRange);
        var elapsed = 0f;
        while (elapsed < duration)
        {
            elapsed += SceneObject.World.Clock.Delta;
            var progress = elapsed / duration;
            var damper = 1 - float.Clamp(2 * progress - 1, 0, 1);
            var along = start + speed * progress;
            var offset = new Vector3(2 * PerlinNoise.At(along, 0) - 1, 2 * PerlinNoise.At(0, along) - 1, 0);
            Transform.LocalPosition = originalCamPos + offset * magnitude * damper;
            yield return null;
        }
        currentState = State.normal;
        Transform.LocalPosition = originalCamPos;
    }
}
