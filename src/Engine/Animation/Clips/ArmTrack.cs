namespace Engine;

/// <summary>One arm over a clip, whichever way its keys were written: a place for the hand, or angles.</summary>
sealed class ArmTrack
{
    readonly Side side;
    readonly Track upper = new(4), lower = new(4);

    public ArmTrack(Side side, ClipScript script, TrunkTracks trunk, IEnumerable<(float Time, RigPose Pose)> running)
    {
        this.side = side;
        foreach (var (time, pose) in running)
            Add(time, pose.Arm[(int)side]);
        foreach (var key in script.Keys)
            if (key.Line($"{side} hand") is { } hand)
            {
                var body = trunk.At(key.Time);
                var wrist = trunk.FromBody(key.Time, Skeleton.Mirror(new(hand.Number(), hand.Number(), hand.Number()), side));
                Add(key.Time, Held(ArmPose.Reaching(side, body.ChestJoint, body.Chest, wrist, hand.Option("elbow", 0)), hand));
            }
            else if (key.Line($"{side} arm") is { } arm)
                Add(key.Time, Held(ArmPose.Swung(side, arm.Number(), arm.Number(), arm.Number(), arm.Number()), arm));
        if (upper.Count == 0)
            Add(0, ArmPose.Swung(side, 4, 10, 10, 18));
        if (!script.Loops)
            return;
        upper.Close(script.Length);
        lower.Close(script.Length);
    }

    public ArmPose At(float time, RigPose body)
    {
        var value = lower.At(time);
        return new ArmPose(upper.RotationAt(time), value[0], value[1], value[2], value[3]).AboveGround(side, body.ChestJoint, body.Chest);
    }

    static ArmPose Held(ArmPose arm, LineReader words) => arm with
    {
        Palm = words.Option("palm", 0),
        Wrist = words.Option("wrist", 0),
        Grip = words.Option("grip", 30),
    };

    void Add(float time, ArmPose arm)
    {
        upper.AddRotation(time, arm.Upper);
        lower.Add(time, arm.Elbow, arm.Palm, arm.Wrist, arm.Grip);
    }
}
