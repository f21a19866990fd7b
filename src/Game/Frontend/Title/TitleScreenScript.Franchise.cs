using System.Collections;

namespace ZentrikFootball;

// The ways into a franchise.
public sealed partial class TitleScreenScript
{
    /// <summary>The cards were read with the title, and no franchise has been opened since.</summary>
    bool areSlotsPreloaded;

    public void ShowFranchiseFileSelect()
    {
        var modTeams = ModManager.self is { } modManager ? modManager.GetCountOfTeamFolders() : 0;
        if (AssetManager.useModsAssets && !AssetManager.useBaseAssets && modTeams < TeamAssetManager.NUMBER_OF_BASE_TEAMS)
        {
            franchiseModError_Txt.Text = "YOU MUST HAVE BASE ASSETS ENABLED OR AT LEAST 36 CUSTOM TEAMS TO PLAY FRANCHISE MODE";
            return;
        }
        if (!areSlotsPreloaded || saveSlots.Any(static card => card.IsStale))
            StartRoutine(ShowSlots());
        SetControllerButtonHelp(MenuHints);
        LeaveMainMenu(franchiseFileSelect);
        StartRoutine(DelayedButtonSelect(navigation.fs_franchiseFileSelect));
    }

    /// <param name="i">Slots count from 1.</param>
    public void SelectSlot(int i)
    {
        areSlotsPreloaded = false;
        PersistentData.saveSlot = $"{i}";
        if (!SavedGameManager.self.FranchiseSlotExists(i))
        {
            StartRoutine(ShowFranchiseTeamSelect());
            return;
        }
        franchiseFileSelect.SetActive(false);
        franchiseManager.ShowFranchise(saveSlots[i - 1].Save);
    }

    /// <summary>Waits a frame, so that the press that chose the slot does not also choose the first team.</summary>
    public IEnumerator ShowFranchiseTeamSelect()
    {
        yield return null;
        if (!franchiseFileSelect.IsActive)
            yield break; // somebody went back meanwhile
        franchiseFileSelect.SetActive(false);
        franchiseTeamSelect.ShowWindow();
    }

    public void ProceedToFranchiseHome() => franchiseManager.CreateFranchise(franchiseTeamSelect.homeIndex);

    /// <summary>To where the match was opened: a game of two other clubs in the schedule, the user's own on the dashboard.</summary>
    public void ReturnToFranchiseMode()
    {
        var comesFromSchedule = PersistentData.watchingNonUserMatch;
        teamSelect.mainWindow.SetActive(false);
        franchiseManager.ResetMatchSetUp();
        franchiseHome.SetActive(true);
        if (comesFromSchedule)
            franchiseManager.Window<FranchiseScheduleManager>().SelectDefault();
        else
            franchiseManager.ShowDashboardTab();
    }

    /// <summary>Behind the loading screen: the first reading of a long franchise takes several frames' time.</summary>
    void PreloadSlots()
    {
        foreach (var (i, card) in saveSlots.Index())
            card.Init(i + 1);
        areSlotsPreloaded = true;
    }

    /// <summary>One a frame, while the page slides in: reading a franchise takes most of a frame.</summary>
    IEnumerator ShowSlots()
    {
        foreach (var card in saveSlots)
            card.SceneObject.SetActive(false);
        foreach (var (i, card) in saveSlots.Index())
        {
            card.Init(i + 1);
            card.SceneObject.SetActive(true);
            yield return null;
        }
    }

    void ReopenFranchise()
    {
        startScreen.SetActive(false);
        HideMainMenu();
        bottomBar.SetActive(true);
        franchiseManager.ShowFranchise();
    }
}
