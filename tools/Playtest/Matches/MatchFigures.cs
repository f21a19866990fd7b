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
            yards a carry {MeanYards(runs)} of {runs.Count}, fumbles {plays.Count(static play => play.Fumble)}
            sacks {Percent(dropBacks, static play => play.Sack)}, interceptions {Percent(passes, static play => play.Intercepted)}
            field goals {Percent(fieldGoals, IsGood)} of {fieldGoals.Count}, extra points {Percent(tries, IsGood)} of {tries.Count}
            points of both teams {matches.Average(static match => match[^1].HomeScore + match[^1].AwayScore):0.0}
            longest play {plays.Max(static play => play.Frames) / (float)Clock.FramesPerSecond:0.0} s
            """;
    }

    static bool IsGood(PlayRecord kick) => kick.End == PlayEndType.MadeFG;

    static string Percent(List<PlayRecord> plays, Func<PlayRecord, bool> counts) =>
        $"{100f * plays.Count(counts) / Math.Max(plays.Count, 1):0.0} %";

    static string MeanYards(List<PlayRecord> plays) => $"{(float)plays.Sum(static play => play.Yards) / Math.Max(plays.Count, 1):0.0}";
}
