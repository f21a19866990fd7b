using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The release of a forward pass.
public sealed partial class PlayersManager
{
    /// <summary>The longest pass, in field units: for throwing power 0, and more for 100.</summary>
    const float BaseRange = 31, RangeForPower = 5;

    /// <summary>A receiver nearer to the line of scrimmage reacts to the throw at once.</summary>
    const float ShortPassDepth = 5;

    /// <summary>A ball thrown away lands this far past the line of scrimmage and outside the sideline.</summary>
    const float ThrowAwayDepth = 5, ThrowAwayWidth = 2;

    /// <summary>The receiver of the pass in flight.</summary>
    public PlayerAI? passTargetScript;

    /// <summary>The receiver chosen by a button or by the computer's read; none for an aimed pass.</summary>
    public PlayerAI? recTarget;

    /// <summary>Where the current pass or kick is aimed.</summary>
    public Vector3 passDestination;

    /// <summary>The ball has left the quarterback or kicker in this play, in any way.</summary>
    public bool ballThrown;

    public bool throwStarted, bulletPass;
    public LandingSpotScript landingSpot = null!;

    public SceneObject ballLandingSpotGO => landingSpot.SceneObject;
    public Transform ballLandingSpot => landingSpot.Transform;
    /// <summary>How far past the line of scrimmage the pass is aimed.</summary>
    public int passDistanceInYards => ConvertDistanceToYards(passDestination.Z - Match.savedLineOfScrim);

    /// <summary>Called by the throwing clip's event and by the live play; only the first call counts.</summary>
    public void ExecuteThrow()
    {
        if (ballThrown || Game.IsPlayInactive || Carrier is not { } passer)
            return;
        ballThrown = true;
        throwStarted = false;
        Match.SetBallState(BallState.InAirPass);
        Aim(passer);
        Launch(passer);
        Game.Offense.PlayerStats.qbAtt[passer.indexOnTeam]++;
        Game.Offense.Control.HideMarker();
        passer.FinishThrow();
        passTargetScript = FindIntendedReceiver();
        if (passTargetScript is { } receiver)
            SendToCatch(receiver);
        ReleaseBall();
    }

    public Vector3 GetPassLocation(Transform receiver) =>
        PassLead.Find(ballHolderScript!.trans.Position, receiver.Position, receiver.Forward, bulletPass);

    void Aim(PlayerAI passer)
    {
        if (recTarget is { } receiver)
        {
            bulletPass |= !Game.Offense.IsHumanControlled;
            passDestination = GetPassLocation(receiver.trans) + Vector3.UnitY * .5f;
        }
        else if (Game.Offense.Control.IsButtonPassing)
        {
            ThrowAway(passer);
        }
    }

    void ThrowAway(PlayerAI passer)
    {
        var x = passer.trans.Position.X;
        var outside = x > 0 ? RIGHT_OUT_OF_BOUNDS + ThrowAwayWidth : LEFT_OUT_OF_BOUNDS - ThrowAwayWidth;
        passDestination = new(outside, 0, Match.savedLineOfScrim + ThrowAwayDepth);
        var isInPocket = MathF.Abs(x - Match.ballOnHash) < HASH_OFFSET;
        if (isInPocket)
            Penalties.CallOnOffense(PenaltyType.IntentionalGrounding, passer);
    }

    void Launch(PlayerAI passer)
    {
        var toTarget = passDestination - Ball.trans.Position;
        var distance = toTarget.Length();
        var range = BaseRange + RangeForPower * passer.throwingPower / 100;
        if (distance > range)
            passDestination = passer.trans.Position + toTarget * (range / distance);
        landingSpot.ShowPassLocation(passDestination);
        Ball.Throw(passDestination, distance, bulletPass, passer.throwingPower);
        passer.SetRotation(Angles.LookRotation((passDestination - passer.trans.Position) with { Y = 0 }, Vector3.UnitY));
    }

    void SendToCatch(PlayerAI receiver)
    {
        if (receiver.trans.Position.Z < Match.ballOn + ShortPassDepth)
            receiver.GotoCatchPos(passDestination.X, 0, passDestination.Z);
        else
            receiver.StartRoutine(receiver.GotoCatchPosDelay(passDestination.X, 0, passDestination.Z));
        Stats.BookTarget(receiver);
        receiver.StartRoutine(receiver.TempIncreaseTurnSpeed(2));
        Announcer.PlayCommentOnPass();
        Commentary.SetPassType(receiver);
    }

    /// <summary>Of an aimed pass it is the route runner nearest to where it is going.</summary>
    public PlayerAI? FindIntendedReceiver() => recTarget ?? FindUserReceiver(Game.Offense.Eleven);

    PlayerAI? FindUserReceiver(List<PlayerAI> players)
    {
        PlayerAI? nearest = null;
        var shortest = float.MaxValue;
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
        {
            var distance = Vector3.Distance(players[slot].trans.Position, passDestination);
            if (players[slot].blockType == BlockType.None && distance < shortest)
                (nearest, shortest) = (players[slot], distance);
        }
        if (nearest is null)
            Log.Info("Unable to find a suitable receiver in FindUserReceiver. Something went wrong.");
        return nearest;
    }
}
