using SDL;
using static SDL.SDL3;

namespace ZentrikFootball.Desktop;

/// <summary>Opens controllers as they are plugged in and forwards their input.</summary>
sealed unsafe class GamepadConnections(InputDevices devices)
{
    readonly Dictionary<SDL_JoystickID, (Gamepad Gamepad, IntPtr Handle)> open = [];

    public void Connect(SDL_JoystickID id)
    {
        if (open.ContainsKey(id))
            return;
        var handle = SDL_OpenGamepad(id);
        if (handle == null)
        {
            Log.Warning($"A controller can't be opened: {SDL_GetError()}");
            return;
        }
        var gamepad = new Gamepad(SDL_GetGamepadName(handle) ?? "controller");
        open[id] = (gamepad, (IntPtr)handle);
        devices.PostAttached(gamepad);
    }

    public void Disconnect(SDL_JoystickID id)
    {
        if (!open.Remove(id, out var gone))
            return;
        devices.PostDetached(gone.Gamepad);
        SDL_CloseGamepad((SDL_Gamepad*)gone.Handle);
    }

    public void Press(SDL_JoystickID id, SDL_GamepadButton button, bool isDown)
    {
        // Both number the common buttons by position, in the same order; paddles and the like have no use here.
        if (open.TryGetValue(id, out var known) && (GamepadButton)button is >= GamepadButton.South and <= GamepadButton.Right)
            devices.PostButton(known.Gamepad, (GamepadButton)button, isDown);
    }

    public void Move(SDL_JoystickID id, SDL_GamepadAxis axis, short value)
    {
        if (!open.TryGetValue(id, out var known) || !Enum.IsDefined((GamepadAxis)axis))
            return;
        var pointsDown = axis is SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY or SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY;
        devices.PostAxis(known.Gamepad, (GamepadAxis)axis, (pointsDown ? -value : value) / 32767f);
    }
}
