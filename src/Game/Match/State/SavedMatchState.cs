namespace ZentrikFootball;

/// <summary>A snapshot of the match, from which a down is replayed after a penalty.</summary>
public record struct SavedMatchState(
    float YardLine, float FirstDownLine, float Hash, int Down, int PlayerScore, int CompScore, bool RunClock, bool RunningPAT);
