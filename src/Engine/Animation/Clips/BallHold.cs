namespace Engine;

/// <summary>The grip on the ball over a span of a clip. Only pictures and tests read it; the game moves the real ball.</summary>
readonly record struct BallHold(float From, float To, BallGrip Grip);
