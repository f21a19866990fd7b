using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The key and the controller button of each receiver button, from left to right.</summary>
static class ReceiverBindings
{
    public const int Count = 5;

    static readonly ControlGlyph[] keyGlyphs = [.. Enumerable.Range(1, Count).Select(static digit => new ControlGlyph($"{digit}"))];

    public static ControlGlyph GlyphOf(int button, Player user) =>
        Users.IsUsingController(user) ? Glyphs.PlayerPicks[button] : keyGlyphs[button];

    public static bool IsShown(int button) => Hud.receiverButtons[button].mainGO.ActiveSelf;

    /// <returns>The first shown button that is asked for, the throw-away, or null.</returns>
    public static int? FindRequest(Player user)
    {
        for (var button = 0; button < Count; button++)
            if (IsShown(button)
                && (IsHeldByPlayerOne(button, user) || WasDigitTapped(button + 1, user) || WasPadPressed(button, user)))
                return button;
        var throwsAway = IsDigitHeld(0, user) || WasDigitTapped(0, user) || Users.RightStickButtonWasPressed(user);
        return throwsAway ? PlayersManager.ThrowAwayButton : null;
    }

    /// <summary>Whether player one has just pressed the key or button of any receiver, shown or not.</summary>
    public static bool IsAnyPressed() =>
        FindPadPress(Player.One) is not null || Enumerable.Range(1, Count).Any(static digit => WasDigitTapped(digit, Player.One));

    /// <returns>The first button that a controller has just pressed, shown or not.</returns>
    public static int? FindPadPress(Player user)
    {
        for (var button = 0; button < Count; button++)
            if (WasPadPressed(button, user))
                return button;
        return null;
    }

    public static bool IsHeld(int button, Player user) => IsHeldByPlayerOne(button, user) || button switch
    {
        0 => Users.Action1IsPressed(user),
        1 => Users.Action3IsPressed(user),
        2 => Users.Action4IsPressed(user),
        3 => Users.Action2IsPressed(user),
        _ => Users.RightBumperIsPressed(user),
    };

    static bool WasPadPressed(int button, Player user) => button switch
    {
        0 => Users.Action1WasPressed(user),
        1 => Users.Action3WasPressed(user),
        2 => Users.Action4WasPressed(user),
        3 => Users.Action2WasPressed(user),
        _ => Users.RightBumperWasPressed(user),
    };

    static bool IsHeldByPlayerOne(int button, Player user) =>
        IsDigitHeld(button + 1, user) || user == Player.One && button >= 0 && Hud.receiverButtons[button].IsTouched;

    /// <summary>A short tap can fall within one frame, and is never seen as held then.</summary>
    static bool WasDigitTapped(int digit, Player user) =>
        user == Player.One && (Devices.Keys.WasPressed(Key.Digit0 + digit) || Devices.Keys.WasPressed(Key.Keypad0 + digit));

    static bool IsDigitHeld(int digit, Player user) =>
        user == Player.One && (Devices.Keys.IsHeld(Key.Digit0 + digit) || Devices.Keys.IsHeld(Key.Keypad0 + digit));
}
