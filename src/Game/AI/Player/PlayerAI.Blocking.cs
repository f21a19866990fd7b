using System.Collections;

namespace ZentrikFootball;

// Engaging, holding and shedding blocks.
public sealed partial class PlayerAI
{
    /// <summary>How long the moves of a ball carrier last, and the move out of a block.</summary>
    internal const float CutSeconds = .2f, SpinSeconds = .5f, ShedSeconds = .3f;

    /// <summary>His last block. He can't grab the same man again after one that has run out.</summary>
    Block? block;

    public bool isEngagedInBlock => block is { IsOver: false };

    public PlayerAI? inBlockWithScript => block?.OpponentOf(this);

    public SceneObject? inBlockWith => inBlockWithScript?.mainGO;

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
        block = defender.block = new(this, defender);
        BeginBlock();
        defender.BeginBlock();
        // The blocker takes his place in front of him, and must not be drawn through him to get there.
        defender.Face(Location);
        if (Carrier is { } carrier)
            defender.anim.SetBool(Parameter.LeftSideOfBlocker, Vector3.Dot(carrier.trans.Right, defender.Location - Location) < 0);
        if (blockTarget)
            blockTarget.distanceToBlocker = Unclaimed;
        distanceToBlocker = Unclaimed;
        blockTarget = null;
        LeaveBlockFormation();
    }

    void BeginBlock()
    {
        ResetIK();
        SetIsStrafing(false);
        anim.SetBool(Parameter.IsBlocking, true);
        FatigueManager.EngageBlock(this);
    }

    public void DisengageBlock()
    {
        if (!isEngagedInBlock)
            return;
        var blocker = inBlockWithScript!;
        block = blocker.block = null;
        Run(BreakOffensiveBlock(blocker));
        reachedGoal = false;
        // His target was the blocker, whom he would go on running into.
        target = Location;
        anim.SetBool(Parameter.IsBlocking, false);
    }

    /// <summary>The beaten blocker stays in his clip for a moment. So that he doesn't push at air, he is seen to take his hands down.</summary>
    IEnumerator BreakOffensiveBlock(PlayerAI blocker)
    {
        var belt = Vector3.UnitY * .5f;
        var shownIK = blocker.rig.ShownIK;
        shownIK.ReachFor(blocker.playerTrans, belt);
        shownIK.Look.Clear();
        yield return Wait.Seconds(random.Float(.4f, .7f));
        shownIK.ReachFor(null);
        blocker.anim.SetBool(Parameter.IsBlocking, blocker.isEngagedInBlock);
    }

    internal void BreakOutOfBlock()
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
