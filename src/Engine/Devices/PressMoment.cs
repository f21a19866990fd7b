namespace Engine;

/// <summary>What the buttons of a device do at present.</summary>
/// <param name="Activity">What their player is about, such as calling a play.</param>
/// <param name="Depth">How many panels lie above that.</param>
/// <param name="Panel">The one that takes the presses.</param>
/// <param name="NeedsLook">Whoever presses on and on chooses nothing here for a while: he hasn't seen yet what there is.</param>
public readonly record struct PressMoment(int Activity, int Depth, object? Panel, bool NeedsLook = false)
{
    /// <summary>Whoever presses a button twice may know what it opens, but not what lies behind the thing that it closes.</summary>
    internal bool HasMovedOnFrom(PressMoment before) => Activity != before.Activity || Depth < before.Depth;
}
