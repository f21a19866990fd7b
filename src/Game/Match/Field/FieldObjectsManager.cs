using System;

namespace ZentrikFootball;

/// <summary>
/// The field's coordinate system. The offense always attacks towards +z, from its own goal line at 0 to the other at 48; +x is to its
/// right. On a change of possession the spot is mirrored and the field stays as it is.
/// </summary>
public sealed partial class FieldObjectsManager : Vanta.SingletonBehaviour<FieldObjectsManager>
{
    const int YardsAddedToKick = 17;

    public const float ONE_YARD_LENGTH = Field.Yard;
    public const float FIELD_LENGTH = Field.Length, GOAL_LINE = Field.Length, MIDFIELD = Field.Midfield;
    public const float BACK_OF_ENDZONE_NORTH = 53, BACK_OF_ENDZONE_SOUTH = -4.8f;
    public const float FIELD_WIDTH = Field.Width;
    public const float DEFAULT_HASH_OFFSET = Field.HashOffset;

    /// <summary>The goal's crossbar, and its posts on both sides of the middle.</summary>
    public const float FG_CROSSBAR_HEIGHT = Field.CrossbarHeight, FG_POST_OFFSET = Field.PostOffset;

    /// <summary>Far less than an inch, so that two penalties of five yards make ten, however they are rounded.</summary>
    const float LineTolerance = .001f;

    /// <summary>A defender so near to the man whom a pass is meant for can be called for interference.</summary>
    public const float CATCH_HALO = 1.5f;
    public const float THROW_LENIENCY = 3 * ONE_YARD_LENGTH;

    public const float OFFENSIVE_GOAL_LINE = GOAL_LINE, DEFENSIVE_GOAL_LINE = 0;
    public const float OFFENSIVE_BACK_OF_ENDZONE = BACK_OF_ENDZONE_NORTH, DEFENSIVE_BACK_OF_ENDZONE = BACK_OF_ENDZONE_SOUTH;
    public const float DEFAULT_PAT_LOCATION = Field.ExtraPointSpot;
    public const float TWENTY_YARD_LINE = 9.6f, TWENTYFIVE_YARD_LINE = 12;
    public const float KICKOFF_LOCATION = 16.8f, KICKOFF_OOB_LOCATION = 16.8f, SAFETY_KICKOFF_LOCATION = 12;

    /// <summary>From here on a field goal is worth a try.</summary>
    public const float FIELD_GOAL_RANGE = 31.2f;

    public const float LEFT_OUT_OF_BOUNDS = -Field.HalfWidth, RIGHT_OUT_OF_BOUNDS = Field.HalfWidth;
    public const int LEFT_OOB_DIRECTION = -1, RIGHT_OOB_DIRECTION = 1;

    public static readonly Vector3 OFFENSE_TOWARDS_LOS_VECTOR = Vector3.Zero, DEFENSE_TOWARDS_LOS_VECTOR = new(0, 180, 0);
    public static readonly Quaternion OFFENSE_TOWARDS_LOS_QUATERNION = Angles.ToRotation(OFFENSE_TOWARDS_LOS_VECTOR);
    public static readonly Quaternion DEFENSE_TOWARDS_LOS_QUATERNION = Angles.ToRotation(DEFENSE_TOWARDS_LOS_VECTOR);

    /// <summary>Distance of the hash marks from the middle. Each home field has its own.</summary>
    public static float HASH_OFFSET => instance.hashOffset;

    float hashOffset = DEFAULT_HASH_OFFSET;

    public static float LEFT_HASH_XPOS => -HASH_OFFSET;
    public static float RIGHT_HASH_XPOS => HASH_OFFSET;

    public bool ballOnTee { get; set; }

    /// <summary>The yard line as it is called: 0 at both goal lines, 50 in the middle.</summary>
    public static int GetYardLineByFieldLocation(float fieldLocation)
    {
        var yards = fieldLocation / ONE_YARD_LENGTH;
        return RoundYards(fieldLocation < MIDFIELD ? yards : 100 - yards);
    }

    public int GetYardlineFromZPos(float zPositionOnField) => GetYardLineByFieldLocation(zPositionOnField);

    public static float GetFieldLocationByYardline(float yardLine, bool ownSideForOffense) =>
        ownSideForOffense ? ONE_YARD_LENGTH * yardLine : OFFENSIVE_GOAL_LINE - ONE_YARD_LENGTH * yardLine;

    public static int ConvertDistanceToYards(float distance) => RoundYards(distance / ONE_YARD_LENGTH);

    public static float ConvertYardsToDistance(float yards) => ONE_YARD_LENGTH * yards;

    public float FindDifference(float firstObject, float secondObject) => firstObject - secondObject;

    public bool FurtherDownfield(float firstObject, float secondObject) => firstObject >= secondObject;

    /// <summary>The length of a field goal from the present spot: to the goal line, over the end zone, and back to the holder.</summary>
    public static int FieldGoalYards => ConvertDistanceToYards(OFFENSIVE_GOAL_LINE - MatchManager.instance.ballOn) + YardsAddedToKick;

    /// <summary>A point exactly on the line is both behind and beyond it.</summary>
    public bool IsBehindLineOfScrimmage(float objectZPos) => FurtherDownfield(MatchManager.instance.ballOn, objectZPos);

    public bool IsBeyondLineOfScrimmage(float objectZPos) => FurtherDownfield(objectZPos, MatchManager.instance.ballOn);

    public bool MoreLeftOf(float firstObjectXPos, float secondObjectXPos) => firstObjectXPos < secondObjectXPos;

    public bool MoreRightOf(float firstObjectXPos, float secondObjectXPos) => firstObjectXPos > secondObjectXPos;

    /// <summary>Whether a ball on this spot is enough for a first down.</summary>
    public static bool ReachesLineToGain(float spot, float lineToGain) => spot >= lineToGain - LineTolerance;

    public bool IsObjectOutOfBounds(Vector3 checkOOB) =>
        MoreLeftOf(checkOOB.X, LEFT_OUT_OF_BOUNDS) || MoreRightOf(checkOOB.X, RIGHT_OUT_OF_BOUNDS);

    /// <summary>Clamps a point to half a unit inside a sideline that it lies beyond, and always keeps it so far from the ends.</summary>
    public static Vector3 AdjustToBeInbounds(Vector3 adjustThis)
    {
        const float Inside = .5f;
        var x = adjustThis.X > RIGHT_OUT_OF_BOUNDS ? RIGHT_OUT_OF_BOUNDS - Inside
            : adjustThis.X < LEFT_OUT_OF_BOUNDS ? LEFT_OUT_OF_BOUNDS + Inside : adjustThis.X;
        return new(x, adjustThis.Y, Math.Clamp(adjustThis.Z, BACK_OF_ENDZONE_SOUTH + Inside, BACK_OF_ENDZONE_NORTH - Inside));
    }

    /// <summary>Whether the second stands on the side that the first faces.</summary>
    public static bool InFrontOf(Transform firstObject, Transform secondObject) =>
        Vector3.Dot(firstObject.Forward, secondObject.Position - firstObject.Position) > 0;

    public bool GoalToGo() => MatchManager.instance.firstDown >= GOAL_LINE;

    /// <summary>Rounds half to even, ignoring the floating-point error that a long drive accumulates.</summary>
    static int RoundYards(float yards) => (int)MathF.Round(MathF.Round(yards, 3));
}
