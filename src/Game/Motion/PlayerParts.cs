using static ZentrikFootball.PhysicsLayer;

namespace ZentrikFootball;

/// <summary>A player's bone colliders, pads included. Hands have a larger reach, since fingers close on the ball.</summary>
static class PlayerParts
{
    public static readonly BoneCollider[] All =
    [
        new(Bone.Pelvis, new(-.07f, .97f, -.01f), new(.07f, .97f, -.01f), .135f, .15f, 16, MuscleGroup.Hips, Legs),
        new(Bone.Chest, new(-.10f, 1.36f, -.01f), new(.10f, 1.36f, -.01f), .17f, .24f, 24, MuscleGroup.Spine, Catching),
        new(Bone.Head, new(0, 1.70f, .01f), new(0, 1.76f, .02f), .135f, .15f, 7, MuscleGroup.Head, Catching),
        .. Limbs(Side.Left), .. Limbs(Side.Right),
    ];

    /// <summary>
    /// With a receiver's reach, defenders would take most of the passes that they run beside. One that only brushes them flies on.
    /// </summary>
    public static readonly BoneCollider[] Defender = [.. All.Select(static part => part with { Reach = part.Radius * .48f })];

    static BoneCollider[] Limbs(Side side)
    {
        Vector3 At(Bone bone) => Skeleton.At(side.Of(bone));
        return
        [
            new(side.Of(Bone.LeftUpperArm), At(Bone.LeftUpperArm), At(Bone.LeftForearm), .062f, .14f, 3, MuscleGroup.Arm, Catching),
            new(side.Of(Bone.LeftForearm), At(Bone.LeftForearm), At(Bone.LeftFingers), .048f, .38f, 2.5f, MuscleGroup.Hand, Catching),
            new(side.Of(Bone.LeftThigh), At(Bone.LeftThigh), At(Bone.LeftShin), .085f, .10f, 10, MuscleGroup.Leg, Legs),
            new(side.Of(Bone.LeftShin), At(Bone.LeftShin), At(Bone.LeftFoot), .058f, .12f, 5, MuscleGroup.Foot, Legs),
        ];
    }
}
