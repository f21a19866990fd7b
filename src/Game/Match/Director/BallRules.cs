using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Ends a live play by where the ball or its carrier is. Tackles and catches are ruled where they happen.</summary>
static class BallRules
{
    const float IncompleteHeight = .22f;

    /// <summary>A ball below this is on the ground.</summary>
    public const float GroundHeight = .2f;

    /// <summary>Height of the center of a ball that lies on the turf.</summary>
    const float RestingHeight = .05f;

    /// <summary>Beyond these the ball is in the stands.</summary>
    const float MaxX = 19, MaxZ = 59;

    /// <summary>A kick can't be grounded before it has gone this far: it starts at the turf.</summary>
    const float MinKickDistance = 5;

    /// <summary>The share of its speed across the field that a punt keeps as it first lands. Any faster and nobody could catch up with it.</summary>
    const float PuntSpeedKept = .3f;

    const float LongFieldGoalSpot = 35;

    /// <summary>Ticks after which a tackled man with the ball is down, whatever has kept the tackle itself from ending the play.</summary>
    const int LongestTackle = 3 * Clock.FramesPerSecond;

    public static void WatchBall()
    {
        var ball = Ball.trans.Position;
        if (Game.IsFG && Game.BS_IsKick)
            WatchFieldGoal(ball);
        else if (Game.IsPassInAir && ball.Y <= IncompleteHeight || MathF.Abs(ball.X) > MaxX || ball.Z > MaxZ)
            RuleIncomplete();
        else if (Game.IsPuntOrKickoff && Game.BallIsThrown && Game.FumbleDidNotOccured)
            WatchKick(ball);
        else if (Game.BS_IsKickHitGround)
            WatchFumble(ball);
    }

    public static void DecideEndOfPlay()
    {
        if (Players.Carrier is not { } carrier)
            return;
        WatchTackledCarrier(carrier);
        var position = carrier.trans.Position;
        if (position.Z is > BACK_OF_ENDZONE_NORTH or < BACK_OF_ENDZONE_SOUTH)
        {
            Match.EndPlay(PlayEndType.OOB_In_Endzone);
        }
        else if (Gridiron.IsObjectOutOfBounds(position))
        {
            Match.EndPlay(PlayEndType.OOB);
            Announcer.PlayRanOutOfBounds();
        }
        var isOwnPunt = Game.IsPunt && Game.BallIsThrown && carrier.onOffense;
        if (!isOwnPunt && (Game.IsTurnover ? position.Z <= 0 : position.Z >= GOAL_LINE))
            RuleTouchdown();
    }

    public static bool IsBetweenUprights(Vector3 ball) => MathF.Abs(ball.X) < FG_POST_OFFSET && ball.Y >= FG_CROSSBAR_HEIGHT;

    public static void AnnounceTouchdown()
    {
        if (Game.IsPlayerOneOnDefense && Game.IsTurnover)
            AchievementManager.self.EarnAchievement(AchievementName.That_Just_Happened);
        ShowBanner(Game.IsRunningPAT ? "2PT GOOD" : "TOUCHDOWN");
        Crowd.CheerFor(Game.IsTurnover ? Game.Defense : Game.Offense);
        if (Game.IsRunningPAT)
            Announcer.PlayMadeTwoPoint();
        else
            Announcer.PlayTouchdown();
    }

    public static void AnnounceScoreUnchanged()
    {
        Announcer.PlayScoreUpdate(false, 0);
        Analyst.PlayScoreUpdate(0);
    }

    /// <summary>Nobody can tackle him again, so without this such a play would never end.</summary>
    static void WatchTackledCarrier(PlayerAI carrier)
    {
        Match.tackledTimer = carrier.isTackled ? Match.tackledTimer + GameTick.Elapsed : 0;
        if (Match.tackledTimer < LongestTackle)
            return;
        Log.Error($"{carrier.mainGO.Name} kept the ball after a tackle. The play is blown dead.");
        Match.EndPlay(PlayEndType.Tackle);
    }

    static void RuleTouchdown()
    {
        AnnounceTouchdown();
        Match.EndPlay(PlayEndType.Touchdown);
    }

    public static void RuleIncomplete()
    {
        Ball.PlayBallSound(BallSound.HitGround);
        if (Game.IsNotRunningPAT)
            Announcer.PlayIncompletePass();
        Crowd.ReactToIncompletion();
        Match.SetBallState(BallState.OnGround);
        Match.EndPlay(PlayEndType.Incomplete);
    }

    static void WatchFieldGoal(Vector3 ball)
    {
        if (ball.Z >= BACK_OF_ENDZONE_NORTH)
        {
            Match.SetBallState(BallState.PlayOver);
            if (IsBetweenUprights(ball))
                RuleKickGood();
            else
                RuleKickNoGood();
        }
        else if (ball.Y <= GroundHeight && ball.Z > Match.ballOn || MathF.Abs(ball.X) > MaxX)
        {
            RuleFieldGoalShort();
        }
    }

    /// <summary>It has hit the ground, or one of the kicker's own men.</summary>
    public static void RuleFieldGoalShort()
    {
        Ball.PlayBallSound(BallSound.HitGround);
        Match.SetBallState(BallState.OnGround);
        RuleKickNoGood();
    }

    static void RuleKickGood()
    {
        Announcer.PlayMadeFieldGoal();
        Match.AddScore(Game.IsRunningPAT ? MatchManager.ExtraPoint : MatchManager.FieldGoalPoints);
        Match.EndPlay(PlayEndType.MadeFG);
        ShowBanner("IT'S GOOD");
        if (Game.IsNotRunningPAT && Game.IsPlayerOneOnOffense && Match.ballOn < LongFieldGoalSpot)
            AchievementManager.self.EarnAchievement(AchievementName.Laces_Out);
    }

    static void RuleKickNoGood()
    {
        ShowBanner("NO GOOD");
        Announcer.PlayMissedFieldGoal();
        Match.EndPlay(PlayEndType.MissedFG);
        if (Game.IsRunningPAT)
            AnnounceScoreUnchanged();
    }

    static void WatchKick(Vector3 ball)
    {
        if (Game.IsPunt && ball.Z > GOAL_LINE)
        {
            Announcer.PlayPuntGoesIntoEndzone();
            EndKick(PlayEndType.OOB_In_Endzone);
        }
        else if (Game.IsPunt && Players.Carrier is { onOffense: true })
        {
            // The kicking team has caught its own punt, which downs it.
            Match.EndPlay(PlayEndType.OOB);
        }
        if (Game.BallHolderIsNotNull)
            return;
        var isDownInEndZone = ball.Z > GOAL_LINE && ball.Y <= GroundHeight;
        if (Game.IsPlayActive && (isDownInEndZone || ball.Z > BACK_OF_ENDZONE_NORTH || Gridiron.IsObjectOutOfBounds(ball)))
            RuleDeadKick(ball);
        if (Game.BS_IsKick && ball.Y <= GroundHeight && ball.Z > Match.ballOn + MinKickDistance)
        {
            Players.ResetCatchTypes();
            Players.landingSpot.Hide();
            Match.SetBallState(BallState.KickHitGround);
            if (Game.IsPunt)
                Ball.rigidbd.Velocity *= new Vector3(PuntSpeedKept, 1, PuntSpeedKept);
        }
    }

    /// <summary>A kick that nobody has, and that is out of bounds or down in the end zone.</summary>
    public static void RuleDeadKick(Vector3 ball)
    {
        if (ball.Z > GOAL_LINE)
        {
            EndKick(PlayEndType.OOB_In_Endzone);
            return;
        }
        if (Game.IsPunt)
            Announcer.PlayPuntOutOfBounds();
        else
            Announcer.PlayKickoffOutOfBounds();
        if (Game.IsKickoff && !Ball.isMuffed)
            Penalties.CallOnOffense(PenaltyType.KickoffOutOfBounds, Game.Offense.Eleven[Slot.Kicker]);
        EndKick(PlayEndType.OOB);
    }

    static void EndKick(PlayEndType type)
    {
        Match.ReportTurnover();
        Match.EndPlay(type);
    }

    static void WatchFumble(Vector3 ball)
    {
        Ball.trans.Position = ball with { Y = RestingHeight };
        Ball.rigidbd.Velocity = Ball.rigidbd.AngularVelocity = Vector3.Zero;
        Match.fumbleTimer += GameTick.Elapsed;
        if (ball.Z is > BACK_OF_ENDZONE_NORTH or < BACK_OF_ENDZONE_SOUTH || Gridiron.IsObjectOutOfBounds(ball))
            RuleFumbleOutOfBounds(ball.Z);
    }

    /// <summary>The ball stays with the side that lost it, unless it has left through the opponent's end zone.</summary>
    static void RuleFumbleOutOfBounds(float depth)
    {
        if (depth > GOAL_LINE)
            Match.ReportTurnover();
        Match.EndPlay(depth is < 0 or > GOAL_LINE ? PlayEndType.OOB_In_Endzone : PlayEndType.OOB);
    }
}
