using System.Collections.Concurrent;
using System.Text;
using static Engine.DeviceEvent;

namespace Engine;

/// <summary>
/// The input state of the current frame. The window posts events at any time and from any thread; they take effect in the next frame.
/// Tests post the same way.
/// </summary>
public sealed class InputDevices
{
    /// <summary>A stick must leave this circle before it counts as use of its device; sticks never rest exactly at 0.</summary>
    const float StickDeadZone = .4f;

    /// <summary>Pixels. A mouse that is nudged while somebody uses another device is not in use.</summary>
    const float NudgeDistance = 6;

    /// <summary>Without a limit, a tool that clicks faster than the frames would still be clicking long after it has stopped.</summary>
    const int MostWaitingPresses = 5;

    const long MouseFinger = 0;

    readonly ConcurrentQueue<DeviceEvent> pendingEvents = new();
    readonly List<Gamepad> gamepads = [];
    readonly List<Gamepad> justDetached = [];
    readonly List<Touch> touches = [];

    /// <summary>What fingers have done and no frame has shown yet. Each of them presses or releases at most once in a frame.</summary>
    readonly Queue<Touch> waitingTouches = new();

    readonly StringBuilder typed = new();

    /// <summary>Where the mouse lay when another device was last used.</summary>
    Vector2 restingPlace;

    internal InputDevices() => Keys.Filter.Follow(() => FindMoment(null));

    /// <summary>Tells what the buttons of a controller do at present, or the keys for null. It must never fail.</summary>
    public Func<Gamepad?, PressMoment> FindMoment { get; set; } = static _ => default;

    public ButtonStates<Key> Keys { get; } = new();
    public Pointer Pointer { get; } = new();
    public IReadOnlyList<Gamepad> Gamepads => gamepads;

    /// <summary>Fingers on the screen; the held left mouse button is one of them.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Text typed in this frame.</summary>
    public string TypedText { get; private set; } = "";

    /// <summary>The device that gave input last.</summary>
    public ActiveDevice Active { get; private set; } = ActiveDevice.Pointer;

    /// <summary>A finger gave input after mouse and keyboard did, whatever controllers do.</summary>
    public bool IsTouchInUse { get; private set; }

    /// <summary>The controller that gave input last, if any did.</summary>
    public Gamepad? LastGamepad { get; private set; }

    public bool AnythingWasPressed { get; private set; }

    public event Action<Gamepad>? Detached;

    /// <summary>A text field is being edited: the window enables text input, and letter keys are not commands.</summary>
    public bool WantsText { get; set; }

    /// <summary>Somebody reads <see cref="Acceleration"/>: the window opens the sensor.</summary>
    public bool WantsAcceleration { get; set; }

    /// <summary>
    /// Of the whole device, in m/s²: x to its right, y to its upper edge, z into the screen. At rest it points away from the earth.
    /// 0 without a sensor.
    /// </summary>
    public Vector3 Acceleration { get; set; }

    public void PostKey(Key key, bool isDown) => Post(new(isDown ? Kind.KeyDown : Kind.KeyUp, (int)key));

    /// <summary>The system's own repetition of a held key.</summary>
    public void PostKeyRepeat(Key key) => Post(new(Kind.KeyRepeat, (int)key));

    public void PostText(string text) => Post(new(Kind.Text, Text: text));

    public void PostPointer(Vector2 position) => Post(new(Kind.PointerMove, Value: position));

    public void PostPointer(PointerButton button, bool isDown) => Post(new(isDown ? Kind.PointerDown : Kind.PointerUp, (int)button));

    /// <summary>A plain wheel, which turns by whole notches.</summary>
    public void PostWheel(int notches) => PostWheel(notches, notches, isFlipped: false);

    /// <param name="lines">A fine wheel or a touchpad gives fractions.</param>
    /// <param name="notches">Whole notches that these fractions have completed.</param>
    /// <param name="isFlipped">Natural scrolling: both count against the direction in which the finger turned the wheel.</param>
    public void PostWheel(float lines, int notches, bool isFlipped) =>
        Post(new(Kind.Wheel, notches, new(isFlipped ? -notches : notches, lines)));

    public void PostTouch(long finger, TouchPhase phase, Vector2 position) =>
        Post(new(Kind.Finger, (int)phase, position, finger + MouseFinger + 1));

    /// <summary>Plugs in a controller; a test makes its own.</summary>
    public void PostAttached(Gamepad gamepad) => Post(new(Kind.GamepadAttached, Gamepad: gamepad));

    public void PostDetached(Gamepad gamepad) => Post(new(Kind.GamepadDetached, Gamepad: gamepad));

    public void PostButton(Gamepad gamepad, GamepadButton button, bool isDown) =>
        Post(new(isDown ? Kind.GamepadDown : Kind.GamepadUp, (int)button, Gamepad: gamepad));

    public void PostAxis(Gamepad gamepad, GamepadAxis axis, float value) =>
        Post(new(Kind.GamepadAxis, (int)axis, new(value, 0), Gamepad: gamepad));

    /// <summary>The window lost focus: key-up events for whatever is held now would never arrive.</summary>
    public void PostLostFocus() => Post(new(Kind.LostFocus));

    internal void Advance()
    {
        Keys.BeginFrame();
        Pointer.Buttons.BeginFrame();
        Pointer.Wheel = Pointer.WheelNotches = Pointer.RawWheelNotches = 0;
        foreach (var gamepad in gamepads)
            gamepad.Buttons.BeginFrame();
        foreach (var gamepad in justDetached)
            gamepad.Buttons.BeginFrame();
        justDetached.Clear();
        AdvanceTouches();
        TypedText = "";
        AnythingWasPressed = false;
        if (pendingEvents.IsEmpty)
            return;
        while (pendingEvents.TryDequeue(out var deviceEvent))
            Apply(deviceEvent);
        if (typed.Length == 0)
            return;
        TypedText = typed.ToString();
        typed.Clear();
    }

    void Post(DeviceEvent deviceEvent) => pendingEvents.Enqueue(deviceEvent);

    void Apply(DeviceEvent deviceEvent)
    {
        switch (deviceEvent.Type)
        {
            case Kind.KeyDown or Kind.KeyUp:
                Keys.Set((Key)deviceEvent.Code, deviceEvent.Type == Kind.KeyDown);
                MarkActive(ActiveDevice.Keyboard, deviceEvent.Type == Kind.KeyDown);
                break;
            case Kind.KeyRepeat:
                Keys.Repeat((Key)deviceEvent.Code);
                break;
            case Kind.Text:
                typed.Append(deviceEvent.Text);
                break;
            case Kind.PointerMove:
                if (deviceEvent.Value == Pointer.Position)
                    break;
                Pointer.Position = deviceEvent.Value;
                SetTouch(MouseFinger, TouchPhase.Moved, Pointer.Position);
                if (Active == ActiveDevice.Pointer || Vector2.Distance(Pointer.Position, restingPlace) > NudgeDistance)
                    MarkActive(ActiveDevice.Pointer, false);
                break;
            case Kind.PointerDown or Kind.PointerUp:
                Pointer.Buttons.Set((PointerButton)deviceEvent.Code, deviceEvent.Type == Kind.PointerDown);
                if ((PointerButton)deviceEvent.Code == PointerButton.Left)
                    SetTouch(MouseFinger, deviceEvent.Type == Kind.PointerDown ? TouchPhase.Began : TouchPhase.Ended, Pointer.Position);
                MarkActive(ActiveDevice.Pointer, deviceEvent.Type == Kind.PointerDown);
                break;
            case Kind.Wheel:
                Pointer.Wheel += deviceEvent.Value.Y;
                Pointer.WheelNotches += deviceEvent.Code;
                Pointer.RawWheelNotches += (int)deviceEvent.Value.X;
                MarkActive(ActiveDevice.Pointer, false);
                break;
            case Kind.Finger:
                SetTouch(deviceEvent.Finger, (TouchPhase)deviceEvent.Code, deviceEvent.Value);
                if (touches.Count > 0 && touches[0].Finger == deviceEvent.Finger)
                    Pointer.Position = deviceEvent.Value;
                MarkActive(ActiveDevice.Touch, (TouchPhase)deviceEvent.Code == TouchPhase.Began);
                break;
            case Kind.LostFocus:
                Keys.ReleaseAll();
                Pointer.Buttons.ReleaseAll();
                foreach (var gamepad in gamepads)
                    gamepad.ReleaseAll();
                waitingTouches.Clear();
                for (var i = 0; i < touches.Count; i++)
                    touches[i] = touches[i] with { Phase = TouchPhase.Canceled };
                break;
            default:
                ApplyGamepad(deviceEvent, deviceEvent.Gamepad!);
                break;
        }
    }

    void ApplyGamepad(DeviceEvent deviceEvent, Gamepad gamepad)
    {
        if (deviceEvent.Type == Kind.GamepadAttached)
        {
            if (gamepads.Contains(gamepad))
                return;
            gamepads.Add(gamepad);
            gamepad.IsAttached = true;
            gamepad.Buttons.Filter.Follow(() => FindMoment(gamepad));
            return;
        }
        if (!gamepads.Contains(gamepad))
            return; // a last word from a controller that is already gone
        switch (deviceEvent.Type)
        {
            case Kind.GamepadDetached:
                gamepad.ReleaseAll();
                gamepad.IsAttached = gamepad.IsInUse = false;
                gamepads.Remove(gamepad);
                justDetached.Add(gamepad);
                Detached.Raise(gamepad, gamepad.Name, "plug");
                break;
            case Kind.GamepadDown or Kind.GamepadUp:
                gamepad.Buttons.Set((GamepadButton)deviceEvent.Code, deviceEvent.Type == Kind.GamepadDown);
                MarkActive(gamepad, deviceEvent.Type == Kind.GamepadDown);
                break;
            case Kind.GamepadAxis:
                gamepad.SetAxis((GamepadAxis)deviceEvent.Code, deviceEvent.Value.X);
                if (MathF.Abs(deviceEvent.Value.X) > StickDeadZone)
                    MarkActive(gamepad, false);
                break;
        }
    }

    void MarkActive(Gamepad gamepad, bool wasPressed)
    {
        LastGamepad = gamepad;
        gamepad.IsInUse = true;
        MarkActive(ActiveDevice.Gamepad, wasPressed);
    }

    void MarkActive(ActiveDevice device, bool wasPressed)
    {
        if (device != ActiveDevice.Pointer)
            restingPlace = Pointer.Position;
        if (device != ActiveDevice.Gamepad)
        {
            IsTouchInUse = device == ActiveDevice.Touch;
            gamepads.ForEach(static gamepad => gamepad.IsInUse = false);
        }
        Active = device;
        AnythingWasPressed |= wasPressed;
    }

    /// <summary>Removes the touches that ended last frame, marks the others as stationary, and shows what has waited.</summary>
    void AdvanceTouches()
    {
        touches.RemoveAll(static touch => touch.Phase is TouchPhase.Ended or TouchPhase.Canceled);
        for (var i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = default };
        ShowTouches();
    }

    void SetTouch(long finger, TouchPhase phase, Vector2 position)
    {
        if (phase != TouchPhase.Began || waitingTouches.Count(static touch => touch.Phase == TouchPhase.Began) < MostWaitingPresses)
            waitingTouches.Enqueue(new(finger, phase, position, default));
        ShowTouches();
    }

    void ShowTouches()
    {
        while (waitingTouches.TryPeek(out var next) && TryShow(next))
            waitingTouches.Dequeue();
    }

    /// <summary>A press and a release count where they were given, however the hand moves on within the same frame.</summary>
    /// <returns>False when it has to wait for the next one.</returns>
    bool TryShow(Touch next)
    {
        var index = touches.Count - 1;
        while (index >= 0 && touches[index].Finger != next.Finger)
            index--;
        if (index < 0)
        {
            if (next.Phase != TouchPhase.Began)
                return true; // nothing is held
            // Widgets follow one finger, and would miss another's press in the frame in which that one lifts.
            if (touches.Exists(static touch => touch.Phase is TouchPhase.Ended or TouchPhase.Canceled))
                return false;
            touches.Add(next);
            return true;
        }
        var touch = touches[index];
        if (touch.Phase is not (TouchPhase.Moved or TouchPhase.Stationary))
            return false;
        touches[index] = next with { Delta = touch.Delta + next.Position - touch.Position };
        return true;
    }
}
