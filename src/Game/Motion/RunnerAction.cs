namespace ZentrikFootball;

/// <summary>Values of the animator's "RunnerAction": short moves of a ball carrier (1 to 4) or a defender (5 to 10).</summary>
public enum RunnerAction { None, CutLeft, CutRight, Spin, Dive, SwimLeft, RipLeft, RipRight, SwimRight, Jump, TurnOut }
