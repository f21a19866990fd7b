namespace Engine;

/// <summary>What a man's hands reach for and his head looks at, on top of what he does. The weights run from 0 to 1.</summary>
public sealed class BodyIK : Component
{
    const float MaxYaw = 70, MaxPitch = 50;

    /// <summary>Cosines of the ways from straight ahead up to which a hand follows, and where it gives up: nobody reaches behind his own back.</summary>
    const float Beside = -.25f, Behind = -.85f;

    /// <summary>Metres from the breast bone to hands that reach as far as they can, and to hands that wait for something to come.</summary>
    const float ArmsLength = .62f, ReadyReach = .44f;

    /// <summary>Metres from the breast bone; nearer to him he catches nothing.</summary>
    const float MinReach = .3f;

    /// <summary>Metres beyond an arm's length from which on the hands go out to meet it.</summary>
    const float ReachOutRange = .7f;

    /// <summary>Metres from the wrist to the middle of the palm.</summary>
    const float Palm = .09f;

    public IKTarget LeftHand { get; } = new();
    public IKTarget RightHand { get; } = new();
    public IKTarget Look { get; } = new();

    protected internal override void OnEnabled()
    {
        LeftHand.Reset();
        RightHand.Reset();
        Look.Reset();
    }

    internal void Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place, float seconds)
    {
        if (Look.Follow(place, seconds) is { Weight: > 0 } look)
            TurnHead(pose, figure, look.Point, look.Weight);
        Reach(pose, figure, Side.Left, LeftHand.Meet(figure.At(Bone.Neck), place, seconds));
        Reach(pose, figure, Side.Right, RightHand.Meet(figure.At(Bone.Neck), place, seconds));
    }

    /// <summary>Turns neck and head, as far as a neck goes.</summary>
    static void TurnHead(SkeletonPose pose, ModelPose figure, Vector3 target, float weight)
    {
        var chest = figure.Rotation[(int)Bone.Chest];
        var way = Vector3.Transform(target - figure.At(Bone.Head), Quaternion.Conjugate(chest));
        if (way.LengthSquared() < .01f)
            return;
        var yaw = Math.Clamp(MathF.Atan2(-way.X, way.Z) * 180 / MathF.PI, -MaxYaw, MaxYaw);
        var pitch = Math.Clamp(-MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length()) * 180 / MathF.PI, -MaxPitch, MaxPitch);
        var now = pose.Local[(int)Bone.Neck] * pose.Local[(int)Bone.Head];
        var wanted = Rotations.Nlerp(now, Rotations.Euler(pitch, yaw), weight);
        var half = Rotations.Nlerp(Quaternion.Identity, wanted, .45f);
        pose.Local[(int)Bone.Neck] = half;
        pose.Local[(int)Bone.Head] = Quaternion.Conjugate(half) * wanted;
        figure.Update(pose, Bone.Neck);
    }

    static void Reach(SkeletonPose pose, ModelPose figure, Side side, (Vector3 Point, float Weight) target)
    {
        if (target.Weight <= 0)
            return;
        var (chest, breast) = (figure.Rotation[(int)Bone.Chest], figure.At(Bone.Neck));
        var ahead = Vector3.Transform(Vector3.UnitZ, chest);
        var weight = target.Weight * Math.Clamp((Vector3.Dot(Vector3.Normalize(target.Point - breast), ahead) - Behind) / (Beside - Behind), 0, 1);
        // What comes over his shoulder he takes in front of him.
        var way = target.Point - breast;
        way += ahead * MathF.Max(MinReach - Vector3.Dot(way, ahead), 0);
        // For what is still on its way he only holds his hands ready, side by side; nobody runs with his arms stretched out.
        var distance = way.Length();
        var near = distance <= ArmsLength ? distance : float.Lerp(ArmsLength, ReadyReach, MathF.Min((distance - ArmsLength) / ReachOutRange, 1));
        // The palm, not the wrist, is to be at the target.
        var wrist = breast + way * ((near - Palm) / distance) + Vector3.Transform(Vector3.UnitX * side.Sign() * Palm, chest);
        BendArm(pose, figure, side, Vector3.Lerp(figure.At(side.Of(Bone.LeftHand)), wrist, weight), weight);
    }

    /// <summary>Brings the wrist to a point, or as near as it goes.</summary>
    /// <param name="ease">How much the elbow leaves its own side for the one that is natural there.</param>
    internal static void BendArm(SkeletonPose pose, ModelPose figure, Side side, Vector3 wrist, float ease = 0)
    {
        Bone upperBone = side.Of(Bone.LeftUpperArm), lowerBone = upperBone + 1, hand = upperBone + 2;
        var shoulder = figure.At(upperBone);
        var pole = figure.At(lowerBone) - (shoulder + figure.At(hand)) / 2;
        if (ease > 0)
            pole = Vector3.Lerp(pole, ArmPose.NaturalElbow(side, figure.Rotation[(int)Bone.Chest], Vector3.Normalize(wrist - shoulder)) * .2f, ease);
        var (elbow, end, _) = TwoBoneIK.Solve(shoulder, wrist, Skeleton.UpperArm, Skeleton.Forearm, pole);
        Swing(pose, figure, upperBone, figure.At(lowerBone) - shoulder, elbow - shoulder);
        Swing(pose, figure, lowerBone, Vector3.Transform(Skeleton.FromParent[(int)hand], figure.Rotation[(int)lowerBone]), end - elbow);
        figure.Update(pose, upperBone);
    }

    /// <summary>Turns a bone the shortest way, so that its twist stays, and takes along the next one.</summary>
    static void Swing(SkeletonPose pose, ModelPose figure, Bone bone, Vector3 from, Vector3 to)
    {
        var facing = Rotations.FromTo(from, to) * figure.Rotation[(int)bone];
        pose.Local[(int)bone] = Quaternion.Normalize(Quaternion.Conjugate(figure.Rotation[Skeleton.Parent[(int)bone]]) * facing);
        figure.Rotation[(int)bone] = facing;
        figure.Rotation[(int)bone + 1] = facing * pose.Local[(int)bone + 1];
    }
}
