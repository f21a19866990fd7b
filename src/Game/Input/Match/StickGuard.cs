namespace ZentrikFootball;

/// <summary>
/// Keeps a stick that was already held, such as a runner's, from working what has just opened. It has to be let go first.
/// </summary>
public sealed class StickGuard
{
    long lastAskedFrame;
    bool isStale;

    /// <summary>To be asked once in every frame in which the stick would count.</summary>
    public bool Allows(bool isPushed)
    {
        var frame = World.Current.Clock.Frame;
        isStale = isPushed && (isStale || frame > lastAskedFrame + 1);
        lastAskedFrame = frame;
        return !isStale;
    }

    /// <summary>The stick as a choice of four directions: nobody pushes it quite straight.</summary>
    public Vector2 Read(Vector2 stick) => Allows(stick != Vector2.Zero) ? stick.AlongLongerAxis() : default;
}
