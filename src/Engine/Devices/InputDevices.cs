using System.Collections.Concurrent;
using System.Text;
using static Engine.DeviceEvent;

namespace Engine;

/// <summary>
/// What the player's devices say in this frame. The window posts what happens, at any time and from any thread; it counts from
/// the next frame on. Tests post the same way.
/// </summary>
public sealed class InputDevices
{
    /// <summary>A stick must leave this circle before it counts as use of its device; sticks never rest exactly at 0.</summary>
    const float StickInUse = .4f;

    const long MouseFinger = 0;

    readonly ConcurrentQueue<DeviceEvent> waiting = new();
    readonly List<Gamepad> gamepads = [];
    readonly List<Gamepad> pulledOut = [];
    readonly List<Touch> touches = [];
    readonly List<long> tapped = [];
    readonly StringBuilder typed = new();

    internal InputDevices() { }

    public ButtonRow<Key> Keys { get; } = new();
    public Pointer Pointer { get; } = new();
    public IReadOnlyList<Gamepad> Gamepads => gamepads;

    /// <summary>Fingers on the screen; the held left mouse button is one of them.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Text typed in this frame.</summary>
    public string TypedText { get; private set; } = "";

    /// <summary>The device that gave input last.</summary>
    public ActiveDevice Active { get; private set; } = ActiveDevice.Pointer;

    /// <summary>The controller that gave input last, if any did.</summary>
    public Gamepad? LastGamepad { get; private set; }

    public bool AnythingWasPressed { get; private set; }

    public event Action<Gamepad>? Attached;
    public event Action<Gamepad>? Detached;

    /// <summary>Somebody types in a field: the window brings up what the system has for it, and letters are no commands.</summary>
    public bool WantsText { get; set; }

    public void PostKey(Key key, bool isDown) => Post(new(isDown ? Kind.KeyDown : Kind.KeyUp, (int)key));

    /// <summary>The system's own repetition of a held key.</summary>
    public void PostKeyRepeat(Key key) => Post(new(Kind.KeyRepeat, (int)key));

    public void PostText(string text) => Post(new(Kind.Text, Text: text));

    public void PostPointer(Vector2 position) => Post(new(Kind.PointerMove, Place: position));

    public void PostPointer(PointerButton button, bool isDown) => Post(new(isDown ? Kind.PointerDown : Kind.PointerUp, (int)button));

    public void PostWheel(float lines) => Post(new(Kind.Wheel, Place: new(0, lines)));

    public void PostFinger(long finger, TouchPhase phase, Vector2 position) =>
        Post(new(Kind.Finger, (int)phase, position, finger + MouseFinger + 1));

    /// <summary>Plugs in a controller; a test makes its own.</summary>
    public void PostAttached(Gamepad gamepad) => Post(new(Kind.GamepadIn, Gamepad: gamepad));

    public void PostDetached(Gamepad gamepad) => Post(new(Kind.GamepadOut, Gamepad: gamepad));

    public void PostButton(Gamepad gamepad, GamepadButton button, bool isDown) =>
        Post(new(isDown ? Kind.GamepadDown : Kind.GamepadUp, (int)button, Gamepad: gamepad));

    public void PostAxis(Gamepad gamepad, GamepadAxis axis, float value) =>
        Post(new(Kind.GamepadAxis, (int)axis, new(value, 0), Gamepad: gamepad));

    /// <summary>The window is no longer in front: whatever is held now would never be seen to go up.</summary>
    public void PostLostFocus() => Post(new(Kind.LostFocus));

    internal void Advance()
    {
        Keys.Forget();
        Pointer.Buttons.Forget();
        (Pointer.Delta, Pointer.Wheel) = (default, 0);
        foreach (var gamepad in gamepads)
            gamepad.Buttons.Forget();
        foreach (var gamepad in pulledOut)
            gamepad.Buttons.Forget();
        pulledOut.Clear();
        SettleTouches();
        TypedText = "";
        AnythingWasPressed = false;
        if (waiting.IsEmpty)
            return;
        while (waiting.TryDequeue(out var happened))
            Take(happened);
        if (typed.Length == 0)
            return;
        TypedText = typed.ToString();
        typed.Clear();
    }

    void Post(DeviceEvent happened) => waiting.Enqueue(happened);

    void Take(DeviceEvent happened)
    {
        switch (happened.What)
        {
            case Kind.KeyDown or Kind.KeyUp:
                Keys.Set((Key)happened.Code, happened.What == Kind.KeyDown);
                Use(ActiveDevice.Keyboard, happened.What == Kind.KeyDown);
                break;
            case Kind.KeyRepeat:
                Keys.Repeat((Key)happened.Code);
                break;
            case Kind.Text:
                typed.Append(happened.Text);
                break;
            case Kind.PointerMove:
                if (happened.Place == Pointer.Position)
                    break;
                Pointer.Delta += happened.Place - Pointer.Position;
                Pointer.Position = happened.Place;
                SetFinger(MouseFinger, TouchPhase.Moved, Pointer.Position);
                Use(ActiveDevice.Pointer, false);
                break;
            case Kind.PointerDown or Kind.PointerUp:
                Pointer.Buttons.Set((PointerButton)happened.Code, happened.What == Kind.PointerDown);
                if ((PointerButton)happened.Code == PointerButton.Left)
                    SetFinger(MouseFinger, happened.What == Kind.PointerDown ? TouchPhase.Began : TouchPhase.Ended, Pointer.Position);
                Use(ActiveDevice.Pointer, happened.What == Kind.PointerDown);
                break;
            case Kind.Wheel:
                Pointer.Wheel += happened.Place.Y;
                Use(ActiveDevice.Pointer, false);
                break;
            case Kind.Finger:
                SetFinger(happened.Finger, (TouchPhase)happened.Code, happened.Place);
                Use(ActiveDevice.Touch, (TouchPhase)happened.Code == TouchPhase.Began);
                break;
            case Kind.LostFocus:
                Keys.ReleaseAll();
                Pointer.Buttons.ReleaseAll();
                foreach (var gamepad in gamepads)
                    gamepad.LetGo();
                for (var i = 0; i < touches.Count; i++)
                    touches[i] = touches[i] with { Phase = TouchPhase.Canceled };
                break;
            default:
                TakeGamepad(happened, happened.Gamepad!);
                break;
        }
    }

    void TakeGamepad(DeviceEvent happened, Gamepad gamepad)
    {
        if (happened.What == Kind.GamepadIn)
        {
            if (gamepads.Contains(gamepad))
                return;
            gamepads.Add(gamepad);
            gamepad.IsAttached = true;
            Attached.Tell(gamepad, gamepad.Name, "plug");
            return;
        }
        if (!gamepads.Contains(gamepad))
            return; // a last word from a controller that is already gone
        switch (happened.What)
        {
            case Kind.GamepadOut:
                gamepad.LetGo();
                gamepad.IsAttached = false;
                gamepads.Remove(gamepad);
                pulledOut.Add(gamepad);
                Detached.Tell(gamepad, gamepad.Name, "plug");
                break;
            case Kind.GamepadDown or Kind.GamepadUp:
                gamepad.Buttons.Set((GamepadButton)happened.Code, happened.What == Kind.GamepadDown);
                Use(gamepad, happened.What == Kind.GamepadDown);
                break;
            case Kind.GamepadAxis:
                gamepad.SetAxis((GamepadAxis)happened.Code, happened.Place.X);
                if (MathF.Abs(happened.Place.X) > StickInUse)
                    Use(gamepad, false);
                break;
        }
    }

    void Use(Gamepad gamepad, bool wasPressed)
    {
        LastGamepad = gamepad;
        Use(ActiveDevice.Gamepad, wasPressed);
    }

    void Use(ActiveDevice device, bool wasPressed)
    {
        Active = device;
        AnythingWasPressed |= wasPressed;
    }

    /// <summary>Fingers lifted in the last frame go; the others rest until they move.</summary>
    void SettleTouches()
    {
        touches.RemoveAll(static touch => touch.Phase is TouchPhase.Ended or TouchPhase.Canceled);
        for (var i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with
            {
                Phase = tapped.Contains(touches[i].Finger) ? TouchPhase.Ended : TouchPhase.Stationary,
                Delta = default,
            };
        tapped.Clear();
    }

    void SetFinger(long finger, TouchPhase phase, Vector2 position)
    {
        var known = touches.Count - 1;
        while (known >= 0 && touches[known].Finger != finger)
            known--;
        if (known < 0)
        {
            if (phase == TouchPhase.Began)
                touches.Add(new(finger, phase, position, default));
            return;
        }
        var touch = touches[known];
        var isTap = touch.Phase == TouchPhase.Began && phase == TouchPhase.Ended;
        if (isTap)
            tapped.Add(finger); // down and up within one frame: the end shows in the next
        touches[known] = touch with
        {
            Phase = isTap || phase == TouchPhase.Moved && touch.Phase == TouchPhase.Began ? TouchPhase.Began : phase,
            Position = position,
            Delta = touch.Delta + position - touch.Position,
        };
    }
}
