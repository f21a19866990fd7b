namespace ZentrikFootball;

/// <summary>Follows one finger at a time and turns it into taps and swipes on the event bus.</summary>
public abstract class GestureDetector<T> : SingletonBehaviour<T> where T : GestureDetector<T>
{
    public bool oneSwipePerTouch = true;

    long currentTouchID;
    bool swipeMessageSent;
    TouchPhase? currentTouchPhase;

    /// <summary>A tap or swipe is under way.</summary>
    public bool HasCurrentTouch { get; private set; }

    /// <summary>Where the tracked touch began.</summary>
    protected Vector2 beganPosition { get; private set; }

    protected abstract bool IsEnabled { get; }

    /// <summary>Turns a vector to the nearest multiple of an angle, counted from straight up. Exact diagonals go up or down.</summary>
    /// <param name="snapAngle">Degrees.</param>
    public static Vector2 SnapTo(Vector2 vector, float snapAngle = 90)
    {
        var fromUp = double.RadiansToDegrees(Math.Atan2(Math.Abs(vector.X), vector.Y));
        var (sine, cosine) = Math.SinCos(double.DegreesToRadians(Math.Round(fromUp / snapAngle) * snapAngle));
        return new Vector2((float)sine * (vector.X < 0 ? -1 : 1), (float)cosine) * vector.Length();
    }

    /// <summary>The nearest of the four directions.</summary>
    public static SwipeDirection SnapToDirection(Vector2 vector)
    {
        if (vector == Vector2.Zero)
            return SwipeDirection.None;
        var snapped = SnapTo(vector);
        if (Math.Abs(snapped.Y) > Math.Abs(snapped.X))
            return snapped.Y > 0 ? SwipeDirection.Up : SwipeDirection.Down;
        return snapped.X > 0 ? SwipeDirection.Right : SwipeDirection.Left;
    }

    public bool TapDown() => HasCurrentTouch && currentTouchPhase == TouchPhase.Began;

    /// <summary>The tracked touch ended in this frame, as a tap or as a swipe.</summary>
    public bool TapUp() => currentTouchPhase == TouchPhase.Ended;

    public Vector2 TapTouchPosition() => HasCurrentTouch ? beganPosition : Vector2.Zero;

    public bool CanDoSwipeAction() => !oneSwipePerTouch || !swipeMessageSent;

    protected override void OnInstanceInit() => SceneObject.KeepAcrossScenes();

    protected override void OnFrame()
    {
        var touches = SceneObject.World.Devices.Touches;
        if (!HasCurrentTouch)
            currentTouchPhase = null;
        if (!IsEnabled)
            HasCurrentTouch = false;
        else if (HasCurrentTouch)
            Follow(touches);
        else
            LookForNewTouch(touches);
    }

    /// <param name="index">The touch's place among the fingers that are free.</param>
    protected abstract bool Accepts(Touch touch, int index);

    /// <summary>Something else follows this finger.</summary>
    protected virtual bool IsTaken(long finger) => false;

    protected virtual void TouchBegan(Touch touch) => NotificationCenter<Vector2>.Broadcast(NotificationIDs.inputDown, touch.Position);

    protected virtual void TouchMoved(Touch touch) { }

    protected abstract void TouchEnded(Touch touch);

    /// <summary>For debugging: the tracked touch, once in every frame.</summary>
    protected virtual void LogTouch(Touch touch) { }

    protected static void SendTap(Touch touch) => NotificationCenter<Vector2>.Broadcast(NotificationIDs.inputUp, touch.Position);

    protected void SendSwipe(SwipeDirection direction)
    {
        swipeMessageSent = true;
        if (direction != SwipeDirection.None)
            NotificationCenter.Broadcast($"Swipe{direction}");
    }

    void LookForNewTouch(IReadOnlyList<Touch> touches)
    {
        var free = 0;
        for (var i = 0; i < touches.Count && free < 2 && !HasCurrentTouch; i++)
        {
            if (IsTaken(touches[i].Finger))
                continue;
            var index = free++;
            if (touches[i].Phase != TouchPhase.Began || !Accepts(touches[i], index))
                continue;
            HasCurrentTouch = true;
            swipeMessageSent = false;
            currentTouchID = touches[i].Finger;
            currentTouchPhase = TouchPhase.Began;
            beganPosition = touches[i].Position;
            LogTouch(touches[i]);
            TouchBegan(touches[i]);
        }
    }

    Touch FindCurrent(IReadOnlyList<Touch> touches)
    {
        for (var i = 0; i < touches.Count; i++)
            if (touches[i].Finger == currentTouchID && !IsTaken(currentTouchID))
                return touches[i];
        return new(currentTouchID, TouchPhase.Canceled, default, default);
    }

    void Follow(IReadOnlyList<Touch> touches)
    {
        var touch = FindCurrent(touches);
        LogTouch(touch);
        currentTouchPhase = touch.Phase;
        HasCurrentTouch = touch.Phase is not (TouchPhase.Ended or TouchPhase.Canceled);
        if (touch.Phase == TouchPhase.Moved)
            TouchMoved(touch);
        else if (touch.Phase == TouchPhase.Ended)
            TouchEnded(touch);
    }
}
