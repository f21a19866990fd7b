namespace ZentrikFootball;

/// <summary>Says why a controller does nothing, or that one is missing, and where to change that.</summary>
public sealed class ControllerNotice : Component
{
    public SceneObject strip = null!;
    public Label text = null!;

    public static void Build(Layout screen)
    {
        var notice = screen.Add<ControllerNotice>();
        var strip = screen.Slant(240, 68, screen.Width - 480, 36, Palette.Danger).Inside();
        notice.text = strip.Text(16, strip.Height / 2, strip.Width - 32, "", TextStyle.Cell, Align.Center);
        notice.strip = strip.Hidden();
    }

    protected override void OnFrame()
    {
        text.Text = FindMessage();
        strip.SetActive(text.Text.Length > 0);
    }

    string FindMessage()
    {
        const string WhereToChange = "Leave the match and turn off \"Ignore controllers\" under Options, Settings, Video.";
        var areIgnored = SavedGameManager.self.gameSettings.ignoreControllers;
        if (Game.IsPlayerVsPlayer && !UserManager.instance.IsControllerAttached(Player.Two))
            return "Two controllers are needed. " + (areIgnored ? WhereToChange : "Plug them in and press a button on each.");
        var devices = SceneObject.World.Devices;
        if (devices.Active != ActiveDevice.Gamepad)
            return "";
        if (ControllerManagerGame.usingController)
        {
            var isSpare = Game.IsNotPlayerVsPlayer && UserManager.instance.GetUser(Player.Two)?.Actions?.Device == devices.LastGamepad;
            return isSpare ? "This match is played with the other controller. Unplug that one to play with this." : "";
        }
        if (areIgnored)
            return "This controller is being ignored. " + WhereToChange;
        return UserManager.instance.UserIsAttached(Player.One)
            ? "This match began without a controller. Press a button on it in the menus before the next one."
            : "The controller is gone. Plug it in again, or play on with keyboard and mouse.";
    }
}
