using System.Text;

namespace ZentrikFootball.Playtest;

/// <summary>
/// The averages by which football is recognised, over the plays that stood in any number of matches: of both teams, and of each alone.
/// </summary>
public static class MatchFigures
{
    /// <param name="Own">The plays of the team's offense.</param>
    /// <param name="Faced">Those of its opponent's, kicks that it returns among them.</param>
    sealed record Team(int Matches, List<PlayRecord> Own, List<PlayRecord> Faced, List<int> Scores, int Wins)
    {
        public List<PlayRecord> DropBacks { get; } = Own.FindAll(static play => play.Type == PlayKind.Pass);
        public List<PlayRecord> Passes { get; } = Own.FindAll(static play => play is { Type: PlayKind.Pass, Thrown: true });
        public List<PlayRecord> Runs { get; } = Own.FindAll(static play => play.Type == PlayKind.Run);
    }

    static readonly (string Name, Func<Team, string> Describe)[] rows =
    [
        ("wins", static team => $"{team.Wins}"),
        ("points a match", static team => Mean(team.Scores)),
        ("plays a match", static team => $"{(float)team.Own.Count / team.Matches:0.0}"),
        ("passes", static team => $"{team.Passes.Count}"),
        ("  completed", static team => Percent(team.Passes, static play => play.Caught)),
        ("  aimed 0-9 yards", static team => CompletionsOf(team, 0, 9)),
        ("  aimed 10-19 yards", static team => CompletionsOf(team, 10, 19)),
        ("  aimed 20-29 yards", static team => CompletionsOf(team, 20, 29)),
        ("  aimed 30+ yards", static team => CompletionsOf(team, 30, 99)),
        ("  intercepted", static team => Percent(team.Passes, static play => play.Intercepted)),
        ("yards a completion", static team => Mean(team.Passes.Where(static play => play.Caught).Select(static play => play.Yards))),
        ("sacks", static team => Percent(team.DropBacks, static play => play.Sack)),
        ("seconds to the throw, median", static team => MedianHold(team.DropBacks)),
        ("runs", static team => $"{team.Runs.Count}"),
        ("  yards a carry", static team => Mean(team.Runs.Select(static play => play.Yards))),
        ("  for no gain", static team => RunsOf(team, -99, 0)),
        ("  1-3 yards", static team => RunsOf(team, 1, 3)),
        ("  4-9 yards", static team => RunsOf(team, 4, 9)),
        ("  10-19 yards", static team => RunsOf(team, 10, 19)),
        ("  20+ yards", static team => RunsOf(team, 20, 99)),
        ("fumbles", static team => $"{team.Own.Count(static play => play.Fumble)}"),
        .. DescribeReturns("kickoff", PlayKind.Kickoff),
        .. DescribeReturns("punt", PlayKind.Punt),
        .. DescribeKicks("field goals", PlayKind.FieldGoal),
        .. DescribeKicks("extra points", PlayKind.ExtraPoint),
    ];

    public static string Describe(IReadOnlyList<IReadOnlyList<PlayRecord>> matches)
    {
        var plays = matches.SelectMany(static match => match).Where(static play => play.End != PlayEndType.Penalty).ToList();
        var results = matches.Select(static match => (Home: match[^1].HomeScore, Away: match[^1].AwayScore)).ToList();
        var ofHome = plays.FindAll(static play => play.Offense == "home");
        var ofAway = plays.FindAll(static play => play.Offense == "away");
        Team both = new(matches.Count, plays, plays, results.ConvertAll(static result => result.Home + result.Away), matches.Count);
        Team home = new(matches.Count, ofHome, ofAway, results.ConvertAll(static result => result.Home),
            results.Count(static result => result.Home > result.Away));
        Team away = new(matches.Count, ofAway, ofHome, results.ConvertAll(static result => result.Away),
            results.Count(static result => result.Away > result.Home));
        var text = new StringBuilder();
        text.AppendLine($"matches {matches.Count}, formations {plays.DistinctBy(static play => play.Formation).Count()}, "
            + $"longest play {InSeconds(plays.Max(static play => play.Frames))} s");
        text.AppendLine($"{"",-30}{"both",9}{"home",9}{"away",9}");
        foreach (var (name, describe) in rows)
            text.AppendLine($"{name,-30}{describe(both),9}{describe(home),9}{describe(away),9}");
        return text.ToString().TrimEnd();
    }

    static IEnumerable<(string, Func<Team, string>)> DescribeReturns(string name, PlayKind kind)
    {
        List<PlayRecord> Find(Team team) => team.Faced.FindAll(play => play.Type == kind && play.ReturnYards != 0);
        yield return ($"{name} returns", team => $"{Find(team).Count}");
        yield return ("  yards each", team => Mean(Find(team).Select(static play => play.ReturnYards)));
        yield return ("  over 40 yards", team => Percent(Find(team), static play => play.ReturnYards > 40));
        yield return ("  touchdowns", team => $"{Find(team).Count(static play => play.End == PlayEndType.Touchdown)}");
    }

    static IEnumerable<(string, Func<Team, string>)> DescribeKicks(string name, PlayKind kind)
    {
        List<PlayRecord> Find(Team team) => team.Own.FindAll(play => play.Type == kind);
        yield return (name, team => $"{Find(team).Count}");
        yield return ("  good", team => Percent(Find(team), static play => play.End == PlayEndType.MadeFG));
    }

    static string CompletionsOf(Team team, int shortest, int longest) =>
        Percent(team.Passes.FindAll(pass => pass.AirYards >= shortest && pass.AirYards <= longest), static pass => pass.Caught);

    static string RunsOf(Team team, int fewest, int most) => Percent(team.Runs, run => run.Yards >= fewest && run.Yards <= most);

    static string MedianHold(List<PlayRecord> dropBacks) => dropBacks.Count == 0
        ? "-"
        : InSeconds(dropBacks.Select(static play => play.HoldFrames).Order().ElementAt(dropBacks.Count / 2));

    static string InSeconds(int frames) => $"{frames / (float)Clock.FramesPerSecond:0.0}";

    static string Percent(List<PlayRecord> plays, Func<PlayRecord, bool> counts) =>
        plays.Count == 0 ? "-" : $"{100f * plays.Count(counts) / plays.Count:0.0} %";

    static string Mean(IEnumerable<int> values) => $"{values.DefaultIfEmpty().Average():0.0}";
}
