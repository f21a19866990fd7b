using System;

namespace ZentrikFootball;

/// <summary>Says why a controller does nothing, or that one is missing, and where to change that.</summary>
public sealed class ControllerNotice : Component
{
    const float Height = 32;
    const string WhereToChange = "turn off \"Ignore controllers\" under Options, Settings, Video.";

    public SceneObject strip = null!;
    public Label text = null!;

    Func<string> findMessage = null!;

    static bool AreIgnored => SavedGameManager.self.gameSettings.ignoreControllers;

    static bool IsInUse => World.Current.Devices.Active == ActiveDevice.Gamepad;

    public static void BuildForMatch(Layout screen) => Build(screen, FindMatchMessage);

    /// <param name="needsTwo">Whether a two-player match is being set up.</param>
    public static void BuildForTitle(Layout screen, Func<bool> needsTwo) =>
        Build(screen, () => FindBlockingMessage(needsTwo()));

    protected override void OnFrame()
    {
        text.Text = findMessage();
        strip.SetActive(text.Text.Length > 0);
    }

    static void Build(Layout screen, Func<string> findMessage)
    {
        var notice = screen.Add<ControllerNotice>();
        var strip = screen.Docked(atTop: true).Slant(240, 0, screen.Width - 480, Height, Palette.Danger).Inside();
        notice.findMessage = findMessage;
        notice.text = strip.Text(16, Height / 2, strip.Width - 32, "", TextStyle.Cell, Align.Center);
        notice.strip = strip.Hidden();
    }

    static string FindBlockingMessage(bool needsTwo)
    {
        var isInMatch = ControllerManagerGame.self; // the option can't be changed there
        if (needsTwo && !UserManager.instance.IsControllerAttached(Player.Two))
            return !AreIgnored ? DescribeMissing()
                : "Two controllers are needed. To allow them, " + (isInMatch ? "leave the match and " : "") + WhereToChange;
        return !IsInUse || !AreIgnored ? ""
            : "This controller is being ignored. " + (isInMatch ? "Leave the match and " : "With mouse or keyboard, ") + WhereToChange;
    }

    /// <summary>In a match player one can also play with keyboard and mouse.</summary>
    static string DescribeMissing()
    {
        if (ControllerManagerGame.self)
            return "Player two has no controller. Plug one in and press a button on it.";
        return UserManager.users.Count > 0
            ? "A second controller is needed. Plug it in and press a button on it."
            : "Two controllers are needed. Plug them in and press a button on each.";
    }

    static string FindMatchMessage()
    {
        var message = FindBlockingMessage(Game.IsPlayerVsPlayer);
        if (message.Length > 0)
            return message;
        if (ControllerManagerGame.self.AwaitsController)
            return "The controller is gone. Plug it in again, or play on with another, or with keyboard and mouse.";
        var isSpare = Game.IsNotPlayerVsPlayer && IsInUse
            && UserManager.instance.GetUser(Player.Two)?.Actions?.Device == World.Current.Devices.LastGamepad;
        return isSpare ? "This match is played with the other controller. Press Start to go on with this one." : "";
    }
}
