namespace ZentrikFootball.Tests;

sealed class TouchInput(World world) : HintedInput(world)
{
    const long Thumb = 1, Finger = 2;

    /// <summary>Pixels; past it a movement is a swipe.</summary>
    const float SwipeLength = 100;

    Vector2 place;
    bool isSteering;

    public override string HintOf(ControlSheet.Entry entry) => entry.Touch;

    public override string HintOf(int receiver, Player user) => $"throw to {receiver + 1}";

    public override void Hold(string hint, bool isDown = true)
    {
        if (!isDown)
        {
            Post(Finger, TouchPhase.Ended, place);
            return;
        }
        place = hint == "Tap" || hint.StartsWith("Swipe") ? World.Display.Size * new Vector2(.5f, .6f) : Find(hint);
        Post(Finger, TouchPhase.Began, place);
        Vector2? swipe = hint switch
        {
            "Swipe left" => -Vector2.UnitX,
            "Swipe right" => Vector2.UnitX,
            "Swipe up" => Vector2.UnitY,
            "Swipe down" => -Vector2.UnitY,
            _ => null,
        };
        if (swipe is { } way)
            Post(Finger, TouchPhase.Moved, place += way * SwipeLength);
    }

    public override void Steer(Vector2 direction)
    {
        if (!isSteering && direction == Vector2.Zero)
            return; // a thumb that lifts off nothing would press what lies there
        var center = MiddleOf(MobileControllerManager.instance.onScreenJoystick!);
        if (!isSteering)
            Post(Thumb, TouchPhase.Began, center);
        isSteering = direction != Vector2.Zero;
        Post(Thumb, isSteering ? TouchPhase.Moved : TouchPhase.Ended, center + direction * SwipeLength);
    }

    /// <summary>The finger aims and throws in one.</summary>
    public override void Aim(Vector3 spot)
    {
        place = ToPixel(spot);
        Post(Finger, TouchPhase.Began, place);
        Hold("", isDown: false);
    }

    Vector2 Find(string caption)
    {
        var held = World.Scenes.FindAll<OnScreenControl>().FirstOrDefault(control => control.Caption == caption);
        return held ? MiddleOf(held) : new ScreenReader(World).ReadTexts().Find(text => text.Text == caption)?.Position
            ?? throw new InvalidOperationException($"The screen has no \"{caption}\".");
    }

    Vector2 MiddleOf(OnScreenControl control)
    {
        var window = World.Display.Size;
        return window / 2 + control.Transform.Position.AsVector2() * control.SceneObject.InParents<ScreenLayer>()!.ScaleIn(window);
    }

    void Post(long finger, TouchPhase phase, Vector2 position)
    {
        Devices.PostTouch(finger, phase, position);
        World.Step();
    }
}
