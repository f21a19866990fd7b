namespace Engine;

/// <summary>Travel that the rules of the game add while the clip plays, in metres a second. Feet have to allow for it.</summary>
readonly record struct CodePush(float From, float To, float Right, float Ahead);
