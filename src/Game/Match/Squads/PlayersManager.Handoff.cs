using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Handoffs and tosses: bringing quarterback and back together, and giving the ball.
public sealed partial class PlayersManager
{
    /// <summary>Nearer than this the quarterback steps out of the back's way.</summary>
    const float HandoffClearance = .5f, ClearanceStep = .03f;

    /// <summary>From here on the back opens his arms.</summary>
    const float HandoffReach = 1.5f;

    /// <summary>Within the first the quarterback is drawn towards the back, within the second he holds the ball out.</summary>
    static (float Approach, float Give) HandoffRadii =>
        (Game.IsOneHandedHandoff, Game.IsPlayAction, Game.BaseFormation_Offense == BaseFormation.Pistol) switch
        {
            (true, _, true) or (false, true, true) => (3, 1.6f),
            (true, true, false) => (1.5f, 1.5f),
            (true, false, false) => (1.7f, 2),
            (false, true, false) => (2.5f, 2),
            (false, false, _) => (2.5f, 1.2f),
        };

    public void CheckForHandOffInit()
    {
        if (ballThrown || Carrier is not { } quarterback || ballHolderAnim.PlayType != PlayType.Run)
            return;
        var kind = ballHolderAnim.HandoffType;
        if (kind == HandoffType.None || Game.IsPitchPlay)
            return;
        var back = Play.handOffTarget;
        var toBack = back.trans.Position - quarterback.trans.Position;
        var distance = toBack.Length();
        var direction = distance > 0 ? toBack / distance : quarterback.trans.Forward;
        var (approach, give) = HandoffRadii;
        if (distance < HandoffClearance)
        {
            quarterback.SetPositionAdditive(-direction * (ClearanceStep * GameTick.Elapsed));
        }
        else if (distance < approach)
        {
            var pull = Vector3.Dot(quarterback.trans.Forward, direction) * distance / HandoffReach;
            quarterback.SetPositionAdditive((toBack + back.trans.Forward) * SceneObject.World.Clock.Delta * pull);
        }
        if (distance < HandoffReach)
            back.anim.SetBool(Parameter.TakeHandoff, true);
        if (distance < give && !ballHolderAnim.GetBool(Parameter.HandBall))
            HoldBallOut(quarterback, kind);
    }

    /// <summary>Called by the handoff or pitch clip at its release.</summary>
    public void HandOffBall(bool toss)
    {
        var quarterback = Game.OffensiveQB;
        if (Game.IsPlayInactive || Carrier != quarterback)
            return;
        var back = Play.handOffTarget;
        quarterback.Halt();
        quarterback.anim.SetLayerWeight(PlayerAnimatorRules.UpperBody, 1);
        quarterback.anim.SetBool(Parameter.HasBall, false);
        Game.Offense.PlayerStats.rushes[back.indexOnTeam]++;
        ReleaseBall();
        ballThrown = true;
        Announcer.PlayHandoff(toss);
        if (toss)
        {
            Game.Offense.Control.HideMarker();
            Ball.Toss(back);
            return;
        }
        back.anim.SetBool(Parameter.TakeHandoff, false);
        SetBallHolder(Play.handOffTargetIndex, Game.IsPlayerOneOnOffense);
    }

    static void HoldBallOut(PlayerAI quarterback, HandoffType kind)
    {
        Ball.SetParent(kind == HandoffType.OneHandedLeftHand ? quarterback.leftHandFinger : quarterback.rightHandFinger);
        quarterback.anim.PlaybackSpeed = 1;
        quarterback.anim.SetBool(Parameter.HandBall, true);
        quarterback.StartRoutine(quarterback.DisableColliderAfterHandoff());
        if (Game.IsPlayAction)
            return;
        quarterback.Halt();
        quarterback.SetDisableRotation(true, TurnLock.Handoff);
    }
}
