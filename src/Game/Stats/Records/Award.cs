namespace ZentrikFootball;

/// <summary>What one player was honoured for. A score of 0: nobody has it yet.</summary>
public sealed class Award(AwardType awardType)
{
    public int teamIndex;
    public string? playerName;
    public int playerIndex;
    public int playerPortrait;
    public int skinValue;
    public string? statHighlights;
    public AwardType awardType = awardType;
    public Position position;
    public float statScore;

    /// <summary>To be filled from a saved game.</summary>
    internal Award() : this(default)
    {
    }

    public void SetAwardData(
        TeamAttributes teamAttributes, PlayerStats stats, int teamIndex, int playerIndex, float statScore, AwardType awardType)
    {
        this.teamIndex = teamIndex;
        this.playerIndex = playerIndex;
        this.statScore = statScore;
        this.awardType = awardType;
        var initial = teamAttributes.firstName[playerIndex] is { Length: > 0 } firstName ? firstName[..1] : "";
        playerName = $"{initial}. {teamAttributes.lastName[playerIndex]}";
        playerPortrait = teamAttributes.portraitID[playerIndex];
        skinValue = teamAttributes.skinColor[playerIndex];
        position = teamAttributes.pos[playerIndex];
        SetStatHighlightText(stats);
    }

    /// <summary>Empty for a position that has no numbers to show.</summary>
    public void SetStatHighlightText(PlayerStats stats)
    {
        var slot = playerIndex;
        var (hasRun, hasCaught) = (stats.rushes[slot] > 0, stats.receptions[slot] > 0);
        statHighlights = position switch
        {
            Position.QB => $"{stats.qbComp[slot]}/{stats.qbAtt[slot]}  {YardsAndTouchdowns(stats.qbPassYards[slot], stats.qbTds[slot])}",
            Position.RB or Position.FB or Position.WR or Position.TE when hasRun && hasCaught && stats.tds[slot] > 0 => CarriesAndCatches(),
            Position.RB or Position.FB => hasCaught && !hasRun ? Catches() : Carries(),
            Position.WR or Position.TE => hasRun && !hasCaught ? Carries() : Catches(),
            Position.DL or Position.LB or Position.CB or Position.DB => DefensiveHighlights(stats),
            _ => null,
        };
        if (statHighlights is null)
            Log.Info($"Unspecified position earned an award by Position: {position}");
        statHighlights ??= "";

        string Carries() => $"{stats.rushes[slot]} RUS  {YardsAndTouchdowns(stats.rushYards[slot])}";

        string Catches() => $"{stats.receptions[slot]} CAT  {YardsAndTouchdowns(stats.recYards[slot])}";

        // Touchdowns are counted together, and beside the runs alone they would all seem to be runs.
        string CarriesAndCatches() => $"{stats.rushes[slot]} RUS  {stats.receptions[slot]} CAT  "
            + YardsAndTouchdowns(stats.rushYards[slot] + stats.recYards[slot]);

        string YardsAndTouchdowns(int yards, int touchdownPasses = 0)
        {
            var touchdowns = stats.tds[slot] + touchdownPasses;
            return $"{yards} YDS  {(touchdowns > 0 ? $"{touchdowns} TD" : "")}";
        }
    }

    string DefensiveHighlights(PlayerStats stats)
    {
        const int MaxEntries = 4;
        (int[] Counter, string Label)[] entries =
        [
            (stats.tds, "TD"), (stats.ints, "INT"), (stats.sacks, "SCK"),
            (stats.tackles, "TLK"), (stats.forcedFumbles, "FF"), (stats.knockDowns, "DP"),
        ];
        var earned = entries.Where(entry => entry.Counter[playerIndex] > 0).Take(MaxEntries);
        return string.Concat(earned.Select(entry => $"{entry.Counter[playerIndex]} {entry.Label}  "));
    }
}
