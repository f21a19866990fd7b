namespace ZentrikFootball.Playtest;

/// <summary>A control as a player saw it just before a press, which may destroy it.</summary>
/// <param name="Look">Where it stands and all that it says.</param>
/// <param name="Window">The window that it stands in, if any.</param>
/// <param name="Age">Frames that it had been on the screen.</param>
sealed record MonkeySight(Control Control, string Caption, string Path, string Look, MonkeyWindow? Window, bool IsOutlined, long Age)
{
    public override string ToString() => Window is null ? Caption : $"{Caption} in \"{Window.Title}\"";
}
