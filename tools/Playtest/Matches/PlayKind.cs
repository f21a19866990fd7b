namespace ZentrikFootball.Playtest;

public enum PlayKind { Run, Pass, FieldGoal, ExtraPoint, TwoPoint, Punt, Kickoff }
