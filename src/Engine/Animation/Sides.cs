namespace Engine;

public static class Sides
{
    public static readonly Side[] Both = [Side.Left, Side.Right];

    /// <summary>Model space has +x at the player's left, so that x, y and z stay right-handed.</summary>
    public static float Sign(this Side side) => side == Side.Left ? 1 : -1;

    /// <summary>The same bone on this side, named by its left twin.</summary>
    public static Bone Of(this Side side, Bone leftBone) =>
        side == Side.Left ? leftBone : leftBone + (leftBone < Bone.LeftThigh ? 5 : 4);

    /// <summary>The same bone on the other side; those in the middle are their own.</summary>
    public static Bone Opposite(Bone bone) => bone switch
    {
        <= Bone.Head => bone,
        <= Bone.LeftFingers => bone + 5,
        <= Bone.RightFingers => bone - 5,
        <= Bone.LeftToes => bone + 4,
        _ => bone - 4,
    };

    /// <summary>A stride's phase is 0 as the left foot lands; the right leg's phase is half a cycle apart.</summary>
    public static float LegPhase(this Side side, float phase)
    {
        var own = side == Side.Left ? phase : phase + .5f;
        return own - MathF.Floor(own);
    }

    public static float StridePhase(this Side side, float own) => side == Side.Left ? own : own + .5f;
}
