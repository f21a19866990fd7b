using System.Collections;

namespace ZentrikFootball;

// Engaging, holding and shedding blocks.
public sealed partial class PlayerAI
{
    /// <summary>How long the moves of a ball carrier last, and the move out of a block.</summary>
    internal const float CutSeconds = .2f, SpinSeconds = .5f, ShedSeconds = .3f;

    /// <summary>From this tick of a play on, rushers get past their blockers.</summary>
    const int LateTick = 100;

    /// <summary>Decisions left of a block; after a turnover, ticks.</summary>
    float blockDuration;

    /// <summary>Field units a physics step that he gains in a block; below 0 he is driven back.</summary>
    float blockDirection;

    /// <summary>One of his limbs has touched another player.</summary>
    public void HandleCollisionEnter(SceneObject hitObject, PlayerAI? other)
    {
        if (!isSubscribed || !play.playActive || !other || other.IsInTackle)
            return;
        if (CanEngage(hitObject, other))
            Engage(other);
        else if (Carrier == this && other.isEngagedInBlock && Move == RunnerAction.None && !IsUserControlled)
            CutAwayFrom(other);
        if (IsPassBeforeThrow && !isEngagedInBlock && blockType == BlockType.None && !IsQB)
            Run(LocalAvoidanceFailSafe(other));
    }

    /// <summary>A beaten blocker is still in his clip for a moment, and can't grab the player who is slipping past.</summary>
    bool CanEngage(SceneObject hitObject, PlayerAI other) =>
        blockType != BlockType.None && onUserTeam != other.onUserTeam && !anim.GetBool(Parameter.IsBlocking) && !other.isEngagedInBlock
        && other.tackleTimer == TackleReady && hitObject != inBlockWith && !affectedByMove && Carrier != this
        && match.ballState != BallState.KickHitGround;

    void Engage(PlayerAI defender)
    {
        PlaySound(PlayerSound.Blocking);
        // Or he would come out of this block still backpedalling, and go for the next player back first.
        if (blockType == BlockType.PassBlockBegin)
            SetBlockType(BlockType.MoveToBallHolder);
        lookForBlockers = true;
        reachedGoal = true;
        LockWith(defender);
        defender.LockWith(this);
        // The blocker takes his place in front of him, and must not be drawn through him to get there.
        defender.Face(Location);
        blockDuration = GetBlockDuration(defender);
        defender.blockDuration = blockDuration;
        if (Carrier is { } carrier)
            defender.anim.SetBool(Parameter.LeftSideOfBlocker, Vector3.Dot(carrier.trans.Right, defender.Location - Location) < 0);
        if (blockTarget)
            blockTarget.distanceToBlocker = Unclaimed;
        distanceToBlocker = Unclaimed;
        blockTarget = null;
        LeaveBlockFormation();
    }

    void LockWith(PlayerAI other)
    {
        isEngagedInBlock = true;
        ResetIK();
        SetIsStrafing(false);
        inBlockWith = other.mainGO;
        inBlockWithScript = other;
        anim.SetBool(Parameter.IsBlocking, true);
        FatigueManager.EngageBlock(this);
    }

    /// <summary>Draws the length of a block, and sets how far it drifts.</summary>
    float GetBlockDuration(PlayerAI defender)
    {
        const int BaseDuration = 100, DurationPerPoint = 4, ReturnHandicap = 25, MaxOnPunts = 60, TooShort = 14;
        // A person finds the gap more often than the computer, and would break away too often.
        const int MaxOnKickoffs = 90, MaxOnPersonsReturns = 60;
        var holdBonus = match.qbWaitToThrow ? random.Int(10, 30) : 0;
        var swing = DurationPerPoint * (blocking - defender.blockBreaking - (match.turnover ? ReturnHandicap : 0));
        var duration = BaseDuration + holdBonus + random.Int(Math.Min(swing, 0), Math.Max(swing, 0));
        blockDirection = playerPosition == Position.OL && !IsPassBeforeThrow ? LinemanDrive(defender) : 0;
        defender.blockDirection = -blockDirection;
        if (play.playType == PlayType.Kickoff)
            duration = Math.Min(duration, Side.IsHumanControlled ? MaxOnPersonsReturns : MaxOnKickoffs);
        else if (play.playType == PlayType.Punt)
            duration = Math.Min(duration, MaxOnPunts);
        return duration <= TooShort ? random.Int(25, 30) : duration;
    }

    /// <summary>Field units a physics step.</summary>
    internal float LinemanDrive(PlayerAI defender)
    {
        const int InsideRunBonus = 25;
        const float PointsPerUnit = 1000, MaxDrive = .015f;
        var isInsideRun = play.savedOffPlay!.GetPlayConcept() == PlayConcept.Inside_Run;
        var edge = Difficulty.BlockingEdge(Side);
        var power = blocking + weight + height + (isInsideRun ? InsideRunBonus : 0) + edge;
        var opposition = defender.blockBreaking + defender.weight + defender.height - edge;
        return Math.Clamp((power - opposition) / PointsPerUnit, -MaxDrive, MaxDrive);
    }

    /// <summary>The blocker's decision while engaged: he keeps himself in front of his opponent until the block runs out.</summary>
    void HoldBlock()
    {
        var defender = inBlockWithScript!;
        blockDuration--;
        if (IsPassBeforeThrow && match.playTimer >= LateTick && !defender.IsUserControlled)
            GiveWayTo(defender);
        SquareUpTo(defender);
        defender.CheckForBlockDisengage();
        if (blockDuration > 0)
            return;
        reachedGoal = false;
        Unlock();
        defender.Unlock();
        defender.BreakOutOfBlock();
    }

    /// <summary>
    /// A pass rusher works his way round on the passer's side, faster and faster, until he is past the blocker and slips off. If the two
    /// stood still, a passer could wait in his pocket until every receiver is open.
    /// </summary>
    void GiveWayTo(PlayerAI rusher)
    {
        // Field units in the whole length of a block.
        const float RushDistance = 2.7f;
        var duration = rusher.blockDuration; // only the blocker counts it down
        var step = 2 * RushDistance * (duration - blockDuration) / (duration * duration);
        var isPasserToTheRight = Vector3.Dot(rusher.trans.Right, Quarterback.Location - rusher.Location) > 0;
        rusher.trans.Position += rusher.trans.Right * (isPasserToTheRight ? step : -step);
    }

    void SquareUpTo(PlayerAI opponent)
    {
        const float BlockDistance = .5f, LerpFactor = .3f;
        trans.Position = Vector3.Lerp(Location, opponent.Location + opponent.trans.Forward * BlockDistance, LerpFactor);
        Face(opponent.Location);
    }

    /// <summary>After a turnover it is the blocked chaser who counts the block down.</summary>
    void FightOffBlocker()
    {
        const float BreakDistance = 1.5f;
        var blocker = inBlockWithScript!;
        Face(blocker.Location);
        if (!blocker.IsUserControlled)
            blocker.SquareUpTo(this);
        blockDuration -= ElapsedTicks;
        if (blockDuration > 0 && DistanceTo(blocker) <= BreakDistance)
            return;
        reachedGoal = false;
        Unlock();
        blocker.Unlock();
    }

    void Unlock()
    {
        isEngagedInBlock = false;
        anim.SetBool(Parameter.IsBlocking, false);
    }

    /// <summary>Late in a play a defender who has been turned away from the quarterback slips off.</summary>
    void CheckForBlockDisengage()
    {
        const float TurnedAway = .2f;
        if (match.playTimer >= LateTick && Alignment(Quarterback.Location) < TurnedAway)
            DisengageBlock();
    }

    public void DisengageBlock()
    {
        if (!isEngagedInBlock)
            return;
        Run(BreakOffensiveBlock(inBlockWithScript!));
        reachedGoal = false;
        inBlockWith = null;
        // His target was the blocker, whom he would go on running into.
        target = Location;
        Unlock();
    }

    /// <summary>The beaten blocker stays in his clip for a moment. So that he doesn't push at air, he is seen to take his hands down.</summary>
    IEnumerator BreakOffensiveBlock(PlayerAI blocker)
    {
        var belt = Vector3.UnitY * .5f;
        var shownIK = blocker.rig.ShownIK;
        blocker.inBlockWith = null;
        blocker.isEngagedInBlock = false;
        shownIK.ReachFor(blocker.trans, belt);
        shownIK.Look.Clear();
        yield return Wait.Seconds(random.Float(.4f, .7f));
        shownIK.ReachFor(null);
        blocker.anim.SetBool(Parameter.IsBlocking, blocker.isEngagedInBlock);
    }

    void BreakOutOfBlock()
    {
        var move = (RunnerAction)random.Between((int)RunnerAction.SwimLeft, (int)RunnerAction.SwimRight);
        StartMove(move, ShedSeconds, disableColliders: true);
    }

    void CutAwayFrom(PlayerAI opponent)
    {
        var isOnRight = Vector3.Dot(trans.Right, opponent.Location - Location) > 0;
        StartMove(isOnRight ? RunnerAction.CutLeft : RunnerAction.CutRight, CutSeconds, disableColliders: false);
    }

    /// <summary>Plays a short move and ends it after so many seconds.</summary>
    public void StartMove(RunnerAction move, float seconds, bool disableColliders)
    {
        Move = move;
        SceneObject.World.Scheduler.Run(_ResetRunnerAction(seconds, disableColliders));
    }

    public IEnumerator _ResetRunnerAction(float delay, bool disableColliders)
    {
        FatigueManager.DoSpecialAction(this);
        if (disableColliders)
            SetCapsules(false);
        yield return Wait.Seconds(delay);
        if (Move == RunnerAction.Jump)
            capCollider.Height = 1.1f;
        SetCapsules(!rig.Fall.IsFallen);
        Move = RunnerAction.None;
        if (isDiving)
            ResetDive();
    }

    void ResetDive()
    {
        players.ResetBallInArm(this);
        isDiving = isAirborne = false;
    }

    /// <summary>A user's try to overpower his blocker. It costs sprint whether it works or not.</summary>
    public bool DeterminePowerMove() => TryBlockBreak(powerMove: true);

    /// <summary>The same, slipping past by agility.</summary>
    public bool DetermineFinesseMove() => TryBlockBreak(powerMove: false);

    bool TryBlockBreak(bool powerMove)
    {
        const int BasePercent = 20;
        var edge = random.Int(0, 2 * ((powerMove ? blockBreaking : agility) - inBlockWithScript!.blocking) + 1);
        sprint = Math.Max(0, sprint - (100 - endurance) * 2);
        return edge + BasePercent >= random.Int(0, 100);
    }
}
