namespace ZentrikFootball;

/// <summary>An object that swells once and shrinks back.</summary>
public sealed class EnlargeOnSelect : HoverEffect
{
    public Component enlargeThis = null!;
    public Vector3 endingSize = Vector3.One;
    public float timeToIncrease;

    Vector3 intitialSize;

    public override void EnterHover() =>
        Animate(timeToIncrease, t => enlargeThis.Transform.LocalScale = Vector3.Lerp(intitialSize, endingSize, 1 - Math.Abs(2 * t - 1)));

    public override void ExitHover()
    {
        StopRoutines();
        enlargeThis.Transform.LocalScale = intitialSize;
    }

    protected override void OnCreated() => intitialSize = enlargeThis.Transform.LocalScale;
}
