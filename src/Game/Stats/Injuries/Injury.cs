namespace ZentrikFootball;

/// <summary>Why a player can't play, and for how long.</summary>
/// <param name="startingPosition">The <see cref="StartingPosition"/> that waits for him.</param>
public sealed class Injury(
    InjuryType injuryType, string? injuryCategory, int startingPosition, string? recoveryTimeframe, int weeksToRecover, int playsToRecover)
{
    public InjuryType injuryType = injuryType;
    public string? recoveryTimeframe = recoveryTimeframe;
    public int weeksToRecover = weeksToRecover;
    public int playsToRecover = playsToRecover;
    public string? injuryCategory = injuryCategory;
    public int weeksRemaining = weeksToRecover;
    public int playsRemaining = playsToRecover;
    public int startingPosition = startingPosition;

    /// <summary>To be filled from a saved game.</summary>
    internal Injury() : this(default, null, 0, null, 0, 0)
    {
    }

    /// <summary>Between two weeks, 0 to 1. The week in which he was hurt counts down too, but heals nothing.</summary>
    public float Healed => Math.Max(0, 1 - weeksRemaining / Math.Max(1f, weeksToRecover - 1));

    public Injury Copy() => (Injury)MemberwiseClone();
}
