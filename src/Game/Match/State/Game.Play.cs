using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The play being run, and how it ended.
public static partial class Game
{
    public static bool IsPlayActive => Play.playActive;
    public static bool IsPlayInactive => !IsPlayActive;
    public static bool IsPlayOver => Play.playOver;
    public static bool IsPlayNotOver => !IsPlayOver;
    public static bool IsPlayCleanedUp => Play.playIsCleanedUp;
    public static bool AllowSnap => Match.allowSnap;
    public static bool DoNotAllowSnap => !AllowSnap;

    public static bool IsRun => Play.playType == PlayType.Run;
    public static bool IsNotRun => !IsRun;
    public static bool IsPass => Play.playType == PlayType.Pass;
    public static bool IsNotPass => !IsPass;
    public static bool IsRunOrPass => Play.playType is PlayType.Run or PlayType.Pass;
    public static bool IsFG => Play.playType == PlayType.FG;
    public static bool IsNotFG => !IsFG;
    public static bool IsPunt => Play.playType == PlayType.Punt;
    public static bool IsNotPunt => !IsPunt;
    public static bool IsKickoff => Play.playType == PlayType.Kickoff;
    public static bool IsNotKickoff => !IsKickoff;
    public static bool IsPuntOrKickoff => Play.playType is PlayType.Punt or PlayType.Kickoff;
    public static bool IsSpecialTeamsPlay => Play.playType is PlayType.FG or PlayType.Punt or PlayType.Kickoff;
    public static bool IsOnsidesKick => Match.onsideKick;
    public static bool IsNotOnsidesKick => !IsOnsidesKick;
    public static bool IsRunningPAT => Match.runningPat;
    public static bool IsNotRunningPAT => !IsRunningPAT;

    public static bool IsPlayAction => Play.playTypeSpecific == PlayTypeSpecific.PlayAction;
    public static bool IsDrawPlay => Play.playTypeSpecific == PlayTypeSpecific.Draw;
    public static bool IsQBKneel => Play.playTypeSpecific == PlayTypeSpecific.QB_Kneel;
    public static bool IsQBSpike => Play.playTypeSpecific == PlayTypeSpecific.QB_Spike;
    public static bool IsPitchPlay => IsPitchPlayUnderCenter || Handoff is HandoffType.GunTossLeft or HandoffType.GunTossRight;
    public static bool IsPitchPlayUnderCenter => Handoff is HandoffType.UnderCenterTossLeft or HandoffType.UnderCenterTossRight;
    public static bool IsOneHandedHandoff => Handoff is HandoffType.OneHandedLeftHand or HandoffType.OneHandedRightHand;

    public static bool IsPuntDefense => Play.savedDefPlay == Plays.self.dspc_puntReturnLeft
        || Play.savedDefPlay == Plays.self.dspc_puntReturnRight || Play.savedDefPlay == Plays.self.dspc_puntBlock;

    public static BaseFormation BaseFormation_Offense => Play.savedOffPlay.GetFormation().GetBaseFormation();
    public static int PrimaryReceiverIndex => Play.savedOffPlay.GetPrimaryReceiver();

    public static bool FumbleOccured => Match.fumbleOccured;
    public static bool FumbleDidNotOccured => !FumbleOccured;
    public static bool IsTurnover => Match.turnover;
    public static bool IsNotTurnover => !IsTurnover;

    public static bool PET_IsOOB => Play.playEndType == PlayEndType.OOB;
    public static bool PET_IsOOB_In_Endzone => Play.playEndType == PlayEndType.OOB_In_Endzone;
    public static bool PET_IsTackle => Play.playEndType == PlayEndType.Tackle;
    public static bool PET_IsTouchdown => Play.playEndType == PlayEndType.Touchdown;
    public static bool PET_IsNotTouchdown => !PET_IsTouchdown;
    public static bool PET_IsPenalty => Play.playEndType == PlayEndType.Penalty;
    public static bool PET_IsIncomplete => Play.playEndType == PlayEndType.Incomplete;
    public static bool PET_IsNotIncomplete => !PET_IsIncomplete;
    public static bool PET_IsMadeFG => Play.playEndType == PlayEndType.MadeFG;
    public static bool PET_IsMissedFG => Play.playEndType == PlayEndType.MissedFG;
    public static bool PET_IsSafety => Play.playEndType == PlayEndType.Safety;
    public static bool PET_IsNotSafety => !PET_IsSafety;
    public static bool PET_IsQBSlide => Play.playEndType == PlayEndType.QBSlide;

    static HandoffType Handoff => Play.savedOffPlay?.handoffType ?? HandoffType.None;
}
