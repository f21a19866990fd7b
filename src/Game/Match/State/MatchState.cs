namespace ZentrikFootball;

public enum MatchState { Beginning, HalfTime, UserOnOffense, UserOnDefense }
