namespace ZentrikFootball;

/// <summary>
/// The passes of a match and the defenses that they met. Without it, one good pass on every down would win more than varied calls.
/// </summary>
public sealed class PassLog
{
    /// <summary>Yards that a defense is expected to give up to a pass that it hasn't met yet.</summary>
    const float UsualGain = 5;

    readonly List<(MatchSide Offense, PlayDataOff Play, PlayDataDef Defense, float Yards)> passes = [];

    public void Add(MatchSide offense, PlayDataOff play, PlayDataDef defense, float yards) => passes.Add((offense, play, defense, yards));

    /// <summary>Whether more than a third of the side's plays have been this pass.</summary>
    public bool IsFavorite(MatchSide offense, PlayDataOff play) =>
        passes.Count(pass => pass.Offense == offense && pass.Play == play) * 3 > offense.TeamStats.totalRunPlays + offense.TeamStats.totalPassPlays;

    /// <summary>The defense that has held the pass best; null if there is none to choose from.</summary>
    public PlayDataDef? FindBest(PlayDataOff play, IEnumerable<PlayDataDef> defenses) =>
        defenses.MinBy(defense => passes.Where(pass => pass.Play == play && pass.Defense == defense)
            .Select(static pass => pass.Yards).Append(UsualGain).Average());
}
