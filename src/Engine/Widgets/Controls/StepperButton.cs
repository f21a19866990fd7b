namespace Engine;

/// <summary>A row with a value. While it has the focus, left and right step the value and don't move the focus.</summary>
public sealed class StepperButton : Button
{
    /// <summary>Gets -1 for left and 1 for right.</summary>
    public Action<int>? Step { get; set; }

    internal override bool OnNavigate(Direction direction)
    {
        if (direction is not (Direction.Left or Direction.Right))
            return false;
        Raise(() => Step?.Invoke(direction == Direction.Left ? -1 : 1), "step");
        return true;
    }
}
