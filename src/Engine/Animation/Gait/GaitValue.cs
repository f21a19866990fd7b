namespace Engine;

/// <summary>The parameters of a gait; one row each in the gait file. Angles in degrees, lengths in metres.</summary>
enum GaitValue
{
    /// <summary>Speed over the ground at which this column holds, and steps a second at that speed.</summary>
    Speed, Steps,
    /// <summary>
    /// Fraction of the stride that a foot is planted; the longest distance over which a leg bears weight, which shortens
    /// contact at speed; and the fraction of that distance ahead of the hips.
    /// </summary>
    Contact, Reach, Front,
    /// <summary>
    /// Feet from the middle line; height of the pelvis; how far it sinks over a standing foot; how far it shifts to that foot.
    /// </summary>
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
