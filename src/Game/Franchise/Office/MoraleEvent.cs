namespace ZentrikFootball;

/// <summary>What moves the team's morale at once. The values are percentage points.</summary>
public enum MoraleEvent
{
    MakingPlayoffs = 5,
    MissingPlayoffs = -2,
    WinningChampionship = 7,
    LosingChampionship = -5,
    WinningPromotionGame = 10,
    LosingPromotionGame = -2,
    WinningDemotionGame = 2,
    LosingDemotionGame = -15,
    BuyingFacility = 1,
}
