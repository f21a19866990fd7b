using System;

namespace ZentrikFootball;

/// <summary>
/// Says what the buttons of the device in use do. Each hint is also a button, so that the mouse reaches everything. A hint that
/// the device has no key for is left out. A finger is shown what it can tap, without a key.
/// </summary>
public sealed class HintBar : Component
{
    readonly List<(Button Button, ControlGlyph? Pad, ControlGlyph? Key, bool CanBeTapped, Func<bool>? Applies)> hints = [];
    (bool IsPad, bool IsTouch)? shownDevice;

    /// <summary>Builds an empty bar; hints line up from the left or towards the right end.</summary>
    public static HintBar Build(Layout place, Align align = Align.Left) => place.Row(gap: 36, align).Add<HintBar>();

    /// <param name="action">What a click on the hint does; none for what takes more than a click.</param>
    /// <param name="applies">The hint is hidden while this is false.</param>
    public HintBar With(string text, ControlGlyph? pad, ControlGlyph? key, Action? action = null, Func<bool>? applies = null)
    {
        var button = new Layout((Box)Transform).HitArea(0, 0, 100, 40, action ?? (static () => { }), text);
        button.Look = ButtonLook.Invisible;
        button.TakesFocus = false;
        button.IsHint = true;
        var label = button.Add<Label>();
        label.Text = text;
        label.Style = TextStyle.Label;
        hints.Add((button, pad, key, text.Length > 0 && action is not null, applies));
        shownDevice = null;
        return this;
    }

    /// <summary>Changes the text of the first hint.</summary>
    public void Rename(string text)
    {
        var button = hints[0].Button;
        button.SceneObject.Name = button.Get<Label>()!.Text = text;
        shownDevice = null;
    }

    protected override void OnEnabled() => Refresh();

    protected override void OnFrame() => Refresh();

    void Refresh()
    {
        var device = (IsPad: WidgetHost.Current.IsControllerInUse, IsTouch: DeviceHint.ShowsTouch);
        var hasDeviceChanged = device != shownDevice;
        shownDevice = device;
        foreach (var (button, pad, key, canBeTapped, applies) in hints)
        {
            var glyph = device.IsPad ? pad : device.IsTouch ? null : key;
            var isUsable = device.IsTouch ? canBeTapped : glyph is not null;
            button.SceneObject.SetActive(isUsable && applies?.Invoke() != false);
            if (!hasDeviceChanged)
                continue;
            var label = button.Get<Label>()!;
            label.Glyph = glyph;
            label.Box.Width = label.NaturalWidth;
        }
    }
}
