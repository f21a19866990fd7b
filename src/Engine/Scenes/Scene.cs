namespace Engine;

/// <summary>A loaded scene and its root objects in order.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;

    internal List<SceneObject> Roots { get; } = [];
}
