namespace ZentrikFootball;

public sealed class DifficultySelectController : GameSetupOptionBase<DifficultySelectController>
{
    public OptionRow offDifficulty = null!, defDifficulty = null!;

    public static bool isOffensiveDifficultyActive => instance.offDifficulty.IsHighlighted;
    public static bool isDefensiveDifficultyActive => instance.defDifficulty.IsHighlighted;

    public static void Show()
    {
        instance.ShowWindow();
        ShowOffensiveDifficulty();
    }

    public static void ShowOffensiveDifficulty() => instance.offDifficulty.Highlight();
    public static void ShowDefensiveDifficulty() => instance.defDifficulty.Highlight();
    public static void SelectOffDifficulty(int index) => instance.offDifficulty.Select(index);
    public static void SelectDefDifficulty(int index) => instance.defDifficulty.Select(index);
    public static void SelectNextOffensiveDifficultyOption() => instance.offDifficulty.Step(1);
    public static void SelectPreviousOffensiveDifficultyOption() => instance.offDifficulty.Step(-1);
    public static void SelectNextDeffensiveDifficultyOption() => instance.defDifficulty.Step(1);
    public static void SelectPreviousDeffensiveDifficultyOption() => instance.defDifficulty.Step(-1);

    protected override void OnCreated()
    {
        base.OnCreated();

        // Shown first and only then connected, so that opening the window doesn't overwrite the saved positions.
        offDifficulty.Select(offDifficulty.DefaultIndex);
        defDifficulty.Select(defDifficulty.DefaultIndex);
        offDifficulty.Applied += GameSetupManager.ApplyOffDifficulty;
        defDifficulty.Applied += GameSetupManager.ApplyDefDifficulty;
    }
}
