namespace ZentrikFootball;

/// <summary>Announces the badges that the user's coaches have earned since it was last shown.</summary>
public sealed class BadgeManager : HubWindow
{
    const float CardHeight = 200, CoachWidth = 640;

    public Button continueButton = null!;

    CardGrid<(PlayerDisplaySlot Coach, BadgeDisplay Badge)> cards = null!;

    protected override Control DefaultControl => continueButton;

    protected override void Build(Layout window)
    {
        AddBanner("Badges earned");
        cards = new(window, Top, columns: 1, CardHeight, whenEmpty: null, BuildPair, footer: 64);
        window.Text(Left, Measures.ContentBottom - 24, 1100, "Coaches earn badges by what the team practices and how it plays.",
            TextStyle.Cell, color: Palette.LightGray);
        continueButton = window.Button(Left + FullWidth - 280, Measures.ContentBottom - 48, 280, "Continue",
            () => Franchise.Debounce(Leave), ButtonLook.Main);
    }

    protected override void Open()
    {
        cards.Show(League.Badges.Unannounced, (pair, earned) =>
        {
            pair.Coach.SetCoachData(earned.Coach, League.UserTeam);
            pair.Badge.ShowCoachBadgeData((int)earned.Badge);
        });
        League.Badges.Unannounced.Clear();
    }

    static (PlayerDisplaySlot, BadgeDisplay) BuildPair(Layout cell) =>
        (new(cell, 0, 0, CoachWidth, CardHeight), new(cell, CoachWidth + 8, 0, cell.Width - CoachWidth - 8, CardHeight));
}
