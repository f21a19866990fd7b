namespace ZentrikFootball;

/// <summary>The panel of a pre-play window that browses and applies the strategy presets of one side of the ball.</summary>
public sealed class GUI_TeamStrategy : Component
{
    /// <summary>Game seconds for which the snap is held after a change by the offense.</summary>
    const float SnapDelay = 2.5f;

    public GUI_PrePlayWindow window = null!;
    public TeamStrategy strategyScript = null!;
    public Label strategyTitle = null!, strategyDescription = null!, raisedText = null!, loweredText = null!;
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
        if (isOffense)
            MatchManager.instance.AllowSnap(SnapDelay);
    }

    public void HideStrategyWindow() => window.ReturnToMainPrePlayControls();

    protected override void OnEnabled() => Browse(0);

    void Browse(int step)
    {
        var presets = isOffense ? TeamStrategy.Offensive : TeamStrategy.Defensive;
        currentStrategyIndex = Cycle.Step(currentStrategyIndex, step, presets.Count);
        var preset = presets[currentStrategyIndex];
        strategyTitle.Text = preset.Name;
        strategyDescription.Text = preset.Description;
        raisedText.Text = Describe(TeamStrategy.Trade, preset.Raised);
        loweredText.Text = Describe(-TeamStrategy.Trade, preset.Lowered);
    }

    /// <summary>Names what counts in a match. Hit power counts only in the overall.</summary>
    static string Describe(int points, PlayerCharacteristic[] ratings) => string.Join('\n', ratings
        .Where(static rating => rating != PlayerCharacteristic.HIT_PWR)
        .Select(rating => $"{points:+0;-0} {PlayerAttribute.Of(rating).Name}"));
}
