using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// What it means when the ball touches a player.
public sealed partial class BallScript
{
    /// <summary>Ticks for which a fumble lies before anybody can pick it up.</summary>
    const int FumbleTicks = 16;

    /// <summary>How often an onside kick bounces off the receiving team.</summary>
    const int OnsideMuffPercent = 20;

    static bool IsKick => Game.IsPuntOrKickoff && Game.BallIsThrown && Game.FumbleDidNotOccured;

    void OnTouched(UprightBody body, BoneCollider part)
    {
        // A man who falls on his own fumble would have the ball, and nobody could tackle him any more.
        if (body.Get<PlayerAI>() is not { isTackled: false } player || !Game.IsPlayActive)
            return;
        if (Game.IsPassInAir && player.IsQB)
            return;
        if (IsKick && Gridiron.IsObjectOutOfBounds(player.trans.Position))
            BallRules.RuleDeadKick(trans.Position);
        else if (match.onsideKick && !match.fumbleOccured)
            TouchOnsideKick(player);
        else if (match.ballState == BallState.KickHitGround)
            TouchLooseBall(player);
        else if (Game.IsPassInAir && player.CanCatchWith(part) && !player.droppedPass)
            TouchPass(player);
        else if (match.ballState == BallState.InAirPass)
            Tumble();
        else if (match.ballState == BallState.Kick && Game.IsFG && player.onOffense)
            BallRules.RuleFieldGoalShort();
        else if (match.ballState == BallState.Kick)
            GiveTo(player);
    }

    static void GiveTo(PlayerAI player) => Players.SetBallHolder(player.indexInFormation, player.onUserTeam);

    void TouchOnsideKick(PlayerAI player)
    {
        if (player.onOffense)
        {
            Announcer.PlayOnsideKickSuccessful();
        }
        else if (Dice.Chance(OnsideMuffPercent))
        {
            isMuffed = true;
            Players.ResetCatchTypes();
            SetVelocity(default);
            trans.Position -= new Vector3(1, 0, 1);
            match.SetBallState(BallState.KickHitGround);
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
            match.EndPlay(trans.Position.Z > FieldObjectsManager.GOAL_LINE ? PlayEndType.OOB_In_Endzone : PlayEndType.OOB);
            return;
        }
        if (!Game.IsPuntOrKickoff && match.fumbleTimer < FumbleTicks)
            return;
        if (Game.IsRunOrPass && !player.onOffense)
            player.Stats.fumRec[player.indexOnTeam]++;
        GiveTo(player);
    }

    void TouchPass(PlayerAI player)
    {
        if (!Game.IsPass)
            return;
        if (IsOutOfPlay(player.trans.Position))
        {
            BallRules.RuleIncomplete();
            return;
        }
        if (!DetermineCatch(player))
        {
            KnockLoose(player);
            return;
        }
        if (!player.onOffense)
            BookInterception(player);
        GiveTo(player);
        PlayBallSound(BallSound.Caught);
    }

    static bool IsOutOfPlay(Vector3 position) => Gridiron.IsObjectOutOfBounds(position)
        || position.Z is > FieldObjectsManager.BACK_OF_ENDZONE_NORTH or < FieldObjectsManager.BACK_OF_ENDZONE_SOUTH;

    void BookInterception(PlayerAI defender)
    {
        var passer = Game.OffensiveQB;
        passer.Stats.qbInts[passer.indexOnTeam]++;
        defender.Stats.ints[defender.indexOnTeam]++;
        if (defender.IsUserControlled)
            defender.Side.TeamStats.userInts++;
        ShowBanner("INTERCEPTION");
        Crowd.CheerFor(defender.Side);
        Announcer.PlayInterception(defender);
    }

    /// <summary>A defender's deflection or a receiver's drop.</summary>
    void KnockLoose(PlayerAI player)
    {
        if (!player.onOffense && !player.hasDeflectedPass)
        {
            player.DeflectPass();
            player.Stats.knockDowns[player.indexOnTeam]++;
            Commentary.defPlayerReference = player;
            Players.tackler = player;
            Crowd.WatchLoosePass(player);
            Announcer.PlayDeflectedPass();
        }
        PlayBallSound(BallSound.HitGround);
        if (player.onOffense)
        {
            StartRoutine(player.SetDroppedPass());
            MatchStatsManager.instance.BookDrop(player);
            ReportDrop(player);
        }
        match.SetBallState(BallState.InAirDeflected);
        PlayerAI.NotifyAllPlayersOfDeflectedPass();
    }

    /// <summary>To his statistics every drop is the same. Voices and crowd don't blame a receiver who had a defender on him.</summary>
    static void ReportDrop(PlayerAI receiver)
    {
        Commentary.offPlayerReference = receiver;
        if (FindContender(receiver) is { } defender)
        {
            Commentary.defPlayerReference = defender;
            Crowd.WatchLoosePass(defender);
            Announcer.PlayContestedPass();
            return;
        }
        receiver.Side.TeamStats.droppedPasses++;
        Crowd.WatchLoosePass(receiver);
        Announcer.PlayDroppedPass();
        Analyst.PlayDroppedPass();
    }
}
