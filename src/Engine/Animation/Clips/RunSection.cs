namespace Engine;

/// <summary>A span of a clip whose keys are generated from the gait. It ends as the named foot touches down.</summary>
readonly record struct RunSection(float From, float To, Side Landing);
