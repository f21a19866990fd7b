using System;

namespace ZentrikFootball;

/// <summary>
/// What bumpers, triggers and the two spare buttons do on one page, with the keys that stand for them. Each command is also a hint
/// in the bottom bar, where it can be clicked.
/// </summary>
public sealed class HubCommands(SceneObject page, HintBar hints, int barIndex)
{
    const float ScrollStep = .015f;

    static readonly ControlGlyph keyX = new("X"), keyY = new("Y");

    readonly List<(Func<bool> WasPressed, Action Run)> commands = [];

    internal bool IsActive => page.IsActive;

    internal int BarIndex => barIndex;

    internal bool HasControls => page.AllInChildren<Control>(activeOnly: true).Any(static control => control.CanTakeFocus);

    static MenuInput Input => MenuInput.One;

    public HubCommands Bumpers(string what, Action<int> step) => Bumpers($"Previous {what}", $"Next {what}", step);

    public HubCommands Bumpers(string left, string right, Action<int> step) => this
        .Add(left, Glyphs.LeftBumper, Glyphs.Q, static () => Input.Bumper < 0, () => step(-1))
        .Add(right, Glyphs.RightBumper, Glyphs.E, static () => Input.Bumper > 0, () => step(1));

    public HubCommands Triggers(string what, Action<int> step) => this
        .Add($"Previous {what}", Glyphs.LeftTrigger, Glyphs.PageUp, static () => Input.Trigger < 0, () => step(-1))
        .Add($"Next {what}", Glyphs.RightTrigger, Glyphs.PageDown, static () => Input.Trigger > 0, () => step(1));

    public HubCommands Action3(string text, Action run) =>
        Add(text, ControlGlyph.West, keyX, static () => UserManager.instance.Action3WasPressed(Player.One) || Input.Pressed(Key.X), run);

    public HubCommands Action4(string text, Action run) =>
        Add(text, ControlGlyph.North, keyY, static () => UserManager.instance.Action4WasPressed(Player.One) || Input.Pressed(Key.Y), run);

    /// <summary>Runs the command that was pressed in this frame. The right stick scrolls the page's list.</summary>
    internal void Poll()
    {
        var scroll = MenuInput.StepOf(UserManager.instance.RightStickY(Player.One));
        if (scroll != 0 && page.AllInChildren<ScrollBar>(activeOnly: true).FirstOrDefault() is { } bar)
            bar.Value += scroll * ScrollStep;
        commands.Find(static command => command.WasPressed()).Run?.Invoke();
    }

    HubCommands Add(string text, ControlGlyph pad, ControlGlyph key, Func<bool> wasPressed, Action run)
    {
        hints.With(text, pad, key, run);
        commands.Add((wasPressed, run));
        return this;
    }
}
