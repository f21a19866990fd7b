namespace ZentrikFootball;

/// <summary>How the quarterback leaves the line.</summary>
public enum DropbackType
{
    None, ThreeStep, FiveStep, Shotgun, RolloutLeft, RolloutRight, Kneel, Spike,
}
