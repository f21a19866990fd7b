namespace ZentrikFootball;

/// <summary>Shows one card between plays: the current drive, or a player who figured in the last play.</summary>
public sealed class PopupStats : Component
{
    static readonly WorldSlot<PopupStats> current = new();

    public PopupWindow popWindowChoice;
    public SceneObject psw_window = null!, playerSection = null!;
    public Label teamCity = null!, playerPosition = null!, playerName = null!, playerNumber = null!;
    public Image teamLogo = null!, teamBackground = null!, playerPortrait = null!;

    /// <summary>By <see cref="PopupWindow"/>.</summary>
    [Length(4)] public SceneObject[] cards = [];

    /// <summary>The figures of each card, in the order of its captions.</summary>
    [Length(7)] public Label[] driveFigures = [], offenseFigures = [];
    [Length(4)] public Label[] passerFigures = [];
    [Length(5)] public Label[] defenseFigures = [];

    public static PopupStats self => current.Value!;

    MatchSide FeaturedSide => popWindowChoice == PopupWindow.DEF ? Game.Defense : Game.Offense;

    public void InitWindow()
    {
        HideWindow();
        MatchSide.Home.Show(teamLogo, teamBackground);
    }

    public void ShowWindow()
    {
        playerSection.SetActive(popWindowChoice != PopupWindow.DRIVE);
        cards.ShowOnly((int)popWindowChoice);
        psw_window.SetActive(true);
    }

    public void HideWindow() => psw_window.SetActive(false);

    /// <summary>Chooses and fills a card. A player card without a player falls back to the drive.</summary>
    public void UpdateStats()
    {
        var gui = GUIManager.instance;
        popWindowChoice = getPopupWindow();
        switch (popWindowChoice)
        {
            case PopupWindow.QB when gui.qbIndexReference != -1:
                UpdateQBStats(gui.qbIndexReference);
                break;
            case PopupWindow.OFF when gui.offPlayerReference != -1:
                UpdateOffStats(gui.offPlayerReference);
                break;
            case PopupWindow.DEF when gui.defPlayerReference != -1:
                UpdateDefStats(gui.defPlayerReference);
                break;
            default:
                popWindowChoice = PopupWindow.DRIVE;
                UpdateDriveStats();
                break;
        }
        FeaturedSide.Show(teamLogo, teamBackground);
        teamCity.Text = FeaturedSide.City;
    }

    public void UpdateDriveStats()
    {
        var drive = MatchStatsManager.instance;
        var seconds = drive.driveTimeInSeconds;
        Fill(driveFigures, $"{seconds / 60 % 60:00}:{seconds % 60:00}", drive.currentDrivePlays, drive.drivePassPlays,
            drive.driveRunPlays, drive.driveTotalYards, drive.drivePassYards, drive.driveRunYards);
    }

    protected override void OnCreated() => current.Value = this;

    static PopupWindow getPopupWindow()
    {
        var random = World.Current.EffectsRandom;
        var play = MatchManager.instance.LastPlay;
        // After a foul the last play is the one before it, maybe another club's. And who recovers a fumble has mostly no figures to show.
        if (random.Chance(50) || !play.IsRunOrPass || play.IsForClock || play.WasFumbled || Game.PET_IsPenalty)
            return PopupWindow.DRIVE;
        if (MatchManager.instance.lastPlayYardsGained < 0)
            return PopupWindow.DEF;
        return !play.IsRun && (play.End == PlayEndType.Incomplete || play.IsSack || random.Chance(50)) ? PopupWindow.QB : PopupWindow.OFF;
    }

    static void Fill(Label[] figures, params object[] values)
    {
        for (var i = 0; i < figures.Length; i++)
            figures[i].Text = $"{values[i]}";
    }

    void UpdateQBStats(int slot)
    {
        var stats = ShowPlayer(slot);
        Fill(passerFigures, $"({stats.qbComp[slot]}/{stats.qbAtt[slot]})", stats.qbPassYards[slot], stats.qbTds[slot], stats.qbInts[slot]);
    }

    void UpdateOffStats(int slot)
    {
        var stats = ShowPlayer(slot);
        Fill(offenseFigures, stats.rushes[slot], stats.rushYards[slot], stats.receptions[slot], stats.targeted[slot],
            stats.recYards[slot], stats.tds[slot], stats.drops[slot]);
    }

    void UpdateDefStats(int slot)
    {
        var stats = ShowPlayer(slot);
        Fill(defenseFigures, stats.tackles[slot], stats.sacks[slot], stats.ints[slot], stats.fumRec[slot], stats.knockDowns[slot]);
    }

    /// <returns>The statistics of his team.</returns>
    PlayerStats ShowPlayer(int slot)
    {
        var roster = FeaturedSide.Roster;
        playerName.Text = roster.fullName[slot]?.ToUpperInvariant() ?? "";
        playerPosition.Text = roster.position[slot] ?? "";
        playerNumber.Text = $"{roster.number[slot]}";
        playerPortrait.Sprite =
            PortraitManager.self.GetPlayerPortrait(roster.skinColor[slot], roster.portraitID[slot], slot, roster.onUserTeam);
        return FeaturedSide.PlayerStats;
    }
}
