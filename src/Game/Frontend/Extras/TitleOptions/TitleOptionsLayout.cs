namespace ZentrikFootball;

static class TitleOptionsLayout
{
    const float Width = 760, Inset = 24, RowStep = 72, ControlWidth = 320;
    const float ControlLeft = Width - Inset - ControlWidth, ToggleLeft = Width - Inset - 84;

    public static void Build(Layout screen)
    {
        var options = screen.Add<TitleScreenOptions>();
        screen.Header("Options", "Title");
        var panel = screen.Panel(Measures.Margin, Measures.ContentTop, Width, 512);
        options.opt_musicLevel = panel.Slider(ControlLeft, Row(0, "Menu music"), ControlWidth, changed: options.ChangeMusicVolume);
        options.opt_resolutions = panel.DropDown(ControlLeft, Row(1, "Resolution"), ControlWidth, []);
        options.fullScreenToggle = panel.Toggle(ToggleLeft, Row(2, "Full screen") + 4, options.ToggleFullScreen);
        options.useBaseAssets = panel.Toggle(ToggleLeft, Row(3, "Built-in teams") + 4, options.SetUseBaseAssets);
        options.useModsAssets = panel.Toggle(ToggleLeft, Row(4, "Mod teams") + 4, options.SetUseModsAssets);
        options.useBaseAssets.Changed += options.ShowAssetChangeWarning;
        options.useModsAssets.Changed += options.ShowAssetChangeWarning;
        options.assetChangeWarning = panel.Text(Inset, 396, Width - 2 * Inset, "", TextStyle.Label, color: Palette.Yellow);
        panel.Button(ControlLeft, 440, ControlWidth, "Delete all saved data", options.ShowConfirmDeleteWindow, ButtonLook.Danger);
        options.confirmDeleteWindow = Confirmation.Build(
            screen, "Delete all saved data?", "All franchises, edited teams, uniforms, achievements and settings are lost.",
            "Keep it", options.HideConfirmDeleteWindow, "Delete everything", options.DeleteAllSaveGameData);

        float Row(int row, string name)
        {
            var top = Inset + row * RowStep;
            panel.Text(Inset, top + Measures.ControlHeight / 2, 360, name, TextStyle.Button);
            return top;
        }
    }
}
