using System;

namespace ZentrikFootball;

// The two scripted moves: the pan round the stadium, and the swing to the other end after a turnover.
public sealed partial class CameraMovement
{
    /// <summary>Seconds of real time; game time stands still meanwhile.</summary>
    const float flipJourneyTime = 1;

    /// <summary>This near to a point of the pan path, the camera heads for the next.</summary>
    const float PanArrivalDistance = 3;

    IReadOnlyList<Vector3> panPoints = [], panAngles = [];
    int panIndex;
    float panJourneyTime, panTime;
    double startTime;
    Vector3 panStartPos, panEndPos, centerPan, startAng, endAng;

    public void SetCameraPanPath(IReadOnlyList<Vector3> points, IReadOnlyList<Vector3> angles)
    {
        panPoints = points;
        panAngles = angles;
    }

    public void BeginIntroPan()
    {
        SetCameraType(CameraType.Normal);
        trans.Place(panPoints[0], Angles.ToRotation(panAngles[0]));
        HeadForPanPoint(1);
        cameraType = CameraType.Pan;
    }

    public void BeginHalfTimePan()
    {
        savedCameraType = cameraType == CameraType.Coach ? CameraType.Coach : CameraType.Normal;
        BeginIntroPan();
    }

    void HeadForPanPoint(int index)
    {
        panIndex = index % panPoints.Count;
        panTime = 0;
        panJourneyTime = Vector3.Distance(trans.Position, panPoints[panIndex]);
    }

    /// <summary>Each leg starts slowly and gathers speed.</summary>
    void Pan()
    {
        panTime += Clock.Delta;
        var t = panJourneyTime > 0 ? MathF.Min(panTime / panJourneyTime * Clock.Delta, 1) : 0;
        trans.Position = Vector3.Lerp(trans.Position, panPoints[panIndex], t);
        trans.Rotation = Quaternion.Slerp(trans.Rotation, Angles.ToRotation(panAngles[panIndex]), t);
        if (Vector3.Distance(trans.Position, panPoints[panIndex]) < PanArrivalDistance)
            HeadForPanPoint(panIndex + 1);
    }

    public void BeginCameraFlip()
    {
        if (cameraType == CameraType.Coach || !Enabled)
            return;
        GUIManager.StopTime();
        startTime = Clock.RealTime;
        var ball = MatchManager.instance.ballScript.trans.Position;
        panStartPos = trans.Position;
        panEndPos = new(ball.X, panStartPos.Y, 2 * ball.Z - panStartPos.Z);
        var turnsLeft = ball.X <= panStartPos.X;
        centerPan = (panStartPos + panEndPos) / 2 - (turnsLeft ? Vector3.UnitX : default);
        startAng = trans.EulerAngles;
        endAng = startAng + Vector3.UnitY * (turnsLeft ? -180 : 180);
        cameraType = CameraType.Flip;
    }

    void Flip()
    {
        var t = MathF.Min((float)(Clock.RealTime - startTime) / flipJourneyTime, 1);
        var from = panStartPos - centerPan;
        var to = panEndPos - centerPan;
        // The arc is level and goes round the way the view turns, so the ball stays in the picture.
        var arc = Angles.Wrap(YawOf(to) - YawOf(from)) - (endAng.Y < startAng.Y ? 360 : 0);
        var direction = Vector3.Transform(from.Normalized(), Angles.ToRotation(0, arc * t, 0));
        MoveTo(centerPan + direction * float.Lerp(from.Length(), to.Length(), t));
        trans.EulerAngles = Vector3.Lerp(startAng, endAng, t);
        if (t >= 1)
            EndCameraFlip();
    }

    /// <summary>For whoever takes the camera away: the match would stand still until it is back.</summary>
    public void EndCameraFlip()
    {
        if (cameraType != CameraType.Flip)
            return;
        cameraType = CameraType.Normal;
        cameraDirection = -cameraDirection;
        ResumeTime();
        AudioManager.self.commentary.announcer.PlayCommentAfterCameraFlip();
    }

    /// <summary>An open menu holds the time itself, and gives it back when it closes.</summary>
    static void ResumeTime()
    {
        if (!GUIManager.instance.IsMatchHeld)
            GUIManager.ResumeTime();
    }

    static float YawOf(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z));
}
