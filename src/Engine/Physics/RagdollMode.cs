namespace Engine;

/// <summary>Whether a body falls and gives way by itself. Kinematic and disabled ones only follow the animation.</summary>
public enum RagdollMode { Active, Kinematic, Disabled }
