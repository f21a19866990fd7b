namespace ZentrikFootball;

/// <summary>How far the season of the user's club has come.</summary>
public enum SeasonState
{
    RegularSeason, InPlayoffs, DidNotMakePlayoffs, LostInPlayoffs, LostInChampionship, WonInChampionShip,
}
