namespace ZentrikFootball;

/// <summary>Shows an object elsewhere in the scene exactly while its own object is active.</summary>
public sealed class ActiveLink : Component
{
    public SceneObject target = null!;

    protected override void OnEnabled() => target.SetActive(true);

    protected override void OnDisabled()
    {
        if (target)
            target.SetActive(false);
    }
}
