namespace ZentrikFootball;

/// <summary>How far the season of the player's club has come.</summary>
public enum SeasonState
{
    RegularSeason, InPlayoffs, DidNotMakePlayoffs, LostInPlayoffs, LostInChampionship, WonInChampionShip,
}
