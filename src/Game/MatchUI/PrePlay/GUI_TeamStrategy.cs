namespace ZentrikFootball;

/// <summary>The panel of a pre-play window that browses and applies the strategy presets of one side of the ball.</summary>
public sealed class GUI_TeamStrategy : Component
{
    /// <summary>Game seconds for which the snap is held after a change.</summary>
    const float SnapDelay = 2.5f;

    public GUI_PrePlayWindow window = null!;
    public TeamStrategy strategyScript = null!;
    public Label strategyTitle = null!, strategyDescription = null!;
    public bool isOffense;

    int currentStrategyIndex;

    public bool showingOptions => SceneObject.IsActive;

    public void ShowNextStrategy() => Browse(1);

    public void ShowPreviousStrategy() => Browse(-1);

    public void ApplyCurrentStrategy()
    {
        if (isOffense)
            strategyScript.SetOffensiveStrategy(currentStrategyIndex);
        else
            strategyScript.SetDefensiveStrategy(currentStrategyIndex);
        HideStrategyWindow();
        MatchManager.instance.AllowSnap(SnapDelay);
    }

    public void HideStrategyWindow() => window.ReturnToMainPrePlayControls();

    protected override void OnEnabled() => Browse(0);

    void Browse(int step)
    {
        var names = isOffense ? strategyScript.offensiveStrategyNames : strategyScript.defensiveStrategyNames;
        var descriptions = isOffense ? strategyScript.offensiveStrategyDescriptions : strategyScript.defensiveStrategyDescriptions;
        currentStrategyIndex = (currentStrategyIndex + step + names.Length) % names.Length;
        strategyTitle.Text = names[currentStrategyIndex];
        strategyDescription.Text = descriptions[currentStrategyIndex];
    }
}
