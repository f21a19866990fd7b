namespace Engine;

/// <summary>Only an active ragdoll falls or yields; the others follow the animation.</summary>
public enum RagdollMode { Active, Kinematic, Disabled }
