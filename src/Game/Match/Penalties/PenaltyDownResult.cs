namespace ZentrikFootball;

public enum PenaltyDownResult { Repeat, LossOfDown, FirstDown }
