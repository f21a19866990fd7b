namespace ZentrikFootball;

/// <summary>
/// The runs and passes of a match and the defenses that they met. Without it, one good call on every down would win more than varied ones.
/// </summary>
public sealed class CallLog
{
    /// <summary>Yards that a defense is expected to give up to a play that it hasn't met yet.</summary>
    const float UsualGain = 5;

    readonly List<(MatchSide Offense, PlayDataOff Play, PlayDataDef Defense, float Yards)> plays = [];

    public void Add(MatchSide offense, PlayDataOff play, PlayDataDef defense, float yards) => plays.Add((offense, play, defense, yards));

    /// <summary>Whether more than a third of the side's plays have been this one.</summary>
    public bool IsFavorite(MatchSide offense, PlayDataOff play) =>
        plays.Count(entry => entry.Offense == offense && IsSame(entry.Play, play)) * 3
        > offense.TeamStats.totalRunPlays + offense.TeamStats.totalPassPlays;

    /// <summary>Whether the side has met this defense on more than a third of its plays.</summary>
    public bool IsFavorite(MatchSide offense, PlayDataDef defense)
    {
        // Early in a match, varied calls come to a third as well.
        const int Coincidence = 4;
        var calls = plays.Count(entry => entry.Offense == offense && entry.Defense == defense);
        return calls > Coincidence && calls * 3 > plays.Count(entry => entry.Offense == offense);
    }

    /// <summary>Whether the side's runs have gained less than usual against this defense.</summary>
    public bool HoldsRuns(MatchSide offense, PlayDataDef defense) =>
        plays.Where(entry => entry.Offense == offense && entry.Defense == defense && entry.Play.playType == PlayType.Run)
            .Select(static entry => entry.Yards).DefaultIfEmpty(UsualGain).Average() < UsualGain;

    /// <summary>Whether a pass play of the side has lost ground against this defense, which is mostly a sack.</summary>
    public bool HasSacked(MatchSide offense, PlayDataDef defense) => plays.Exists(entry =>
        entry.Offense == offense && entry.Defense == defense && entry.Play.playType == PlayType.Pass && entry.Yards < 0);

    /// <summary>The defense that has held the play best; null if there is none to choose from.</summary>
    public PlayDataDef? FindBest(PlayDataOff play, IEnumerable<PlayDataDef> defenses) =>
        defenses.MinBy(defense => plays.Where(entry => IsSame(entry.Play, play) && entry.Defense == defense)
            .Select(static entry => entry.Yards).Append(UsualGain).Average());

    /// <summary>Most runs stand in a playbook for several formations.</summary>
    static bool IsSame(PlayDataOff play, PlayDataOff other) => play.playName == other.playName;
}
