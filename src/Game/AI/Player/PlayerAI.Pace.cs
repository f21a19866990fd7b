using System;

namespace ZentrikFootball;

// How fast his clips play, and with them how fast he runs.
public sealed partial class PlayerAI
{
    /// <summary>Game ticks for which everybody can sprint in a play.</summary>
    internal const int SprintTicks = 90;

    /// <summary>The quarterback's playback speed until he has handed off.</summary>
    const float runPlaySpeed = .825f;

    /// <summary>Playback speed per point of a rating.</summary>
    internal const float SpeedPerPoint = .0135f;

    const float TopSprintSpeed = 1.3f, PuntCoverageSpeed = 1.3f;

    /// <summary>What is left of his speed to a player with the ball under his arm, on a run and after a pass.</summary>
    const float CarryFactor = .54f, CatchFactor = .6f;

    /// <summary>The same for a returner. One who is much slower than his chasers never gets away.</summary>
    const float KickoffReturnFactor = .97f, PuntReturnFactor = 1;

    /// <summary>Works out this frame's playback speed. A sprint uses itself up, if it makes him any faster.</summary>
    float NextPlaybackSpeed()
    {
        // The holder has to keep time with the snap and the kicker.
        if (anim.State() == PlayerState.Hold)
            return 1;
        var freshness = Math.Clamp((fatigue + 25) / 100, .95f, 1);
        var cruising = freshness * (match.Difficulty.SpeedBonus(Side) + speed + speedMod);
        if (play.playType == PlayType.Run && !players.ballThrown && onOffense)
            return this == play.handOffTarget ? 1 + speedMod : IsQB ? runPlaySpeed + speedMod : cruising;
        if (play.playType == PlayType.Punt && !players.ballHolder && players.ballThrown)
            return PuntCoverageSpeed;
        if (match.ballState == BallState.InAirPass && players.recTarget)
        {
            if (play.playType == PlayType.Pass && players.ballThrown && this == players.recTarget)
                return currentAdjustedAnimSpeedForPass = CalculateReceiverAnimSpeedAdjustmentForPass();
            // A receiver who waits for the ball must not keep him waiting too.
            if (!onOffense && isGoingForThrownBall && !IsUserControlled)
                return MathF.Max(currentAdjustedAnimSpeedForPass, cruising);
        }
        if (!IsSprinting || sprint < 1)
            return cruising;
        var sprinting = freshness * SprintSpeed();
        // A runner's legs tire in any case.
        if (Carrier != this && (isEngagedInBlock || sprinting <= cruising))
            return cruising;
        sprint -= GameTick.Elapsed;
        return MathF.Max(cruising, sprinting);
    }

    /// <summary>Early in a play a defender's burst comes as much from agility, and is capped, so that he can't outrun the line.</summary>
    float SprintSpeed()
    {
        const int BurstTicks = 90;
        const float SprintFactor = 1.2f, BurstFactor = 1.1f;
        return onOffense || match.playTimer > BurstTicks
            ? MathF.Min(speed * SprintFactor, TopSprintSpeed)
            : MathF.Min((speed + agility * SpeedPerPoint) / 2 * BurstFactor, 1);
    }

    /// <summary>A carrier's pace changes so gradually that nobody sees him brake.</summary>
    float NextCarryPace()
    {
        const float ChangePerSecond = .4f;
        return Carrier == this ? anim.GetFloat(Parameter.CarryPace).MovedTowards(FindCarryPace(), ChangePerSecond * clock.Delta) : 1;
    }

    /// <summary>The ball slows nobody down behind the line, nor a back who sprints, nor anybody who has room to run.</summary>
    float FindCarryPace()
    {
        if (play.playType == PlayType.Kickoff)
            return KickoffReturnFactor;
        if (play.playType == PlayType.Punt)
            return PuntReturnFactor;
        var sprintsOnRun = play.playType == PlayType.Run && IsSprinting && sprint > 0;
        return Location.Z < match.ballOn || sprintsOnRun || HasRoomToRun ? 1 : play.playType == PlayType.Run ? CarryFactor : CatchFactor;
    }

    /// <summary>A back after some yards; anybody else while no defender is near.</summary>
    bool HasRoomToRun
    {
        get
        {
            const float BreakawayDepth = 9 * FieldObjectsManager.ONE_YARD_LENGTH, Near = 6 * FieldObjectsManager.ONE_YARD_LENGTH;
            if (play.playType == PlayType.Run)
                return Location.Z > match.ballOn + BreakawayDepth;
            // Asked every frame, so without a delegate that would be allocated each time.
            foreach (var defender in Opponents)
                if (!defender.isEngagedInBlock && DistanceTo(defender) < Near)
                    return false;
            return true;
        }
    }

    /// <summary>Nudges the receiver's speed towards the one at which he and the ball arrive together.</summary>
    float CalculateReceiverAnimSpeedAdjustmentForPass()
    {
        const float Nudge = .03f, MinSpeed = .6f, MaxSpeed = 1.75f;
        var receiverTime = DistanceTo(target) / rigidbd.Velocity.Length();
        var ballTime = Vector3.Distance(BallLocation, ballScript.passTarget) / ballScript.rigidbd.Velocity.Length();
        if (!float.IsFinite(receiverTime) || !float.IsFinite(ballTime) || ballTime == 0)
            return anim.PlaybackSpeed;
        var desired = Math.Clamp(receiverTime / ballTime, MinSpeed, MaxSpeed);
        return anim.PlaybackSpeed + (anim.PlaybackSpeed <= desired ? Nudge : -Nudge) * GameTick.Elapsed;
    }

    public void AdjustDefAnimSpeedForPass(float speed)
    {
        foreach (var defender in onOffense ? Opponents : Teammates)
            if (defender.isGoingForThrownBall)
                defender.anim.PlaybackSpeed = speed;
    }

    public void ResetSpeed() => speedMod = 0;
}
