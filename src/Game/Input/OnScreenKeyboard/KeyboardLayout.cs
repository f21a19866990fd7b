using System;

namespace ZentrikFootball;

/// <summary>Builds on-screen keyboards and number pads as dialogs.</summary>
static class KeyboardLayout
{
    const float Inset = 24, KeysTop = 140, KeyStep = 82, RowStep = 60, Gap = 8;

    static readonly string[] letters = ["1234567890", "QWERTYUIOP", "ASDFGHJKL'", "ZXCVBNM-.&"];
    static readonly string[] digits = ["789", "456", "123", "0"];

    /// <param name="maxLength">The longest text that can be typed.</param>
    public static KeyboardManager BuildKeyboard(Layout parent, int maxLength, Action submit, Action cancel)
    {
        var (keyboard, dialog) = Build(parent, "keyboard", letters, maxLength, submit, cancel);
        keyboard.isUppercase = true;
        (string Name, Action Press, ControlGlyph? Pad)[] commands =
        [
            ("Caps lock", keyboard.ToggleCase, null), ("Shift", keyboard.ToggleCase, Glyphs.LeftStickButton),
            ("Space", keyboard.AddSpace, null), ("Delete", keyboard.Backspace, Glyphs.Action3), ("Clear", keyboard.Clear, null),
        ];
        foreach (var (i, (name, press, pad)) in commands.Index())
            dialog.Button(Inset + i * 2 * KeyStep, KeysTop + letters.Length * RowStep, 2 * KeyStep - Gap, name, press,
                height: RowStep - Gap).WithHint(pad);
        return keyboard;
    }

    /// <inheritdoc cref="BuildKeyboard"/>
    public static KeyboardManager BuildNumberPad(Layout parent, int maxLength, Action submit, Action cancel)
    {
        var (keyboard, dialog) = Build(parent, "number pad", digits, maxLength, submit, cancel);
        keyboard.selectsText = true;
        const float Left = Inset + 3 * KeyStep, Width = 2 * KeyStep - Gap;
        dialog.Button(Left, KeysTop, Width, "Delete", keyboard.Backspace, height: RowStep - Gap).WithHint(Glyphs.Action3);
        dialog.Button(Left, KeysTop + RowStep, Width, "Clear", keyboard.Clear, height: RowStep - Gap);
        return keyboard;
    }

    static (KeyboardManager, Layout) Build(Layout parent, string name, string[] rows, int maxLength, Action submit, Action cancel)
    {
        var isWide = rows == letters;
        var innerWidth = (isWide ? rows[0].Length : 5) * KeyStep - Gap;
        var height = KeysTop + (rows.Length + (isWide ? 1 : 0)) * RowStep + 88;
        var window = parent.Window(name);
        window.Blocker(.85f);
        var dialog = window.Panel((window.Width - innerWidth) / 2 - Inset, (window.Height - height) / 2, innerWidth + 2 * Inset, height);
        dialog.Fill(0, 0, dialog.Width, 4, Palette.BrightBlue);

        var keyboard = window.Add<KeyboardManager>();
        keyboard.maxInputLength = maxLength - 1;
        keyboard.submit = submit;
        keyboard.title = dialog.Text(Inset, 40, innerWidth, "", TextStyle.Heading);
        keyboard.input = dialog.Field(Inset, 72, innerWidth, maxLength);
        keyboard.input.TakesFocus = false;
        keyboard.characters = dialog.Keyboard(Inset, KeysTop, rows, key => keyboard.GenerateInput(key.Get<Label>()!.Text)).Box;
        keyboard.firstKey = keyboard.characters.Children[0].Get<Button>()!;

        var answerWidth = (innerWidth - Gap) / 2;
        dialog.Button(Inset, height - 72, answerWidth, "Cancel", cancel);
        dialog.Button(Inset + answerWidth + Gap, height - 72, answerWidth, "OK", submit, ButtonLook.Main);
        return (keyboard, dialog);
    }
}
