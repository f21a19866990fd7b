using ZentrikFootball;

namespace Vanta;

/// <summary>A plain gesture detector for any screen. A touch is a swipe when it is still moving as it ends, else a tap.</summary>
public sealed class TouchManager : GestureDetector<TouchManager>
{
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
            SendSwipe(SnapToDirection(touch.Delta));
        else
            SendTap(touch);
    }
}
