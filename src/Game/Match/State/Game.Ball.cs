using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Where the ball is, and the players who handle it.
public static partial class Game
{
    public static PlayerAI OffensiveQB => Offense.Eleven[Slot.Quarterback];
    public static PlayerAI Holder => OffensiveQB;
    public static PlayerAI Punter => Offense.Eleven[Slot.Kicker];
    public static PlayerAI HandoffTarget => Offense.Eleven[Play.savedOffPlay.GetHandoffTarget()];
    public static PlayerAI PlayActionTarget => Offense.Eleven[Play.savedOffPlay.GetPlayActionTargetIndex()];

    public static bool BallHolderIsNull => Players.ballHolder is null;
    public static bool BallHolderIsNotNull => !BallHolderIsNull;

    /// <summary>Whether a pass, handoff, toss or kick has left the quarterback or kicker.</summary>
    public static bool BallIsThrown => Players.ballThrown;
    public static bool BallIsNotThrown => !BallIsThrown;
    public static bool IsCoverageOnBall => Players.convergeOnBall;
    public static bool IsNotCoverageOnBall => !IsCoverageOnBall;
    public static bool QBHasBallInPocket => IsPass && BallIsNotThrown && IsNotCoverageOnBall;

    public static bool BS_IsBeforeSnap => Match.ballState == BallState.BeforeSnap;
    public static bool BS_IsNotBeforeSnap => !BS_IsBeforeSnap;
    public static bool BS_IsPlayersHands => Match.ballState == BallState.PlayersHands;
    public static bool BS_IsInAirPass => Match.ballState == BallState.InAirPass;
    public static bool BS_IsInAirToss => Match.ballState == BallState.InAirToss;
    public static bool BS_IsOnGround => Match.ballState == BallState.OnGround;
    public static bool BS_IsKick => Match.ballState == BallState.Kick;
    public static bool BS_IsKickHitGround => Match.ballState == BallState.KickHitGround;
    public static bool BS_IsFumble => Match.ballState == BallState.Fumble;
    public static bool BS_IsPlayOver => Match.ballState == BallState.PlayOver;
    public static bool BS_IsInAirSnap => Match.ballState == BallState.InAirSnap;
    public static bool BS_IsInAirDeflected => Match.ballState == BallState.InAirDeflected;
    public static bool IsPassInAir => Match.ballState is BallState.InAirPass or BallState.InAirDeflected;

    public static bool IsBallHolder(SceneObject? holderTest) => BallHolderIsNotNull && Players.ballHolder == holderTest;
}
