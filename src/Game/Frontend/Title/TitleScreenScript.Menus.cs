using System;

namespace ZentrikFootball;

// Opening the screens, and walking back through them.
public sealed partial class TitleScreenScript
{
    const string UnsavedMatch = "A finished match of a franchise is not saved yet, and is lost. Open its slot again to save it.";
    const string UnwrittenChanges = "Your last changes could not be saved, and are lost.";

    SceneObject[] Sections => [mainMenu_playSection, mainMenu_customizeSection, mainMenu_optionsSection];

    public void ShowMainMenu_PlaySection()
    {
        franchiseModError_Txt.Text = "";
        ShowSection(mainMenu_playSection, navigation.fs_mainMenu_play);
    }

    public void ShowMainMenu_CustomizeSection() => ShowSection(mainMenu_customizeSection, navigation.fs_mainMenu_customize);

    public void ShowMainMenu_OptionsSection() => ShowSection(mainMenu_optionsSection, navigation.fs_mainMenu_options);

    /// <summary>Shows the play (0), customize (1) or options (2) section; any other number does nothing.</summary>
    public void ShowSection(int index)
    {
        Action[] show = [ShowMainMenu_PlaySection, ShowMainMenu_CustomizeSection, ShowMainMenu_OptionsSection];
        show.ElementAtOrDefault(index)?.Invoke();
    }

    public void StepSection(int step) => ShowSection(Array.FindIndex(Sections, static section => section.ActiveSelf) + step);

    /// <summary>Hides every screen; the main menu, its bars and the exit confirmation stay as they are.</summary>
    public void HideAllMenus()
    {
        startScreen.SetActive(false);
        teamSelect.mainWindow.SetActive(false);
        quickMatchSelect.SetActive(false);
        gameSetup.HideMainWindow();
        franchiseFileSelect.SetActive(false);
        franchiseTeamSelect.HideWindow();
        franchiseHome.SetActive(false);
        credits.SetActive(false);
        optionsScript.HideWindow();
        mods.SetActive(false);
        playerEditor.SetActive(false);
        teamEditor.SetActive(false);
    }

    public void ShowPlayerEditor()
    {
        LeaveMainMenu(playerEditor);
        playerEditorScript.Init();
    }

    public void ShowTeamEditor()
    {
        LeaveMainMenu(teamEditor);
        teamEditorScript.Init();
    }

    public static void ShowUniformEditor()
    {
        PersistentData.instance.userUniform = UniformAssetManager.GetUniformSet(0);
        LoadingScreenManager.self.LoadScene(SceneNames.UniformEditor, true, "LOADING UNIFORM EDITOR");
    }

    public void ShowOptions()
    {
        LeaveMainMenu(options);
        optionsScript.HideConfirmDeleteWindow();
        optionsScript.ShowWindow();
    }

    public void ShowCredits() => LeaveMainMenu(credits);

    public void ShowMods()
    {
        LeaveMainMenu(mods);
        WidgetHost.Current.Focus.StartAt(navigation.fs_mods);
    }

    /// <summary>What Escape and player one's back button do.</summary>
    public void GoBack()
    {
        if (confirmExitGO.IsActive)
            HideConfirmExit();
        else if (backButton.IsActive)
            ReturnToPreviousMenu(1);
        else if (mainMenu.IsActive)
            ToggleConfirmExit();
    }

    /// <summary>One step back, asked for by player 1 or 2.</summary>
    public void ReturnToPreviousMenu(int player)
    {
        if (franchiseHome.IsActive)
        {
            franchiseManager.ReturnToPreviousMenu();
        }
        else if (franchiseTeamSelect.IsVisible())
        {
            franchiseTeamSelect.HideWindow();
            ShowFranchiseFileSelect();
        }
        else if (teamSelect.mainWindow.IsActive)
        {
            teamSelect.GoBack(player);
        }
        else if (gameSetup.mainWindow.IsActive)
        {
            ReturnFromGameSetup();
        }
        else if (optionsScript.confirmDelete.window.IsActive)
        {
            optionsScript.HideConfirmDeleteWindow();
        }
        else if (Array.Find(saveSlots, static slot => slot.confirmDelete.IsShown) is { } asking)
        {
            asking.HideConfirmDelete();
        }
        else if (options.IsActive || credits.IsActive || mods.IsActive)
        {
            ShowMainMenu_OptionsSection();
        }
        else if (playerEditor.IsActive)
        {
            if (!navigation.playerEditorControllerManager.CloseTopLayer())
                ShowMainMenu_CustomizeSection();
        }
        else if (teamEditor.IsActive)
        {
            if (!navigation.teamEditorControllerManager.CloseTopLayer())
                ShowMainMenu_CustomizeSection();
        }
        else
        {
            ShowMainMenu_PlaySection();
        }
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
        confirmExit.text.Text = RetrySaving() ?? "Your saved games stay as they are.";
        confirmExit.Show();
    }

    public void HideConfirmExit()
    {
        confirmExit.Hide();
        if (mainMenu.IsActive)
            StepSection(0);
    }

    /// <summary>What has to be asked before the program ends, whatever screen is shown. Null when nothing would be lost.</summary>
    public Confirmation? FindQuestion()
    {
        if (FindUnsavedEditor() is { } editor)
            return editor.FindQuestion();
        if (RetrySaving() is not { } loss)
            return null;
        confirmExit.text.Text = loss;
        return confirmExit;
    }

    /// <summary>Leaves the open editor without saving.</summary>
    /// <returns>False when there is nothing to drop.</returns>
    public bool DropUnsavedEdits()
    {
        if (FindUnsavedEditor() is not { } editor)
            return false;
        editor.LeaveWithoutSaving();
        return true;
    }

    public void QuitGame() => SceneObject.World.Display.Close();

    CachedTeamEditor? FindUnsavedEditor()
    {
        CachedTeamEditor editor = playerEditor.IsActive ? playerEditorScript : teamEditorScript;
        return editor.SceneObject.IsActive && editor.FindQuestion() is not null ? editor : null;
    }

    /// <summary>Tries again to write what could not be saved.</summary>
    /// <returns>What is lost all the same when the program ends now; null for nothing.</returns>
    string? RetrySaving()
    {
        if (FranchiseManager.HasUnsavedMatch)
            return UnsavedMatch;
        return SceneObject.World.System<SavedRecords>().WriteAll() ? null : UnwrittenChanges;
    }

    void ShowSection(SceneObject section, Control first)
    {
        HideAllMenus();
        SetControllerButtonHelp(MenuHints);
        bottomBar.SetActive(true);
        mainMenu.SetActive(true);
        quitButton.SetActive(true);
        backButton.SetActive(false);
        foreach (var (other, marker) in Sections.Zip(sectionMarkers))
        {
            other.SetActive(other == section);
            marker.SetActive(other == section);
        }
        StartRoutine(DelayedButtonSelect(first));
    }

    void LeaveMainMenu(SceneObject screen)
    {
        HideMainMenu();
        screen.SetActive(true);
    }

    void HideMainMenu()
    {
        mainMenu.SetActive(false);
        quitButton.SetActive(false);
        backButton.SetActive(true);
    }
}
