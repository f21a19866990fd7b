namespace ZentrikFootball;

static partial class UniformEditorLayout
{
    const float DialogInset = 24;

    static readonly string[] sliderNames = ["Hue", "Saturation", "Brightness"];

    static void BuildDialogs(Layout screen, UniformEditor editor)
    {
        BuildColorSelector(screen.Window("colour picker"), editor);
        BuildSaveWindow(screen.Window("save uniform"), editor);
        editor.keyboard = new(screen, editor);
        editor.confirmOverride = Confirmation.Build(
            screen, "Name in use", "", "Cancel", editor.HideOverrideConfirmation, "Override", editor.ConfirmOverride);
        editor.deleteUniform = Confirmation.Build(
            screen, "Delete this uniform?", "", "Keep it", editor.HideUniformDeleteWindow, "Delete uniform", editor.DeleteUniform);
        var deleteDialog = new Layout((Box)editor.deleteUniform.text.Transform.Parent!);
        editor.warningText =
            deleteDialog.Text(DialogInset, 148, deleteDialog.Width - 2 * DialogInset, "", TextStyle.Label, color: Palette.Red);
        editor.confirmDrop = Confirmation.Build(screen, "Drop your changes?", "The uniform on show has changes that you have not saved.",
            "Stay", () => editor.confirmDrop.Hide(), "Drop them", static () => { });
        editor.confirmExit = Confirmation.Build(screen, "Leave the editor?", "Changes that you have not saved are lost.",
            "Stay", editor.HideConfirmExitWindow, "Leave", editor.Exit);

        var window = screen.Window("message");
        var message = window.Dialog("", "");
        editor.messageBox = window.SceneObject;
        editor.messageTitle = message.Text(DialogInset, 44, message.Width - 2 * DialogInset, "", TextStyle.Heading);
        editor.messageText = message.Paragraph(DialogInset, 74, message.Width - 2 * DialogInset, 96, "");
        message.Button(DialogInset, message.Height - 72, message.Width - 2 * DialogInset, "OK", editor.HideMessageBox, ButtonLook.Main);
    }

    /// <summary>It lies over the right panel. The model can still be seen and turned.</summary>
    static void BuildColorSelector(Layout window, UniformEditor editor)
    {
        const float CaptionWidth = 112, PickerTop = 76;
        editor.colorSelectorWindow = window.SceneObject;
        var shade = Palette.DarkBlue.WithAlpha(.7f);
        var header = window.Fill(0, 0, window.Width, HeaderHeight, shade);
        var pieces = window.Fill(Measures.Margin, Measures.ContentTop, PanelWidth, Height, shade);
        header.BlocksPointer = pieces.BlocksPointer = header.ReachesEdges = true;
        var panel = window.Panel(RightLeft, Measures.ContentTop, PanelWidth, Height);
        panel.Fill(0, 0, PanelWidth, 4, Palette.BrightBlue);
        editor.colorSelectorTitle = panel.Text(Inset, 40, InnerWidth, "", TextStyle.Heading);
        editor.colorSelector = panel.ColorPicker(Inset + CaptionWidth, PickerTop, InnerWidth - CaptionWidth, editor.UpdateColor);
        foreach (var (i, name) in sliderNames.Index())
        {
            var caption = panel.Text(Inset, PickerTop + ColorPicker.Height - (2.5f - i) * Measures.ControlHeight, CaptionWidth, name);
            var highlight = caption.Add<UniformEditorColorPickerSlider>();
            highlight.picker = editor.colorSelector;
            highlight.sliderIndex = i;
            highlight.highlightText = caption;
        }
        panel.Button(Inset, PickerTop + ColorPicker.Height + 24, InnerWidth, "Done", editor.CloseColorSelector, ButtonLook.Main);
    }

    static void BuildSaveWindow(Layout window, UniformEditor editor)
    {
        const float Width = 640, Inner = Width - 2 * DialogInset, Half = (Inner - Measures.Gap) / 2, KeysWidth = 160;
        editor.saveUniformWindow = window.SceneObject;
        var dialog = window.Dialog("Save uniform", "", Width, 392);
        dialog.Caption(DialogInset, 92, Inner, "Under a new name");
        editor.uniformNameInput = dialog.Field(DialogInset, 108, Inner - KeysWidth - Measures.Gap, UniformEditorKeyboard.maxCharacters);
        editor.keyboardButton =
            dialog.Button(Width - DialogInset - KeysWidth, 108, KeysWidth, "Keyboard", () => editor.keyboard.ShowWindow());
        dialog.Caption(DialogInset, 188, Inner, "Or in place of one of your own");
        editor.savedUniformSelect = dialog.DropDown(DialogInset, 204, Inner, [], editor.SelectSavedUniform);
        editor.statusText = dialog.Text(DialogInset, 286, Inner, "", TextStyle.Label, color: Palette.Red);
        dialog.Button(DialogInset, 320, Half, "Cancel", editor.HideUniformSaveWindow);
        var save = dialog.Button(Width - DialogInset - Half, 320, Half, "Save", editor.SaveUniformSet, ButtonLook.Main);
        editor.savedUniformSelect.Down = save;
        editor.uniformNameInput.Submitted += editor.SaveUniformSet;
    }
}
