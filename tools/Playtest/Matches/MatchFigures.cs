namespace ZentrikFootball.Playtest;

/// <summary>The averages by which football is recognised, over the plays that stood in any number of matches.</summary>
public static class MatchFigures
{
    public static string Describe(IReadOnlyList<IReadOnlyList<PlayRecord>> matches)
    {
        var plays = matches.SelectMany(static match => match).Where(static play => play.End != PlayEndType.Penalty).ToList();
        var dropBacks = plays.FindAll(static play => play.Type == PlayKind.Pass);
        var passes = dropBacks.FindAll(static play => play.Thrown);
        var completions = passes.FindAll(static play => play.Caught);
        var runs = plays.FindAll(static play => play.Type == PlayKind.Run);
        var fieldGoals = plays.FindAll(static play => play.Type == PlayKind.FieldGoal);
        var tries = plays.FindAll(static play => play.Type == PlayKind.ExtraPoint);
        var formations = plays.DistinctBy(static play => play.Formation).Count();
        return $"""
            matches {matches.Count}, plays a match {(float)plays.Count / matches.Count:0}, formations {formations}
            completions {Percent(passes, static play => play.Caught)} of {passes.Count}, yards a completion {MeanYards(completions)}
              aimed 0-9 yards {CompletionsOf(0, 9)}, 10-19 {CompletionsOf(10, 19)}, 20-29 {CompletionsOf(20, 29)}, 30+ {CompletionsOf(30, 99)}
            yards a carry {MeanYards(runs)} of {runs.Count}, fumbles {plays.Count(static play => play.Fumble)}
              for no gain {RunsOf(-99, 0)}, 1-3 yards {RunsOf(1, 3)}, 4-9 {RunsOf(4, 9)}, 10-19 {RunsOf(10, 19)}, 20+ {RunsOf(20, 99)}
            kickoff returns {DescribeReturns(PlayKind.Kickoff)}
            punt returns {DescribeReturns(PlayKind.Punt)}
            sacks {Percent(dropBacks, static play => play.Sack)}, interceptions {Percent(passes, static play => play.Intercepted)}
            seconds to the throw, median: home {MedianHold("home")}, away {MedianHold("away")}
            field goals {Percent(fieldGoals, IsGood)} of {fieldGoals.Count}, extra points {Percent(tries, IsGood)} of {tries.Count}
            points of both teams {matches.Average(static match => match[^1].HomeScore + match[^1].AwayScore):0.0}
            longest play {plays.Max(static play => play.Frames) / (float)Clock.FramesPerSecond:0.0} s
            """;

        string CompletionsOf(int shortest, int longest) =>
            Percent(passes.FindAll(pass => pass.AirYards >= shortest && pass.AirYards <= longest), static pass => pass.Caught);

        string RunsOf(int fewest, int most) => Percent(runs, run => run.Yards >= fewest && run.Yards <= most);

        string MedianHold(string offense)
        {
            var holds = dropBacks.FindAll(play => play.Offense == offense).ConvertAll(static play => play.HoldFrames);
            holds.Sort();
            return holds.Count == 0 ? "-" : $"{holds[holds.Count / 2] / (float)Clock.FramesPerSecond:0.0}";
        }

        string DescribeReturns(PlayKind kind)
        {
            var returns = plays.FindAll(play => play.Type == kind && play.ReturnYards != 0);
            return $"{returns.Count}, yards each {returns.Select(static play => play.ReturnYards).DefaultIfEmpty().Average():0.0}, "
                + $"over 40 yards {Percent(returns, static play => play.ReturnYards > 40)}, "
                + $"touchdowns {returns.Count(static play => play.End == PlayEndType.Touchdown)}";
        }
    }

    static bool IsGood(PlayRecord kick) => kick.End == PlayEndType.MadeFG;

    static string Percent(List<PlayRecord> plays, Func<PlayRecord, bool> counts) =>
        $"{100f * plays.Count(counts) / Math.Max(plays.Count, 1):0.0} %";

    static string MeanYards(List<PlayRecord> plays) => $"{(float)plays.Sum(static play => play.Yards) / Math.Max(plays.Count, 1):0.0}";
}
