namespace Engine;

/// <summary>A contact between a bone collider of one body and a collider of another.</summary>
/// <param name="Part">Index of the bone collider on the body that raises the event.</param>
/// <param name="Layer">Collision layer of the other collider.</param>
public readonly record struct BodyContact(int Part, UprightBody Other, int Layer);
