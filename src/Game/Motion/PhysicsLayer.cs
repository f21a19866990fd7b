namespace ZentrikFootball;

/// <summary>Collision layers.</summary>
public static class PhysicsLayer
{
    /// <summary>Feet, legs and hips: they pick up kicks and loose balls, but catch no pass.</summary>
    public const int Legs = 12;

    /// <summary>Hands, arms, chest and head, with which passes are caught and batted down.</summary>
    public const int Catching = 14;

    /// <summary>What a blocker has to get his hands on.</summary>
    public const int Blocking = 17;

    /// <summary>Where players can't walk through each other, and what they look for when they steer round somebody.</summary>
    public const int PlayerCapsule = 18;
}
