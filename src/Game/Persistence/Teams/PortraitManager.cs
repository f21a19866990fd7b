namespace ZentrikFootball;

/// <summary>Portraits of players and coaches.</summary>
public sealed class PortraitManager : Component
{
    public const int NUMBER_OF_PLAYER_PORTRAITS_PER_SKIN_TYPE = 99;
    public const int NUMBER_OF_COACH_PORTRAITS_PER_SKIN_TYPE = 65;
}
