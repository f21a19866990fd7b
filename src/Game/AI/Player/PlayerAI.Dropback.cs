using System;
using System.Collections;

namespace ZentrikFootball;

// The quarterback's scripted first second: handoff look, drop-back, play-action fake.
public sealed partial class PlayerAI
{
    /// <summary>Field units a second along his facing, on top of the clip's root motion.</summary>
    const float qb3StepDropSpeed = -2.7f, qb5StepDropSpeed = -1.35f;

    static readonly Wait dropbackDelay = Wait.Seconds(.2f), dropbackTime = Wait.Seconds(.45f), handoffLookDelay = Wait.Seconds(.25f);
    static readonly Wait qbStanceDelay = Wait.Seconds(.5f), afterHandoffTime = Wait.Seconds(2);

    bool qbDropback;
    float qbDropbackSpeed;

    void StartQuarterback()
    {
        if (Game.IsQBKneel || Game.IsQBSpike)
            return;
        if (Game.IsRun || Game.IsPlayAction)
        {
            Run(LookAtHandoffTarget());
            if (!Game.IsPlayAction)
                Run(SetQBStanceDelay());
        }
        else if (Game.IsPass)
        {
            if (savedStance == StanceAnimation.QBUnderCenter)
                Run(BeginDropback());
            SetStance(StanceAnimation.QBUnderCenter);
        }
    }

    IEnumerator LookAtHandoffTarget()
    {
        yield return handoffLookDelay;
        SetLookAtTarget(play.handOffTarget!.pivotTrans, .5f);
    }

    IEnumerator SetQBStanceDelay()
    {
        yield return qbStanceDelay;
        anim.SetInteger(Parameter.Stance, 0);
    }

    IEnumerator BeginDropback()
    {
        yield return dropbackDelay;
        qbDropback = anim.State() == PlayerState.DropBack; // a user may be rolling out already
        qbDropbackSpeed = play.savedOffPlay!.GetDropbackType() == DropbackType.ThreeStep ? qb3StepDropSpeed : qb5StepDropSpeed;
        yield return dropbackTime;
        qbDropback = false;
    }

    /// <summary>
    /// Motion warping for the handoff clip, which reaches out to one side: it steps and turns so that the ball is at the back's belt
    /// when its event comes.
    /// </summary>
    void MeetBack()
    {
        const float Reach = .5f, TurnRate = 14, ShortestTime = .05f;
        if (anim.State() != PlayerState.Handoff && anim.State() != PlayerState.Fake)
            return;
        var back = play.handOffTarget;
        var seconds = MathF.Max(anim.Clip()!.Events[0].Time / anim.PlaybackSpeed - anim.StateTime(), ShortestTime);
        var toMeeting = back.Location + back.rigidbd.Velocity * seconds - Location;
        var direction = toMeeting.Normalized();
        var step = (toMeeting - direction * Reach) / (seconds * anim.PlaybackSpeed * PlayerAnimatorRules.HandoffSpeed);
        anim.SetFloat(Parameter.Right, step.X);
        anim.SetFloat(Parameter.Forward, step.Z);
        var side = anim.GetInteger(Parameter.HandoffDirection) > 0 ? 1 : -1;
        TurnTowards(new Vector3(-direction.Z, 0, direction.X) * side, TurnRate * clock.Delta);
    }

    /// <summary>Lets the back run through the quarterback's space.</summary>
    public IEnumerator DisableColliderAfterHandoff()
    {
        SetCapsules(false);
        yield return afterHandoffTime;
        SetCapsules(!rig.Fall.IsFallen);
    }

    public void BeginPlayActionSequence()
    {
        anim.SetBool(Parameter.HandBall, false);
        Run(Game.IsOneHandedHandoff ? OneHandedFake() : TwoHandedFake());
    }

    /// <summary>He has his back to the line and comes round while he drifts behind the ball.</summary>
    IEnumerator OneHandedFake()
    {
        var heading = DirectionTo(new(match.ballOnHash, 0, Location.Z - .75f));
        for (var tick = 0f; tick < 12; tick += GameTick.Elapsed)
        {
            TurnTowards(offenseTowardsLoS, clock.Delta * (tick * .5f + 3));
            trans.Position += heading * (1.25f * clock.Delta);
            yield return null;
        }
        Run(FinishPlayActionSequence());
        for (var tick = 0f; tick < 8; tick += GameTick.Elapsed)
        {
            TurnTowards(offenseTowardsLoS, clock.Delta * (tick * .6f + 10));
            yield return null;
        }
    }

    IEnumerator TwoHandedFake()
    {
        yield return GameTick.Wait(8);
        Run(FinishPlayActionSequence());
    }

    IEnumerator FinishPlayActionSequence()
    {
        yield return Phase.LateFrame;
        // He may have been sacked, or have lost the ball, in the middle of the fake.
        if (!play.playActive || Carrier != this)
            yield break;
        anim.SetInteger(Parameter.PlayType, (int)PlayType.Pass);
        SetStance(StanceAnimation.QBUnderCenter);
        anim.SetBool(Parameter.HandBall, false);
        ResetSpeedFloat();
        ClearSteering();
        Game.PlayActionTarget.anim.SetBool(Parameter.TakeHandoff, false);
        speedMod = 0;
        speed = savedSpeed;
        finishPAHandoff = true;
        target = Location;
        ballScript.SetParent(rightHandFinger);
        if (Side.IsHumanControlled)
            GiveQuarterbackToUser();
    }

    void GiveQuarterbackToUser()
    {
        const int DropTicks = 30; // he is behind the line already
        Side.Control.Take(indexInFormation);
        Side.Control.AwaitDrop(DropTicks);
        players.ShowPassingAids();
        if (onUserTeam)
            tutorial.ShowPassingInstructions();
    }
}
