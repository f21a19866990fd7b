using System;

namespace ZentrikFootball;

/// <summary>The playoff bracket that concerns the user, in logos and scores.</summary>
sealed class BracketCard
{
    const float GameWidth = 208, GameHeight = 52, Top = 80, Height = 232;

    readonly Label[] roundTitles;
    readonly BracketLines lines;
    readonly (Layout Tile, TeamPlate Away, Label Score, TeamPlate Home)[] games;

    public BracketCard(Layout area)
    {
        roundTitles = [.. Enumerable.Range(1, SeasonCalendar.PlayoffRounds)
            .Select(round => area.Caption(LeftOf(round), 64, GameWidth, "", Align.Center))];
        lines = new(area);
        games = Array.ConvertAll(Bracket.Places, _ =>
        {
            var tile = area.Tile(0, 0, GameWidth, GameHeight);
            var score = tile.Text(68, GameHeight / 2, GameWidth - 136, "", TextStyle.Label, Align.Center);
            return (tile, new TeamPlate(tile, 4, 4, 62, 44), score, new TeamPlate(tile, GameWidth - 66, 4, 62, 44));
        });
    }

    public void Show(FranchiseLeague league)
    {
        var tier = league.Playoffs.UserBracketTier;
        foreach (var (i, title) in roundTitles.Index())
            title.Show(Bracket.NameOf(tier, i + 1), i + 1 == league.Calendar.PlayoffRound ? Color.White : Palette.LightGray);
        lines.Show(tier, place => (new(LeftOf(place.Round), MiddleOf(tier, place)), GameWidth));
        foreach (var ((tile, away, score, home), place) in games.Zip(Bracket.Places))
        {
            var game = Bracket.FindGame(league, tier, place);
            tile.SceneObject.SetActive(game is not null);
            if (game is null)
                continue;
            tile.Box.SetRect(LeftOf(place.Round), MiddleOf(tier, place) - GameHeight / 2, GameWidth, GameHeight);
            tile.SceneObject.Get<Image>()!.Color = game.Involves(league.UserTeam) ? HubLine.Highlighted : HubLayoutExtensions.Raised;
            away.Show(game.Away);
            home.Show(game.Home);
            score.Show(game.IsPlayed ? $"{game.AwayScore}-{game.HomeScore}" : "at", game.IsPlayed ? Color.White : Palette.LightGray);
        }
    }

    static float LeftOf(int round) => 20 + (round - 1) * 248;

    static float MiddleOf(int tier, (int Round, int Game) place) => Top + Bracket.CenterOf(tier, place) * Height;
}
