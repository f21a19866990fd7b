namespace Engine;

/// <summary>A stretch in which the stride engine writes the keys. It ends as the named foot touches down.</summary>
readonly record struct RunSection(float From, float To, Side Landing);
