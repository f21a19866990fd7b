namespace ZentrikFootball;

/// <summary>
/// Covers the spot under the pointer for a moment after a window has opened, so that the second half of a double click doesn't
/// press whatever has taken the place of the first one's button.
/// </summary>
public sealed class DoubleClickGuard : Component
{
    /// <summary>Real seconds within which a second press counts as part of a double click.</summary>
    public const float Seconds = .35f;

    const float Size = 12;

    Image blocker = null!;
    double expiresAt;

    public static DoubleClickGuard Build(Layout screen)
    {
        var blocker = screen.Fill(0, 0, Size, Size, Color.Clear);
        blocker.BlocksPointer = true;
        blocker.Enabled = false;
        var guard = blocker.Add<DoubleClickGuard>();
        guard.blocker = blocker;
        return guard;
    }

    public void Begin()
    {
        var world = SceneObject.World;
        var pointer = SceneObject.InParents<ScreenLayer>()!.ToLayout(world.Devices.Pointer.Position);
        blocker.Box.SetRect(Measures.Width / 2 + pointer.X - Size / 2, Measures.Height / 2 - pointer.Y - Size / 2, Size, Size);
        blocker.Enabled = !WidgetHost.Current.IsNavigating;
        expiresAt = world.Clock.RealTime + Seconds;
    }

    protected override void OnFrame()
    {
        if (SceneObject.World.Clock.RealTime >= expiresAt)
            blocker.Enabled = false;
    }
}
