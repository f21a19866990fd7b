namespace Engine;

public enum TouchPhase
{
    Began, Moved, Stationary, Ended,

    /// <summary>Interrupted, such as by a loss of focus. It never counts as a click.</summary>
    Canceled,
}
