namespace ZentrikFootball;

/// <summary>The page that says what this build does with mods, with the links to tutorials that are configured.</summary>
static class ModsLayout
{
    const float Width = 760;

    public static SceneObject Build(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("mods");
        window.Header("Mods", "Options");
        var panel = window.Panel(Measures.Margin, Measures.ContentTop, Width, 320, "This version plays without mods");
        panel.Paragraph(24, 64, Width - 48, 160,
            "It always uses the 36 clubs that came with it. Teams in a mod folder are not loaded, and no setting turns them on.\n\n"
            + "You can still make the league your own: change players, teams and uniforms under Customize. "
            + "What you save there is used in quick matches and in every new franchise.");
        title.navigation.fs_mods = panel.Button(24, 248, 280, "Go to Customize", title.ShowMainMenu_CustomizeSection, ButtonLook.Main);
        WebLinks.AddButtons(window.Area(Measures.Margin, 448, Width, 380, "links"), "mods");
        return window.SceneObject;
    }
}
