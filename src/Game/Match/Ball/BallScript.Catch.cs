using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Whether a pass that touches a player is caught.
public sealed partial class BallScript
{
    /// <summary>Drop chances are out of this.</summary>
    const int CatchRoll = 125;

    /// <summary>The drop chance of a player without skill, and what each point of skill takes off it.</summary>
    const float BaseDropChance = 35, DropChancePerPoint = .4f;

    const int MaxReceiverDropChance = 90, MaxDefenderDropChance = 98;

    /// <summary>A defender this near the line has no time to get his hands ready.</summary>
    const float NearLineDepth = 5 * FieldObjectsManager.ONE_YARD_LENGTH;

    const int NearLineDropChance = 95;

    /// <summary>The least that a close and a nearby opponent add to the drop chance.</summary>
    const int CloseContest = 35, NearbyContest = 10;

    /// <summary>Added to the skill of a receiver who breaks up an interception.</summary>
    const int BreakUpBonus = 40;

    /// <summary>Rolls a catch. A defender gets one try a pass.</summary>
    bool DetermineCatch(PlayerAI recScript)
    {
        var isDefender = !recScript.onOffense;
        if (recScript.isEngagedInBlock || isDefender && match.runningPat)
            return false;
        if (trans.Position.Z <= match.ballOn && !isDefender)
            return true;
        if (isDefender && recScript.hasAttemptedCatch)
            return false;
        if (isDefender)
            recScript.UseUpCatchAttempt();
        return Dice.Int(0, CatchRoll) > DropChance(recScript);
    }

    /// <summary>Out of <see cref="CatchRoll"/>.</summary>
    internal int DropChance(PlayerAI player)
    {
        var receiverScore = Skill(player.catching, player);
        var dropChance = (int)(BaseDropChance - receiverScore * DropChancePerPoint);
        if (player.onOffense)
            return Math.Min(MaxReceiverDropChance, dropChance + Contest(player, receiverScore - Difficulty.CatchHandicap));
        dropChance += Contest(player, receiverScore - Difficulty.InterceptionHandicap);
        if (player.trans.Position.Z - match.savedLineOfScrim < NearLineDepth)
            dropChance = Math.Max(dropChance, NearLineDropChance);
        return Math.Min(MaxDefenderDropChance, dropChance);
    }

    /// <summary>The opponent who is near enough to have cost a receiver the catch.</summary>
    static PlayerAI? FindContender(PlayerAI receiver) =>
        receiver.Opponents.Where(opponent => receiver.DistanceTo(opponent) < PlayersManager.PLAYERS_CLOSE).MinBy(receiver.DistanceTo);

    /// <summary>What the opponents round a catcher add to his drop chance; each counts for more in a crowd.</summary>
    static int Contest(PlayerAI player, int receiverScore) =>
        Contest(player, receiverScore, 0, PlayersManager.PLAYERS_CLOSE, CloseContest)
        + Contest(player, receiverScore, PlayersManager.PLAYERS_CLOSE, PlayersManager.PLAYERS_NEARBY, NearbyContest);

    static int Contest(PlayerAI player, int receiverScore, float from, float to, int minPerOpponent)
    {
        Span<int> scores = stackalloc int[Slot.Count];
        var count = 0;
        foreach (var opponent in player.Opponents)
        {
            var distance = player.DistanceTo(opponent);
            if (distance < from || distance >= to)
                continue;
            scores[count++] = player.onOffense ? Skill(opponent.coverage, opponent) : Skill(opponent.catching, opponent) + BreakUpBonus;
        }
        var added = 0;
        foreach (var score in scores[..count])
            added += Math.Max(minPerOpponent * count, score - receiverScore);
        return added;
    }

    /// <summary>Seven parts the rating, three parts awareness.</summary>
    static int Skill(int rating, PlayerAI player) => (rating * 7 + player.awareness * 3) / 10;
}
