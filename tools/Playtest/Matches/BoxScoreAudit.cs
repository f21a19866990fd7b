namespace ZentrikFootball.Playtest;

/// <summary>Compares the statistics of the running match with the sum of its plays.</summary>
public static class BoxScoreAudit
{
    /// <returns>One sentence for each figure that differs.</returns>
    public static IEnumerable<string> Check(IReadOnlyList<PlayRecord> plays) =>
        ((MatchSide[])[MatchSide.User, MatchSide.Comp]).SelectMany(side => CheckSums(side, plays).Concat(CheckMen(side, plays)))
            .Concat(DriveAudit.Check(plays));

    static IEnumerable<string> CheckSums(MatchSide side, IReadOnlyList<PlayRecord> plays) =>
        from figure in Figures(side, plays)
        where figure.Booked != figure.Played
        select $"{side.Abbreviation}: {figure.Booked} {figure.Name} in the box score, {figure.Played} in the plays.";

    static IEnumerable<string> CheckMen(MatchSide side, IReadOnlyList<PlayRecord> plays)
    {
        var returned = plays.Count(play => play is { End: PlayEndType.Touchdown } and ({ Turnover: true } or { Fumble: true }));
        return StatLineAudit.Check(side.Abbreviation, side.PlayerStats, returned);
    }

    static (string Name, int Booked, int Played)[] Figures(MatchSide side, IReadOnlyList<PlayRecord> plays)
    {
        var name = side.IsHome ? "home" : "away";
        var own = plays.Where(play => play.Offense == name).ToList();
        var faced = plays.Where(play => play.Offense != name).ToList();
        var downs = own.FindAll(static play => play.Type is PlayKind.Run or PlayKind.Pass or PlayKind.TwoPoint);
        var completedYards = downs.Where(static play => play.Caught).Sum(static play => play.CarriedYards);
        var fouls = own.Where(static play => play.Penalty is not null && play.PenaltyYards <= 0)
            .Concat(faced.Where(static play => play.PenaltyYards > 0)).ToList();
        var touchdowns = own.Where(static play => !play.Turnover).Concat(faced.Where(static play => play.Turnover))
            .Count(static play => play is { End: PlayEndType.Touchdown, Type: not (PlayKind.TwoPoint or PlayKind.ExtraPoint) });
        var team = side.TeamStats;
        var players = side.PlayerStats;
        return
        [
            ("yards", team.rushYards + team.passYards,
                downs.Where(static play => !play.Keeper).Sum(static play => play.CarriedYards)),
            ("plays", team.totalRunPlays + team.totalPassPlays, downs.Count(static play => play.Frames > 0 && play.Counts)),
            ("sacks", side.Opponent.TeamStats.sacks, downs.Count(static play => play.Sack)),
            ("passing yards", players.qbPassYards.Sum(), completedYards),
            ("receiving yards", players.recYards.Sum(), completedYards),
            ("attempts", players.qbAtt.Sum(), downs.Count(static play => play.Thrown && play.Counts)),
            ("completions", players.qbComp.Sum(), downs.Count(static play => play.Caught && play.Counts)),
            ("receptions", players.receptions.Sum(), players.qbComp.Sum()),
            ("interceptions thrown", players.qbInts.Sum(), downs.Count(static play => play.Intercepted && play.Counts)),
            ("interceptions made", players.ints.Sum(), side.Opponent.PlayerStats.qbInts.Sum()),
            ("turnovers", team.turnovers, downs.Count(static play => play.Turnover)),
            ("touchdowns", players.tds.Sum(), touchdowns),
            ("penalties", team.penalties, fouls.Count),
            ("penalty yards", team.penaltyYards, fouls.Sum(static play => Math.Abs(play.PenaltyYards))),
        ];
    }
}
