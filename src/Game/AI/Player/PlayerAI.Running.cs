namespace ZentrikFootball;

// The ball carrier: through the line, and away from tacklers.
public sealed partial class PlayerAI
{
    /// <summary>Where a runner heads in the open field, and a returner: well inside the end zones.</summary>
    const float RunnerGoal = Field.DeepestRun, ReturnerGoal = -2;

    /// <summary>A quarterback who picks up a fumble leaves his pocket, and the slow steps of a handoff.</summary>
    void ForgetPlay()
    {
        speed = savedSpeed;
        SetStance(StanceAnimation.NoStance);
    }

    public void RunOffenseBH()
    {
        const float PocketDepth = .4f, BackfieldDepth = .2f;
        if (IsQB && !match.forceQBScamble && !match.fumbleOccured)
        {
            if (play.playType == PlayType.Pass && Location.Z < match.ballOn - PocketDepth)
            {
                PlayInPocket();
                return;
            }
        }
        // Whoever has caught a pass there is far outside, and would run back along the line to the holes.
        else if (Location.Z < match.ballOn - BackfieldDepth && !(play.playType == PlayType.Pass && players.ballThrown))
        {
            target = RunLanes.FindHole(this);
            if (IsQB)
                anim.SetInteger(Parameter.Stance, 0);
            return;
        }
        if (IsQB && Location.Z < match.ballOn && !match.fumbleOccured)
            return;
        speedMod = 0;
        RunInOpenField(RunnerGoal);
    }

    /// <summary>Straight for the goal, or almost at a right angle away from a tackler ahead.</summary>
    void RunInOpenField(float goalZ)
    {
        const float CutAngle = 80;
        if (FindPotTacklers() is not { IsOnBothSides: false, First: { } tackler } || tackler.Location == Location)
        {
            target = new(Location.X, 0, goalZ);
            return;
        }
        var cutsClockwise = tackler.Location.X < Location.X != match.turnover;
        pivotTrans.LookAt(tackler.Location);
        pivotTrans.Rotation = Angles.ToRotation(0, cutsClockwise ? CutAngle : -CutAngle, 0) * pivotTrans.Rotation;
        target = (Location + pivotTrans.Forward) with { Y = 0 };
    }

    Threat FindPotTacklers()
    {
        const float RunRange = 3, ReturnRange = 5;
        var threat = default(Threat);
        foreach (var opponent in Opponents)
        {
            var isThreat = match.turnover
                ? opponent.Location.Z < Location.Z && DistanceTo(opponent) < ReturnRange
                : opponent.Location.Z > Location.Z && DistanceTo(opponent) < RunRange && !opponent.isEngagedInBlock;
            if (isThreat)
                threat = threat.With(opponent, Location.X);
        }
        return threat;
    }
}
