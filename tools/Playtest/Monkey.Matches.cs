using ControllerSupport;

namespace ZentrikFootball.Playtest;

// What keeps a monkey in the game: left to chance alone it would spend a match in menus and never call a play.
public sealed partial class Monkey
{
    /// <summary>Percent.</summary>
    const int PlaysOnChance = 85, BacksOutChance = 70, CallsPlayChance = 70, SnapsChance = 30, WatchesChance = 50;

    const int UnplugsOneIn = 2000;

    static readonly Key[] callKeys = [Key.Enter, Key.Digit1, Key.Digit2, Key.Digit3, Key.G];
    static readonly GamepadButton[] callButtons = [GamepadButton.South, GamepadButton.West, GamepadButton.North];

    /// <returns>False when it may press anything.</returns>
    bool TryKeepPlaying(List<VisibleText> texts)
    {
        if (input == MonkeyInput.Pad)
        {
            pad = Game.IsPlayerVsPlayer || UserManager.users.Count > 1 ? random.Between(1, 2) : 1;
            if (random.Int(0, UnplugsOneIn) == 0)
                session.Unplug(pad);
        }
        var gui = GUIManager.instance;
        if (Game.HasScreenOverlay && !gui.IsAtBreak)
            return random.Chance(gui.pauseWindow.confirmExit.IsShown ? PlaysOnChance : BacksOutChance) && BackOut();
        if (Game.IsPlaybookVisible && random.Chance(CallsPlayChance))
            return Play(random.Pick(callKeys), random.Pick(callButtons), texts.FindAll(IsPlayCall));
        if (Game.AllowSnap && random.Chance(SnapsChance))
            return Play(Key.Space, GamepadButton.South, texts.FindAll(static text => text is { Text: "Snap" or "Kick", Control: not null }));
        if (!random.Chance(WatchesChance))
            return false;
        session.Step(random.Int(5, 30));
        return true;
    }

    static bool IsPlayCall(VisibleText text) => text.Control is { } control && control.SceneObject.InParents<PlaybookManager>();

    bool BackOut()
    {
        if (input == MonkeyInput.Pad && UserManager.instance.IsControllerAttached(Player.One))
            session.Press(pad, GamepadButton.East);
        else
            session.Press(Key.Escape);
        return true;
    }

    /// <param name="targets">What the mouse clicks instead.</param>
    bool Play(Key key, GamepadButton button, List<VisibleText> targets)
    {
        if (input != MonkeyInput.Mouse)
            Press(key, button);
        else if (targets.Count > 0)
            session.Click(random.Pick(targets).Position);
        else
            return false;
        return true;
    }
}
