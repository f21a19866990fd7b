using System;

namespace ZentrikFootball;

/// <summary>The week's game and the four ways to get through it.</summary>
sealed class MatchupCard
{
    const float PictureTop = 56, PictureHeight = 236;
    const int SimulatePlace = 3;

    /// <summary>For the last club of a tier until the third round.</summary>
    public const string WaitingText = "WAITING ON RELEGATION GAME";

    readonly Layout teams;
    readonly Layout noGame;
    readonly TeamPlate ownClub;
    readonly Side away;
    readonly Side home;
    readonly Label title;
    readonly Label rosterWarning;
    readonly Label status;
    readonly Label advice;
    readonly Button[] playButtons;
    readonly Button simulate;
    bool simulatedLast;

    public MatchupCard(Layout panel, FranchiseManager franchise)
    {
        const float Overlap = PictureHeight * Measures.Slope / 2;
        var half = panel.Width / 2;
        title = panel.Heading();
        rosterWarning = panel.Text(220, 28, panel.Width - 240, "", TextStyle.Caption, Align.Right, Palette.Red);
        noGame = panel.Area(0, PictureTop, panel.Width, PictureHeight, "no game");
        ownClub = new(noGame, 20, 0, 220, PictureHeight);
        status = noGame.Paragraph(264, 36, panel.Width - 284, 96, "", TextStyle.Heading);
        advice = noGame.Advice(264, 144, panel.Width - 284, 80);
        teams = panel.Area(0, PictureTop, panel.Width, PictureHeight, "teams");
        away = new(teams.Slant(0, 0, half + Overlap, PictureHeight, Palette.MediumBlue, left: false), 0);
        home = new(teams.Slant(half - Overlap, 0, half + Overlap, PictureHeight, Palette.MediumBlue, right: false), Overlap);
        new Layout(teams.Fill(half - 30, PictureHeight / 2 - 30, 60, 60, Palette.DarkBlue, 30).Box)
            .Text(0, 30, 60, "at", TextStyle.Subheading, Align.Center);
        playButtons =
        [
            AddButton(0, "Play", Icon.Play, franchise.PlayWeek_Normal),
            AddButton(1, "Coach", Icon.Clipboard, franchise.PlayWeek_CoachMode),
            AddButton(2, "Watch", Icon.Eye, franchise.PlayWeek_Spectate),
        ];
        simulate = AddButton(SimulatePlace, "Simulate", Icon.Forward, franchise.PlayWeek_Simulate);
        playButtons[0].Look = ButtonLook.Main;
        foreach (var button in playButtons)
            button.TakesPressesAtOnce = true; // the team selection can be left again

        Button AddButton(int place, string text, Icon icon, Action press) => panel.Button(20 + place * 180, 320, 164, text, () =>
        {
            simulatedLast = place == SimulatePlace && playButtons![0].IsInteractable;
            franchise.Debounce(press);
        }, icon: icon, height: 56);
    }

    /// <summary>
    /// Whoever simulates week after week finds the focus where he left it. A week that left him no choice doesn't count, or the next
    /// usual press would simulate a game that he means to play.
    /// </summary>
    public Button DefaultButton => playButtons[0].IsInteractable && !simulatedLast ? playButtons[0] : simulate;

    /// <summary>For another franchise.</summary>
    public void ForgetChoice() => simulatedLast = false;

    public static string GetSeasonEndSummaryText(FranchiseLeague league)
    {
        var season = league.SeasonOf(league.UserTeam);
        return $"RECORD: {season.wins} - {season.losses}\n{league.Data.endOfSeasonText}";
    }

    public void Show(FranchiseLeague league)
    {
        var game = league.Schedule.FindUserFixture();
        var players = league.UserRoster.FindNumberOfFilledRosterSpots();
        title.Text = game is null ? "No game this week" : league.Calendar.InRegularSeason() ? "Next game" : Bracket.NameOf(league, game);
        rosterWarning.Text = players < league.UserRoster.playersOnRoster
            ? $"{players} OF {league.UserRoster.playersOnRoster} PLAYERS: SIGN MORE UNDER PERSONNEL"
            : "";
        teams.SceneObject.SetActive(game is not null);
        noGame.SceneObject.SetActive(game is null);
        foreach (var button in playButtons)
            button.IsInteractable = game is not null;
        simulate.Look = game is null ? ButtonLook.Main : ButtonLook.Plain;
        if (game is null)
        {
            ownClub.Show(league.UserTeam);
            advice.Text = $"Simulate to {(league.Calendar.IsThirdRoundOfPlayoffs() ? "end the season" : "move on to the next round")}. "
                + "To watch a game first, open the schedule.";
            status.Text = league.Data.waitingOnDemotionGame ? WaitingText : GetSeasonEndSummaryText(league);
            return;
        }
        away.Show(league, game.Away);
        home.Show(league, game.Home);
    }

    sealed class Side
    {
        const float Width = 372, LogoSize = 156;

        readonly Image background;
        readonly Image logo;
        readonly Label city;
        readonly Label record;

        public Side(Image background, float left)
        {
            this.background = background;
            var inside = background.Inside();
            inside.Slant(left + 76, 0, Width - 152, PictureHeight, Color.White.WithAlpha(.07f));
            logo = inside.Picture(left + (Width - LogoSize) / 2, 12, LogoSize, LogoSize);
            city = inside.Text(left + 30, 188, Width - 60, "", TextStyle.Heading, Align.Center);
            record = inside.Text(left, 216, Width, "", TextStyle.Label, Align.Center);
        }

        public void Show(FranchiseLeague league, int team)
        {
            background.Color = TeamPlate.ColorOf(team);
            logo.Show(AssetManager.GetMediumTeamLogo(team));
            city.Show(HubText.City(team), Palette.On(background.Color));
            record.Show(HubText.Record(league.SeasonOf(team)), Palette.On(background.Color));
        }
    }
}
