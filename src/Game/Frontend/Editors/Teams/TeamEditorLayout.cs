using System;

namespace ZentrikFootball;

static class TeamEditorLayout
{
    const float LogoPanelWidth = 600, FormLeft = Measures.Margin + LogoPanelWidth + Measures.Gap;
    const float FormWidth = Measures.Width - Measures.Margin - FormLeft, Height = Measures.ContentBottom - Measures.ContentTop;
    const float Inset = 24, RowHeight = 72, RowStep = 88;
    const int MaxNameLength = 20;

    public static TeamEditor Build(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("team editor");
        var editor = window.Add<TeamEditor>();
        var navigation = editor.controllerManager = window.Add<TeamEditorControllerManager>();
        navigation.titleScreenScript = title;
        navigation.teamEditorScript = editor;

        editor.teamBackground = window.Fill(Measures.Margin, Measures.ContentTop, LogoPanelWidth, Height, Palette.Panel, Measures.Radius);
        var (keys, pad) = EditorLayout.BuildFrame(window, editor, "Team editor");
        editor.teamBackground.Box.SetAsLastSibling();
        editor.teamImage = editor.teamBackground.Inside().Picture(76, 134, 448, 448);
        BuildForm(window.Panel(FormLeft, Measures.ContentTop, FormWidth, Height - 64), editor);
        editor.resetAllTeamsButton = AddResetAll(keys, editor, null);
        editor.resetAllTeamsControllerButton = AddResetAll(pad, editor, ControlGlyph.West);

        editor.offPlaybookDialog = BuildPlaybookDialog(window, "Offensive playbook", Plays.offensivePlaybookNames,
            editor.SetOffensivePlaybook, editor.HideOffensivePlaybookSelect, out editor.offPlaybookChoices);
        editor.defPlaybookDialog = BuildPlaybookDialog(window, "Defensive playbook", Plays.defensivePlaybookNames,
            editor.SetDefensivePlaybook, editor.HideDefensivePlaybookSelect, out editor.defPlaybookChoices);
        editor.keyboard = KeyboardLayout.BuildKeyboard(
            window, MaxNameLength, () => editor.SaveFromKeyboard(editor.keyboard.Input.Trim()), editor.CloseEditingTools);
        editor.resetAllTeamsConfirmDialog = Confirmation.Build(
            window, "Reset all teams?", "Every change to teams and players is deleted, saved or not. "
            + "Franchises keep their players, but their clubs get back their old names, playbooks and fields.",
            "Keep them", editor.HideResetAllTeamsConfirm, "Reset all", editor.ResetAllTeamsToDefault);
        EditorLayout.BuildQuestions(window, editor);

        var loading = window.Section("loading");
        editor.mainLoadingWindow = loading.SceneObject;
        loading.Blocker(1);
        editor.mainLoadingWindowText = loading.Text(0, loading.Height / 2, loading.Width, "", TextStyle.Title, Align.Center);
        return editor;
    }

    static void BuildForm(Layout form, TeamEditor editor)
    {
        const float InnerWidth = FormWidth - 2 * Inset, CollegeTop = Inset + 5 * RowStep + 16;
        editor.city = AddRow(0, "City", () => editor.ShowEditingTool("city"));
        editor.teamName = AddRow(1, "Team name", () => editor.ShowEditingTool("name"));
        editor.abbreviation = AddRow(2, "Abbreviation", () => editor.ShowEditingTool("abbrev"));
        editor.offPlaybook = AddRow(3, "Offensive playbook", editor.ShowOffensivePlaybookSelect);
        editor.defPlaybook = AddRow(4, "Defensive playbook", editor.ShowDefensivePlaybookSelect);
        editor.firstSelect = editor.city.SceneObject.InParents<Control>()!;

        form.Text(Inset + 14, CollegeTop + 20, 400, "College field", TextStyle.Button);
        editor.collegeOptions = form.Toggle(FormWidth - Inset - 84, CollegeTop, editor.ToggleCollegeOptions);
        editor.collegeOptionsText = form.Paragraph(Inset + 14, CollegeTop + 48, InnerWidth - 120, 60,
            "Home games are played with wider hash marks, and the extra point is kicked from the 2-yard line.",
            color: Palette.LightGray).SceneObject;

        Label AddRow(int row, string name, Action edit) =>
            EditorLayout.AddValueButton(form, Inset, Inset + row * RowStep, InnerWidth, RowHeight, name, edit, TextStyle.Key);
    }

    static SceneObject AddResetAll(Layout parent, TeamEditor editor, ControlGlyph? pad)
    {
        const float Width = 264;
        return parent.Button(Measures.Width - Measures.Margin - Width, Measures.ContentBottom - Measures.ControlHeight, Width,
            "Reset all teams", editor.ShowResetAllTeamsConfirm, ButtonLook.Danger).WithHint(pad).SceneObject;
    }

    static SceneObject BuildPlaybookDialog(Layout parent, string title, string[] names, Action<string> choose, Action cancel,
        out Button[] choices)
    {
        const float Width = 440, Top = 84, Step = 56;
        var window = parent.Window(title);
        var dialog = window.Dialog(title, "", Width, Top + names.Length * Step + 88);
        choices = [.. names.Select((name, i) =>
            dialog.Button(Inset, Top + i * Step, Width - 2 * Inset, name, () => choose(name)))];
        dialog.Button(Inset, dialog.Height - 72, Width - 2 * Inset, "Cancel", cancel);
        return window.SceneObject;
    }
}
