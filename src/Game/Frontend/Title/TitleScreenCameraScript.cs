using System;

namespace ZentrikFootball;

/// <summary>Takes the title's camera round a closed path, five seconds of game time from point to point.</summary>
public sealed class TitleScreenCameraScript : Component
{
    const float JourneyTime = 5;

    /// <summary>Where the camera comes by, and how it looks there.</summary>
    public Transform[] pathPoints = [];

    int startIndex = -1, endIndex;
    double startTime;

    protected override void OnFirstFrame() => TakeNextLeg();

    protected override void OnFrame()
    {
        var fraction = (float)((SceneObject.World.Clock.Time - startTime) / JourneyTime);
        var (start, end) = (pathPoints[startIndex], pathPoints[endIndex]);
        Transform.Place(
            Vector3.Lerp(start.Position, end.Position, MathF.Min(fraction, 1)),
                Quaternion.Slerp(start.Rotation, end.Rotation, MathF.Min(fraction, 1)));
        if (fraction >= 1)
            TakeNextLeg();
    }

    void TakeNextLeg()
    {
        startIndex = (startIndex + 1) % pathPoints.Length;
        endIndex = (endIndex + 1) % pathPoints.Length;
        startTime = SceneObject.World.Clock.Time;
    }
}
