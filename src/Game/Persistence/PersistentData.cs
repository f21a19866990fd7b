namespace ZentrikFootball;

/// <summary>Carries one match set-up from the scene where it is chosen into the match and back.</summary>
public static class PersistentData
{
    sealed class Shared
    {
        public string PreviousScene = "";
        public GameType GameType;
    }

    static readonly WorldSlot<Shared> shared = new();

    public const string gameVersion = "v2.0";

    /// <summary>The scene left last; empty before the first change of scene.</summary>
    public static string previousScene { get => Here.PreviousScene; set => Here.PreviousScene = value; }

    public static GameType gameType { get => Here.GameType; set => Here.GameType = value; }

    static Shared Here => shared.Value ??= new();
}
