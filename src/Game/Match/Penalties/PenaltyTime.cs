namespace ZentrikFootball;

public enum PenaltyTime { None, PrePlay, DuringPlay, PostPlay }
