namespace ZentrikFootball;

/// <summary>A foul and who committed it.</summary>
/// <param name="yards">Positive in favour of the offense.</param>
/// <param name="side">A side, not a club: a club may play against itself.</param>
public readonly record struct Penalty(
    string text, string offenseOrDefense, int yards, PenaltyTime time, PenaltyType type, PenaltyDownResult penaltyResult, MatchSide side,
    PlayerCharacteristics penalizedPlayer)
{
    public string GetPenaltyText() => text;
    public string GetOffenseOrDefense() => offenseOrDefense;
    public int GetPenaltyYards() => yards;
    public PenaltyTime GetPenaltyTime() => time;
    public PenaltyType GetPenaltyType() => type;
    public int GetTeamIndex() => type == PenaltyType.None ? -1 : side.TeamIndex;
    public PenaltyDownResult GetPenaltyDownResult() => penaltyResult;
    public PlayerCharacteristics GetPenalizedPlayer() => penalizedPlayer;
    public int GetPlayerSkin() => penalizedPlayer.GetSkin();
    public string? GetPlayerPosition() => penalizedPlayer.GetPosition();
    public int GetPlayerIndex() => penalizedPlayer.GetPlayerIndex();
    public int GetPlayerPortrait() => penalizedPlayer.GetPortrait();
    public int GetPlayerJerseyNumber() => penalizedPlayer.GetJerseyNumber();

    public override string ToString() => $"Penalty Details: {text}\n against the {offenseOrDefense} for {yards} yards. {penaltyResult}";
}
