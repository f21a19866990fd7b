using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// The screen before every played match on which both sides pick club, uniform and playbooks. The left panel, called home, is always
/// player one's; who really plays at home is a switch of its own.
/// </summary>
public sealed partial class TeamSelectManager : Component
{
    public const int HintBarIndex = 1;

    const float SpinDuration = .2f;

    public SceneObject mainWindow = null!, uniformSelect_GO = null!;
    public TeamSelectSide home = null!, away = null!;

    /// <summary>The icon of the venue switch.</summary>
    public Transform teamSwitcher = null!;

    /// <summary>The left panel's team plays away.</summary>
    public bool homeTeamSwitched;

    /// <summary>Player one works the right panel.</summary>
    public bool selectComp;

    TeamFile[]? allTeamFiles;

    public ref int homeIndex => ref home.index;
    public ref int awayIndex => ref away.index;
    public Label homePlayer => home.player;
    public Label awayPlayer => away.player;
    public Label homeTextTxt => home.venueTxt;
    public Label awayTextTxt => away.venueTxt;

    /// <summary>Keys and controllers work one panel after the other; the pointer reaches both at once.</summary>
    static bool PicksInTurn => WidgetHost.Current.IsNavigating;

    public void Init()
    {
        MobileControllerManager.instance.ShowOnScreenControls(false);
        homeIndex = 0;
        awayIndex = AssetManager.instance.totalTeams - 1;
    }

    /// <param name="isReturn">From the set-up of the same match: the venue, uniforms and playbooks stay as they were chosen.</param>
    public void Activate(bool isReturn = false)
    {
        mainWindow.SetActive(true);
        StartRoutine(PopupLoadingScreen.self.ShowWhile("LOADING TEAMS", () => ProceedActivate(isReturn)));
    }

    public IEnumerator FadeHomeLogo(float fadeTime) => home.FadeLogo(fadeTime);

    public IEnumerator FadeAwayLogo(float fadeTime) => away.FadeLogo(fadeTime);

    public void ShowHomeTeam() => home.ShowTeam();

    public void ShowAwayTeam() => away.ShowTeam();

    public void SelectHomeTeam() => LockIn(home, offersPlaybooks: !(Game.IsSeasonMode && PersistentData.watchingNonUserMatch));

    /// <summary>A franchise's computer opponent keeps its own playbooks.</summary>
    public void SelectAwayTeam() => LockIn(away, offersPlaybooks: Game.IsPlayerVsPlayer || !Game.IsSeasonMode);

    public void SwitchHomeTeam()
    {
        if (Game.IsSeasonMode)
            return;
        StartRoutine(SpinLogo(teamSwitcher));
        SetVenue(!homeTeamSwitched);
        SuggestUniforms();
    }

    /// <summary>Whoever has not chosen a uniform wears one by which the teams can be told apart.</summary>
    public void SuggestUniforms()
    {
        home.SuggestUniform(UniformOf(home));
        away.SuggestUniform(UniformOf(away));
    }

    public void HomeTeamIsReady()
    {
        home.SetConfirmed(true);
        if (away.IsConfirmed)
        {
            Proceed();
        }
        else if (Game.IsSeasonMode)
        {
            selectComp = true;
            if (!away.IsLockedIn)
                SelectAwayTeam();
        }
        else if (!Game.IsPlayerVsPlayer && !away.IsLockedIn)
        {
            selectComp = true;
            away.selectIndicator.SetActive(true);
        }
    }

    public void AwayTeamIsReady()
    {
        away.SetConfirmed(true);
        if (home.IsConfirmed)
            Proceed();
    }

    /// <summary>Between the panels' order and the order in which the teams really play, and back.</summary>
    public void SwapIndexesIfSwitched()
    {
        if (homeTeamSwitched)
            (homeIndex, awayIndex) = (awayIndex, homeIndex);
    }

    /// <summary>Goes on to the nearest team of another league: forward for 1, backward for -1.</summary>
    public void StepLeague(TeamSelectSide side, int step) => LoadLeagues(() =>
    {
        var teams = allTeamFiles!;
        var league = teams[side.index].GetLeague();
        for (var walked = 1; walked < teams.Length; walked++)
        {
            var index = Cycle.Step(side.index, walked * step, teams.Length);
            if (teams[index].GetLeague().Equals(league, StringComparison.OrdinalIgnoreCase))
                continue;
            side.ChangeTeam(index);
            return;
        }
    });

    /// <summary>Whoever was still choosing a uniform or playbooks gets what his window shows.</summary>
    void Proceed()
    {
        home.CloseSelectors();
        away.CloseSelectors();
        TitleScreenScript.instance.ProceedToGameSetup();
    }

    void ProceedActivate(bool isReturn)
    {
        TitleScreenScript.instance.SetControllerButtonHelp(HintBarIndex);
        selectComp = false;
        if (!isReturn)
            SetVenue(Game.IsSeasonMode && !PersistentData.userIsHome);
        home.Open(isReturn);
        away.Open(isReturn);
        teamSwitcher.Parent!.SceneObject.SetActive(!Game.IsSeasonMode);
        uniformSelect_GO.SetActive(true);
        if (PicksInTurn || Game.IsSeasonMode)
        {
            ControllerManagerTitle.self.StartRoutine(ControllerManagerTitle.self.DisableMove());
            away.selectIndicator.SetActive(Game.IsPlayerVsPlayer);
        }
        if (AssetManager.useModsAssets)
            LoadLeagues(continueTo: null);
    }

    void LockIn(TeamSelectSide side, bool offersPlaybooks) =>
        StartRoutine(PopupLoadingScreen.self.ShowWhile("LOADING UNIFORMS", () =>
        {
            side.LockIn(UniformOf(side), offersPlaybooks);
            SuggestUniforms();
        }));

    /// <summary>What a side wears until it chooses something else.</summary>
    string UniformOf(TeamSelectSide side)
    {
        if ((side == home ? away : home).ChosenJersey is { } jersey)
            return OpposingUniform.Beside(jersey);
        return side == home != homeTeamSwitched ? OpposingUniform.Home : OpposingUniform.Away;
    }

    void SetVenue(bool isSwitched)
    {
        homeTeamSwitched = isSwitched;
        homeTextTxt.Text = isSwitched ? "AWAY" : "HOME";
        awayTextTxt.Text = isSwitched ? "HOME" : "AWAY";
    }

    void LoadLeagues(Action? continueTo)
    {
        if (allTeamFiles is not null)
        {
            continueTo?.Invoke();
            return;
        }
        StartRoutine(PopupLoadingScreen.self.ShowWhile("LOADING LEAGUES", () =>
        {
            allTeamFiles = [.. Enumerable.Range(0, TeamAssetManager.TotalCountOfTeams()).Select(TeamAssetManager.LoadTeamFile)];
            continueTo?.Invoke();
        }));
    }

    IEnumerator SpinLogo(Transform node)
    {
        var from = node.LocalRotation;
        var to = Angles.ToRotation(node.LocalEulerAngles + new Vector3(0, 0, 180));
        for (var t = 0f; t < 1; t += SceneObject.World.Clock.Delta / SpinDuration)
        {
            node.LocalRotation = Quaternion.Lerp(from, to, t);
            yield return null;
        }
        node.LocalRotation = Quaternion.Identity;
    }
}
