using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// A blocker and the man he holds. Both have the same block, so that neither can be in it alone. It ends when it has run out, or when one
/// of the two breaks off.
/// </summary>
sealed class Block
{
    /// <summary>From this tick of a play on, rushers get past their blockers.</summary>
    const int LateTick = 100;

    readonly PlayerAI blocker, opponent;

    /// <summary>Field units a physics step that the blocker gains; below 0 he is driven back.</summary>
    readonly float blockDirection;

    /// <summary>How many decisions of the blocker it lasts.</summary>
    readonly float duration;

    /// <summary>What is left of <see cref="duration"/>.</summary>
    float blockDuration;

    public bool IsOver { get; private set; }

    public Block(PlayerAI blocker, PlayerAI opponent)
    {
        this.blocker = blocker;
        this.opponent = opponent;
        blockDuration = duration = GetBlockDuration();
        blockDirection = blocker.playerPosition == Position.OL && !IsPassBeforeThrow ? LinemanDrive(blocker, opponent) : 0;
    }

    static bool IsLate => Match.playTimer >= LateTick;

    static bool IsPassBeforeThrow => Game.IsPass && Game.BallIsNotThrown;

    public PlayerAI OpponentOf(PlayerAI player) => player == blocker ? opponent : blocker;

    /// <summary>The blocker's decision: he keeps himself in front of his opponent until the block runs out.</summary>
    public void Hold()
    {
        blockDuration--;
        if (IsLate && IsPassBeforeThrow && !opponent.IsUserControlled)
            GiveWay();
        SquareUp(blocker, opponent);
        CheckForBlockDisengage();
        if (blockDuration > 0)
            return;
        End(blocker);
        opponent.BreakOutOfBlock();
    }

    /// <summary>
    /// The decision of a chaser who is blocked after a turnover. He counts thirtieths of a second, so he gets away sooner than a pass rusher.
    /// </summary>
    public void FightOff(PlayerAI chaser)
    {
        const float BreakDistance = 1.5f;
        var other = OpponentOf(chaser);
        chaser.Face(other.trans.Position);
        if (!other.IsUserControlled)
            SquareUp(other, chaser);
        blockDuration -= PlayerAI.ThirtiethsPerDecision;
        if (blockDuration <= 0 || Vector3.Distance(chaser.trans.Position, other.trans.Position) > BreakDistance)
            End(chaser);
    }

    /// <summary>A physics step: the stronger man gains ground. The one on offense moves both.</summary>
    public void Push(PlayerAI player)
    {
        if (!player.onOffense)
            return;
        var push = player.trans.Forward * (player == blocker ? blockDirection : -blockDirection);
        blocker.trans.Position += push;
        opponent.trans.Position += push;
    }

    /// <summary>Late in a play a defender who has been turned away from the quarterback slips off.</summary>
    void CheckForBlockDisengage()
    {
        const float TurnedAway = .2f;
        if (IsLate && opponent.Alignment(Game.OffensiveQB.trans.Position) < TurnedAway)
            opponent.DisengageBlock();
    }

    void End(PlayerAI attacker)
    {
        IsOver = true;
        attacker.Resume();
        blocker.anim.SetBool(Parameter.IsBlocking, false);
        opponent.anim.SetBool(Parameter.IsBlocking, false);
    }

    /// <summary>
    /// A pass rusher works his way round on the passer's side, faster and faster, until he is past the blocker and slips off. If the two
    /// stood still, a passer could wait in his pocket until every receiver is open.
    /// </summary>
    void GiveWay()
    {
        // Field units in the whole length of a block.
        const float RushDistance = 2.7f;
        var step = 2 * RushDistance * (duration - blockDuration) / (duration * duration);
        var toPasser = Game.OffensiveQB.trans.Position - opponent.trans.Position;
        var isPasserToTheRight = Vector3.Dot(opponent.trans.Right, toPasser) > 0;
        opponent.trans.Position += opponent.trans.Right * (isPasserToTheRight ? step : -step);
    }

    static void SquareUp(PlayerAI player, PlayerAI other)
    {
        const float BlockDistance = .5f, LerpFactor = .3f;
        var place = other.trans.Position + other.trans.Forward * BlockDistance;
        player.trans.Position = Vector3.Lerp(player.trans.Position, place, LerpFactor);
        player.Face(other.trans.Position);
    }

    int GetBlockDuration()
    {
        const int BaseDuration = 100, DurationPerPoint = 4, ReturnHandicap = 25, MaxOnPunts = 60, TooShort = 14;
        // A person finds the gap more often than the computer, and would break away too often.
        const int MaxOnKickoffs = 90, MaxOnPersonsReturns = 60;
        var holdBonus = Match.qbWaitToThrow ? Dice.Int(10, 30) : 0;
        var swing = DurationPerPoint * (blocker.blocking - opponent.blockBreaking - (Game.IsTurnover ? ReturnHandicap : 0));
        var duration = BaseDuration + holdBonus + Dice.Int(Math.Min(swing, 0), Math.Max(swing, 0));
        if (Game.IsKickoff)
            duration = Math.Min(duration, blocker.Side.IsHumanControlled ? MaxOnPersonsReturns : MaxOnKickoffs);
        else if (Game.IsPunt)
            duration = Math.Min(duration, MaxOnPunts);
        return duration <= TooShort ? Dice.Int(25, 30) : duration;
    }

    /// <summary>Field units a physics step.</summary>
    internal static float LinemanDrive(PlayerAI blocker, PlayerAI opponent)
    {
        const int InsideRunBonus = 25;
        const float PointsPerUnit = 1000, MaxDrive = .015f;
        var isInsideRun = Play.savedOffPlay!.GetPlayConcept() == PlayConcept.Inside_Run;
        var edge = Difficulty.BlockingEdge(blocker.Side);
        var power = blocker.blocking + blocker.weight + blocker.height + (isInsideRun ? InsideRunBonus : 0) + edge;
        var opposition = opponent.blockBreaking + opponent.weight + opponent.height - edge;
        return Math.Clamp((power - opposition) / PointsPerUnit, -MaxDrive, MaxDrive);
    }
}
