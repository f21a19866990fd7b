namespace ZentrikFootball;

/// <summary>Shows two teams side by side with their ratings.</summary>
public sealed class TitleScreen_SelectTeam : Component
{
    public TeamPreviewCard home = null!, away = null!;
    public int homeIndex, awayIndex = 31;

    public void ShowHomeTeam() => home.Show(homeIndex);

    public void ShowAwayTeam() => away.Show(awayIndex);

    protected override void OnFirstFrame()
    {
        ShowHomeTeam();
        ShowAwayTeam();
    }
}
