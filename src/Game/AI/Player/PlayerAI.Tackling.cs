using System;
using System.Collections;

namespace ZentrikFootball;

// Tackles, broken tackles and fumbles.
public sealed partial class PlayerAI
{
    /// <summary>Field units from the carrier at which a tackle begins, and at which it takes hold.</summary>
    const float TackleRange = 1.2f, distToAllowTackle = .6f;

    static readonly Wait tacklingTime = Wait.Seconds(.25f), tackledTime = Wait.Seconds(.75f);

    /// <summary>Seconds into his throw for which a passer can still be stopped: he is only changing over from his stance.</summary>
    const float WindUpTime = .07f;

    /// <summary>Energy below which he tackles and holds the ball worse.</summary>
    const float TiredBelow = 85;

    /// <summary>Game ticks by which a user's man gets over an interception before the others, or he would seem to refuse a tackle.</summary>
    const int UsersHeadStart = 30;

    int tackleTimer = TackleReady;
    bool ableToTackle;

    /// <summary>Where he came from when the tackle began: 1 from straight in front of the carrier, -1 from behind.</summary>
    float savedDot;

    /// <summary>Whether he still can't believe that his team's pass has been intercepted.</summary>
    bool IsShocked => onOffense && match.playTimer < players.shockedUntil - (IsUserControlled ? UsersHeadStart : 0);

    /// <summary>Starts a tackle when the carrier is in range, and says whether it did.</summary>
    public bool CheckForBeginTackle()
    {
        if (isEngagedInBlock || disableRotation || IsDown || IsInTackle || IsShocked || tackleType != TackleType.NoTackleType
            || Carrier is not { isTackled: false } carrier || carrier.onUserTeam == onUserTeam || DistanceTo(carrier) >= TackleRange)
            return false;
        SetDisableRotation(true, TurnLock.Tackle);
        ableToTackle = true;
        tackleTimer = 0;
        SetLookAtTarget(null, 0);
        isTackling = true;
        anim.SetBool(Parameter.IsStrafing, false);
        Run(TempIncreaseTurnSpeed(2));
        Face(carrier.Location + carrier.trans.Forward * (carrier.anim.GetFloat(Parameter.Speed) > 0 ? .5f : 0));

        savedDot = carrier.Alignment(Location);
        var isOnLeft = Vector3.Dot(carrier.trans.Right, Location - carrier.Location) < 0;
        anim.SetBool(Parameter.LeftSideOfBlocker, isOnLeft);
        SetTackleType(DrawTackle(isOnLeft));
        FatigueManager.AttemptingTackle(this);
        return true;
    }

    TackleType DrawTackle(bool isOnLeft)
    {
        if (savedDot < -.5f)
            return TackleType.TacklingByDiving;
        if (savedDot < .5f && random.Chance(50))
            return isOnLeft ? TackleType.TacklingFromLeft : TackleType.TacklingFromRight;
        return random.Chance(50) ? TackleType.TacklingFromFront2 : TackleType.TacklingByDiving;
    }

    /// <summary>
    /// Makes or loses a started tackle once he has got to the carrier, and says whether he has. Also ends one on a passer who has thrown.
    /// </summary>
    public bool CheckForApplyTackle()
    {
        FinishHitOnPasser();
        if (tackleType >= 0 || !ableToTackle || isEngagedInBlock || Carrier is not { isTackled: false } carrier
            || DistanceTo(carrier) >= distToAllowTackle || carrier.IsReleasing)
            return false;
        if (IsTackleBroken(carrier.tackleBreaking, tackling))
        {
            LoseTackle(carrier);
            return true;
        }
        BringDown(carrier);
        if (CheckForFumble(carrier.fumbling))
            ForceFumble(carrier);
        else
            FinishTackle();
        return true;
    }

    /// <summary>Nobody sacks a passer whose arm is coming forward. But who has got to him takes him down once the ball is away.</summary>
    void FinishHitOnPasser()
    {
        var passer = Quarterback;
        if (!IsInTackle || !ableToTackle || onOffense || !players.ballThrown || passer.isTackled || DistanceTo(passer) >= distToAllowTackle
            || passer.anim.State() != PlayerState.Throw && passer.anim.State() != PlayerState.ThrowEnd)
            return;
        passer.DisengageBlock();
        passer.isTackled = true;
        passer.SetTackleType(DrawFall());
        PlaySound(PlayerSound.Tackle);
    }

    /// <summary>Rolls whether the ball carrier runs through this player's tackle.</summary>
    bool IsTackleBroken(int tackleBreak, int tackle)
    {
        const float LongGain = 5, MinChancePerPoint = .25f, ChancePerPoint = 1.5f;
        const int StrafingBonus = 10, BackfieldBonus = 15, PenaltyPerBrokenTackle = 9;
        var carrier = Carrier!;
        var gain = carrier.Location.Z - match.ballOn;
        var maxBrokenTackles = gain > LongGain ? 1 : 2;
        var isRunning = !carrier.isDiving && !carrier.IsInIdle && !carrier.IsQBInPocketIdle();
        if (!isRunning || match.brokenTackles >= maxBrokenTackles || play.playType is PlayType.Kickoff or PlayType.Punt)
            return false;
        var edge = tackleBreak - tackle - (IsStrafing ? StrafingBonus : 0);
        var chance = Round(MathF.Max(tackleBreak * MinChancePerPoint, edge * ChancePerPoint));
        chance += Difficulty.DrawTackleBreak();
        chance += Tiredness / 2 - carrier.Tiredness / 2 + (gain < 0 ? BackfieldBonus : 0) - PenaltyPerBrokenTackle * match.brokenTackles;
        return random.Chance(chance);
    }

    int Tiredness => Math.Max((int)(TiredBelow - fatigue), 0);

    void LoseTackle(PlayerAI carrier)
    {
        ableToTackle = false;
        Commentary.announcer.PlayBrokenTackle();
        match.ReportBrokenTackle();
        FatigueManager.BreakTackle(carrier);
        tackleTimer = TackleReady - 1;
        if (match.turnover || carrier.IsUserControlled)
            return;
        if (savedDot is > .7f and < .9f)
            carrier.StartMove(RunnerAction.Spin, SpinSeconds, disableColliders: false);
        else
            carrier.CutAwayFrom(this);
    }

    void BringDown(PlayerAI carrier)
    {
        if (!onOffense) // after a turnover the offense tackles, and the defender of the play is the one who took the ball
            Commentary.defPlayerReference = this;
        players.tackler = this;
        FatigueManager.BreakTackle(carrier);
        FatigueManager.MakeTackle(this);
        SetDisableRotation(true, TurnLock.Tackle);
        carrier.isTackled = true;
        // Whoever meets a diver head on stops him in the air; from behind he only goes along.
        if (carrier.isAirborne)
            carrier.anim.RootMotionScale = (1 - savedDot) / 2;
        carrier.Move = RunnerAction.None;
        var fall = DrawFall();
        carrier.SetTackleType(fall);
        var isBigHit = fall is TackleType.TackledFromFront1 or TackleType.TackledFromFront2;
        if (isBigHit)
            match.ShakeCamera();
        PlaySound(isBigHit ? PlayerSound.BigTackle
            : fall is TackleType.TackledFromLeft or TackleType.TackledFromRight ? PlayerSound.SmallTackle : PlayerSound.Tackle);
    }

    TackleType DrawFall()
    {
        var isOnLeft = anim.GetBool(Parameter.LeftSideOfBlocker);
        return savedDot switch
        {
            < -.9f => TackleType.TackledFromBehind,
            > .9f => random.Chance(50) ? TackleType.TackledFromFront1 : TackleType.TackledFromFront2,
            > .7f => isOnLeft ? TackleType.TackledFromFrontLeft : TackleType.TackledFromFrontRight,
            _ when isOnLeft => tackleType == TackleType.TacklingFromLeft ? TackleType.TackledFromLeft : TackleType.TackledLowLeft,
            _ => tackleType == TackleType.TacklingFromRight ? TackleType.TackledFromRight : TackleType.TackledLowRight,
        };
    }

    void FinishTackle()
    {
        // A sack is booked with the ruling, but the crowd doesn't wait for that.
        if (IsPassBeforeThrow && !match.turnover && !match.fumbleOccured && Carrier!.Location.Z < match.ballOn)
            AudioManager.self.crowd.CheerFor(Side);
        Stats.tackles[indexOnTeam]++;
        match.EndPlay(PlayEndType.Tackle);
    }

    public void BookSack()
    {
        Side.TeamStats.sacks++;
        Stats.sacks[indexOnTeam]++;
        if (IsUserControlled)
            Side.TeamStats.userSacks++;
    }

    /// <summary>
    /// Rolls whether the tackled carrier loses the ball: one chance in his rating, less what tiredness takes off it, and never more than
    /// one in ten.
    /// </summary>
    bool CheckForFumble(int fumbling)
    {
        const int ScramblePenalty = 15, FewestTackles = 10;
        if (justCaughtPass || match.runningPat || play.playType == PlayType.Punt || match.turnover || match.fumbleOccured)
            return false;
        var carrier = Carrier!;
        if (carrier.IsQB && carrier.Location.Z > match.ballOn)
            fumbling -= ScramblePenalty;
        return random.Int(0, Math.Max(fumbling - carrier.Tiredness, FewestTackles)) == 1;
    }

    void ForceFumble(PlayerAI carrier)
    {
        const float Scatter = .5f;
        MatchContext.ShowBanner("FUMBLE");
        match.ReportFumble(BallLocation.Z);
        Commentary.announcer.PlayFumble();
        Stats.forcedFumbles[indexOnTeam]++;
        carrier.Stats.fumbles[carrier.indexOnTeam]++;
        carrier.Side.Control.Take(UserControl.Nobody);
        carrier.tackleTimer = 0;

        players.HidePassingAids();
        match.ShakeCamera();
        MatchContext.Stats.fumbler = carrier;
        ballScript.DropAt(new(BallLocation.X + random.Float(-Scatter, Scatter), 0, BallLocation.Z + random.Float(-Scatter, Scatter)));
        carrier.anim.SetBool(Parameter.HasBall, false);
        players.LoseBall();
    }

    public void SetTackleType(TackleType t)
    {
        if (isDiving)
            return;
        tackleType = t;
        anim.SetBool(Parameter.LungesAtReturner, Side.IsHumanControlled);
        anim.SetInteger(Parameter.TackleType, (int)t);
        Move = RunnerAction.None;
        if (t == TackleType.NoTackleType)
            return;
        SetDisableRotation(true, TurnLock.Tackle);
        Run(ResetTackleType(t < 0 ? tacklingTime : tackledTime));
    }

    IEnumerator ResetTackleType(Wait delay)
    {
        yield return delay;
        SetTackleType(TackleType.NoTackleType);
    }
}
