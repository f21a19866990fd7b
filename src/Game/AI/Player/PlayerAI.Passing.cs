using System;

namespace ZentrikFootball;

// The computer's quarterback: his reads and his feet in the pocket.
public sealed partial class PlayerAI
{
    /// <summary>The score at which a receiver is open enough to throw to.</summary>
    const int THROW_NOW_THRESHOLD = 300;

    const int TIMER_QB_THROW_OK = 90;
    const int Receivers = Slot.Count - Slot.FirstEligible;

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
        var (slot, score) = ReadField();
        var mustThrow = match.forceQBScamble || imminentDanger;
        if (!mustThrow && (match.qbWaitToThrow || score < THROW_NOW_THRESHOLD))
            return;
        var receiver = Teammates[slot];
        players.recTarget = receiver;
        if (MathF.Abs(receiver.Location.X) >= MaxReceiverX)
            return;
        players.throwStarted = true;
        players.NotifyAllOfBallThrown();
    }

    /// <summary>The best receiver among those he notices. A failed read makes any of them look open.</summary>
    (int Slot, int Score) ReadField()
    {
        const int ReadRoll = 105, NoticeRoll = 120;
        var vision = awareness + Difficulty.PasserVision;
        if (vision < random.Int(0, ReadRoll))
            return (Slot.FirstEligible + random.Int(0, Receivers), THROW_NOW_THRESHOLD);
        var best = (Slot: Slot.FirstEligible, Score: 0);
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
            if (vision >= random.Int(0, NoticeRoll) && ReceiverScore(Teammates[slot]) is var score && score > best.Score)
                best = (slot, score);
        return best;
    }

    int ReceiverScore(PlayerAI receiver)
    {
        const int PrimaryBonus = 20, ClosePenalty = 60, NearbyPenalty = 30;
        const float ScorePerUnit = 50, TrailingFactor = 1.25f;
        if (receiver.blockType != BlockType.None)
            return 0;
        var score = receiver.indexInFormation == Game.PrimaryReceiverIndex ? PrimaryBonus : 0;
        var separation = 100f;
        var heading = receiver.trans.Forward;
        foreach (var defender in Opponents)
        {
            if (defender.isEngagedInBlock)
                continue;
            var offset = defender.Location - receiver.Location;
            var distance = offset.Length() * (Vector3.Dot(heading, offset) < 0 ? TrailingFactor : 1);
            score -= distance < PlayersManager.PLAYERS_CLOSE ? ClosePenalty : distance < PlayersManager.PLAYERS_NEARBY ? NearbyPenalty : 0;
            separation = MathF.Min(separation, distance);
        }
        return score + Round(separation * ScorePerUnit)
            + GetReceiverFieldValue(receiver.Location.Z, match.down, match.firstDown, match.savedLineOfScrim);
    }

    /// <summary>What a receiver's depth is worth: on late downs only the marker counts, else a strong arm favours the deep ball.</summary>
    public int GetReceiverFieldValue(float receiverZPos, int down, float firstDown, float lineOfScrimmage)
    {
        const int Range = THROW_NOW_THRESHOLD - TIMER_QB_THROW_OK;
        const float MarkerMargin = 2, DeepPass = 15 * FieldObjectsManager.ONE_YARD_LENGTH;
        firstDown = MathF.Min(firstDown, FieldObjectsManager.GOAL_LINE);
        var depth = receiverZPos - lineOfScrimmage;
        var pastMarker = firstDown + MarkerMargin;
        if (down >= 3)
            return THROW_NOW_THRESHOLD * (receiverZPos > pastMarker ? 1 : Math.Max(0, Round(depth / (pastMarker - lineOfScrimmage))));
        if (depth < 0)
            return 132 - throwingPower;
        if (receiverZPos < firstDown)
            return 185 - throwingPower;
        var caution = Difficulty.PasserCaution;
        return depth < DeepPass
            ? throwingPower - 60 + Round(Range / MathF.Min(3, caution))
            : (throwingPower - 80) * 2 + Round(Range / caution);
    }

    /// <summary>The opponents closing in on a ball carrier: the first one found, and whether another comes from the other side.</summary>
    readonly record struct Threat(PlayerAI? First, bool IsOnBothSides)
    {
        public Threat With(PlayerAI opponent, float carrierX) => First
            ? this with { IsOnBothSides = IsOnBothSides || (First.Location.X - carrierX) * (opponent.Location.X - carrierX) < 0 }
            : new(opponent, false);
    }
}
