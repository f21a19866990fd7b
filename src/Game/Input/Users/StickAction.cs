namespace ControllerSupport;

/// <summary>A two-dimensional action made of four directions.</summary>
public sealed class StickAction(UserAction left, UserAction right, UserAction down, UserAction up)
{
    /// <summary>A worn stick rests this far from the middle.</summary>
    const float DeadZone = .25f;

    /// <summary>No longer than 1; right and up are positive.</summary>
    public Vector2 Value
    {
        get
        {
            var value = new Vector2(right.Value - left.Value, up.Value - down.Value);
            var length = value.Length();
            return length < DeadZone ? Vector2.Zero : length > 1 ? value / length : value;
        }
    }
}
