namespace ZentrikFootball;

/// <summary>Formation slots with a fixed role.</summary>
public static class Slot
{
    public const int Count = 11;
    public const int Center = 2;

    /// <summary>Also the holder on a field goal.</summary>
    public const int Quarterback = 5;

    /// <summary>Backs and receivers fill the slots from here on.</summary>
    public const int FirstEligible = 6;
    public const int Kicker = 6;
    public const int Returner = 9;
}
