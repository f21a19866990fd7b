namespace ZentrikFootball.Playtest;

/// <summary>A window as a player saw it just before a press.</summary>
/// <param name="AllowsHaste">It is a menu, or a play is chosen in it: the player may be as fast as he likes.</param>
/// <param name="Age">Frames that it had been on the screen.</param>
sealed record MonkeyWindow(Group Group, string Title, string Path, bool HasControls, bool AllowsHaste, long Age)
{
    /// <summary>A window that went with its scene was not closed.</summary>
    public bool WasClosed => Group && !Group.IsActiveAndEnabled;
}
