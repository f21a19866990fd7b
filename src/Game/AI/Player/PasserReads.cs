using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>How open the computer's quarterback finds his receivers.</summary>
static class PasserReads
{
    /// <summary>The score at which a receiver is open enough to throw to.</summary>
    public const int THROW_NOW_THRESHOLD = 300;

    const int TIMER_QB_THROW_OK = 90;
    const int Receivers = Slot.Count - Slot.FirstEligible;

    /// <summary>The best receiver among those he notices. A failed read makes any of them look open.</summary>
    public static (PlayerAI Receiver, int Score) ReadField(PlayerAI passer)
    {
        const int ReadRoll = 105, NoticeRoll = 120;
        var vision = passer.awareness + Difficulty.PasserVision;
        if (vision < Dice.Int(0, ReadRoll))
            return (passer.Teammates[Slot.FirstEligible + Dice.Int(0, Receivers)], THROW_NOW_THRESHOLD);
        var best = (Receiver: passer.Teammates[Slot.FirstEligible], Score: 0);
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
        {
            var receiver = passer.Teammates[slot];
            if (vision >= Dice.Int(0, NoticeRoll) && ReceiverScore(passer, receiver) is var score && score > best.Score)
                best = (receiver, score);
        }
        return best;
    }

    static int ReceiverScore(PlayerAI passer, PlayerAI receiver)
    {
        const int PrimaryBonus = 20, ClosePenalty = 60, NearbyPenalty = 30;
        const float ScorePerUnit = 50, TrailingFactor = 1.25f;
        if (receiver.blockType != BlockType.None)
            return 0;
        var score = receiver.indexInFormation == Game.PrimaryReceiverIndex ? PrimaryBonus : 0;
        var separation = 100f;
        var position = receiver.trans.Position;
        var heading = receiver.trans.Forward;
        foreach (var defender in receiver.Opponents)
        {
            if (defender.isEngagedInBlock)
                continue;
            var offset = defender.trans.Position - position;
            var distance = offset.Length() * (Vector3.Dot(heading, offset) < 0 ? TrailingFactor : 1);
            score -= distance < PlayersManager.PLAYERS_CLOSE ? ClosePenalty : distance < PlayersManager.PLAYERS_NEARBY ? NearbyPenalty : 0;
            separation = MathF.Min(separation, distance);
        }
        return score + (int)MathF.Round(separation * ScorePerUnit)
            + GetReceiverFieldValue(passer, position.Z, Match.down, Match.firstDown, Match.savedLineOfScrim);
    }

    /// <summary>What a receiver's depth is worth: on late downs only the marker counts, else a strong arm favours the deep ball.</summary>
    public static int GetReceiverFieldValue(PlayerAI passer, float receiverZPos, int down, float firstDown, float lineOfScrimmage)
    {
        const int Range = THROW_NOW_THRESHOLD - TIMER_QB_THROW_OK;
        const float MarkerMargin = 2, DeepPass = 15 * FieldObjectsManager.ONE_YARD_LENGTH;
        firstDown = MathF.Min(firstDown, FieldObjectsManager.GOAL_LINE);
        var depth = receiverZPos - lineOfScrimmage;
        var pastMarker = firstDown + MarkerMargin;
        if (down >= 3)
            return receiverZPos > pastMarker ? THROW_NOW_THRESHOLD
                : THROW_NOW_THRESHOLD * Math.Max(0, (int)MathF.Round(depth / (pastMarker - lineOfScrimmage)));
        if (depth < 0)
            return 132 - passer.throwingPower;
        if (receiverZPos < firstDown)
            return 185 - passer.throwingPower;
        var caution = Difficulty.PasserCaution;
        return depth < DeepPass
            ? passer.throwingPower - 60 + (int)MathF.Round(Range / MathF.Min(3, caution))
            : (passer.throwingPower - 80) * 2 + (int)MathF.Round(Range / caution);
    }
}
