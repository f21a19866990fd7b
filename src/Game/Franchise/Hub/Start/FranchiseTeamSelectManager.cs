using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>Browses the clubs for a new franchise.</summary>
public sealed class FranchiseTeamSelectManager : Component
{
    const int StarPlayers = 3;

    public SceneObject mainWindow = null!;
    public Label franchiseTeamCity = null!, franchiseTeamName = null!;
    public Label franchisePlaybookOff_Txt = null!, franchisePlaybookDef_Txt = null!;
    public Label totalSalries_Txt = null!, averageAgeOfStarters_Txt = null!;
    public RatingBar[] ratings = [];
    public Button confirmButton = null!;

    readonly StickLock stickLock = new();
    PlayerDisplaySlot[] starPlayers = [];
    TeamPlate plate = null!;
    Label counter = null!;

    /// <summary>The club that is shown.</summary>
    public int homeIndex { get; private set; }

    public static FranchiseTeamSelectManager Build(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("franchise team select");
        var select = window.Add<FranchiseTeamSelectManager>();
        select.mainWindow = window.SceneObject;
        window.Backdrop();
        window.Header("Choose your club", "New franchise");
        window.Text(808, 70, 744, "Whichever you choose starts in tier 3, the lowest of three.", TextStyle.Cell, Align.Right,
            Palette.LightGray);
        select.BuildClub(window.Panel(Measures.Margin, Measures.ContentTop, 744, 716), title.ProceedToFranchiseHome);
        select.BuildDetails(window);
        title.franchiseManager.commandBars.For(window).Bumpers("club", select.StepTeam).Action3("Random", select.TeamRandom);
        return select;
    }

    public void ShowWindow()
    {
        mainWindow.SetActive(true);
        ShowTeam(0);
        FranchiseManager.self.SelectUIItem(confirmButton);
    }

    public void HideWindow() => mainWindow.SetActive(false);

    public bool IsVisible() => mainWindow.IsActive;

    public void TeamRandom() => ShowTeam(SceneObject.World.Random.Int(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS));

    /// <summary>The confirm button keeps the focus, and any direction steps through the clubs.</summary>
    protected override void OnFrame()
    {
        var input = MenuInput.One;
        var step = input.X != 0 ? input.X : -input.Y;
        if (!stickLock.AllowsStep(input) || step == 0 || TitleScreenScript.IsCovered)
            return;
        stickLock.Lock();
        StepTeam(step);
    }

    void BuildClub(Layout panel, Action confirm)
    {
        plate = new(panel, 0, 0, panel.Width, 456);
        counter = plate.Inside.Text(0, 28, panel.Width - 20, "", TextStyle.Label, Align.Right);
        franchiseTeamCity = panel.Text(96, 500, panel.Width - 192, "", TextStyle.Button, Align.Center, Palette.LightGray);
        franchiseTeamName = panel.Text(96, 556, panel.Width - 192, "", TextStyle.Hero, Align.Center);
        panel.IconButton(24, 516, Icon.Left, "previous club", () => StepTeam(-1));
        panel.IconButton(panel.Width - 72, 516, Icon.Right, "next club", () => StepTeam(1));
        panel.Button(24, 636, 200, "Random", TeamRandom, icon: Icon.Dice, height: 56);
        panel.DisableFocus();
        confirmButton = panel.Button(240, 636, panel.Width - 264, "Start franchise", confirm, ButtonLook.Main, Icon.Check, height: 56);
    }

    void BuildDetails(Layout window)
    {
        var overview = window.Panel(808, Measures.ContentTop, 744, 316, "Team");
        ratings = RatingBar.BuildAll(overview, 24, 84, 696);
        overview.Fill(24, 204, 696, 1, Palette.Line);
        franchisePlaybookOff_Txt = overview.Fact(24, 228, 190, "Offensive playbook");
        franchisePlaybookDef_Txt = overview.Fact(226, 228, 176, "Defensive playbook");
        totalSalries_Txt = overview.Fact(408, 228, 160, "Total salaries");
        averageAgeOfStarters_Txt = overview.Fact(580, 228, 140, "Starters' age");
        var stars = window.Panel(808, 444, 744, 384, "Star players");
        starPlayers = [.. Enumerable.Range(0, StarPlayers).Select(i => new PlayerDisplaySlot(stars, 12 + i * 243, 56, 234, 316))];
    }

    void StepTeam(int step) => ShowTeam(Cycle.Step(homeIndex, step, TeamAssetManager.NUMBER_OF_BASE_TEAMS));

    void ShowTeam(int index)
    {
        homeIndex = index;
        var club = SavedGameManager.self.LoadTeamCharacteristics(homeIndex);
        var roster = NewFranchise.CreateRoster(club);
        plate.Show(AssetManager.GetSmallTeamLogo(homeIndex), club.GetLogoBackground());
        counter.Text = $"{homeIndex + 1} of {TeamAssetManager.NUMBER_OF_BASE_TEAMS}";
        franchiseTeamCity.Text = club.GetCity();
        franchiseTeamName.Text = club.GetName();
        franchisePlaybookOff_Txt.Text = club.GetOffensivePlaybook();
        franchisePlaybookDef_Txt.Text = club.GetDefensivePlaybook();
        RatingBar.ShowAll(ratings, roster.GetTeamRatings(new())); // as before a franchise match
        totalSalries_Txt.Text = Money.Short(roster.GetTotalPlayerSalariesForTeam());
        averageAgeOfStarters_Txt.Text = roster.GetAverageAgeOfStarters(new()).ToString("0.00", CultureInfo.InvariantCulture);
        foreach (var (card, star) in starPlayers.Zip(RosterPlayer.AllOf(roster).OrderByDescending(static player => player.Overall)))
            card.SetPlayerData(star, homeIndex, star.ShortName, $"{star.Position} | #{star.Number}", $"OVR: {star.Grade}");
    }
}
