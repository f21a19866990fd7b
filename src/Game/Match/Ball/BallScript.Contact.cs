using System;

namespace ZentrikFootball;

// What it means when the ball touches a player.
public sealed partial class BallScript
{
    /// <summary>Frames for which a fumble lies before anybody can pick it up.</summary>
    const int FumbleFrames = 16;

    static CommentaryManager Commentary => AudioManager.self.commentary;

    Rng Random => SceneObject.World.Random;

    void OnTouched(UprightBody body, BoneCollider part)
    {
        if (body.Get<PlayerAI>() is not { } player || !Game.IsPlayActive)
            return;
        var isPass = match.ballState is BallState.InAirPass or BallState.InAirDeflected;
        if (isPass && player.IsQB)
            return;
        if (match.onsideKick)
            TouchOnsideKick(player);
        else if (match.ballState == BallState.KickHitGround)
            TouchLooseBall(player);
        else if (isPass && part.Layer == PhysicsLayer.Catching && !player.droppedPass)
            TouchPass(player);
        else if (match.ballState == BallState.Kick)
            GiveTo(player);
    }

    static void GiveTo(PlayerAI player) => PlayersManager.instance.SetBallHolder(player.indexInFormation, player.onUserTeam);

    /// <summary>A user on offense takes over the new carrier or, when that is an opponent, his own player in the same slot.</summary>
    static void GiveToAndFollow(PlayerAI player)
    {
        GiveTo(player);
        if (Game.IsPlayerVsAI && Game.IsPlayerOneOnOffense)
            MatchSide.User.Control.Take(player.indexInFormation);
    }

    void TouchOnsideKick(PlayerAI player)
    {
        if (player.onOffense)
        {
            Commentary.announcer.PlayOnsideKickSuccessful();
        }
        else if (Random.Chance(20))
        {
            // It squirts loose.
            PlayersManager.instance.ResetCatchTypes();
            SetVelocity(default);
            trans.Position -= new Vector3(1, 0, 1);
            match.ballState = BallState.KickHitGround;
            return;
        }
        GiveTo(player);
    }

    void TouchLooseBall(PlayerAI player)
    {
        if (!player.IsInLocomotion() && !player.IsInIdle)
            return;
        if (player.onOffense && Game.IsPunt)
        {
            // The kicking team downs it.
            match.EndPlay(PlayEndType.OOB);
            return;
        }
        if (!Game.IsPunt && !Game.IsKickoff && match.fumbleTimer < FumbleFrames)
            return;
        if (Game.IsRunOrPass && !player.onOffense)
            player.Stats.fumRec[player.indexOnTeam]++;
        GiveToAndFollow(player);
    }

    void TouchPass(PlayerAI player)
    {
        if (!Game.IsPass)
            return;
        if (!DetermineCatch(player))
        {
            KnockLoose(player);
            return;
        }
        if (!player.onOffense)
            BookInterception(player);
        GiveToAndFollow(player);
        PlayBallSound(BallSound.Caught);
    }

    void BookInterception(PlayerAI defender)
    {
        var passer = Game.OffensiveQB;
        passer.Stats.qbInts[passer.indexOnTeam]++;
        defender.Stats.ints[defender.indexOnTeam]++;
        if (defender.IsUserControlled)
            defender.Side.TeamStats.userInts++;
        MatchContext.ShowBanner("INTERCEPTION");
        Commentary.announcer.PlayInterception(defender);
    }

    /// <summary>A defender's deflection or a receiver's drop.</summary>
    void KnockLoose(PlayerAI player)
    {
        if (!player.onOffense && !player.hasDeflectedPass)
        {
            player.hasDeflectedPass = true;
            player.Stats.knockDowns[player.indexOnTeam]++;
            Commentary.defPlayerReference = player;
            PlayersManager.instance.tackler = player;
            Commentary.announcer.PlayDeflectedPass();
        }
        PlayBallSound(BallSound.HitGround);
        if (player.onOffense)
        {
            StartRoutine(player.SetDroppedPass());
            player.Side.TeamStats.droppedPasses++;
            player.Stats.drops[player.indexOnTeam]++;
            Commentary.offPlayerReference = player;
            Commentary.announcer.PlayDroppedPass();
            Commentary.analyst.PlayDroppedPass();
        }
        match.ballState = BallState.InAirDeflected;
        PlayerAI.NotifyAllPlayersOfDeflectedPass();
    }

    /// <summary>Rolls a catch. A defender gets one try a pass.</summary>
    bool DetermineCatch(PlayerAI recScript)
    {
        var at = trans.Position;
        if (recScript.isEngagedInBlock || at.Z > 52.5f || MathF.Abs(at.X) > 13.1f || !recScript.onOffense && match.runningPat)
            return false;
        if (at.Z <= match.ballOn)
            return true;
        if (!recScript.onOffense && recScript.hasAttemptedCatch)
            return false;
        if (!recScript.onOffense)
            recScript.hasAttemptedCatch = true;
        return Random.Int(0, 125) > DropChance(recScript);
    }

    /// <summary>Out of 125.</summary>
    internal int DropChance(PlayerAI player)
    {
        var receiverScore = Skill(player.catching, player);
        var dropChance = (int)(receiverScore * -.4f + 35);
        var difficultyModifier = Game.IsPlayerOneOnOffense && !Game.IsAIvsAI ? 10 - PersistentData.offDifficulty : 0;
        if (player.onOffense)
            return Math.Min(90, dropChance + Contest(player, receiverScore - difficultyModifier));
        dropChance += Contest(player, receiverScore - (int)MathF.Round(difficultyModifier * .5f));
        // Near the line there is no time to get the hands ready.
        if (player.trans.Position.Z - match.savedLineOfScrim < 5 * FieldObjectsManager.ONE_YARD_LENGTH)
            dropChance = Math.Max(dropChance, 95);
        return Math.Min(98, dropChance);
    }

    /// <summary>What the opponents round a catcher add to his drop chance; each counts for more in a crowd.</summary>
    static int Contest(PlayerAI player, int receiverScore) =>
        Contest(player, receiverScore, 0, PlayersManager.PLAYERS_CLOSE, 35)
        + Contest(player, receiverScore, PlayersManager.PLAYERS_CLOSE, PlayersManager.PLAYERS_NEARBY, 10);

    static int Contest(PlayerAI player, int receiverScore, float from, float to, int leastPerOpponent)
    {
        Span<int> scores = stackalloc int[Slot.Count];
        var count = 0;
        foreach (var opponent in player.Opponents)
        {
            var distance = Vector3.Distance(opponent.trans.Position, player.trans.Position);
            if (distance >= from && distance < to)
                scores[count++] = player.onOffense ? Skill(opponent.coverage, opponent) : Skill(opponent.catching, opponent) + 40;
        }
        var added = 0;
        foreach (var score in scores[..count])
            added += Math.Max(leastPerOpponent * count, score - receiverScore);
        return added;
    }

    static int Skill(int rating, PlayerAI player) => (rating * 7 + player.awareness * 3) / 10;
}
