using System;
using System.Collections;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>Edits a team's name, city, abbreviation, playbooks and field.</summary>
public sealed class TeamEditor : CachedTeamEditor
{
    const int AbbreviationLength = 4;
    const string CollegeField = "College";
    const float CollegePATLocation = 47, CollegeHashLocation = 2.5f;

    /// <summary>Takes the focus whenever a dialog closes.</summary>
    public Control firstSelect = null!;

    public Image teamBackground = null!;
    public Label city = null!, teamName = null!, abbreviation = null!, offPlaybook = null!, defPlaybook = null!;
    public Button[] offPlaybookChoices = [], defPlaybookChoices = [];
    public Toggle collegeOptions = null!;
    public SceneObject collegeOptionsText = null!, offPlaybookDialog = null!, defPlaybookDialog = null!;
    public SceneObject mainLoadingWindow = null!, resetAllTeamsButton = null!, resetAllTeamsControllerButton = null!;
    public Label mainLoadingWindowText = null!;
    public Confirmation resetAllTeamsConfirmDialog = null!;
    public TeamEditorControllerManager controllerManager = null!;

    /// <summary>"name", "city" or "abbrev".</summary>
    string currentlyEditingAttribute = "";

    public override bool IsDialogOpen =>
        base.IsDialogOpen || offPlaybookDialog.IsActive || defPlaybookDialog.IsActive || resetAllTeamsConfirmDialog.IsShown;

    static Focus Focus => WidgetHost.Current.Focus;

    public static bool IsThereAModifiedTeam() =>
        Enumerable.Range(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS).Any(SavedGameManager.self.TeamCharacteristicsOverrideExists);

    public void Init() => StartRoutine(Load());

    public override void ChangeTeams(int teamIndex)
    {
        var team = SetCurrentTeam(teamIndex);
        teamImage.Sprite = AssetManager.GetLargeTeamLogo(teamIndex);
        teamBackground.Color = team.GetLogoBackground();
        city.Text = team.GetCity();
        teamName.Text = team.GetName();
        abbreviation.Text = team.GetAbbreviation();
        offPlaybook.Text = team.GetOffensivePlaybook();
        defPlaybook.Text = team.GetDefensivePlaybook();
        ShowCollegeOptions(team.GetCustomField() == CollegeField
            && team.GetTeamHashLocation() == CollegeHashLocation && team.GetTeamPATLocation() == CollegePATLocation);
    }

    public void ShowOffensivePlaybookSelect() => ShowPlaybooks(offPlaybookDialog, offPlaybookChoices, offPlaybook.Text);

    public void ShowDefensivePlaybookSelect() => ShowPlaybooks(defPlaybookDialog, defPlaybookChoices, defPlaybook.Text);

    public void HideOffensivePlaybookSelect() => HideDialog(offPlaybookDialog);

    public void HideDefensivePlaybookSelect() => HideDialog(defPlaybookDialog);

    public void SetOffensivePlaybook(string value)
    {
        GetCurrentlyLoadedTeam().SetOffensivePlaybook(value);
        offPlaybook.Text = value;
        HideOffensivePlaybookSelect();
        MarkTeamUnsaved();
    }

    public void SetDefensivePlaybook(string value)
    {
        GetCurrentlyLoadedTeam().SetDefensivePlaybook(value);
        defPlaybook.Text = value;
        HideDefensivePlaybookSelect();
        MarkTeamUnsaved();
    }

    public void ShowEditingTool(string attribute)
    {
        currentlyEditingAttribute = attribute;
        var team = GetCurrentlyLoadedTeam();
        var (heading, text) = attribute switch
        {
            "name" => ("Team name", team.GetName()),
            "city" => ("City", team.GetCity()),
            "abbrev" => ("Abbreviation", team.GetAbbreviation()),
            _ => ("", keyboard.Input),
        };
        keyboard.Show(heading, text);
    }

    /// <summary>Takes any text, the empty one too. An abbreviation is cut to what a scoreboard has room for.</summary>
    public void SaveFromKeyboard(string text)
    {
        var team = GetCurrentlyLoadedTeam();
        switch (currentlyEditingAttribute)
        {
            case "name":
                team.SetName(text);
                teamName.Text = text.ToUpperInvariant();
                break;
            case "city":
                team.SetCity(text);
                city.Text = text.ToUpperInvariant();
                break;
            case "abbrev":
                team.SetAbbreviation(text[..Math.Min(text.Length, AbbreviationLength)]);
                abbreviation.Text = team.GetAbbreviation().ToUpperInvariant();
                break;
        }
        selectedTeam.Text = team.GetFullDisplayName();
        CloseEditingTools();
        MarkTeamUnsaved();
    }

    public void CloseEditingTools() => HideDialog(keyboard.SceneObject);

    public void ToggleCollegeOptions()
    {
        var isCollege = collegeOptions.Value;
        var team = GetCurrentlyLoadedTeam();
        team.SetCustomField(isCollege ? CollegeField : "");
        team.SetTeamPATLocation((isCollege ? CollegePATLocation : Field.ExtraPointSpot).ToString(CultureInfo.InvariantCulture));
        team.SetTeamHashLocation((isCollege ? CollegeHashLocation : Field.HashOffset).ToString(CultureInfo.InvariantCulture));
        ShowCollegeOptions(isCollege);
        MarkTeamUnsaved();
    }

    public override void SaveTeamToFile()
    {
        base.SaveTeamToFile();
        ShowOrHideResetAllButton();
    }

    public override void ResetToDefaultTeam()
    {
        base.ResetToDefaultTeam();
        ShowOrHideResetAllButton();
        ChangeTeams(currentlySelectedTeamIndex);
    }

    public void ShowResetAllTeamsConfirm() => resetAllTeamsConfirmDialog.Show();

    public void HideResetAllTeamsConfirm() => HideDialog(resetAllTeamsConfirmDialog.window);

    public void ResetAllTeamsToDefault()
    {
        TitleScreenTeamCache.instance.ResetAllTeamsToDefault();
        ChangeTeams(0);
        HideResetAllTeamsConfirm();
        ShowOrHideResetAllButton();
        ShowCollegeOptions(false);
    }

    IEnumerator Load()
    {
        currentlySelectedTeamIndex = 0;
        mainLoadingWindowText.Text = "LOADING TEAMS";
        mainLoadingWindow.SetActive(true);
        yield return null;
        ChangeTeams(currentlySelectedTeamIndex);
        mainLoadingWindow.SetActive(false);
        HideResetAllTeamsConfirm();
        ShowOrHideResetAllButton();
    }

    void ShowOrHideResetAllButton()
    {
        var isShown = IsThereAModifiedTeam();
        resetAllTeamsButton.SetActive(isShown);
        resetAllTeamsControllerButton.SetActive(isShown);
    }

    void ShowCollegeOptions(bool isOn)
    {
        collegeOptions.Value = isOn;
        collegeOptionsText.SetActive(isOn);
    }

    static void ShowPlaybooks(SceneObject dialog, Button[] choices, string current)
    {
        foreach (var choice in choices)
        {
            var isCurrent = choice.Name.Equals(current, StringComparison.OrdinalIgnoreCase);
            choice.Fill = isCurrent ? Palette.BrightBlue : Palette.Panel;
            choice.Get<Label>()!.Icon = isCurrent ? Icon.Check : null;
        }
        dialog.SetActive(true);
        Focus.StartAt(choices[0]);
    }

    void HideDialog(SceneObject dialog)
    {
        dialog.SetActive(false);
        Focus.StartAt(firstSelect);
    }
}
