namespace Engine;

/// <summary>
/// What a routine yields to be resumed later. Yielding null waits for the next turn of its phase, yielding a <see cref="Phase"/>
/// resumes in that one, yielding another enumerator runs it first. Waits keep no state of their own, so one object can be yielded any
/// number of times.
/// </summary>
public sealed class Wait
{
    internal enum Kind { GameTime, RealTime, Frames, Condition }

    internal Kind Of { get; }
    internal float Amount { get; }
    internal Func<bool>? Condition { get; }

    Wait(Kind kind, float amount, Func<bool>? condition = null)
    {
        Of = kind;
        Amount = amount;
        Condition = condition;
    }

    /// <summary>Seconds of game time; they stand still while the time scale is 0.</summary>
    public static Wait Seconds(float seconds) => new(Kind.GameTime, seconds);

    /// <summary>Seconds of the world's unscaled clock.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.RealTime, seconds);

    public static Wait Frames(int frames) => new(Kind.Frames, frames);

    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);
}
