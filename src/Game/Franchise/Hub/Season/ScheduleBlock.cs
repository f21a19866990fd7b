using System;

namespace ZentrikFootball;

/// <summary>
/// One game, the away team above the home team. It opens a finished game's summary, or starts watching one of this week; the
/// user's own leads to the dashboard.
/// </summary>
sealed class ScheduleBlock
{
    const float ActionWidth = 104;

    readonly Layout block;
    readonly Side away;
    readonly Side home;
    readonly Layout watch;
    readonly Layout summary;
    readonly Layout ownGame;
    Fixture? game;

    public ScheduleBlock(Layout parent, float x, float y, float width, float height, Action<Fixture> watchGame, Action<Fixture> showSummary)
    {
        block = parent.ButtonTile(x, y, width, height, "game", SelectMatch);
        away = new(block.Area(10, 10, width - ActionWidth - 10, height / 2 - 13));
        home = new(block.Area(10, height / 2 + 3, width - ActionWidth - 10, height / 2 - 13));
        watch = AddAction(Icon.Eye, "Watch");
        summary = AddAction(Icon.Clipboard, "Summary");
        ownGame = AddAction(Icon.Star, "Your game");

        void SelectMatch()
        {
            if (watch!.SceneObject.ActiveSelf)
                watchGame(game!);
            else if (summary!.SceneObject.ActiveSelf)
                showSummary(game!);
            else if (ownGame!.SceneObject.ActiveSelf)
                FranchiseManager.self.ShowDashboardTab();
        }
    }

    public Button Button => block.AsButton();

    public void Show(FranchiseLeague league, Fixture fixture)
    {
        game = fixture;
        away.Show(league, game.Away, game.IsPlayed ? game.AwayScore : null, game.AwayScore >= game.HomeScore);
        home.Show(league, game.Home, game.IsPlayed ? game.HomeScore : null, game.HomeScore > game.AwayScore);
        var isDue = !game.IsPlayed && game.Week == league.Calendar.Week;
        watch.SceneObject.SetActive(isDue && !game.Involves(league.UserTeam));
        ownGame.SceneObject.SetActive(isDue && game.Involves(league.UserTeam));
        summary.SceneObject.SetActive(game.IsPlayed);
    }

    /// <summary>A playoff game before its teams are known.</summary>
    public void SetDefaultPlayoffDisplay(FranchiseLeague league, int tier, (int Round, int Game) place)
    {
        Show(league, new(tier, Week: 0, place.Game, Fixture.Undecided, Fixture.Undecided, null, null));
        if (place.Round == 1)
        {
            home.ShowSeed(tier, Playoffs.SeedsOf(tier)[2 * place.Game]);
            away.ShowSeed(tier, Playoffs.SeedsOf(tier)[2 * place.Game + 1]);
        }
        else if (place.Round == SeasonCalendar.PlayoffRounds && tier > 1)
        {
            home.ShowSeed(tier - 1, league.Data.teamsPerTier);
        }
    }

    Layout AddAction(Icon icon, string name)
    {
        var action = block.Area(block.Width - ActionWidth, 0, ActionWidth, block.Height, name);
        action.Fill(0, 12, 1, block.Height - 24, Palette.Line);
        action.Symbol(ActionWidth / 2 - 14, block.Height / 2 - 28, 28, icon, Color.White);
        action.Caption(0, block.Height / 2 + 18, ActionWidth, name, Align.Center);
        return action;
    }

    sealed class Side(Layout row)
    {
        const float RoomForClub = 300;

        readonly TeamPlate plate = new(row, 0, 0, row.Height * 1.2f, row.Height);
        readonly Label name = row.Text(row.Height * 1.2f + 14, row.Height / 2, 110, "", TextStyle.Heading);
        readonly Label record =
            row.Text(row.Height * 1.2f + 104, row.Height / 2, row.Width - row.Height * 1.2f - 180, "", TextStyle.Label);
        readonly Label score = row.Text(row.Width - 76, row.Height / 2, 60, "", TextStyle.Heading, Align.Right);

        public void Show(FranchiseLeague league, int team, int? points, bool isAhead)
        {
            var isKnown = team != Fixture.Undecided;
            plate.Show(team);
            name.Show(isKnown ? HubText.Abbreviation(team) : "TBD",
                team == league.UserTeam ? Palette.Yellow : isKnown ? Color.White : Palette.LightGray);
            var club = isKnown && record.Box.Width >= RoomForClub ? $"{HubText.Club(team)}  " : "";
            record.Show(isKnown ? club + league.SeasonOf(team).GetRecordString() : "", Palette.LightGray);
            score.Show(points?.ToString() ?? (isKnown ? "-" : ""), points is not null && isAhead ? Palette.Green : Color.White);
        }

        public void ShowSeed(int tier, int seed)
        {
            plate.Show(HubArt.TierLogo(tier), Palette.DarkBlue);
            name.Show($"SEED {seed}", Color.White);
        }
    }
}
