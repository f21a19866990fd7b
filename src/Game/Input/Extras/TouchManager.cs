using ZentrikFootball;

namespace Vanta;

/// <summary>A plain gesture detector for any screen. A touch is a swipe when it is still moving as it ends, else a tap.</summary>
public sealed class TouchManager : GestureDetector<TouchManager>
{
    const string Category = "Touch Manager Methods";

    public EdgeInsets touchEdgeInsets = new(0, 0);
    public bool touchEnabled;

    /// <summary>Pixels in the touch's last frame.</summary>
    public float swipeSensitivity = .1f;

    protected override bool IsEnabled => touchEnabled;

    public void EnableTouches() => touchEnabled = true;

    public void DisableTouches() => touchEnabled = false;

    public void ToggleEnableTouches() => touchEnabled = !touchEnabled;

    protected override bool Accepts(Touch touch, int index) => touchEdgeInsets.Contains(touch.Position / SceneObject.World.Display.Size);

    protected override void TouchEnded(Touch touch)
    {
        if (touch.Delta.Length() >= swipeSensitivity && CanDoSwipeAction())
            SwipeAction(SnapToDirection(touch.Delta));
        else
            SendTap(touch);
    }

    protected override void LogTouch(Touch touch)
    {
        if (touch.Phase is TouchPhase.Began or TouchPhase.Ended or TouchPhase.Canceled)
            DebugManager.Info(Category, $"{nameof(TouchManager)} at Touch{touch.Phase} ID : {touch.Finger}");
    }

    void SwipeAction(SwipeDirection direction)
    {
        DebugManager.Trace(Category, this, $"{direction}");
        SendSwipe(direction);
    }
}
