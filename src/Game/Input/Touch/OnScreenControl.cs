using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// A round stick or hold button for a touch screen. It follows its own finger, so several can be held at once. That finger counts nowhere
/// else.
/// </summary>
public sealed class OnScreenControl : Widget
{
    /// <summary>
    /// Radii from its middle within which a finger takes it: thumbs come down without a look, and miss by a little. A thumb that steered
    /// until a pause may have gone farther.
    /// </summary>
    const float Reach = 4 / 3f, FormerReach = 3;

    static readonly WorldSlot<List<OnScreenControl>> shown = new();

    long? finger, formerFinger;
    Vector2 direction;

    /// <summary>Empty for a stick.</summary>
    public string Caption { get; set; } = "";

    public bool IsHeld => finger is not null;

    /// <summary>From the centre to the finger; at most of length 1.</summary>
    public Vector2 Direction => direction;

    static List<OnScreenControl> Shown => shown.Value ??= [];

    public bool Contains(Vector2 pixel) => GetOffset(pixel).Length() <= Reach;

    public static bool IsAnyAt(Vector2 pixel)
    {
        foreach (var control in Shown)
            if (control.Contains(pixel))
                return true;
        return false;
    }

    public static bool IsHolding(long finger)
    {
        foreach (var control in Shown)
            if (control.finger == finger)
                return true;
        return false;
    }

    protected override void OnCreated() => BlocksPointer = true;

    /// <summary>A thumb often lies there before the control appears.</summary>
    protected override void OnEnabled()
    {
        Shown.Add(this);
        foreach (var touch in SceneObject.World.Devices.Touches)
            if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Canceled)
                && GetOffset(touch.Position).Length() <= (touch.Finger == formerFinger ? FormerReach : Reach))
                finger = touch.Finger;
    }

    protected override void OnDisabled()
    {
        Shown.Remove(this);
        formerFinger = finger;
        Release();
    }

    protected override void OnFrame()
    {
        foreach (var touch in SceneObject.World.Devices.Touches)
        {
            if (finger is null && touch.Phase == TouchPhase.Began && Contains(touch.Position))
                finger = touch.Finger;
            if (touch.Finger != finger || touch.Phase is TouchPhase.Ended or TouchPhase.Canceled)
                continue;
            var offset = GetOffset(touch.Position);
            direction = offset / Math.Max(1, offset.Length());
            Redraw();
            return;
        }
        Release();
    }

    protected override bool Covers(SKRect area, Vector2 position) =>
        Vector2.Distance(position, new(area.MidX, area.MidY)) <= Reach * area.Width / 2;

    protected override void Paint(Painter painter, SKRect area)
    {
        var radius = area.Width / 2;
        painter.Oval(area, (IsHeld && Caption.Length > 0 ? Palette.BrightBlue : Palette.DarkBlue).WithAlpha(.55f));
        painter.Ring(area, 1, Color.White.WithAlpha(.7f), 3);
        if (Caption.Length > 0)
            painter.Text(Caption, area.MidX, area.MidY, TextStyle.Button, Color.White, Align.Center);
        else
            painter.Disc(area.MidX + direction.X * radius * .6f, area.MidY - direction.Y * radius * .6f, radius * .38f, Color.White);
    }

    Vector2 GetOffset(Vector2 pixel)
    {
        var local = Box.ToLocal(new(SceneObject.InParents<ScreenLayer>()!.ToLayout(pixel), 0));
        return new Vector2(local.X, local.Y) / (Box.Width / 2);
    }

    void Release()
    {
        if (IsHeld)
            Redraw();
        finger = null;
        direction = Vector2.Zero;
    }
}
