namespace Engine;

/// <summary>The numbers that make a way of moving; one row each in the gait file. Angles in degrees, lengths in metres.</summary>
enum GaitValue
{
    /// <summary>Speed over the ground at which this column holds, and steps a second at that speed.</summary>
    Speed, Steps,
    /// <summary>
    /// Share of the stride that a foot stands; the longest way over which a leg can bear weight, so fast men stand
    /// for a shorter time; and how much of that way lies ahead of the hips.
    /// </summary>
    Contact, Reach, Front,
    /// <summary>Feet from the middle line; height of the pelvis; how far it sinks over a standing foot; how far it shifts to that foot.</summary>
    Width, Height, Bob, Sway,
    HipPitch, ChestPitch,
    /// <summary>Turning of hips and, against them, of the chest; dropping of the hip on the free side.</summary>
    HipYaw, ChestYaw, HipDrop,
    /// <summary>Heel above toes as the foot lands (below 0: heel first) and as it leaves.</summary>
    Strike, PushOff,
    /// <summary>The free leg: thigh ahead of plumb and bend of the knee at four moments between leaving and landing.</summary>
    Thigh1, Thigh2, Thigh3, Thigh4, Knee1, Knee2, Knee3, Knee4,
    ArmFront, ArmBack, ElbowFront, ElbowBack, ArmSpread, ArmTurn,
}
