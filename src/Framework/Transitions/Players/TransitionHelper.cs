namespace Vanta;

/// <summary>The companion of a transition that takes part in scene switches: it outlives its scene and lingers.</summary>
public abstract class TransitionHelper : CachedComponent, ITransitionHelper
{
    public bool needsFirstUpdate;

    protected Transition? transition => Get<Transition>();

    public void Prepare() => SceneTransitionPlayer.Attach(Transform);

    public bool Linger() => true;

    public bool NeedsFirstUpdate() => needsFirstUpdate;
}
