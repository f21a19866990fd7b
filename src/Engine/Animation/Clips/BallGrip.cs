namespace Engine;

/// <summary>Tucked: under the right arm of a runner, one end in the hand, the other in the elbow.</summary>
public enum BallGrip { Left, Right, Both, Tucked }
