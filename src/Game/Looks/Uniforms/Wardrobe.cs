namespace ZentrikFootball;

/// <summary>What dressing a player needs and a match keeps: the painter of jerseys, and those that were painted.</summary>
sealed class Wardrobe : IWorldSystem
{
    public UniformFactory Factory { get; } = new();
    public UniformWriter Writer { get; } = new SceneObject("uniform writer").Add<UniformWriter>();
}
