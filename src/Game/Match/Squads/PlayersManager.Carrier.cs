using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Who holds the ball, and what changes for everybody else when somebody gets it.
public sealed partial class PlayersManager
{
    /// <summary>Above this value of the animator's "Speed" the carrier tucks the ball.</summary>
    const float TuckSpeed = .1f;

    public enum BallPos { hand, arm }

    public SceneObject? ballHolder { get; private set; }

    /// <summary>Keeps the last holder while the ball is in the air; <see cref="Carrier"/> doesn't.</summary>
    public PlayerAI? ballHolderScript { get; private set; }

    public Animator ballHolderAnim { get; private set; } = null!;
    public BallPos ballPosition;

    /// <summary>A runner has the ball, and the defense pursues him.</summary>
    public bool convergeOnBall;

    /// <summary>The passer has sprinted out of his pocket in this play.</summary>
    public bool isPasserOnTheRun;

    /// <summary>
    /// The tick of a play from which the offense chases whoever has intercepted its pass. For a moment it stands in shock: the intended
    /// receiver is always beside him, and nobody would ever get away.
    /// </summary>
    public int shockedUntil;

    public PlayerAI? Carrier => ballHolder is null ? null : ballHolderScript;

    public void SetBallHolder(SceneObject go, bool onUserTeam) => SetBallHolder(GetPlayerIndex(go), onUserTeam);

    /// <param name="index">The formation slot, or -1 for nobody.</param>
    public void SetBallHolder(int index, bool onUserTeam)
    {
        var side = MatchSide.Of(onUserTeam);
        if (Ball.toss && !side.IsOnOffense)
            return;
        Ball.toss = false;
        // A ball picked up after the whistle changes nothing.
        if (Game.IsPlayInactive)
            return;
        if (Game.IsKickoff)
            Match.SetRunGameClock(true);
        var isTurnover = !side.IsOnOffense && Game.IsNotTurnover;
        if (isTurnover)
            SetTurnover();
        ballHolderScript = index < 0 ? null : side.Eleven[index];
        ballHolder = ballHolderScript?.mainGO;
        if (ballHolderScript is not { } carrier)
            return;

        ReportCatch(carrier, side);
        PrepareCarrier(carrier);
        PutBallInHand(carrier);
        if (!IsQuarterback(carrier))
            StartPursuit();
        GiveCarrierToUser(carrier, side);
        Match.SetBallState(BallState.PlayersHands);
        if (isTurnover && Match.cameraScript.cameraType != CameraType.Flip)
            Announcer.PlayCommentAfterCameraFlip(); // the camera at the sideline doesn't swing
        if (Game.IsNotPlayerVsPlayer && Game.IsPlayerOneOnDefense && side.IsOnOffense && Game.IsNotRun && ballThrown)
            carrier.SetTarget(carrier.trans.Position with { Y = 0, Z = Field.DeepestRun });
    }

    /// <summary>By a throw, a kick, a handoff or the end of the play. He stays the last holder.</summary>
    public void ReleaseBall() => ballHolder = null;

    /// <summary>By a fumble or a spike, after which there is no last holder either.</summary>
    public void LoseBall() => (ballHolder, ballHolderScript) = (null, null);

    /// <summary>Moves the ball between the carrier's hands and the crook of his arm.</summary>
    public void UpdateBallHolder()
    {
        if (Carrier is not { isDiving: false } carrier)
            return;
        var speed = ballHolderAnim.GetFloat(Parameter.Speed);
        if (ballPosition == BallPos.hand && carrier.IsQB && !convergeOnBall && carrier.trans.Position.Z < Match.ballOn)
        {
            HoldBehindLine(carrier);
        }
        else if (ballPosition == BallPos.hand && speed > TuckSpeed)
        {
            ResetBallInArm(carrier);
        }
        else if (ballPosition == BallPos.arm && speed < TuckSpeed && Game.IsPlayActive)
        {
            ballPosition = BallPos.hand;
            Ball.SetParent(carrier.rightHandFinger);
        }
    }

    /// <summary>Tucks the ball, if he carries it.</summary>
    public void ResetBallInArm(PlayerAI p)
    {
        if (Carrier != p)
            return;
        ballPosition = BallPos.arm;
        Ball.SetParent(p.rightHandMaster);
    }

    void SetTurnover()
    {
        const int ShockTicks = 45;
        shockedUntil = Game.IsPassInAir ? Match.playTimer + ShockTicks : 0;
        Match.cameraScript.BeginCameraFlip();
        Match.ReportTurnover();
        foreach (var player in Everyone)
        {
            player.SetCatchType(CatchAnimation.NotCatching);
            player.StartAfresh();
            if (player.indexInFormation != Slot.Quarterback)
                continue;
            player.anim.SetBool(Parameter.IsBallThrown, false);
            player.anim.SetInteger(Parameter.Stance, 0);
        }
        Announcer.caughtKickAtPos = Ball.trans.Position.Z;
    }

    void ReportCatch(PlayerAI carrier, MatchSide side)
    {
        if (Game.IsPass && ballThrown)
        {
            ResetCatchTypes();
            DisableAllReceiverPivoting();
            foreach (var player in Everyone)
                player.GiveUpThrownBall();
        }
        if (Game.IsPassInAir && side.IsOnOffense)
        {
            side.PlayerStats.qbComp[Game.OffensiveQB.indexOnTeam]++;
            side.PlayerStats.receptions[carrier.indexOnTeam]++;
            Stats.BookTarget(carrier);
            carrier.RunPlayerCaughtPass();
        }
        if (Game.IsTurnover)
            Commentary.defPlayerReference = carrier;
        else
            Commentary.offPlayerReference = carrier;
        ResetAllPlayersLookAtTarget();
        FatigueManager.CatchBall(carrier);
        if (Game.BS_IsInAirPass)
        {
            Announcer.PlayCompletedPass();
            Commentary.DetermineReceiverOpenness();
        }
        if (!side.IsHumanControlled) // a person's marker shows whom he steers
            side.Control.ShowMarker(Game.IsFG && side.IsOnOffense ? side.Eleven[Slot.Kicker] : carrier);
    }

    /// <summary>Once he has picked up a fumble he is a runner, whatever the play was.</summary>
    static bool IsQuarterback(PlayerAI carrier) => carrier.IsQB && Game.FumbleDidNotOccured;

    void PrepareCarrier(PlayerAI carrier)
    {
        var isQuarterback = IsQuarterback(carrier);
        carrier.TakeBall(handsOff: Game.IsRun && isQuarterback);
        ballHolderAnim = carrier.anim;
        ballHolderAnim.SetLayerWeight(PlayerAnimatorRules.BallCarry, 1);
        ballHolderAnim.SetBool(Parameter.HasBall, !isQuarterback && carrier.savedStance != StanceAnimation.KickerBeforePlay);
        if (isQuarterback)
        {
            ballHolderAnim.SetFloat(Parameter.Forward, 0);
            ballHolderAnim.SetFloat(Parameter.Right, 0);
        }
        else
        {
            ballHolderAnim.SetBool(Parameter.AllowPivot, true);
        }
    }

    void PutBallInHand(PlayerAI carrier)
    {
        var handoff = Game.OffensiveQB.anim.HandoffType;
        var usesLeftHand = Game.IsFG || Game.IsPunt && carrier.onOffense
            || handoff is HandoffType.UnderCenterTossRight or HandoffType.OneHandedLeftHand;
        landingSpot.Hide();
        Ball.rigidbd.UsesGravity = Ball.rigidbd.DetectsCollisions = false;
        Ball.SetParent(usesLeftHand ? carrier.leftHandFinger : carrier.rightHandFinger);
        Ball.Stop();
        ballPosition = BallPos.hand;
    }

    /// <summary>A quarterback has both hands on the ball until he throws it or holds it out to the back.</summary>
    void HoldBehindLine(PlayerAI quarterback)
    {
        if (!Game.IsRunOrPass || ballHolderAnim.GetBool(Parameter.HandBall))
            return;
        Ball.SetParent(throwStarted ? quarterback.rightHandFinger : quarterback.rig.BothHands);
    }

    void StartPursuit()
    {
        convergeOnBall = true;
        var offense = Game.Offense.Eleven;
        var defense = Game.Defense.Eleven;
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            offense[slot].ResetSpeed();
            defense[slot].DetectHandoff();
        }
        if (Game.IsTurnover)
        {
            EnableAllBlockers(defense);
            DisableAllBlockers(offense);
        }
        else if (Game.IsPass)
        {
            EnableAllBlockers(offense);
        }
    }

    /// <summary>A quarterback who is about to hand off or fake, and a kicker at work, stay with the computer.</summary>
    static void GiveCarrierToUser(PlayerAI carrier, MatchSide side)
    {
        var isScripted = carrier.onOffense && !Game.BS_IsKickHitGround
            && (carrier.IsQB && (Game.IsNotPass || Game.IsPlayAction) || Game.IsSpecialTeamsPlay && Game.BallIsNotThrown);
        if (!isScripted && (side.IsUser || side.IsHumanControlled))
        {
            side.Control.Take(carrier.indexInFormation);
            // Who has won the ball has time to push while the camera swings round, and may want to stay in his end zone. So may a returner.
            if (Game.IsRunOrPass && Game.IsCoverageOnBall && Game.IsNotTurnover)
                side.Control.AwaitPush();
        }
        // Who has just kicked, thrown or lost the ball steers nobody.
        if (Game.IsTurnover && side.Opponent.Control.Current is null)
            side.Opponent.Control.TakeClosestPlayer();
    }
}
