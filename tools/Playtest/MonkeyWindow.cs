namespace ZentrikFootball.Playtest;

/// <summary>A window as a player saw it just before a press.</summary>
/// <param name="IsPlayCall">A play or formation is chosen in it, as fast as the player likes.</param>
/// <param name="Age">Frames that it had been on the screen.</param>
sealed record MonkeyWindow(Group Group, string Title, string Path, bool HasControls, bool IsPlayCall, long Age)
{
    /// <summary>A window that went with its scene was not closed.</summary>
    public bool WasClosed => Group && !Group.IsActiveAndEnabled;
}
