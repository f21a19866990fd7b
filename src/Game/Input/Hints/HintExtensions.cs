using System;

namespace ZentrikFootball;

/// <summary>Gives the buttons and texts of a layout their device hints.</summary>
public static class HintExtensions
{
    /// <summary>Shows the controller button or key that does the same; other code reads that input.</summary>
    public static T WithHint<T>(this T widget, ControlGlyph? pad, Key key = Key.None) where T : Widget
    {
        var hint = widget.Add<DeviceHint>();
        hint.Pad = pad;
        hint.Keyboard = DeviceHint.GlyphOf(key);
        return widget;
    }

    /// <summary>Shows the hint, and lets the key press the button.</summary>
    public static Button WithShortcut(this Button button, ControlGlyph? pad, Key key) => button.WithHint(pad, key).PressedBy(key);

    /// <summary>All hints in this part show the device of one player.</summary>
    public static void ShowHintsTo(this SceneObject part, Func<Player> user)
    {
        foreach (var hint in part.AllInChildren<DeviceHint>(activeOnly: false))
            hint.User = user;
    }

    public static Button PressedBy(this Button button, Key key)
    {
        if (key != Key.None)
            button.Add<KeyShortcut>().Key = key;
        return button;
    }
}
