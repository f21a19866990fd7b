using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// One panel of the team select. Its state is whichever of four parts is shown: choosing (the select indicator), ready, uniform or
/// playbooks.
/// </summary>
public sealed class TeamSelectSide : Component
{
    const float LogoFadeTime = .25f;

    public UniformAssetType uniformType;

    /// <summary>The team shown.</summary>
    public int index;

    /// <summary>Frames the panel that keys or a controller work.</summary>
    public SceneObject activeMarker = null!;

    public SceneObject selectIndicator = null!, leagueSelectButtons = null!;
    public Label player = null!, venueTxt = null!, teamName = null!, teamCity = null!, teamLeague = null!;

    /// <summary>The match takes its playbooks from these texts.</summary>
    public Label offPlaybook_Txt = null!, defPlaybook_Txt = null!;

    /// <summary>The back layers show the new team while the front layers fade out over them.</summary>
    public Image teamFrontImg = null!, teamBackImg = null!, teamFrontBG = null!, teamBackBG = null!;

    /// <summary>Stands in the spotlight until the model does.</summary>
    public Image stageLogo = null!;
    public Material spotlight = null!;

    [Length(3)] public RatingBar[] ratings = [];
    public SceneObject readyWindow = null!, readyText = null!, readyButton = null!, playbookButton = null!;
    public SceneObject uniformSelector = null!, playbookSelector = null!;
    public UniformViewer uniformViewer = null!;
    public OptionRow offPlaybook = null!, defPlaybook = null!;

    bool hasChosenUniform;

    /// <summary>The uniform and the playbooks that were chosen for the shown team wait for it to be locked in again.</summary>
    bool keepsChoices;
    Routine? logoFade;

    public event Action? UniformChosen;

    public bool IsLockedIn => readyWindow.ActiveSelf || uniformSelector.ActiveSelf || playbookSelector.ActiveSelf;

    public bool IsConfirmed => readyText.ActiveSelf;

    /// <summary>What a player has put on. Null until he does, and again once the team is locked in anew.</summary>
    public Picture? ChosenJersey => IsLockedIn && hasChosenUniform
        ? uniformViewer.currentUniformSet.GetJerseyTexture(uniformViewer.currentJerseyIndex)
        : null;

    static int TeamCount => AssetManager.instance.totalTeams;

    /// <param name="isReturn">From the set-up of the same match.</param>
    public void Open(bool isReturn)
    {
        Unlock();
        leagueSelectButtons.SetActive(AssetManager.useModsAssets);
        var playbooks = (offPlaybook_Txt.Text, defPlaybook_Txt.Text);
        ShowTeam();
        keepsChoices = isReturn;
        if (isReturn)
            (offPlaybook_Txt.Text, defPlaybook_Txt.Text) = playbooks;
        BringLogoToFront();
    }

    /// <summary>Fills the panel. The front logo is left to <see cref="FadeLogo"/>.</summary>
    public void ShowTeam()
    {
        var (team, values) = MatchHandOff.LoadTeam(index);
        RatingBar.ShowAll(ratings, values);
        teamBackImg.Sprite = stageLogo.Sprite = AssetManager.GetLargeTeamLogo(index);
        teamBackBG.Color = team.GetLogoBackground();
        spotlight.Color = Spotlight.Tint(teamBackBG.Color);
        teamCity.Text = team.GetCity().ToUpperInvariant();
        teamName.Text = team.GetName().ToUpperInvariant();
        teamLeague.Text = team.GetLeague().ToUpperInvariant();
        offPlaybook_Txt.Text = team.GetOffensivePlaybook().ToUpperInvariant();
        defPlaybook_Txt.Text = team.GetDefensivePlaybook().ToUpperInvariant();
    }

    public void StepTeam(int step) => ChangeTeam(Cycle.Step(index, step, TeamCount));

    public void SetRandomTeam() => ChangeTeam(SceneObject.World.Random.Int(0, TeamCount));

    public void ChangeTeam(int teamIndex)
    {
        index = teamIndex;
        keepsChoices = false;
        logoFade?.Stop();
        logoFade = StartRoutine(FadeLogo(LogoFadeTime));
        ShowTeam();
    }

    public IEnumerator FadeLogo(float fadeTime)
    {
        teamFrontBG.FadeTo(0, fadeTime);
        teamFrontImg.FadeTo(0, fadeTime);
        yield return Wait.Seconds(fadeTime);
        BringLogoToFront();
    }

    public void LockIn(string uniformName, bool offersPlaybooks)
    {
        SetConfirmed(false);
        playbookButton.SetActive(offersPlaybooks);
        if (!keepsChoices)
        {
            hasChosenUniform = false;
            uniformViewer.LoadUniformSet(index, uniformName);
        }
        keepsChoices = false;
        SelectUniform();
    }

    /// <summary>Changes into another uniform, unless a player has chosen one.</summary>
    public void SuggestUniform(string uniformName)
    {
        if (!IsLockedIn || hasChosenUniform || uniformViewer.uniformNameTxt.Text == uniformName)
            return;
        uniformViewer.LoadUniformSet(index, uniformName);
        uniformViewer.SetUniformToPersistentData(uniformType);
    }

    /// <summary>Back to choosing the team.</summary>
    public void Unlock()
    {
        SetConfirmed(false);
        ShowOnly(selectIndicator);
    }

    public void SetConfirmed(bool isConfirmed)
    {
        readyText.SetActive(isConfirmed);
        readyButton.SetActive(!isConfirmed);
    }

    public void ShowUniformSelect()
    {
        if (!readyWindow.IsActive)
            return;
        ShowOnly(uniformSelector);
        SelectUniformControl(0);
    }

    /// <summary>Stores the uniform on show for the match.</summary>
    public void SelectUniform()
    {
        uniformViewer.SetUniformToPersistentData(uniformType);
        ShowOnly(readyWindow);
    }

    /// <summary>Makes the row of the whole uniform (0), helmet, jersey or pants (3) the current one.</summary>
    public void SelectUniformControl(int row)
    {
        var viewer = uniformViewer;
        Action[] show = [viewer.ShowUniformSelectBtns, viewer.ShowHelmetSelectBtns, viewer.ShowJerseySelectBtns, viewer.ShowPantSelectBtns];
        viewer.uniformControlIndex = Math.Clamp(row, 0, show.Length - 1);
        show[viewer.uniformControlIndex]();
    }

    /// <summary>Pages the current row.</summary>
    public void StepUniformPiece(int step)
    {
        var viewer = uniformViewer;
        Action[] page = step > 0
            ? [viewer.SetNextUniform, viewer.SetNextHelmet, viewer.SetNextJersey, viewer.SetNextPants]
            : [viewer.SetPrevUniform, viewer.SetPrevHelmet, viewer.SetPrevJersey, viewer.SetPrevPants];
        page[viewer.uniformControlIndex]();
        hasChosenUniform = true;
        UniformChosen?.Invoke();
    }

    public void ShowPlaybookSelect()
    {
        if (!playbookButton.IsActive)
            return;
        ShowOnly(playbookSelector);
        var plays = Plays.self;
        offPlaybook.Select(plays.GetOffensivePlaybookIndex(offPlaybook_Txt.Text));
        defPlaybook.Select(plays.GetDefensivePlaybookIndex(defPlaybook_Txt.Text));
        offPlaybook.Highlight();
    }

    public void SelectPlaybooks()
    {
        offPlaybook_Txt.Text = offPlaybook.Caption;
        defPlaybook_Txt.Text = defPlaybook.Caption;
        ShowOnly(readyWindow);
    }

    /// <summary>Takes what an open uniform or playbook window shows.</summary>
    public void CloseSelectors()
    {
        if (uniformSelector.IsActive)
            SelectUniform();
        else if (playbookSelector.IsActive)
            SelectPlaybooks();
    }

    /// <summary>One step of the stick; right and up are positive.</summary>
    /// <returns>Whether the direction means anything in the present state.</returns>
    public bool Navigate(int x, int y)
    {
        if (selectIndicator.IsActive && y != 0)
            StepTeam(-y);
        else if (uniformSelector.IsActive && x != 0)
            StepUniformPiece(x);
        else if (uniformSelector.IsActive && y != 0)
            SelectUniformControl(uniformViewer.uniformControlIndex - y);
        else if (playbookSelector.IsActive && (x != 0 || y != 0))
            offPlaybook.Group.Navigate(x, x == 0 ? y : 0);
        else
            return false;
        return true;
    }

    void ShowOnly(SceneObject state)
    {
        foreach (var part in (SceneObject[])[selectIndicator, readyWindow, uniformSelector, playbookSelector])
            part.SetActive(part == state);
        venueTxt.Transform.Parent!.SceneObject.SetActive(state == selectIndicator || state == readyWindow);
        var showsModel = state == readyWindow || state == uniformSelector;
        if (showsModel)
            uniformViewer.ShowPlayer();
        else
            uniformViewer.HidePlayer();
        stageLogo.SceneObject.SetActive(!showsModel);
    }

    void BringLogoToFront()
    {
        teamFrontImg.Sprite = teamBackImg.Sprite;
        teamFrontImg.Color = Color.White;
        teamFrontBG.Color = teamBackBG.Color;
    }
}
