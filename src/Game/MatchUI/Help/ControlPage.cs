namespace ZentrikFootball;

/// <summary>The pages of <see cref="ControlSheet"/>, in their order.</summary>
public enum ControlPage { OffenseBeforeSnap, ButtonPassing, AimedPassing, Running, DefenseBeforeSnap, Defense, Kicking }
