namespace Engine;

/// <summary>A state of a layer, identified by the hash of its full path, such as "Base Layer.Idle".</summary>
public sealed class AnimatorState(string layer, string name)
{
    public string Name => name;

    public string Path { get; } = $"{layer}.{name}";

    public int PathHash { get; } = Animator.Hash($"{layer}.{name}");

    public override string ToString() => Path;
}
