namespace ZentrikFootball.Playtest;

/// <summary>Whether each man's line of a game can have come about. A club's sums can be right while its men's lines are absurd.</summary>
public static class StatLineAudit
{
    static readonly (string Fault, Func<PlayerStats, int, bool> Occurs)[] rules =
    [
        ("more completions and interceptions than passes", static (line, man) => line.qbComp[man] + line.qbInts[man] > line.qbAtt[man]),
        ("more touchdown passes than completions", static (line, man) => line.qbTds[man] > line.qbComp[man]),
        ("passing yards without a completion", static (line, man) => line.qbComp[man] == 0 && line.qbPassYards[man] != 0),
        ("more catches and drops than passes to him", static (line, man) => line.receptions[man] + line.drops[man] > line.targeted[man]),
        ("yards without a catch", static (line, man) => line.receptions[man] == 0 && line.recYards[man] != 0),
        ("yards without a carry", static (line, man) => line.rushes[man] == 0 && line.rushYards[man] != 0),
    ];

    /// <param name="returned">Touchdowns of the club that no carry or catch of its offense has scored.</param>
    /// <returns>One sentence for each absurd line.</returns>
    public static IEnumerable<string> Check(string club, PlayerStats stats, int returned)
    {
        var men = Enumerable.Range(0, stats.tds.Length).ToList();
        foreach (var (fault, occurs) in rules)
            foreach (var man in men.FindAll(man => occurs(stats, man)))
                yield return $"{club}: {fault}. {Describe(stats, man)}";
        var untouched = men.FindAll(man => stats.tds[man] > stats.rushes[man] + stats.receptions[man]);
        if (untouched.Sum(man => stats.tds[man] - stats.rushes[man] - stats.receptions[man]) > returned)
            yield return $"{club}: more touchdowns than touches. {string.Join("; ", untouched.Select(man => Describe(stats, man)))}";
    }

    static string Describe(PlayerStats line, int man) =>
        $"Man {man}: {line.qbComp[man]}/{line.qbAtt[man]} {line.qbPassYards[man]} YDS {line.qbTds[man]} TD {line.qbInts[man]} INT, "
        + $"{line.rushes[man]} ATT {line.rushYards[man]} YDS, {line.receptions[man]} CAT {line.recYards[man]} YDS {line.drops[man]} DRP "
        + $"{line.targeted[man]} TAR, {line.tds[man]} TD";
}
