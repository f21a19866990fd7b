namespace Engine;

/// <summary>Hand IK and head look-at, applied on top of the animation. Weights run from 0 to 1.</summary>
public sealed class BodyIK : Component
{
    const float MaxYaw = 70, MaxPitch = 50;

    /// <summary>Cosines of the angles from the chest's forward between which hand IK fades out.</summary>
    const float Beside = -.25f, Behind = -.85f;

    /// <summary>Metres from the breastbone to the hands at full reach, and while they wait for a distant target.</summary>
    const float ArmsLength = .62f, ReadyReach = .44f;

    /// <summary>Metres in front of the breastbone; nearer targets are pushed out to here.</summary>
    const float MinReach = .3f;

    /// <summary>Metres beyond full reach at which the hands start to extend.</summary>
    const float ReachOutRange = .7f;

    /// <summary>Metres from the wrist to the middle of the palm.</summary>
    const float Palm = .09f;

    /// <summary>Degrees from straight ahead beyond which he goes on looking over the same shoulder.</summary>
    const float OverShoulder = 110;

    /// <summary>Degrees a second by which the visible head turns at most.</summary>
    const float HeadSpeed = 500;

    /// <summary>Where the visible head is turned.</summary>
    float yaw, pitch;

    /// <summary>The visible head's rotation relative to the chest. Without one it is where the pose has it.</summary>
    Quaternion? shownHead;

    public IKTarget LeftHand { get; } = new();
    public IKTarget RightHand { get; } = new();
    public IKTarget Look { get; } = new();

    /// <summary>Turns head and hands to a target, or lets them return to the animation.</summary>
    /// <param name="offset">Added to the target's position, in world space.</param>
    public void ReachFor(Transform? target, Vector3 offset = default)
    {
        LeftHand.Follow(target, offset);
        RightHand.Follow(target, offset);
        Look.Follow(target, offset);
    }

    protected internal override void OnEnabled()
    {
        LeftHand.Reset();
        RightHand.Reset();
        Look.Reset();
    }

    internal void Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place, float seconds)
    {
        shownHead = null;
        if (Look.Advance(place, seconds) is { Weight: > 0 } look)
            TurnHead(pose, figure, look.Point, look.Weight, seconds);
        else
            yaw = pitch = 0;
        Reach(pose, figure, Side.Left, LeftHand.Intercept(figure.At(Bone.Neck), place, seconds));
        Reach(pose, figure, Side.Right, RightHand.Intercept(figure.At(Bone.Neck), place, seconds));
    }

    /// <summary>
    /// Lets the visible head follow as fast as a neck can. That of the colliders, which decides about catches, looks at its target at
    /// once, and changes sides when that passes behind him.
    /// </summary>
    internal void ShowHead(SkeletonPose pose)
    {
        if (shownHead is { } head)
            SetHead(pose, head);
    }

    /// <summary>Turns neck and head within the joint limits.</summary>
    void TurnHead(SkeletonPose pose, ModelPose figure, Vector3 target, float weight, float seconds)
    {
        var animated = pose.Local[(int)Bone.Neck] * pose.Local[(int)Bone.Head];
        var chest = figure.Rotation[(int)Bone.Chest];
        var offset = Rotations.Rotate(target - figure.At(Bone.Head), Quaternion.Conjugate(chest));
        // A ball that passes through his head has no direction.
        if (offset.LengthSquared() >= .01f)
        {
            var targetYaw = MathF.Atan2(-offset.X, offset.Z) * 180 / MathF.PI;
            var targetPitch = -MathF.Atan2(offset.Y, new Vector2(offset.X, offset.Z).Length()) * 180 / MathF.PI;
            var wantedYaw = Math.Clamp(targetYaw, -MaxYaw, MaxYaw);
            var wantedPitch = Math.Clamp(targetPitch, -MaxPitch, MaxPitch);
            SetHead(pose, Rotations.Nlerp(animated, Rotations.Euler(wantedPitch, wantedYaw), weight));
            figure.Update(pose, Bone.Neck);
            var staysOnSide = MathF.Abs(targetYaw) > OverShoulder && targetYaw * yaw < 0;
            var shownYaw = staysOnSide ? MathF.CopySign(MaxYaw, yaw) : wantedYaw;
            yaw = yaw.MovedTowards(shownYaw, HeadSpeed * seconds);
            pitch = pitch.MovedTowards(wantedPitch, HeadSpeed * seconds);
        }
        shownHead = Rotations.Nlerp(animated, Rotations.Euler(pitch, yaw), weight);
    }

    /// <param name="head">Relative to the chest.</param>
    static void SetHead(SkeletonPose pose, Quaternion head)
    {
        var half = Rotations.Nlerp(Quaternion.Identity, head, .45f);
        pose.Local[(int)Bone.Neck] = half;
        pose.Local[(int)Bone.Head] = Quaternion.Conjugate(half) * head;
    }

    static void Reach(SkeletonPose pose, ModelPose figure, Side side, (Vector3 Point, float Weight) target)
    {
        if (target.Weight <= 0)
            return;
        var chest = figure.Rotation[(int)Bone.Chest];
        var breast = figure.At(Bone.Neck);
        var ahead = Rotations.Rotate(Vector3.UnitZ, chest);
        var weight = target.Weight
            * Math.Clamp((Vector3.Dot(Vector3.Normalize(target.Point - breast), ahead) - Behind) / (Beside - Behind), 0, 1);
        // A target over the shoulder is taken in front of the chest.
        var offset = target.Point - breast;
        offset += ahead * MathF.Max(MinReach - Vector3.Dot(offset, ahead), 0);
        // For a distant target the hands only wait side by side: outstretched arms look wrong on a runner.
        var distance = offset.Length();
        var near = distance <= ArmsLength ? distance
            : float.Lerp(ArmsLength, ReadyReach, MathF.Min((distance - ArmsLength) / ReachOutRange, 1));
        // The palm, not the wrist, is to be at the target.
        var wrist = breast + offset * ((near - Palm) / distance) + Rotations.Rotate(Vector3.UnitX * side.Sign() * Palm, chest);
        BendArm(pose, figure, side, Vector3.Lerp(figure.At(side.Of(Bone.LeftHand)), wrist, weight), weight);
    }

    /// <summary>Moves the wrist as close to a point as the arm allows.</summary>
    /// <param name="ease">Blend weight from the animated elbow direction to the natural one.</param>
    internal static void BendArm(SkeletonPose pose, ModelPose figure, Side side, Vector3 wrist, float ease = 0)
    {
        Bone upperBone = side.Of(Bone.LeftUpperArm), lowerBone = upperBone + 1, hand = upperBone + 2;
        var shoulder = figure.At(upperBone);
        var pole = figure.At(lowerBone) - (shoulder + figure.At(hand)) / 2;
        if (ease > 0)
            pole = Vector3.Lerp(pole,
                ArmPose.NaturalElbow(side, figure.Rotation[(int)Bone.Chest], Vector3.Normalize(wrist - shoulder)) * .2f, ease);
        var (elbow, end, _) = TwoBoneIK.Solve(shoulder, wrist, Skeleton.UpperArm, Skeleton.Forearm, pole);
        Swing(pose, figure, upperBone, figure.At(lowerBone) - shoulder, elbow - shoulder);
        Swing(pose, figure, lowerBone, Rotations.Rotate(Skeleton.FromParent[(int)hand], figure.Rotation[(int)lowerBone]), end - elbow);
        figure.Update(pose, upperBone);
    }

    /// <summary>Rotates a bone by the shortest arc, which keeps its twist, and updates its child.</summary>
    static void Swing(SkeletonPose pose, ModelPose figure, Bone bone, Vector3 from, Vector3 to)
    {
        var facing = Rotations.FromTo(from, to) * figure.Rotation[(int)bone];
        pose.Local[(int)bone] = Quaternion.Normalize(Quaternion.Conjugate(figure.Rotation[Skeleton.Parent[(int)bone]]) * facing);
        figure.Rotation[(int)bone] = facing;
        figure.Rotation[(int)bone + 1] = facing * pose.Local[(int)bone + 1];
    }
}
