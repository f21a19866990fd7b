namespace ZentrikFootball;

public enum BallSound { HitGround, Kicked, Caught }
