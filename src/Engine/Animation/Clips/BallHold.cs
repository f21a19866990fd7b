namespace Engine;

/// <summary>Who carries the ball from one moment to another. Rules move the real ball; pictures and checks read this.</summary>
readonly record struct BallHold(float From, float To, BallGrip Grip);
