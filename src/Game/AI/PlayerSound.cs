namespace ZentrikFootball;

public enum PlayerSound { BigTackle, Tackle, Blocking, RunningWithBall, SmallTackle }
