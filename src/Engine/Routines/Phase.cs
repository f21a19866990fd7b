namespace Engine;

/// <summary>The part of a frame in which a routine resumes.</summary>
public enum Phase { Frame, LateFrame, PhysicsStep }
