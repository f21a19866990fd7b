namespace ZentrikFootball;

/// <summary>
/// The runs and passes of a match and the defenses that they met. Without it, one good call on every down would win more than varied ones.
/// </summary>
public sealed class CallLog
{
    /// <summary>Yards that a defense is expected to give up to a play that it hasn't met yet.</summary>
    const float UsualGain = 5;

    /// <summary>By name: most runs stand in a playbook for several formations.</summary>
    readonly List<(MatchSide Offense, string Play, PlayDataDef Defense, float Yards)> plays = [];

    public void Add(MatchSide offense, PlayDataOff play, PlayDataDef defense, float yards) =>
        plays.Add((offense, play.playName, defense, yards));

    /// <summary>Whether more than a third of the side's plays have been this one.</summary>
    public bool IsFavorite(MatchSide offense, PlayDataOff play) =>
        plays.Count(entry => entry.Offense == offense && entry.Play == play.playName) * 3
        > offense.TeamStats.totalRunPlays + offense.TeamStats.totalPassPlays;

    /// <summary>The defense that has held the play best; null if there is none to choose from.</summary>
    public PlayDataDef? FindBest(PlayDataOff play, IEnumerable<PlayDataDef> defenses) =>
        defenses.MinBy(defense => plays.Where(entry => entry.Play == play.playName && entry.Defense == defense)
            .Select(static entry => entry.Yards).Append(UsualGain).Average());
}
