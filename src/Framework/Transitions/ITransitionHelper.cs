namespace Vanta;

/// <summary>The companion of a <see cref="Transition"/>, on the same object.</summary>
public interface ITransitionHelper
{
    void Prepare();

    /// <summary>Whether the final image stays on the screen until the transition is ended.</summary>
    bool Linger();

    /// <summary>Whether the first drawn frame shows the waiting image.</summary>
    bool NeedsFirstUpdate();
}
