using System.Collections;

namespace ZentrikFootball;

/// <summary>One player's play-calling screen: a list of formations, then the chosen set's plays on pages of three cards.</summary>
public sealed partial class PlaybookManager : Component
{
    const int SuggestionFlipPercent = 25;

    /// <summary>Game seconds after a pick in which the pick's button can't start a defensive shift.</summary>
    const float ShiftDelay = .25f;

    /// <summary>Shared by both players' screens: the screen that opened last sets it.</summary>
    static readonly WorldSlot<bool> wasGameClockRunningBefore = new();

    public SceneObject mainWindow = null!, formationSelectWindow = null!, playSelectWindow = null!;
    public SceneObject flipPlayBtn = null!, suggestedPlayBtn = null!, returnToFormationBtn = null!, substitutionButton = null!;
    public Image teamLogo = null!, teamBackground = null!;
    public Label titleText = null!, roleText = null!;

    /// <summary>The play pages were opened before the snap, to change the call.</summary>
    public bool audible;

    List<FormationData> offPlaybook = [], defPlaybook = [];

    public Player player { get; private set; }

    public bool onOffense { get; private set; }

    /// <summary>The set whose plays the pages show; null right after a change of side.</summary>
    public FormationData? formation { get; private set; }

    public bool IsShowingAudibles => audible && mainWindow.IsActive;

    static MatchManager Match => MatchManager.instance;

    /// <summary>A kickoff comes next.</summary>
    public bool IsKickSet => formation == Plays.self.kickoffPlays || formation == Plays.self.kickReturnPlays;

    /// <summary>No clock runs on kickoffs, after them and on tries.</summary>
    bool IsSpecialDown => Game.IsKickoff || IsKickSet || Match.runningPat;

    /// <summary>The computer has called its play, and goes for it.</summary>
    bool FacesRunOrPass =>
        !onOffense && Game.IsAgainstComputer && PlayManager.instance.savedOffPlay.playType <= PlayType.Pass;

    bool IsOtherScreenOpen => Game.IsPlayerVsPlayer && MatchSide.Of(player).Opponent.PlayCalling.mainWindow.IsActive;

    public void Init(Player player)
    {
        this.player = player;
        audible = false;
        SetFlipped(false);
        var plays = Plays.self;
        offPlaybook = player == Player.One ? plays.offPlaybookP1 : plays.offPlaybookP2;
        defPlaybook = player == Player.One ? plays.defPlaybookP1 : plays.defPlaybookP2;
        offenseList = new(offPlaybook, groupsSets: true);
        defenseList = new(defPlaybook, groupsSets: false);
        if (offenseList.Count < FormationSlots)
            Log.Info("Offensive Playbook does not have the minimum number of base formations");
        formationListStartIndex = baseFormationIndex = 0;
        playSelectWindow.SetActive(false);
    }

    public List<FormationData> GetOffensivePlaybook() => offPlaybook;

    public List<FormationData> GetDefensivePlaybook() => defPlaybook;

    public void SetToOffense() => SetSide(offense: true);

    public void SetToDefense() => SetSide(offense: false);

    /// <summary>Opens the screen for the next down. When the computer plays both sides, it calls both plays instead.</summary>
    public void ShowPlaybook()
    {
        if (Match.SecondsLeft < 1 && Game.IsNotRunningPAT && !Match.extendTime)
            return;
        FieldObjectsManager.instance.SetYardLine();
        if (Game.IsAIvsAI)
        {
            PlayManager.instance.PickNextAIPlay(IsKickSet);
            return;
        }
        Match.playclockTimeManager.ResetPlayClock();
        SetClocksOnOpening();
        audible = false;
        SetFlipped(false);
        substitutionButton.SetActive(true);
        if (onOffense) // It still names the personnel of the last play.
            GUIManager.instance.formationInd.SetActive(false);
        ShowFormationSelectWindow();
        if (IsKickSet)
            ForceSet(formation!);
        else if ((Match.down == DownText.LastDown || Match.runningPat) && !FacesRunOrPass)
            ForceSpecialTeams();
    }

    public void HidePlaybook() => mainWindow.SetActive(false);

    public void ForceKickoffPlays() => ForceKickSet(Plays.self.kickoffPlays);

    public void ForceKickReturnPlays() => ForceKickSet(Plays.self.kickReturnPlays);

    public void ForceOffFormation(FormationType type)
    {
        if (type is FormationType.Kickoff or FormationType.OffSpecial)
            ForceSet(type == FormationType.Kickoff ? Plays.self.kickoffPlays : Plays.self.specialOffPlays);
        else
            Log.Info($"Calling ForceOffFormation on an invalid FormationType: {type}");
    }

    public void ForceDefFormation(FormationType type)
    {
        if (type is FormationType.KickReturn or FormationType.DefSpecial)
            ForceSet(type == FormationType.KickReturn ? Plays.self.kickReturnPlays : Plays.self.specialDefPlays);
        else
            Log.Info($"Calling ForceDefFormation on an invalid FormationType: {type}");
    }

    /// <summary>For an audible. It moves nobody, so it offers only plays of the formation in which the players stand.</summary>
    public void ShowPlaySelectWindow()
    {
        if (Game.IsAIvsAI)
            return;
        PlayData called = onOffense ? PlayManager.instance.savedOffPlay : PlayManager.instance.savedDefPlay;
        Offer(formation?.GetPlays().FindAll(play => play.formation == called.formation) ?? [], page);
        suggestedPlayBtn.SetActive(false);
        mainWindow.SetActive(true);
        playSelectWindow.SetActive(true);
    }

    public void HideFormationSelectWindow() => formationSelectWindow.SetActive(false);

    public void HideFlipBtns() => flipPlayBtn.SetActive(false);

    public void ShowFlipBtns() => flipPlayBtn.SetActive(true);

    public void HideSubstitutionButton() => substitutionButton.SetActive(false);

    public void HideAudibles()
    {
        playSelectWindow.SetActive(false);
        audible = false;
        ShowFlipBtns();
    }

    public void CancelAudible()
    {
        MatchUIManager.instance.audibleSelection.HideAudibles(player);
        MatchUIManager.instance.ShowOffensiveMobileButtons();
    }

    public void OpenSubstitutions() => GUIManager.instance.depthChartWindow.ShowDepthChartFor(player);

    /// <summary>Calls the play that the computer would call in this situation.</summary>
    public void PickSuggestedPlay()
    {
        if (Match.IsRulingOnPlay)
            return;
        BeginPick();
        PlayData play = onOffense ? PlayManager.instance.GetOffPlay() : PlayManager.instance.GetDefPlay();
        var isFlipped = play is PlayDataOff { playType: <= PlayType.Pass } && SceneObject.World.Random.Chance(SuggestionFlipPercent);
        if ((onOffense ? offPlaybook : defPlaybook).Find(set => set.GetPlays().Contains(play)) is { } match)
            SelectSet(match);
        // An audible shows these cards again, and its routes have to start from where the players stand.
        SetFlipped(isFlipped);
        PlayManager.instance.SetPlay(play, isFlipped, false, onOffense);
    }

    void SetSide(bool offense)
    {
        onOffense = offense;
        formation = null;
        formationListStartIndex = 0;
        flipPlayBtn.SetActive(offense);
        Preview(0);
    }

    void ForceSpecialTeams()
    {
        if (onOffense)
            ForceOffFormation(FormationType.OffSpecial);
        else
            ForceDefFormation(FormationType.DefSpecial);
    }

    void ForceKickSet(FormationData set)
    {
        Match.playclockTimeManager.runPlayClock = false;
        ForceSet(set);
        ShowPlaybook();
    }

    void ForceSet(FormationData set)
    {
        SelectSet(set);
        HideFlipBtns();
    }

    void SetClocksOnOpening()
    {
        wasGameClockRunningBefore.Value = !IsSpecialDown && Match.IsGameClockRunning();
        if (IsSpecialDown)
        {
            StopClocks();
            return;
        }
        Match.playclockTimeManager.runPlayClock = true;
        if (!onOffense && Game.IsNotPlayerVsPlayer)
            StopClocks();
    }

    void BeginPick()
    {
        StartRoutine(DelayShifts());
        if (IsSpecialDown || onOffense && IsOtherScreenOpen)
        {
            StopClocks();
            return;
        }
        if (!onOffense || Game.IsNotPlayerVsPlayer)
            Match.playclockTimeManager.runPlayClock = true;
        if (!onOffense && !IsOtherScreenOpen && wasGameClockRunningBefore.Value)
            Match.SetRunGameClock(true);
    }

    static void StopClocks()
    {
        Match.SetRunGameClock(false);
        Match.playclockTimeManager.runPlayClock = false;
    }

    static IEnumerator DelayShifts()
    {
        DefensiveShiftsManager.self.allowShifts = false;
        yield return Wait.Seconds(ShiftDelay);
        DefensiveShiftsManager.self.allowShifts = true;
    }
}
