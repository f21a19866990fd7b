using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Holds the flag of the current play, the options for each foul, and the computer's choice to accept or decline.</summary>
public sealed partial class PenaltyManager : SingletonBehaviour<PenaltyManager>
{
    /// <summary>Ticks between two rolls during a live play.</summary>
    public const int MIDPLAY_PENALTY_CHECKTIME = 20;

    public bool isPenaltyOnPlay;

    /// <summary>The answer of the penalty window.</summary>
    public bool isPenaltyAccepted;

    public bool optDelayOfGame, optFalseStart, optOffensiveHolding, optDefenseOffsides, optOffensivePassInterference;
    public bool optDefensivePassInterference, optFacemask, optIllegalForwardPass, optEncroachment, optKickoffOutOfBounds;
    public bool optIntentionalGrounding;

    readonly Penalty noPenalty = new("NONE", "NONE", 0, PenaltyTime.None, PenaltyType.None, PenaltyDownResult.Repeat, default, new());
    Penalty? penaltyOnPlay;
    int prePlayInterval;

    /// <summary>Physics steps between two rolls before the snap.</summary>
    public static int PREPLAY_PENALTY_CHECKTIME => instance.prePlayInterval;

    public bool IsPrePlayPenalty => penaltyOnPlay is { time: PenaltyTime.PrePlay };

    public Penalty GetPenaltyOnPlay() => penaltyOnPlay ?? noPenalty;

    public void SetPenaltyOnPlay(Penalty p)
    {
        penaltyOnPlay = p;
        isPenaltyOnPlay = true;
    }

    public bool IsAgainstPlayer1() => GetPenaltyOnPlay().side.IsUser;

    public bool IsAgainstPlayer2() => GetPenaltyOnPlay() is { type: not PenaltyType.None, side.IsUser: false };

    /// <summary>Throws a flag for a foul that was seen rather than rolled, unless its option is off.</summary>
    public void CallPenalty(PenaltyType type, MatchSide side, PlayerCharacteristics pc)
    {
        var foul = type switch
        {
            PenaltyType.Encroachment when optEncroachment => Foul.Encroachment,
            PenaltyType.DelayOfGame when optDelayOfGame => Foul.DelayOfGame,
            PenaltyType.IllegalForwardPass when optIllegalForwardPass => Foul.IllegalForwardPass,
            PenaltyType.KickoffOutOfBounds when optKickoffOutOfBounds => Foul.KickoffOutOfBounds,
            PenaltyType.IntentionalGrounding when optIntentionalGrounding => Foul.IntentionalGrounding,
            _ => null,
        };
        if (foul is null)
            return;
        Players.StopAISnapBallRoutine();
        SetPenaltyOnPlay(foul.By(side, pc));
    }

    /// <summary>Calls and announces a foul by a player of the offense during a live play, unless the defense has fouled before.</summary>
    public void CallOnOffense(PenaltyType type, PlayerAI player)
    {
        if (isPenaltyOnPlay && !GetPenaltyOnPlay().side.IsOnOffense)
            return;
        CallPenalty(type, Game.Offense, Game.Offense.RecordOf(player.indexOnTeam));
        if (GetPenaltyOnPlay().type == type)
            AnnounceFlag();
    }

    public void AnnounceFlag()
    {
        Gui.penaltyGUI.ShowPenaltyInScoreClock();
        Announcer.PlayFlagThrown();
    }

    /// <summary>Abandons the play for the flag that is down, and opens the penalty window after the delay.</summary>
    public void StopPlayBeforeSnap(float delay = .2f)
    {
        Match.DisallowSnap();
        Match.StopClockForFoul();
        StartRoutine(Gui.penaltyGUI.ShowPenalty(delay));
        Announcer.PlayFlagThrown();
    }

    public void ClearPenalty()
    {
        isPenaltyOnPlay = isPenaltyAccepted = false;
        penaltyOnPlay = null;
        DrawPrePlayInterval();
    }

    /// <returns>True to accept, false to decline.</returns>
    public bool DecidePenaltyForAI(MatchSide decider)
    {
        // Before the snap there is no result to weigh the yards against.
        if (IsPrePlayPenalty)
            return true;
        if (Game.IsKickoff)
            return KICKOFF_OOB_LOCATION >= GOAL_LINE - Match.tempBallPos;
        // An incomplete pass costs the down too, so a penalty that does takes the yards on top.
        var isDownLostAnyway = GetPenaltyOnPlay().penaltyResult == PenaltyDownResult.LossOfDown && Game.PET_IsIncomplete;
        if (isDownLostAnyway && Game.IsNotRunningPAT)
            return !decider.IsOnOffense;
        var hasScored = Game.PET_IsMadeFG || Game.PET_IsTouchdown && Game.IsNotTurnover;
        var ifAccepted = Match.FindAcceptPenaltyFieldPosition(GetPenaltyOnPlay().yards);
        var ifDeclined = Match.FindDeclinePenaltyFieldPosition();
        if (hasScored || HasOffenseFailed(ifDeclined))
            return decider.IsOnOffense != hasScored;
        if (decider.IsOnOffense)
            return PrefersPenalty(ifAccepted, ifDeclined);
        var bringsFourthDown = Match.down == DownText.LastDown - 1 && !ReachesLineToGain(ifDeclined, Match.firstDown);
        return !bringsFourthDown && ifAccepted <= ifDeclined;
    }

    /// <summary>To the offense a first down is worth more than any yards, and another third down more than a fourth.</summary>
    bool PrefersPenalty(float ifAccepted, float ifDeclined)
    {
        var isFirstIfAccepted = GetPenaltyOnPlay().penaltyResult == PenaltyDownResult.FirstDown
            || ReachesLineToGain(ifAccepted, Match.firstDown);
        var isFirstIfDeclined = ReachesLineToGain(ifDeclined, Match.firstDown);
        if (isFirstIfAccepted != isFirstIfDeclined)
            return isFirstIfAccepted;
        return Match.down == DownText.LastDown - 1 && !isFirstIfDeclined || ifAccepted > ifDeclined;
    }

    /// <summary>Whether the play, if it stands, costs the side that snapped it the ball, its last down or its try.</summary>
    static bool HasOffenseFailed(float spot) => Game.IsTurnover || Game.IsRunningPAT || spot < 0
        || Match.down >= DownText.LastDown && !ReachesLineToGain(spot, Match.firstDown);

    protected override void OnFirstFrame() => LoadOptions();

    public void LoadOptions()
    {
        var settings = Settings;
        optDelayOfGame = settings.DelayOfGame;
        optFalseStart = settings.FalseStart;
        optOffensiveHolding = settings.OffensiveHolding;
        optDefenseOffsides = settings.Offsides;
        optOffensivePassInterference = settings.OffensivePassInterference;
        optDefensivePassInterference = settings.DefensivePassInterference;
        optFacemask = settings.Facemask;
        optIllegalForwardPass = settings.IllegalForwardPass;
        optEncroachment = settings.Encroachment;
        optKickoffOutOfBounds = settings.KickoffOutOfBounds;
        optIntentionalGrounding = settings.IntentionalGrounding;
        SetPenaltyFrequency(settings.PenaltyFrequency);
        DrawPrePlayInterval();
    }

    void DrawPrePlayInterval() => prePlayInterval = Dice.Int(500, 1500);
}
