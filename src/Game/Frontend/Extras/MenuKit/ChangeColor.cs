namespace ZentrikFootball;

/// <summary>Pulses an image between two colors.</summary>
public sealed class ChangeColor : Component
{
    public Image animateMe = null!;
    public Color color1, color2;

    /// <summary>Seconds of one rise, and also how far it goes: below 1 the second color is never reached, above 1 it is held.</summary>
    public float changeTime = .5f;

    protected override void OnFrame()
    {
        var wave = changeTime - Math.Abs((float)(SceneObject.World.Clock.Time % (2 * changeTime)) - changeTime);
        animateMe.Color = Color.Lerp(color1, color2, Math.Clamp(wave, 0, 1));
    }
}
