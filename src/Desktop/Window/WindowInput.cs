using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Turns SDL's input events into those of the world's devices.</summary>
sealed class WindowInput(World world)
{
    readonly GamepadConnections gamepads = new(world.Devices);

    /// <summary>Pixels per unit of SDL's window coordinates.</summary>
    public float PixelDensity { get; set; } = 1;

    public void Handle(in SDL_Event sdlEvent)
    {
        var devices = world.Devices;
        switch (sdlEvent.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                HandleKey(sdlEvent.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                devices.PostText(sdlEvent.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                if (IsMouse(sdlEvent.motion.which))
                    devices.PostPointer(ToPixels(sdlEvent.motion.x, sdlEvent.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                if (IsMouse(sdlEvent.button.which))
                    HandleMouseButton(sdlEvent.button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var wheel = sdlEvent.wheel;
                devices.PostWheel(wheel.y, wheel.integer_y, wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                HandleTouch(sdlEvent.tfinger, TouchPhase.Began);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                HandleTouch(sdlEvent.tfinger, TouchPhase.Moved);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                HandleTouch(sdlEvent.tfinger, TouchPhase.Ended);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                HandleTouch(sdlEvent.tfinger, TouchPhase.Canceled);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                gamepads.Connect(sdlEvent.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                gamepads.Disconnect(sdlEvent.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                gamepads.Press(sdlEvent.gbutton.which, sdlEvent.gbutton.Button, sdlEvent.gbutton.down);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                gamepads.Move(sdlEvent.gaxis.which, sdlEvent.gaxis.Axis, sdlEvent.gaxis.value);
                break;
        }
    }

    /// <summary>SDL reports the first finger as a mouse too. It would count twice, and no other finger would be heard.</summary>
    static bool IsMouse(SDL_MouseID source) => source != SDL_TOUCH_MOUSEID;

    void HandleKey(SDL_KeyboardEvent key)
    {
        var known = KeyMap.Find(key.key, key.scancode);
        if (key.repeat)
        {
            world.Devices.PostKeyRepeat(known);
            return;
        }
        var isAltHeld = (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0;
        if (key.down && key.scancode == SDL_Scancode.SDL_SCANCODE_RETURN && isAltHeld)
            world.Display.IsFullScreen = !world.Display.IsFullScreen;
        else if (known != Key.None)
            world.Devices.PostKey(known, key.down);
    }

    void HandleMouseButton(SDL_MouseButtonEvent button)
    {
        world.Devices.PostPointer(ToPixels(button.x, button.y));
        PointerButton? known = button.Button switch
        {
            SDLButton.SDL_BUTTON_LEFT => PointerButton.Left,
            SDLButton.SDL_BUTTON_RIGHT => PointerButton.Right,
            SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
            _ => null,
        };
        if (known is { } which)
            world.Devices.PostPointer(which, button.down);
    }

    /// <summary>SDL reports touches in normalised coordinates from the upper left corner.</summary>
    void HandleTouch(SDL_TouchFingerEvent finger, TouchPhase phase) =>
        world.Devices.PostTouch((long)finger.fingerID, phase, new Vector2(finger.x, 1 - finger.y) * world.Display.Size);

    Vector2 ToPixels(float x, float y) => new(x * PixelDensity, world.Display.Size.Y - y * PixelDensity);
}
