using System.Collections;

namespace ZentrikFootball;

// The reset before a play, the snap and the whistle.
public sealed partial class PlayerAI
{
    /// <summary>The value of <see cref="tackleTimer"/> until he first tries a tackle; only then can he be blocked.</summary>
    const int TackleReady = 30;

    const float CapsuleHeight = 1.2f;

    bool isSubscribed;

    /// <summary>His last sound were his steps: a clip of eight strides, which has to stop when he falls.</summary>
    bool isHeardRunning;

    protected override void OnCreated()
    {
        Get<PlayerCollisions>()!.BlockContact += other => HandleCollisionEnter(other.SceneObject, other.Get<PlayerAI>());
        Get<PlayerAreaDetection>()!.CanDeactivate = () => CanDeactivateRagdoll;
    }

    protected override void OnEnabled()
    {
        if (!MatchManager.Exists() || !PlayManager.Exists())
            return;
        SetReferences();
        play.PlayActiveEvent += PlayActiveChanged;
        match.BallStateEvent += BallStateChanged;
        IsGoingForThrownBallEvent += IsGoingForBallChanged;
        isSubscribed = true;
    }

    protected override void OnFirstFrame() => SetVolume(AudioManager.self.GetGameSFXVolume());

    protected override void OnDisabled()
    {
        if (!isSubscribed)
            return;
        play.PlayActiveEvent -= PlayActiveChanged;
        match.BallStateEvent -= BallStateChanged;
        IsGoingForThrownBallEvent -= IsGoingForBallChanged;
        isSubscribed = false;
    }

    /// <summary>The reset before every play.</summary>
    public void SetPlayInfo(StanceAnimation stance)
    {
        startingPos = Location;
        stoppedAt = null;
        killBH = false;
        SetDisableRotation(false);
        savedStance = stance;
        anim.SetBool(Parameter.PlayOver, false);
        anim.SetBool(Parameter.IsBallThrown, false);
        anim.SetBool(Parameter.IsStrafing, false);
        anim.SetInteger(Parameter.RandomNumber, random.Int(0, 100));
        ResetIK();
        TakeStance(stance);
        anim.SetBool(Parameter.IsBlocking, false);
        anim.SetBool(Parameter.HasBall, false);
        anim.SetInteger(Parameter.CatchType, 0);
        ClearTimedFlags();
        SetTackleType(TackleType.NoTackleType);
        lookForBlockers = false;
        isTackled = false;
        isTackling = false;
        isGoingForThrownBall = false;
        isGettingUp = false;
        block = null;
        blockTarget = null;
        tackleTimer = TackleReady;
    }

    public void SetPlayType(PlayType playType, PlayTypeSpecific playTypeSpecific)
    {
        // The two who fake the handoff move as on a run.
        var fakes = playTypeSpecific == PlayTypeSpecific.PlayAction && (IsQB || this == play.handOffTarget);
        anim.SetInteger(Parameter.PlayType, (int)(fakes ? PlayType.Run : playType));
        anim.SetInteger(Parameter.PlayTypeSpecific, (int)playTypeSpecific);
    }

    /// <summary>The routines that would clear these end when the players leave the field.</summary>
    void ClearTimedFlags()
    {
        qbDropback = false;
        droppedPass = false;
        affectedByMove = false;
        isDiving = isAirborne = false;
        isLocalAvoiding = false;
        isReachingForBall = false;
        justCaughtPass = false;
        SetCapsules(true);
    }

    /// <summary>Most players settle into their stance each in his own time; the center has the ball to see to.</summary>
    void TakeStance(StanceAnimation stance)
    {
        var settles = indexInFormation != Slot.Center && stance is StanceAnimation.LinemanBeforePlay or StanceAnimation.WRBeforePlay
            or StanceAnimation.LBBeforePlay or StanceAnimation.DBBeforePlay or StanceAnimation.QBShotgun;
        SetStance(settles ? StanceAnimation.NoStance : stance);
        if (settles)
            Run(SetStanceDelay(stance));
    }

    IEnumerator SetStanceDelay(StanceAnimation stance)
    {
        yield return Wait.Seconds(random.Float(0, .5f));
        // The snap may have come first, and a quarterback's stance then keeps him in his pocket.
        if (!play.playActive)
            SetStance(stance);
    }

    void SetStance(StanceAnimation stance) => anim.SetInteger(Parameter.Stance, (int)stance);

    /// <summary>True at the snap, false at the whistle.</summary>
    public void SetPlayActive(bool isPlayActive)
    {
        if (!isPlayActive)
            ResetIK();
        else if (IsQB)
            StartQuarterback();
        else if (onOffense && Game.IsPitchPlayUnderCenter && this == Game.HandoffTarget)
            SetLookAtTarget(ballScript.trans, .7f);
        // Nobody who steps straight ahead would see the rushers beside him.
        lookForBlockers |= isPlayActive && onOffense && IsLineman && Game.IsPlayAction && !Route.IsPull(path);
        anim.SetBool(Parameter.PlayActive, isPlayActive);
    }

    public void FinishPlay()
    {
        if (mainGO.IsActive)
        {
            anim.SetInteger(Parameter.CatchType, 0);
            if (anim.GetBool(Parameter.IsBlocking))
                ResetSpeedFloat();
            anim.SetBool(Parameter.IsBlocking, false);
        }
        if (onOffense)
            coveringPlayerScript = null;
        SetIsStrafing(false);
    }

    public void ResetSpeedFloat() => anim.SetFloat(Parameter.Speed, 0);

    public void DisablePivot() => anim.SetBool(Parameter.AllowPivot, false);

    /// <summary>What both set-ups have in common.</summary>
    void SetUp(int flip, int index, Position formPosition, bool isOffense)
    {
        capCollider.Height = CapsuleHeight;
        flipVal = flip;
        indexInFormation = index;
        formationPosition = formPosition;
        onOffense = isOffense;
        ResetReach();
        sprint = SprintTicks;
        speed = savedSpeed;
        turnSpeed = savedTurnSpeed;
        distanceToBlocker = Unclaimed;
        inBlockZone = true;
        LeaveBlockFormation();
        anim.SetBool(Parameter.ForceIdle, false);
        anim.SetBool(Parameter.OnOffense, isOffense);
        anim.SetBool(Parameter.FacesComputer, Side.IsHumanControlled && Game.IsAgainstComputer);
        anim.SetInteger(Parameter.IndexInFormation, index);
        anim.SetLayerWeight(PlayerAnimatorRules.UpperBody, 1);
        anim.PlaybackSpeed = 1;
        anim.SetBool(Parameter.IsSprinting, false);
        SetOffGround();
    }

    /// <summary>Gives the body back to the animation.</summary>
    public void SetOffGround() => anim.AppliesRootMotion = true;

    void SetCapsules(bool on)
    {
        capCollider.Enabled = on;
        bufferCollider.Enabled = on;
    }

    public void PlaySound(PlayerSound i)
    {
        if (!match.soundOn || !play.playActive)
            return;
        var sounds = AudioManager.self.gameAudio;
        aud.Clip = i switch
        {
            PlayerSound.BigTackle => sounds.GetTackleSound(1),
            PlayerSound.SmallTackle => sounds.GetTackleSound(2),
            PlayerSound.Blocking => sounds.GetBlockSound(),
            PlayerSound.RunningWithBall => sounds.GetRunWithBallSound(),
            _ => sounds.GetTackleSound(),
        };
        isHeardRunning = i == PlayerSound.RunningWithBall;
        if (aud.Clip is not null)
            aud.Play();
    }

    void StopSteps()
    {
        isHeardRunning = false;
        aud.Stop();
    }
}
