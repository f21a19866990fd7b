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

    /// <summary>Of a carrier in the open field, of one who returns a kickoff, and of those who can still stop a carrier.</summary>
    const float CarrierEffort = .9f, KickoffReturnEffort = .95f, ChaserEffort = 1.5f;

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

    /// <summary>
    /// Past the line defenders run harder until the carrier has got by them. Slowing him down until they catch him would look as if he
    /// braked.
    /// </summary>
    float FindEffort()
    {
        if (Carrier is not { } carrier || carrier.onOffense && carrier.Location.Z < match.ballOn)
            return 1;
        if (Game.IsPuntOrKickoff)
            return Game.IsKickoff && carrier == this ? KickoffReturnEffort : 1;
        if (carrier == this)
            return IsUserControlled ? 1 : CarrierEffort; // a user would feel himself held back
        var lead = (carrier.Location.Z - Location.Z) * (carrier.onOffense ? 1 : -1);
        var canStopHim = onUserTeam != carrier.onUserTeam && lead < 2 * FieldObjectsManager.ONE_YARD_LENGTH;
        return canStopHim ? ChaserEffort : 1;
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
