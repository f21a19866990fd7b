namespace ZentrikFootball;

/// <summary>One game of the schedule or the playoffs, as it stood when it was looked up.</summary>
/// <param name="Game">Its place among the games of its tier and week.</param>
/// <param name="Home">A team index, or <see cref="Undecided"/>.</param>
public sealed record Fixture(int Tier, int Week, int Game, int Home, int Away, GameSummary? HomeSummary, GameSummary? AwaySummary)
{
    /// <summary>A playoff place whose team is not known yet.</summary>
    public const int Undecided = -1;

    public int HomeScore => HomeSummary?.TeamGameStats?.score ?? 0;

    public int AwayScore => AwaySummary?.TeamGameStats?.score ?? 0;

    /// <summary>A game without points counts as not played.</summary>
    public bool IsPlayed => HomeScore != 0 || AwayScore != 0;

    public bool Involves(int team) => Home == team || Away == team;

    public int OpponentOf(int team) => Home == team ? Away : Home;

    public GameSummary? SummaryOf(int team) => Home == team ? HomeSummary : AwaySummary;

    public int ScoreOf(int team) => Home == team ? HomeScore : AwayScore;

    /// <summary>A tie is no win.</summary>
    public bool IsWonBy(int team) => ScoreOf(team) > ScoreOf(OpponentOf(team));
}
