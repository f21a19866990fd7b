using System;

namespace ZentrikFootball;

// The computer's quarterback: his feet in the pocket, and when he throws.
public sealed partial class PlayerAI
{
    /// <summary>Ticks after the snap from which he reacts to the rush.</summary>
    const int PocketAwareTick = 51;

    /// <summary>A defender behind the line is a threat within this distance.</summary>
    const float PassRushRange = 2;

    /// <summary>He doesn't throw to a receiver this far from the middle, who is about to step out.</summary>
    const float MaxReceiverX = 12;

    void PlayInPocket()
    {
        const float Retreat = .25f, FlushedX = 7.5f, StepUp = 1.25f;
        FindOpenReceiver(imminentDanger: false);
        var rush = match.playTimer < PocketAwareTick ? default : FindPassRushers();
        if (rush.IsOnBothSides || NoticesFreeRusher())
        {
            FindOpenReceiver(imminentDanger: true);
            return;
        }
        if (!rush.First)
        {
            target = Location;
            return;
        }
        var refuge = Location + new Vector3(rush.First.Location.X > Location.X ? -1 : 1, 0, -Retreat);
        // Flushed far out of the pocket, he works back up to the line.
        if (MathF.Abs(Location.X) > FlushedX)
            refuge.Z += StepUp;
        target = refuge;
    }

    /// <summary>
    /// While a person rushes from behind his line, the passer's own line has a man too few. So he looks out for whoever comes through, and
    /// gets rid of the ball.
    /// </summary>
    bool NoticesFreeRusher()
    {
        // At each decision. In the middle his own line hides them from him.
        const int SidePercent = 10, MiddlePercent = 5;
        if (Side.Opponent.Control.Current is not { IsUserControlled: true, IsRushing: true } person
            || person.formationPosition is Position.DE or Position.DT or Position.NT)
            return false;
        foreach (var defender in Opponents)
        {
            var offset = defender.Location - Location;
            if (!defender.isEngagedInBlock && defender.Location.Z < match.ballOn && offset.Length() < PassRushRange)
                return random.Chance(MathF.Abs(offset.X) > MathF.Abs(offset.Z) ? SidePercent : MiddlePercent);
        }
        return false;
    }

    Threat FindPassRushers()
    {
        var threat = default(Threat);
        foreach (var defender in Opponents)
            if (defender.Location.Z < match.ballOn && DistanceTo(defender) < PassRushRange)
                threat = threat.With(defender, Location.X);
        return threat;
    }

    void FindOpenReceiver(bool imminentDanger)
    {
        if (Game.IsPlayerVsPlayer || players.throwStarted)
            return;
        var (receiver, score) = PasserReads.ReadField(this);
        var mustThrow = match.forceQBScamble || imminentDanger;
        if (!mustThrow && (match.qbWaitToThrow || score < PasserReads.THROW_NOW_THRESHOLD))
            return;
        players.recTarget = receiver;
        if (MathF.Abs(receiver.Location.X) >= MaxReceiverX)
            return;
        players.throwStarted = true;
        players.NotifyAllOfBallThrown();
    }

    /// <summary>The opponents closing in on a ball carrier: the first one found, and whether another comes from the other side.</summary>
    readonly record struct Threat(PlayerAI? First, bool IsOnBothSides)
    {
        public Threat With(PlayerAI opponent, float carrierX) => First
            ? this with { IsOnBothSides = IsOnBothSides || (First.Location.X - carrierX) * (opponent.Location.X - carrierX) < 0 }
            : new(opponent, false);
    }
}
