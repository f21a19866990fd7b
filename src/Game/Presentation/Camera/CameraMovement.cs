using System;

namespace ZentrikFootball;

/// <summary>The broadcast camera of a match: behind the play or up on the sideline, following the ball.</summary>
public sealed partial class CameraMovement : Component
{
    // Offsets from the point looked at, before zoom.
    static readonly Vector3 passView = new(0, 5, -8), runnerView = new(0, 2, -2.4f), turnoverView = new(0, 8, -10);
    static readonly Vector3 preSnapView = new(0, 2.5f, -4.5f), preFGView = new(0, 4, -8), prePuntView = new(0, 5, -9);
    static readonly Vector3 coachModeAdj = new(-11, 5, -6);

    // Added while play art or a player selection needs the whole formation in view.
    static readonly Vector3 hotRouteCamAdj = new(0, 4, -4), hotRouteCamAdjCoach = new(-2, 1, 0);

    /// <summary>The least distance setting for kicks. Any nearer, the score bar would hide the kicker.</summary>
    const float MinKickZoom = .4f;

    /// <summary>Field units, and the units per second at which it makes way for whoever has come nearer. Any faster is a hop.</summary>
    const float MinBallDistance = 1.5f, RetreatSpeed = 10;

    /// <summary>Time constant in seconds with which it takes up a new target, so that throws and handoffs don't jerk the picture.</summary>
    const float EasingTime = .1f;

    CameraLens lens = null!;
    CameraType savedCameraType;
    Vector3 target, newPos;
    float zoomDepth, zoomHeight;

    /// <summary>Rate, per second, at which position and rotation close in on their targets.</summary>
    float smooth = 1.2f;

    float shakeMagn, shakeDur, shakeSmooth, shakeTime;
    Vector3 shakeSmoothV;
    bool doShake;

    public Transform trans => Transform;

    public Camera Camera => lens.Camera;

    /// <summary>1 while it looks up the field, -1 after it has swung round.</summary>
    public int cameraDirection { get; private set; } = 1;

    public CameraType cameraType { get; private set; }

    Clock Clock => SceneObject.World.Clock;

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    static bool IsOverlayUp => MatchUIManager.hotRouteScriptSelectingHTRec || MatchUIManager.defensiveHotRoutesIsSelectingPlayer
        || Game.IsShowingDefensiveScheme || Game.IsShowingOffensiveRoutes;

    public static CameraMovement Build()
    {
        var movement = new SceneObject("Camera Rig").Add<CameraMovement>();
        movement.lens = new(new SceneObject("Main Camera", movement.trans) { Tag = Camera.MainTag }.Add<Camera>());
        return movement;
    }

    protected override void OnFirstFrame()
    {
        zoomHeight = Settings.CameraHeightZoom;
        zoomDepth = Settings.CameraDepthZoom;
        lens.Wall = StadiumPlan.Load(PersistentData.stadiumSet.sceneName)?.Outline;
    }

    /// <summary>Runs every frame, not every physics step, so that the picture moves evenly at any time scale.</summary>
    protected override void OnLateFrame()
    {
        if (cameraType == CameraType.Pan)
            Pan();
        else if (cameraType == CameraType.Flip)
            Flip();
        else if (Clock.Delta > 0)
            Follow();
        var sidelineDistance = ApplyCameraZoomCoach(coachModeAdj).Length();
        lens.Update(cameraType, target, sidelineDistance, Clock.Delta);
        // Seen from the sideline, no goal is in the way, and after a good kick the camera stands level with one.
        var looksAlongField = cameraType is CameraType.Normal or CameraType.Flip;
        if (StadiumManager.Exists())
            StadiumManager.instance.HideGoalInFrontOf(looksAlongField ? Camera.Transform.Position.Z : Field.Midfield);
    }

    public void init() => doShake = false;

    public void SetCameraType(CameraType type)
    {
        var wasSwinging = cameraType == CameraType.Flip;
        cameraType = type;
        doShake = false;
        if (wasSwinging)
            ResumeTime();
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

    /// <summary>
    /// Cuts to a line-up to which the camera would glide for a second or two: to a kick's, because the kicker stands so far back, and to any
    /// along the sideline.
    /// </summary>
    public void ShowLineUp()
    {
        if (cameraType == CameraType.Coach)
            CutTo(ApplyCameraZoomCoach(coachModeAdj));
        else if (cameraType == CameraType.Normal && Game.IsSpecialTeamsPlay)
            CutTo(LineUpOffset());
    }

    /// <summary>Moves it at once. Else it would ease into its new place and view from those of the last play.</summary>
    public void MoveTo(Vector3 position)
    {
        trans.Position = newPos = position;
        target = SetCamTargetTrans();
    }

    public void resetCamera()
    {
        if (cameraType == CameraType.Normal)
            MoveTo(new(MatchManager.instance.ballOnHash, 8.2f, MatchManager.instance.ballOn - 7));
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

    void CutTo(Vector3 offset)
    {
        MoveTo(SetCamTargetTrans() + offset);
        trans.LookAt(target);
        lens.Cut();
    }

    /// <summary>
    /// The ball carrier; the landing spot of a pass, punt or kickoff; else the ball. A dead ball may roll into the stands, and is
    /// followed there only after a kick at the goal.
    /// </summary>
    static Vector3 SetCamTargetTrans()
    {
        var players = PlayersManager.instance;
        var watchesLanding = Game.BS_IsInAirPass || Game.BS_IsKick && Game.IsPuntOrKickoff;
        var place = players.ballHolder ? players.ballHolder.Transform.Position
            : watchesLanding ? players.passDestination
            : MatchManager.instance.ballScript.trans.Position;
        return Game.IsPlayInactive && !Game.IsFG ? FieldObjectsManager.AdjustToBeInbounds(place) : place;
    }

    void Follow()
    {
        var (lastTarget, lastPos, lastSmooth) = (target, newPos, smooth);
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
        var easing = MathF.Exp(-Clock.Delta / EasingTime);
        target = Vector3.Lerp(target, lastTarget, easing);
        newPos = Vector3.Lerp(newPos, lastPos, easing);
        smooth = float.Lerp(smooth, lastSmooth, easing);
        var t = MathF.Min(smooth * Clock.Delta, 1);
        trans.Position = Vector3.Lerp(trans.Position, newPos, t);
        if (cameraType == CameraType.Normal)
            StayBehindBall();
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
            newPos = target + LineUpOffset() + (IsOverlayUp ? hotRouteCamAdj : default);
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

    Vector3 LineUpOffset()
    {
        var view = Game.IsPuntOrKickoff ? prePuntView : Game.IsFG ? preFGView : preSnapView;
        return ApplyCameraZoom(view, Game.IsSpecialTeamsPlay ? MinKickZoom : 0);
    }

    /// <summary>
    /// The camera lags behind a man who runs towards it, and behind a long snap. Once they had passed it, the picture would turn round, and
    /// up on the stick would lead down the screen.
    /// </summary>
    void StayBehindBall()
    {
        if (!Game.BallHolderIsNotNull && !Game.BS_IsInAirSnap)
            return;
        var tooNear = MinBallDistance - (MatchManager.instance.ballScript.trans.Position.Z - trans.Position.Z) * cameraDirection;
        if (tooNear > 0)
            trans.Position -= Vector3.UnitZ * (cameraDirection * MathF.Min(tooNear, RetreatSpeed * Clock.Delta));
    }

    Vector3 ApplyCameraZoom(Vector3 view, float minDepth = 0) =>
        view * new Vector3(Zoom(0), Zoom(zoomHeight), cameraDirection * Zoom(MathF.Max(zoomDepth, minDepth)));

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
