namespace ZentrikFootball;

/// <summary>Presses the button on its object when a key goes down, unless a window covers the button.</summary>
public sealed class KeyShortcut : Component
{
    public Key Key { get; set; }

    protected override void OnFrame()
    {
        var devices = SceneObject.World.Devices;
        if (devices.WantsText || !devices.Keys.WasPressed(Key) && !devices.Keys.WasPressed(KeypadTwin))
            return;
        WidgetHost.Current.PressByShortcut(Get<Button>()!);
    }

    /// <summary>Whether this is the key or the same one on the number pad.</summary>
    public bool IsPressedBy(Key key) => key == Key || key == KeypadTwin;

    Key KeypadTwin => Key switch
    {
        Key.Enter => Key.KeypadEnter,
        >= Key.Digit0 and <= Key.Digit9 => Key.Keypad0 + (Key - Key.Digit0),
        _ => Key,
    };
}
