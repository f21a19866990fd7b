using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The moment the foot meets the ball: launch, returner and coverage.
public sealed partial class PlayersManager
{
    /// <summary>A returner doesn't field a punt that comes down beyond the first depth; he waits at the second.</summary>
    const float DeepestFieldedPunt = 45, PuntWaitDepth = 43.2f;

    /// <summary>The last punt comes down so deep that the returner should let it go by.</summary>
    public bool IsPuntTooDeep { get; private set; }

    /// <summary>Called by the kicker's clip.</summary>
    public void ExecuteKick()
    {
        if (ballThrown || Game.IsPlayInactive)
            return;
        var kicking = Game.Offense;
        var kicker = kicking.Eleven[Slot.Kicker];
        Gridiron.ballOnTee = false;
        Match.SetBallState(BallState.Kick);
        ballThrown = true;
        kicking.Control.Take(UserControl.Nobody);
        Game.Holder.anim.SetBool(Parameter.HasBall, false);

        var meter = Match.kickScript;
        var (target, angle) = kicking.IsHumanControlled
            ? KickPlan.FromMeter(kicker.GetKickingPower(), meter.GetKickPower(), meter.GetKickAngle(), meter.GetKickDirection())
            : KickPlan.ForComputer(kicker.GetKickingPower());
        AnnounceKick(target, angle);
        kicker.SetRotation(new Vector3(0, 25, 0));
        ReleaseBall();
        Ball.Kick(target, angle);
        passDestination = Game.IsPunt ? target + new Vector3(-.15f, 0, .21f) : target;
        IsPuntTooDeep = Game.IsPunt && target.Z >= DeepestFieldedPunt;
        if (Game.IsFG)
            return;
        SendReturner(target);
        SendCoverage();
    }

    static void AnnounceKick(Vector3 target, float angle)
    {
        if (Game.IsFG)
            Announcer.PlayKickFieldGoalOrPAT();
        else if (Game.IsPunt)
            Announcer.PlayPuntBall();
        else
            Announcer.PlayKickoffKicked(target, angle);
    }

    /// <summary>
    /// A user's returner is put under the ball, or on the field beside it, as he is off the screen until then. The computer's runs there.
    /// </summary>
    void SendReturner(Vector3 target)
    {
        var receiving = Game.Defense;
        var returner = receiving.Eleven[Slot.Returner];
        if (Game.IsPunt && Game.IsPuntDefense && receiving.IsHumanControlled)
        {
            returner.DisengageBlock();
            var waitDepth = LineUp.IsReturnerPinned ? Field.DeepestRun : PuntWaitDepth;
            var spot = IsPuntTooDeep ? target with { Z = waitDepth } : target + new Vector3(-.2f, 0, .4f);
            returner.SetPosition(AdjustToBeInbounds(spot));
            returner.SetRotation(DEFENSE_TOWARDS_LOS_QUATERNION);
        }
        else if (Game.IsKickoff && Game.IsNotOnsidesKick)
        {
            returner.SetTarget(target);
            if (receiving.IsHumanControlled)
                returner.SetPosition(AdjustToBeInbounds(target));
        }
        else
        {
            return;
        }
        if (receiving.IsHumanControlled)
            receiving.Control.Take(Slot.Returner);
    }

    void SendCoverage()
    {
        landingSpot.ShowPassLocation(passDestination);
        foreach (var player in Game.Offense.Eleven)
            player.SetTarget(Game.IsOnsidesKick ? passDestination : passDestination with { X = player.trans.Position.X });
    }
}
