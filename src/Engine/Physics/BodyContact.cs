namespace Engine;

/// <summary>A part of one man and something of another.</summary>
/// <param name="Part">Index of the part among those of the man who is told.</param>
/// <param name="Layer">Kind of the other man's collider or part.</param>
public readonly record struct BodyContact(int Part, UprightBody Other, int Layer);
