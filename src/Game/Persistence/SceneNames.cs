namespace ZentrikFootball;

/// <summary>The game's main scenes.</summary>
public static class SceneNames
{
    public const string Splash = "Splash Screen", Title = "Title Screen", Game = "Game", UniformEditor = "Uniform Editor";
}
