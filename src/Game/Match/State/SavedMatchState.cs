namespace ZentrikFootball;

/// <summary>A snapshot of the match, from which a down is replayed after a penalty.</summary>
public record struct SavedMatchState(
    float YardLine, float FirstDownLine, float Hash, int Down, int TeamOnOffense, int TeamOnDefense, int QuarterLength,
    int PlayerScore, int CompScore, bool DoKickoff, bool RunClock, bool RunningPAT);
