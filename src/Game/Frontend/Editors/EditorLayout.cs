using System;

namespace ZentrikFootball;

/// <summary>The frame that the player editor and the team editor share.</summary>
static class EditorLayout
{
    public const float FactWidth = 92;

    const float PagerLeft = 440, PagerWidth = 592, ButtonWidth = 200, ButtonTop = 40;

    /// <summary>Backdrop, title, team pager, and the save and reset buttons.</summary>
    /// <returns>The layers of the buttons for pointer and keyboard and of those for the controller.</returns>
    public static (Layout Keys, Layout Pad) BuildFrame(Layout window, CachedTeamEditor editor, string title)
    {
        window.Backdrop();
        window.Header(title, "Customize");
        editor.selectedTeam = window.Pager(PagerLeft, ButtonTop, PagerWidth, "team", editor.StepTeam);
        AddPagerKeys(window, PagerLeft, ButtonTop, PagerWidth, editor.StepTeam, usesTriggers: true);

        var keys = window.Section("keyboard buttons");
        keys.Add<KeyboardButtonManager>();
        var pad = window.Section("controller buttons");
        pad.Add<ContollerButtonManager>();

        const float SaveLeft = Measures.Width - Measures.Margin - ButtonWidth, ResetLeft = SaveLeft - Measures.Gap - ButtonWidth;
        editor.saveTeamKeyboardButtonText = AddButton(keys, SaveLeft, editor.SaveTeamToFile, "", null, Key.F5).Get<Label>()!;
        editor.saveTeamControllerButtonText = AddButton(pad, SaveLeft, editor.SaveTeamToFile, "", Glyphs.Start, Key.F5).Get<Label>()!;
        editor.defaultTeamButton = AddButton(keys, ResetLeft, AskToReset, "Reset team", null);
        editor.defaultTeamControllerButton = AddButton(pad, ResetLeft, AskToReset, "Reset team", ControlGlyph.North);
        return (keys, pad);

        void AskToReset() => editor.confirmReset.Show();
    }

    /// <summary>The questions that both editors ask, in front of all else in the window.</summary>
    public static void BuildQuestions(Layout window, CachedTeamEditor editor)
    {
        editor.confirmReset = Confirmation.Build(window, "Reset this team?", "Every change to it and its players is deleted, saved or not.",
            "Keep them", () => editor.confirmReset.Hide(), "Reset", editor.ResetToDefaultTeam);
        editor.confirmLeave = Confirmation.Build(window, "Leave the editor?", "Changes that you have not saved are lost.",
            "Stay", () => editor.confirmLeave.Hide(), "Leave", editor.LeaveWithoutSaving);
    }

    /// <summary>Shows left and right of a pager which keys or shoulder buttons turn it.</summary>
    public static void AddPagerKeys(Layout parent, float x, float y, float width, Action<int> step, bool usesTriggers)
    {
        const float Room = 64, Gap = 8;
        HintBar.Build(parent.Area(x - Room - Gap, y + 4, Room, 40, "previous key"), Align.Right)
            .With("", usesTriggers ? Glyphs.LeftTrigger : Glyphs.LeftBumper, usesTriggers ? Glyphs.PageUp : Glyphs.Q, () => step(-1));
        HintBar.Build(parent.Area(x + width + Gap, y + 4, Room, 40, "next key"))
            .With("", usesTriggers ? Glyphs.RightTrigger : Glyphs.RightBumper, usesTriggers ? Glyphs.PageDown : Glyphs.E, () => step(1));
    }

    /// <summary>A large value, which is returned, under its caption in a player's banner.</summary>
    public static Label AddFact(Layout banner, float x, string name)
    {
        banner.Caption(x, 40, FactWidth, name, Align.Center);
        return banner.Text(x, 76, FactWidth, "", TextStyle.Heading, Align.Center);
    }

    /// <summary>A button with a name at the left and its value, which is returned, at the right.</summary>
    public static Label AddValueButton(Layout parent, float x, float y, float width, float height, string name, Action edit,
        TextStyle style)
    {
        const float Inset = 14;
        var place = new Layout(parent.Button(x, y, width, "", edit, height: height).Box);
        place.SceneObject.Name = name;
        var caption = place.Caption(Inset, height / 2, width - 2 * Inset, name);
        var left = Inset + caption.NaturalWidth + 8;
        caption.Box.SetRect(Inset, 0, left - Inset, height);
        return place.Text(left, height / 2, width - left - Inset, "", style, Align.Right);
    }

    static SceneObject AddButton(Layout parent, float x, Action press, string text, ControlGlyph? pad, Key key = Key.None) =>
        parent.Button(x, ButtonTop, ButtonWidth, text, press, text.Length > 0 ? ButtonLook.Danger : ButtonLook.Plain)
            .WithHint(pad, key).SceneObject;
}
