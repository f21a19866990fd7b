using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The rectangle in which a defender covers whoever comes, and the spot where he waits.</summary>
public readonly record struct Zone(Vector3 topLeft, Vector3 topRight, Vector3 botLeft, Vector3 botRight, Vector3 homePos)
{
    /// <summary>Nobody gets behind a defender who stands here, so none has to drop any deeper.</summary>
    const float DeepestCover = FieldObjectsManager.BACK_OF_ENDZONE_NORTH - 2;

    /// <param name="route">The assignment, then x and z of the four corners and of the home spot, in whole units.</param>
    public static Zone Read(short[] route)
    {
        Vector3 Point(int i) => new(Match.ballOnHash + route[1 + 2 * i] * PlayerAI.flipVal, 0, Match.ballOn + route[2 + 2 * i]);

        // Mirroring swaps left and right.
        var left = PlayerAI.flipVal == -1 ? 1 : 0;
        return new(Point(left), Point(1 - left), Point(2 + left), Point(3 - left), NoDeeper(Point(4)));
    }

    public static Vector3 NoDeeper(Vector3 point) => point with { Z = MathF.Min(point.Z, DeepestCover) };

    public bool Contains(Vector3 point) =>
        point.X > topLeft.X && point.X < topRight.X && point.Z > botLeft.Z && point.Z < topLeft.Z;
}
