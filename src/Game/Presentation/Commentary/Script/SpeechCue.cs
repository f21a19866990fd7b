namespace ZentrikFootball;

/// <summary>What a trigger knows about its event, for the slots of the line that it draws.</summary>
/// <param name="Spot">A depth on the field.</param>
/// <param name="UserTeam">The cue is about player one's team.</param>
public readonly record struct SpeechCue(PlayerAI? Player = null, int Number = 0, float Spot = 0, bool UserTeam = false);
