namespace ZentrikFootball;

/// <summary>The pages of <see cref="ControlSheet"/>, in their order.</summary>
public enum ControlPage { PlayCalling, OffenseBeforeSnap, ButtonPassing, AimedPassing, Running, DefenseBeforeSnap, Defense, Kicking }
