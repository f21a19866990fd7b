namespace ZentrikFootball;

/// <summary>The shape of a playoff bracket. Tiers 2 and 3 use only some of its seven places.</summary>
static class Bracket
{
    /// <summary>Rounds count from 1 and games from 0.</summary>
    public static readonly (int Round, int Game)[] Places = [(1, 0), (1, 1), (1, 2), (1, 3), (2, 0), (2, 1), (3, 0)];

    public static bool Has(int tier, (int Round, int Game) place) => place.Game < GamesIn(tier, place.Round);

    /// <summary>From 0 at the top of the bracket to 1 at its bottom.</summary>
    public static float CenterOf(int tier, (int Round, int Game) place) => (place.Game + .5f) / GamesIn(tier, place.Round);

    /// <summary>Null during the regular season, and for a place that the tier doesn't have.</summary>
    public static Fixture? FindGame(FranchiseLeague league, int tier, (int Round, int Game) place) => league.Calendar.InRegularSeason()
        ? null
        : league.Schedule.GetFixtures(tier, league.Data.weeksInSeason + place.Round).ElementAtOrDefault(place.Game);

    /// <summary>The heading of a round.</summary>
    public static string NameOf(int tier, int round) => NameGame(tier, round) + (GamesIn(tier, round) > 1 ? "s" : "");

    /// <summary>What a game is called wherever it is announced.</summary>
    public static string NameOf(FranchiseLeague league, Fixture game) => league.Calendar.InRegularSeason() ? $"Week {game.Week}"
        : game.Involves(league.UserTeam) && league.Playoffs.IsRelegationGame(game) ? "Relegation game"
        : NameGame(game.Tier, league.Calendar.PlayoffRound);

    /// <param name="round">Counted from 1.</param>
    static string NameGame(int tier, int round) => (tier == 1 ? round : round + 1) switch
    {
        1 => "Quarterfinal",
        2 => "Semifinal",
        3 => "Championship",
        _ => "Promotion game",
    };

    static int GamesIn(int tier, int round) => Math.Max(1, Playoffs.SeedsOf(tier).Length >> round);
}
