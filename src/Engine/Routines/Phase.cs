namespace Engine;

/// <summary>The part of a frame in which a routine goes on.</summary>
public enum Phase { Frame, LateFrame, PhysicsStep }
