using System;

namespace ZentrikFootball;

/// <summary>An on-screen keyboard or number pad: each key types its label. A real keyboard types into the same field.</summary>
public sealed class KeyboardManager : Component
{
    /// <summary>The case of the letters on the keys.</summary>
    public bool isUppercase;

    /// <summary>A key still types at this length, so the text can be one character longer.</summary>
    public int maxInputLength;

    /// <summary>The first key replaces the text that the field opened with, as suits a number.</summary>
    public bool selectsText;

    public Label title = null!;
    public TextField input = null!;
    public Transform characters = null!;
    public Button firstKey = null!;

    /// <summary>What the Enter key of a real keyboard does.</summary>
    public Action submit = null!;

    List<Label> keyLabels = [];

    string textAtStart = "";

    public string Input { get => input.Value; set => input.Value = value; }

    public bool IsShown => SceneObject.ActiveSelf;

    public void Show(string heading, string text)
    {
        SceneObject.SetActive(true);
        title.Text = heading;
        Input = textAtStart = text;
        if (selectsText)
            input.SelectAll();
        WidgetHost.Current.Focus.Select(WidgetHost.Current.IsControllerInUse ? firstKey : input);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void GenerateInput(string s)
    {
        input.DeleteSelection();
        if (Input.Length <= maxInputLength)
            Input += s;
    }

    public void Backspace() => input.Backspace();

    public void Clear() => Input = "";

    public void AddSpace() => Input += " ";

    public void ToggleCase()
    {
        isUppercase = !isUppercase;
        ShowCase();
    }

    protected override void OnCreated()
    {
        input.MaxLength = maxInputLength + 1;
        keyLabels = characters.SceneObject.AllInChildren<Label>(activeOnly: false);
        ShowCase();
    }

    protected override void OnFrame()
    {
        if (UserManager.instance.Action3WasPressed(Player.One))
            Backspace();
        if (UserManager.instance.LeftStickButtonWasPressed(Player.One))
            ToggleCase();
        var host = WidgetHost.Current;
        var devices = SceneObject.World.Devices;
        var isEnterPressed = devices.Keys.WasPressed(Key.Enter) || devices.Keys.WasPressed(Key.KeypadEnter);
        devices.WantsText = true; // The first letter of a real keyboard arrives while a controller still has one outlined.

        // With a letter outlined, Enter has typed that. From the field it closes the keyboard, but the Enter that opened it, or a second
        // tap, must not close it again. Whoever has typed something means it.
        if (isEnterPressed && input.IsFocused && (Input != textAtStart || !host.HasJustOpened(SceneObject)))
        {
            submit();
        }
        else if (!host.IsControllerInUse && !input.IsFocused)
        {
            host.Focus.Select(input);
            if (!host.HasPressedControl)
                TakeFirstKey(devices);
        }
        else if (host.IsControllerInUse && input.IsFocused)
        {
            host.Focus.Select(firstKey);
        }
    }

    /// <summary>The key that brought the player back to the field was struck before that had the focus.</summary>
    void TakeFirstKey(InputDevices devices)
    {
        input.Type(devices.TypedText);
        if (devices.Keys.WasPressed(Key.Backspace))
            input.Backspace();
    }

    void ShowCase()
    {
        foreach (var label in keyLabels)
            label.Text = isUppercase ? label.Text.ToUpperInvariant() : label.Text.ToLowerInvariant();
    }
}
