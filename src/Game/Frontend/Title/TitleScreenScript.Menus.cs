namespace ZentrikFootball;

public sealed partial class TitleScreenScript
{
    public void ShowMainMenu_PlaySection()
    {
        bottomBar.SetActive(true);
        ShowSection(mainMenu_playSection, navigation.fs_mainMenu_play);
    }

    public void ShowMainMenu_CustomizeSection() => ShowSection(mainMenu_customizeSection, navigation.fs_mainMenu_customize);

    public void ShowMainMenu_OptionsSection() => ShowSection(mainMenu_optionsSection, navigation.fs_mainMenu_options);

    /// <summary>Hides every screen; the main menu, its bars and the exit confirmation stay as they are.</summary>
    public void HideAllMenus()
    {
        startScreen.SetActive(false);
        quickMatchSelect.SetActive(false);
        credits.SetActive(false);
    }

    public void ShowQuickMatchTypes()
    {
        PersistentData.gameType = GameType.QuickMatch;
        ResetDepthChart(DepthChartManager.self.userDepthChart, isUser: true);
        ResetDepthChart(DepthChartManager.self.compDepthChart, isUser: false);
        LeaveMainMenu(quickMatchSelect);
        StartRoutine(DelayedButtonSelect(navigation.fs_quickMatchTypes));
    }

    public void ShowCredits() => LeaveMainMenu(credits);

    /// <summary>One step back, asked for by player 1 or 2.</summary>
    public void ReturnToPreviousMenu(int player)
    {
        HideAllMenus();
        backButton.SetActive(false);
        quitButton.SetActive(true);
        ShowMainMenu_PlaySection();
    }

    public void ToggleConfirmExit()
    {
        if (confirmExitGO.IsActive)
            HideConfirmExit();
        else
            ShowConfirmExit();
    }

    public void ShowConfirmExit()
    {
        confirmExitGO.SetActive(true);
        if (WidgetHost.Current.IsNavigating)
            WidgetHost.Current.Focus.Select(navigation.fs_confirmExit);
    }

    public void HideConfirmExit()
    {
        confirmExitGO.SetActive(false);
        ShowMainMenu_PlaySection();
    }

    public void QuitGame() => SceneObject.World.Display.Quit();

    static void ResetDepthChart(DepthChart chart, bool isUser)
    {
        DepthChartManager.SetDefaultPlayers(chart);
        Plays.self.SetPlayersInFormation(chart, isUser);
    }

    void ShowSection(SceneObject section, Button first)
    {
        HideAllMenus();
        SetControllerButtonHelp(0);
        mainMenu.SetActive(true);
        SceneObject[] sections = [mainMenu_playSection, mainMenu_customizeSection, mainMenu_optionsSection];
        for (var i = 0; i < sections.Length; i++)
        {
            sections[i].SetActive(sections[i] == section);
            sectionMarkers[i].SetActive(sections[i] == section);
        }
        StartRoutine(DelayedButtonSelect(first));
    }

    void LeaveMainMenu(SceneObject screen)
    {
        mainMenu.SetActive(false);
        screen.SetActive(true);
        quitButton.SetActive(false);
        backButton.SetActive(true);
    }
}
