using System;

namespace ZentrikFootball;

/// <summary>The broadcast camera of a match: behind the play or up on the sideline, following the ball.</summary>
public sealed partial class CameraMovement : Component
{
    /// <summary>Degrees. A narrow window gets a taller view, so that it shows as much of the line as a wide one.</summary>
    const float FieldOfView = 60, LeastHorizontalFieldOfView = 88;

    /// <summary>Degrees, until the snap or the kick: the picture has to hold the deepest back, and the uprights of a field goal.</summary>
    const float LineUpFieldOfView = 82;

    /// <summary>
    /// Meanwhile the picture is shifted up, which lifts the deepest back and the kicker from behind the score bar. A field goal
    /// needs room above for the uprights.
    /// </summary>
    const float LineUpLensShift = .18f, FieldGoalLensShift = .1f;

    /// <summary>Degrees per second of game time.</summary>
    const float ZoomRate = 20;

    // Offsets from the point looked at, before zoom.
    static readonly Vector3 passView = new(0, 5, -8), runnerView = new(0, 2, -2.4f), turnoverView = new(0, 8, -10);
    static readonly Vector3 preSnapView = new(0, 2.5f, -4.5f), preFGView = new(0, 4, -8), prePuntView = new(0, 5, -9);
    static readonly Vector3 coachModeAdj = new(-11, 5, -6);

    // Added while play art or a player selection needs the whole formation in view.
    static readonly Vector3 hotRouteCamAdj = new(0, 4, -4), hotRouteCamAdjCoach = new(-2, 1, 0);

    Camera lens = null!;
    CameraType savedCameraType;
    Vector3 target, newPos;
    float zoomDepth, zoomHeight;
    float fieldOfView = FieldOfView;

    /// <summary>Rate, per second, at which position and rotation close in on their targets.</summary>
    float smooth = 1.2f;

    float shakeMagn, shakeDur, shakeSmooth, shakeTime;
    Vector3 shakeSmoothV;
    bool doShake;

    public Transform trans => Transform;

    /// <summary>1 while it looks up the field, -1 after it has swung round.</summary>
    public int cameraDirection { get; private set; } = 1;

    public CameraType cameraType { get; private set; }

    Clock Clock => SceneObject.World.Clock;

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    static bool IsOverlayUp => MatchUIManager.hotRouteScriptSelectingHTRec || MatchUIManager.defensiveHotRoutesIsSelectingPlayer
        || Game.IsShowingDefensiveScheme || Game.IsShowingOffensiveRoutes;

    public static CameraMovement Build()
    {
        var lens = new SceneObject("Main Camera") { Tag = Camera.MainTag }.Add<Camera>();
        var movement = lens.Add<CameraMovement>();
        movement.lens = lens;
        return movement;
    }

    protected override void OnFirstFrame()
    {
        zoomHeight = Settings.CameraHeightZoom;
        zoomDepth = Settings.CameraDepthZoom;
    }

    /// <summary>Runs every frame, not every physics step, so that the picture moves evenly at any time scale.</summary>
    protected override void OnLateFrame()
    {
        FitFieldOfView();
        if (cameraType == CameraType.Pan)
            Pan();
        else if (cameraType == CameraType.Flip)
            Flip();
        else if (Clock.Delta > 0)
            Follow();
    }

    public void init() => doShake = false;

    public void SetCameraType(CameraType type)
    {
        if (cameraType == CameraType.Flip)
            ResumeTime();
        cameraType = type;
        MatchUIManager.instance.downAndDistMarker.SetView(type);
        SetNewCamPos();
    }

    public void ToggleCameraType()
    {
        if (cameraType is CameraType.Normal or CameraType.Coach)
            SetCameraType(cameraType == CameraType.Normal ? CameraType.Coach : CameraType.Normal);
    }

    public void SetCameraTypeFromBefore() => SetCameraType(savedCameraType);

    /// <summary>Cuts to the ball.</summary>
    public void SetNewCamPos() => CutTo(cameraType == CameraType.Coach ? coachModeAdj : new(0, 5, -6));

    public void ForceUnflip()
    {
        cameraDirection = 1;
        if (cameraType != CameraType.Coach)
            CutTo(ApplyCameraZoom(preSnapView));
    }

    public void resetCamera()
    {
        if (cameraType == CameraType.Normal)
            trans.Position = new(MatchManager.instance.ballOnHash, 8.2f, MatchManager.instance.ballOn - 7);
    }

    public void shakeOnce(float magnitude, float duration, float smoothing)
    {
        shakeMagn = magnitude;
        shakeDur = duration;
        shakeSmooth = smoothing;
        shakeTime = duration;
        doShake = true;
    }

    public float GetXRotation() => trans.EulerAngles.X;

    public float GetYRotation() => trans.EulerAngles.Y;

    public void ChangeCameraHeight(float zoom) => Settings.CameraHeightZoom = zoomHeight = zoom;

    public void ChangeCameraDepth(float zoom) => Settings.CameraDepthZoom = zoomDepth = zoom;

    void FitFieldOfView()
    {
        var isLinedUp = Game.IsFG || Game.IsPunt || Game.IsKickoff ? !Game.BallIsThrown : Game.BS_IsBeforeSnap;
        var isWide = isLinedUp && cameraType == CameraType.Normal;
        fieldOfView = fieldOfView.MovedTowards(isWide ? LineUpFieldOfView : FieldOfView, ZoomRate * Clock.Delta);
        var fullShift = Game.IsFG ? FieldGoalLensShift : LineUpLensShift;
        lens.LensShift = fullShift * (fieldOfView - FieldOfView) / (LineUpFieldOfView - FieldOfView);
        var size = Vector2.Max(lens.Size, Vector2.One);
        var halfHeight = MathF.Tan(float.DegreesToRadians(LeastHorizontalFieldOfView / 2)) * MathF.Min(size.Y / size.X, 1);
        lens.FieldOfView = MathF.Max(fieldOfView, 2 * float.RadiansToDegrees(MathF.Atan(halfHeight)));
    }

    void CutTo(Vector3 offset)
    {
        target = SetCamTargetTrans();
        trans.Position = target + offset;
        trans.LookAt(target);
    }

    /// <summary>The ball carrier; the landing spot of a pass, punt or kickoff; else the ball.</summary>
    static Vector3 SetCamTargetTrans()
    {
        var players = PlayersManager.instance;
        if (players.ballHolder)
            return players.ballHolder.Transform.Position;
        var watchesLanding = Game.BS_IsInAirPass || Game.BS_IsKick && (Game.IsPunt || Game.IsKickoff);
        return watchesLanding ? players.passDestination : MatchManager.instance.ballScript.trans.Position;
    }

    void Follow()
    {
        target = SetCamTargetTrans();
        if (cameraType == CameraType.Coach)
        {
            newPos = target + ApplyCameraZoomCoach(coachModeAdj) + (IsOverlayUp ? hotRouteCamAdjCoach : default);
        }
        else
        {
            smooth = .9f;
            if (doShake)
                Shake();
            else
                FrameFromBehind();
        }
        var t = MathF.Min(smooth * Clock.Delta, 1);
        trans.Position = Vector3.Lerp(trans.Position, newPos, t);
        trans.Rotation = Quaternion.Slerp(trans.Rotation, Angles.LookRotation(target - trans.Position, Vector3.UnitY), t);
    }

    void FrameFromBehind()
    {
        if (Game.BS_IsKickHitGround)
        {
            newPos = target + ApplyCameraZoom(turnoverView);
        }
        else if (Game.IsPlayInactive)
        {
            var view = Game.IsPunt || Game.IsKickoff ? prePuntView : Game.IsFG ? preFGView : preSnapView;
            newPos = target + ApplyCameraZoom(view) + (IsOverlayUp ? hotRouteCamAdj : default);
        }
        else if (Game.BallHolderIsNotNull && !Game.IsCoverageOnBall)
        {
            // The passer needs to see his receivers.
            target.Z += 3;
            newPos = target + ApplyCameraZoom(passView);
        }
        else
        {
            if (Game.BallHolderIsNotNull)
                smooth = 3;
            newPos = target + ApplyCameraZoom(runnerView);
        }
    }

    Vector3 ApplyCameraZoom(Vector3 view) => view * new Vector3(Zoom(0), Zoom(zoomHeight), cameraDirection * Zoom(zoomDepth));

    Vector3 ApplyCameraZoomCoach(Vector3 view) => view * new Vector3(Zoom(zoomDepth), Zoom(zoomHeight), Zoom(0));

    static float Zoom(float setting) => .4f + 1.5f * setting;

    /// <summary>A critically damped spring chases a random point that draws in as the shake runs out.</summary>
    void Shake()
    {
        var pull = RandomPointInUnitSphere() * (shakeMagn * shakeTime / shakeDur);
        trans.Position = trans.Position.SmoothDamped(trans.Position + pull, ref shakeSmoothV, shakeSmooth, Clock.Delta);
        shakeTime -= Clock.Delta;
        doShake = shakeTime >= 0;
    }

    Vector3 RandomPointInUnitSphere()
    {
        var random = SceneObject.World.EffectsRandom;
        Vector3 point;
        do
        {
            point = new(random.Float(-1, 1), random.Float(-1, 1), random.Float(-1, 1));
        }
        while (point.LengthSquared() > 1);
        return point;
    }
}
