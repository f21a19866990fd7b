using System;

namespace ZentrikFootball;

/// <summary>
/// The camera on the rig that <see cref="CameraMovement"/> steers. It zooms, and leaves the rig's pose only as far as it takes to show
/// everybody who can be thrown to, to stay out of the stands and to keep the ball in the picture, which the rig overtakes on its way to
/// the landing spot.
/// </summary>
sealed class CameraLens(Camera camera)
{
    /// <summary>Degrees. A narrow window gets a taller view, so that it shows as much of the line as a wide one.</summary>
    const float FieldOfView = 60, MinHorizontalFieldOfView = 88;

    /// <summary>Degrees, until the snap or the kick: the picture has to hold the deepest back, and the uprights of a field goal.</summary>
    const float LineUpFieldOfView = 82, MinHorizontalLineUpFieldOfView = 112;

    /// <summary>
    /// Meanwhile the picture is shifted up, which lifts the deepest back and the kicker from behind the score bar. A field goal
    /// needs room above for the uprights.
    /// </summary>
    const float LineUpLensShift = .18f, FieldGoalLensShift = .1f;

    /// <summary>From the sideline the same lifts the near receiver, all the time.</summary>
    const float CoachLensShift = .2f;

    /// <summary>Metres from the wall round the field: behind it, the sideline camera would see little but spectators.</summary>
    const float WallDistance = 1.5f;

    /// <summary>Slope of a view down to the turf. A flatter one would look at a place far beyond the field.</summary>
    const float MinDescent = .09f;

    /// <summary>Degrees per second of game time.</summary>
    const float ZoomRate = 20;

    /// <summary>
    /// Degrees below the horizon down to which it looks up from a ball carrier's feet, and by how many at most. The rig comes so near to one
    /// who stands or turns back that he would see turf instead of who comes.
    /// </summary>
    const float CarrierDescent = 20, MaxCarrierLift = 20;

    /// <summary>
    /// Field units that it moves aside and back at most to show the split receivers, and the room that it leaves beside them. The passer
    /// stays near the middle, so that he sees the rush from both sides.
    /// </summary>
    const float MaxSidestep = 2, MaxSetback = 4, ReceiverMargin = .6f;

    /// <summary>
    /// From the sideline it moves back by so many field units for them, and turns upfield by so many degrees for each. Else half of the
    /// picture would be turf behind the passer.
    /// </summary>
    const float SidelineSetback = 3, SidelineLead = 6.5f;

    /// <summary>Seconds by which it lags behind receivers and carriers, and in which the sideline camera comes nearer.</summary>
    const float SmoothTime = .25f, SidelineSmoothTime = .8f;

    /// <summary>It rises by this fraction of the ball's height above the second value, so that it sees both ball and field.</summary>
    const float CraneFactor = .7f, CraneStartHeight = 2.5f;

    /// <summary>Field units that it stays behind a ball in the air, and more for each unit of the ball's height.</summary>
    const float TrailDistance = 1.5f, TrailPerHeight = .8f;

    /// <summary>Field units over which it eases into trailing the ball.</summary>
    const float TrailEasing = 1.5f;

    /// <summary>Fractions of the half picture: from the first it starts to turn after the ball, which never passes the second.</summary>
    const float TrackingStart = .5f, TrackingLimit = .75f;

    /// <summary>Rate per second at which it returns to the rig.</summary>
    const float ReturnRate = 4;

    /// <summary>Longer than any of its moves takes.</summary>
    const float CutSeconds = 100;

    bool isCut;
    float fieldOfView = FieldOfView;

    /// <summary>Degrees, and degrees per second.</summary>
    float carrierLift, carrierLiftVelocity;

    /// <summary>Makes up for the distance by which the sideline camera lags behind a carrier.</summary>
    float magnification = 1;

    /// <summary>In the rig's space: to show the receivers, and to trail the ball.</summary>
    Vector3 receiverOffset, trailOffset;

    Vector3 receiverOffsetVelocity;

    /// <summary>Away from the rig's view, after the ball.</summary>
    Quaternion trackingTurn = Quaternion.Identity;

    public Camera Camera => camera;

    /// <summary>Null where no stands surround the field.</summary>
    public BowlOutline? Wall { get; set; }

    Transform Rig => camera.Transform.Parent!;

    float AspectRatio => MathF.Max(camera.Size.X, 1) / MathF.Max(camera.Size.Y, 1);

    /// <summary>Half the picture's width and height at a depth of 1.</summary>
    Vector2 HalfExtent => new Vector2(AspectRatio, 1) * HalfExtentAt(camera.FieldOfView);

    /// <param name="target">The point that the rig turns to.</param>
    /// <param name="sidelineDistance">From which it is seen from the sideline, unless the rig lags behind.</param>
    public void Update(CameraType type, Vector3 target, float sidelineDistance, float seconds)
    {
        if (isCut)
            seconds = CutSeconds;
        isCut = false;
        var isFromSideline = type == CameraType.Coach;
        var isKick = Game.IsSpecialTeamsPlay;
        var isLinedUp = type == CameraType.Normal && (isKick ? !Game.BallIsThrown : Game.BS_IsBeforeSnap);
        var wideness = Zoom(isLinedUp, seconds);
        camera.LensShift = isFromSideline ? CoachLensShift : (Game.IsFG ? FieldGoalLensShift : LineUpLensShift) * wideness;
        var t = 1 - MathF.Exp(-ReturnRate * seconds);
        var canPass = !isKick && !Game.BallIsThrown && !Game.IsCoverageOnBall && (Game.BS_IsBeforeSnap || Game.IsPlayActive);
        var wantedOffset = type switch
        {
            CameraType.Normal when canPass => OffsetForReceivers(),
            CameraType.Coach when canPass => new(0, 0, -SidelineSetback),
            _ => default,
        };
        var smoothTime = isFromSideline ? SidelineSmoothTime : SmoothTime;
        receiverOffset = receiverOffset.SmoothDamped(wantedOffset, ref receiverOffsetVelocity, smoothTime, seconds);

        var ball = MatchManager.instance.ballScript.trans.Position;
        var isLive = Game.IsPlayActive && type is CameraType.Normal or CameraType.Coach;
        var isInFlight = isLive && (Game.BS_IsInAirPass || Game.BS_IsKick && !Game.IsFG);
        trailOffset = isInFlight ? TrailOffset(ball, type) : trailOffset * (1 - t);

        var rotation = Rig.Rotation;
        var position = Rig.Position + Vector3.Transform(receiverOffset + trailOffset, rotation);
        if (type != CameraType.Pan)
            (position, rotation) = PoseInFrontOfWall(position);
        if (isFromSideline)
            rotation = Angles.ToRotation(0, SidelineLead * receiverOffset.Z, 0) * rotation;
        var distance = isFromSideline && isLive && !isInFlight && !canPass ? Vector3.Distance(position, target) : 0;
        magnification = float.Lerp(magnification, MathF.Max(distance / sidelineDistance, 1), t);
        var showsCarrier = type == CameraType.Normal && isLive && Game.BallHolderIsNotNull && Game.IsCoverageOnBall;
        carrierLift = carrierLift.SmoothDamped(showsCarrier ? LiftFromCarrier(rotation) : 0, ref carrierLiftVelocity, SmoothTime, seconds);
        rotation *= Angles.ToRotation(-carrierLift, 0, 0);
        trackingTurn = isLive ? TrackingTurn(rotation, ball - position) : Quaternion.Slerp(trackingTurn, Quaternion.Identity, t);
        camera.Transform.Place(position, rotation * trackingTurn);
    }

    /// <summary>The next picture shows at once what the moment asks for.</summary>
    public void Cut()
    {
        isCut = true;
        magnification = 1;
    }

    /// <returns>How far it has zoomed out for the line-up, from 0 to 1.</returns>
    float Zoom(bool isLinedUp, float seconds)
    {
        fieldOfView = fieldOfView.MovedTowards(isLinedUp ? LineUpFieldOfView : FieldOfView, ZoomRate * seconds);
        var wideness = (fieldOfView - FieldOfView) / (LineUpFieldOfView - FieldOfView);
        var minHorizontal = float.Lerp(MinHorizontalFieldOfView, MinHorizontalLineUpFieldOfView, wideness);
        var halfHeight = MathF.Max(HalfExtentAt(fieldOfView), HalfExtentAt(minHorizontal) / MathF.Max(AspectRatio, 1));
        camera.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(halfHeight / magnification));
        return wideness;
    }

    /// <summary>From the nearest place in front of the wall it looks at the same spot on the turf.</summary>
    (Vector3 Position, Quaternion Rotation) PoseInFrontOfWall(Vector3 position)
    {
        if (Wall is null)
            return (position, Rig.Rotation);
        var lookAt = position + Rig.Forward * (position.Y / MathF.Max(-Rig.Forward.Y, MinDescent));
        var fromMidfield = new Vector2(position.X, position.Z - Field.Midfield) * Field.MetresPerUnit;
        var inside = Wall.MoveInside(fromMidfield, WallDistance) / Field.MetresPerUnit;
        position = new(inside.X, position.Y, inside.Y + Field.Midfield);
        return (position, Angles.LookRotation(lookAt - position, Vector3.UnitY));
    }

    /// <summary>
    /// Aside as far as it takes to show everybody on the offense, and back when they are too far apart for that. Runs get the same view
    /// as passes, or it would give the play away. Nor does a very wide screen bring it nearer: the score bar would hide the deepest back.
    /// </summary>
    Vector3 OffsetForReceivers()
    {
        var halfWidth = MathF.Min(AspectRatio, Measures.Width / Measures.Height) * HalfExtent.Y;
        float beyondRight = float.MinValue, beyondLeft = float.MinValue;
        foreach (var player in Game.Offense.Eleven)
        {
            if (!player.mainGO.IsActive)
                continue;
            var place = player.trans.Position + player.rigidbd.Velocity * SmoothTime;
            place.X = Math.Clamp(place.X, -Field.HalfWidth, Field.HalfWidth);
            var seen = ToRig(place + Vector3.UnitY - Rig.Position);
            var edge = seen.Z * halfWidth - ReceiverMargin;
            beyondRight = MathF.Max(beyondRight, seen.X - edge);
            beyondLeft = MathF.Max(beyondLeft, -seen.X - edge);
        }
        var apart = MathF.Max((beyondRight + beyondLeft) / 2, 0);
        var sidestep = Math.Clamp(MathF.Max(beyondRight - apart, MathF.Min(apart - beyondLeft, 0)), -MaxSidestep, MaxSidestep);
        var setback = MathF.Max(beyondRight - sidestep, beyondLeft + sidestep) / halfWidth;
        return new(sidestep, 0, -Math.Clamp(setback, 0, MaxSetback));
    }

    static float LiftFromCarrier(Quaternion view)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, view);
        var descent = float.RadiansToDegrees(MathF.Atan2(-forward.Y, forward.XZ().Length()));
        return Math.Clamp(descent - CarrierDescent, 0, MaxCarrierLift);
    }

    /// <summary>The sideline camera only rises: the stands are right behind it.</summary>
    Vector3 TrailOffset(Vector3 ball, CameraType type)
    {
        var lift = Vector3.UnitY * (MathF.Max(ball.Y - CraneStartHeight, 0) * CraneFactor);
        if (type == CameraType.Coach)
            return ToRig(lift);
        var heading = (Rig.Forward with { Y = 0 }).Normalized();
        var shortfall = TrailDistance + TrailPerHeight * ball.Y - Vector3.Dot(ball - Rig.Position, heading);
        return ToRig(lift - heading * EasedRamp(shortfall, TrailEasing));
    }

    /// <summary>The least turn from a view that keeps in the picture what lies in a direction, with the horizon level.</summary>
    Quaternion TrackingTurn(Quaternion view, Vector3 direction)
    {
        var point = Vector3.Transform(direction, Quaternion.Conjugate(view));
        var yaw = MathF.Atan2(point.X, point.Z);
        var pitch = MathF.Atan2(point.Y, new Vector2(point.X, point.Z).Length());
        var turn = Quaternion.CreateFromYawPitchRoll(Excess(yaw, HalfExtent.X), -Excess(pitch, HalfExtent.Y * MathF.Cos(yaw)), 0);
        var forward = Vector3.Transform(Vector3.UnitZ, view * turn);
        return Quaternion.Conjugate(view) * Angles.LookRotation(forward, Vector3.UnitY);
    }

    /// <summary>Radians by which an angle from the view's axis has to shrink.</summary>
    static float Excess(float angle, float halfExtent)
    {
        var start = MathF.Atan(MathF.Abs(halfExtent) * TrackingStart);
        var range = MathF.Atan(MathF.Abs(halfExtent) * TrackingLimit) - start + float.Epsilon;
        var beyond = MathF.Max(MathF.Abs(angle) - start, 0);
        return MathF.CopySign(beyond - range * MathF.Tanh(beyond / range), angle);
    }

    static float HalfExtentAt(float fieldOfView) => MathF.Tan(float.DegreesToRadians(fieldOfView / 2));

    /// <summary>The larger of the value and 0, with the corner rounded over a width.</summary>
    static float EasedRamp(float value, float width) =>
        value <= 0 ? 0 : value < width ? value * value / (2 * width) : value - width / 2;

    Vector3 ToRig(Vector3 direction) => Vector3.Transform(direction, Quaternion.Conjugate(Rig.Rotation));
}
