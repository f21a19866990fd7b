namespace Engine;

/// <summary>Velocity that game code adds while the clip plays, in metres a second. Planted feet compensate for it.</summary>
readonly record struct CodePush(float From, float To, float Right, float Ahead);
