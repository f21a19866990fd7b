namespace ZentrikFootball;

/// <summary>
/// The on-screen stick and sprint button. They show only for a real touch screen, while player one has somebody to steer.
/// </summary>
public sealed class TouchControls : Component
{
    public OnScreenControl stick = null!, sprint = null!;

    public static void Build(Layout screen)
    {
        var area = screen.Section("touch controls");
        var controls = area.Add<TouchControls>();
        controls.stick = area.Area(56, 560, 220, 220, "stick").Add<OnScreenControl>();
        controls.sprint = area.Area(screen.Width - 216, 620, 160, 160, "sprint").Add<OnScreenControl>();
        controls.sprint.Caption = "Sprint";
        MobileControllerManager.instance.onScreenJoystick = controls.stick;
    }

    protected override void OnLateFrame()
    {
        var gui = GUIManager.instance;
        var isWanted = DeviceHint.ShowsTouch && gui.AcceptsMatchInput && !Game.IsPlaybookVisible;
        var isLive = MobileControllerManager.instance.ShowsOnScreenControls && Game.IsPlayActive;
        var steersBeforeSnap = MatchManager.instance.IsKick() || MatchUIManager.instance.ins1.IsActive && gui.prePlayWindow.isCollapsed;
        stick.SceneObject.SetActive(isWanted && (isLive || steersBeforeSnap));
        sprint.SceneObject.SetActive(isWanted && isLive);
        PlayersManager.instance.userSprint = sprint.IsHeld;
    }
}
