using System;

namespace ZentrikFootball;

/// <summary>Five weeks around the current one, or in the playoffs the bracket that concerns the user.</summary>
sealed class ScheduleCard
{
    const int WeeksShown = 5;

    readonly Layout weeks;
    readonly Layout bracket;
    readonly TeamScheduleItem_Card[] lines;
    readonly Layout[] games;
    readonly (TeamPlate Home, TeamPlate Away)[] plates;

    public ScheduleCard(Layout card)
    {
        weeks = card.Section("weeks");
        lines = [.. Enumerable.Range(0, WeeksShown).Select(i => new TeamScheduleItem_Card(weeks, 12, 56 + i * 51, card.Width - 24, 48))];
        bracket = card.Section("bracket");
        games = [.. Bracket.Places.Select(_ => bracket.Tile(0, 0, 200, 52))];
        plates = Array.ConvertAll(games, static game =>
        {
            game.Caption(76, 26, 48, "at", Align.Center);
            return (new TeamPlate(game, 128, 4, 68, 44), new TeamPlate(game, 4, 4, 68, 44));
        });
        for (var round = 1; round <= SeasonCalendar.PlayoffRounds; round++)
            bracket.Caption(ColumnOf(round), 64, 200, $"Round {round}", Align.Center);
    }

    public void Show(FranchiseLeague league)
    {
        var isRegularSeason = league.Calendar.InRegularSeason();
        weeks.SceneObject.SetActive(isRegularSeason);
        bracket.SceneObject.SetActive(!isRegularSeason);
        if (!isRegularSeason)
        {
            ShowBracket(league);
            return;
        }
        var first = Math.Clamp(league.Calendar.Week - WeeksShown / 2, 1, league.Data.weeksInSeason - WeeksShown + 1);
        foreach (var (i, line) in lines.Index())
            line.Show(league, first + i);
    }

    static float ColumnOf(int round) => 32 + (round - 1) * 240;

    void ShowBracket(FranchiseLeague league)
    {
        const float Top = 80, Height = 232;
        var tier = league.Playoffs.UserBracketTier;
        foreach (var (i, place) in Bracket.Places.Index())
        {
            var game = Bracket.FindGame(league, tier, place);
            games[i].SceneObject.SetActive(game is not null);
            if (game is null)
                continue;
            games[i].Box.SetRect(ColumnOf(place.Round), Top + Bracket.CenterOf(tier, place) * Height - 26, 200, 52);
            plates[i].Home.Show(game.Home);
            plates[i].Away.Show(game.Away);
        }
    }
}
