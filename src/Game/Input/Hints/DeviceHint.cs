using System;

namespace ZentrikFootball;

/// <summary>Puts the glyph of the device in use before the label on its object.</summary>
public sealed class DeviceHint : Component
{
    public ControlGlyph? Pad { get; set; }
    public ControlGlyph? Keyboard { get; set; }
    public ControlGlyph? Touch { get; set; }

    /// <summary>The label's box is as wide as its content, for a row of hints.</summary>
    public bool FitsText { get; set; }

    /// <summary>Whose device it shows. Without one, as in menus, it is the device that anybody used last.</summary>
    public Func<Player>? User { get; set; }

    /// <summary>Player one uses his fingers, whatever player two does with his controller.</summary>
    public static bool ShowsTouch => World.Current.Devices.IsTouchInUse && !UserManager.instance.IsUsingController(Player.One);

    public static ControlGlyph? GlyphOf(Key key) => key switch
    {
        Key.None => null,
        Key.Escape => new("Esc"),
        Key.Backspace => new("Bksp"),
        Key.LeftShift => new("Shift"),
        >= Key.Digit0 and <= Key.Digit9 => new($"{key - Key.Digit0}"),
        _ => new(key.ToString()),
    };

    bool ShowsController => User is null ? WidgetHost.Current.IsControllerInUse : UserManager.instance.IsUsingController(User());

    protected override void OnEnabled() => Refresh();

    protected override void OnLateFrame() => Refresh();

    void Refresh()
    {
        var label = Get<Label>()!;
        var isDisabled = Get<Control>() is { IsInteractable: false };
        label.Glyph = isDisabled ? null : ShowsController ? Pad : ShowsTouch ? Touch : Keyboard;
        if (FitsText)
            label.Box.Width = label.NaturalWidth;
    }
}
