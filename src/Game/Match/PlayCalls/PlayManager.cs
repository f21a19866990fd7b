using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Owns the play being run: pairs the two sides' calls, sets the play up, and cleans up after it.</summary>
public sealed partial class PlayManager : SingletonBehaviour<PlayManager>
{
    /// <summary>With fewer seconds left in a half, the computer kicks a field goal on any down.</summary>
    public const int TIME_TO_KICK_FG = 15;

    /// <summary>Values of the interface's visible timer; input on the field counts once it is above 0.</summary>
    const int InputDelay = -35, KickInputDelay = -10;

    const float ComputerSnapDelay = 2.5f;

    public PlayType playType;
    public PlayTypeSpecific playTypeSpecific;
    public PlayEndType playEndType;
    public int runnerHoleOffset;

    /// <summary>Who takes the handoff, or the fake of a play-action pass.</summary>
    public int handOffTargetIndex;
    public PlayerAI handOffTarget { get; set; } = null!;

    /// <summary>The plays being run. While player one picks a defense, the offense is the computer's call.</summary>
    public PlayDataOff savedOffPlay = null!;
    public PlayDataDef savedDefPlay = null!;

    public CallLog CallLog { get; } = new();

    /// <summary>In a two-player match: which side has picked already.</summary>
    bool playSelectedOff, playSelectedDef;

    /// <summary>Whether the offensive play is mirrored.</summary>
    public bool savedFlip;

    /// <summary>A computer match has asked for its next play during the ruling on the last; true for a kickoff.</summary>
    bool? requestedKickoff;

    public delegate void OnPlayActiveEvent(bool isActive);

    /// <summary>Raised at the snap and at every whistle, also at a second one for the same play.</summary>
    public event OnPlayActiveEvent? PlayActiveEvent;

    public PlayPhase Phase { get; private set; }

    /// <summary>True from the snap to the whistle.</summary>
    public bool playActive => Phase == PlayPhase.Live;

    public bool playOver => Phase is PlayPhase.Ruling or PlayPhase.Calling;

    public bool playIsCleanedUp => Phase is PlayPhase.Calling or PlayPhase.LinedUp;

    public void Snap()
    {
        Phase = PlayPhase.Live;
        PlayActiveEvent?.Invoke(true);
    }

    /// <returns>Whether a ruling begins: however many whistles follow a snap, it is ruled on once.</returns>
    public bool Whistle(bool isFoulBeforeSnap)
    {
        var beginsRuling = Phase == PlayPhase.Live || isFoulBeforeSnap && Phase != PlayPhase.Ruling;
        if (beginsRuling)
            Phase = PlayPhase.Ruling;
        else
            Abandon();
        PlayActiveEvent?.Invoke(false);
        return beginsRuling;
    }

    /// <summary>
    /// A play that has been set up won't be snapped, and both sides pick anew. One that is live or being ruled on goes on.
    /// </summary>
    public void Abandon()
    {
        playSelectedOff = playSelectedDef = false;
        if (Phase == PlayPhase.LinedUp)
            Phase = PlayPhase.Calling;
    }

    public void ShowKickoffPlays() => OpenHalf(MatchSide.User);

    public void ShowKickReturnPlays() => OpenHalf(MatchSide.Comp);

    public PlayDataOff GetOffPlay() => PlayCaller.CallOffense();

    public PlayDataDef GetDefPlay() => PlayCaller.CallDefense();

    /// <summary>Takes a user's pick from the play-calling screen.</summary>
    public void SetPlay(PlayData userPlay, bool flip, bool audible, bool offensivePlay)
    {
        if (userPlay is PlayDataOff { playType: PlayType.Punt } && Game.IsRunningPAT)
            return;
        if (offensivePlay)
        {
            savedOffPlay = (PlayDataOff)userPlay;
            Gui.SetFormationText(savedOffPlay.GetFormation().GetPersonnel());
            if (!audible || Game.IsNotPlayerVsPlayer)
                savedFlip = flip;
        }
        else
        {
            savedDefPlay = (PlayDataDef)userPlay;
        }

        var caller = offensivePlay ? Game.Offense : Game.Defense;
        var hasOpponentPicked = offensivePlay ? playSelectedDef : playSelectedOff;
        if (Game.IsPlayerVsPlayer && !audible && !hasOpponentPicked)
        {
            (offensivePlay ? ref playSelectedOff : ref playSelectedDef) = true;
            caller.PlayCalling.HidePlaybook();
            return;
        }
        var facesComputer = Game.IsNotPlayerVsPlayer;
        // At the line the computer keeps the call for which its men have lined up.
        var defense = facesComputer && offensivePlay && !audible ? GetDefPlay() : savedDefPlay;
        var isMirrored = savedFlip && (offensivePlay || !facesComputer);
        SetupPlay(savedOffPlay, defense, isMirrored, audible, caller.IsUser ? 1 : 2);
        if (facesComputer && !offensivePlay && Game.IsNotKickoff)
            MobileTutorialManager.instance.ShowDefenseInstructions();
        PlayCallingScreens.Hide();
        if (!audible || offensivePlay)
            Hud.SetVisibleTimer(Match.IsKick() ? KickInputDelay : InputDelay);
        ShowPreSnapControls();
    }

    /// <summary>Calls and sets up both plays of a computer match.</summary>
    public void PickNextAIPlay(bool kickoff)
    {
        // The ruling opens the play call several times, while down and possession still change.
        if (Match.IsRulingOnPlay)
        {
            requestedKickoff = kickoff;
            return;
        }
        Match.playclockTimeManager.runPlayClock = true;
        var isMirrored = Dice.Int(0, 4) == 0;
        savedOffPlay = kickoff ? Plays.self.spc_kickoffMid : GetOffPlay();
        savedDefPlay = kickoff ? Plays.self.dspc_kickRetMid : GetDefPlay();
        Gui.SetFormationText(savedOffPlay.GetFormation().GetPersonnel());
        Hud.SetVisibleTimer(InputDelay);
        SetupPlay(savedOffPlay, savedDefPlay, isMirrored && savedOffPlay.playType <= PlayType.Pass, audible: false, player: 0);
        Gui.ShowPrePlayOptions();
        Match.AllowSnap(ComputerSnapDelay);
    }

    /// <summary>Sets up the play that a computer match asked for during the ruling, if it did.</summary>
    public void SetUpRequestedPlay()
    {
        if (requestedKickoff is not { } kickoff)
            return;
        requestedKickoff = null;
        PickNextAIPlay(kickoff);
    }

    static void OpenHalf(MatchSide kicking)
    {
        Match.playclockTimeManager.runPlayClock = false;
        foreach (var side in PlayCallingScreens.Sides)
            side.PlayCalling.Init(side.Control.User);
        Match.SetOffense(kicking);
        PlayCallingScreens.ForceKickoff();
    }

    static void ShowPreSnapControls()
    {
        if (Game.IsRunOrPass)
            Gui.ShowPrePlayOptions();
        else
            Gui.HidePrePlayOptions();

        if (Game.IsPlayerOneOnDefense)
            Hud.ShowDefensiveMobileButtons();
        else if (Game.IsRunOrPass)
            Hud.ShowOffensiveMobileButtons();
        else if (Game.IsNotPlayerVsPlayer)
            Hud.HideMobileButtons();
    }
}
