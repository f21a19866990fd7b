using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The kick meter: an arrow for angle and aim, a power bar that sweeps until the kick is triggered, and the wind.</summary>
public sealed class KickControlScript : Component
{
    const float kickAngleMin = 20, kickAngleMax = 60, kickAimMax = 20, StartAngle = 50;

    /// <summary>Bar units; the speed is per physics step.</summary>
    const float powerMin = 60, powerMax = 270, powerSpeed = 6, PowerStart = powerMin + 30;

    /// <summary>The second is in the middle of the green.</summary>
    const float WeakestKick = 5, GoodKick = 95;

    /// <summary>How far behind the line of scrimmage the arrow stands.</summary>
    const float FieldGoalArrow = 3, KickArrow = 5, ArrowHeight = .15f;

    /// <summary>Real seconds after which a press isn't the rest of quick taps any more.</summary>
    const double TapPause = .35;

    /// <summary>Real seconds after the line-up. Whoever still taps by then would never get to kick.</summary>
    const double LongestWait = 3;

    static readonly ControlGlyph spaceBar = new("Space"), directionKeys = new("WASD"), screenStick = new("Stick");

    public SceneObject kickMeter = null!, kickButton = null!, kickArrow = null!;
    public Image powerBar = null!;
    public Transform windDirectionArrow = null!;
    public Label windDirectionText = null!, kickHint = null!, aimHint = null!;

    float kickAngle = StartAngle, kickAim, power = PowerStart;
    bool isRising = true;
    double lineUpTime, readyTime;

    /// <summary>
    /// Whether a press kicks. The teams have to line up first, and whoever has tapped meanwhile has to pause: his next tap would find the
    /// bar near the bottom.
    /// </summary>
    public bool IsReady => Match.allowSnap && SceneObject.World.Clock.RealTime >= readyTime;

    /// <summary>Degrees above the ground.</summary>
    public float GetKickAngle() => kickAngle;

    /// <summary>5 to 100.</summary>
    public float GetKickPower() => MathF.Max(WeakestKick, 100 * (power - powerMin) / (powerMax - powerMin));

    /// <summary>-1 (left) to 1.</summary>
    public float GetKickDirection() => -kickAim / kickAimMax;

    public void Activate()
    {
        SetPower(PowerStart);
        isRising = true;
        kickAngle = StartAngle;
        kickAim = 0;
        PlaceMeter();
        kickMeter.SetActive(true);
        kickArrow.SetActive(Game.IsNotOnsidesKick);
        kickButton.SetActive(Game.IsPlayerOneOnOffense);
        PlaceArrow();
        MobileControllerManager.instance.EnableTouches(true);
    }

    /// <summary>The readings keep their values, for the kicker to use when he strikes the ball.</summary>
    public void Deactivate()
    {
        kickMeter.SetActive(false);
        kickArrow.SetActive(false);
        MobileControllerManager.instance.EnableTouches(false);
    }

    public void ChangeKickAngle(float amount) => kickAngle = Math.Clamp(kickAngle + amount, kickAngleMin, kickAngleMax);

    public void ChangeKickAim(float amount) => kickAim = Math.Clamp(kickAim + amount, -kickAimMax, kickAimMax);

    public void SetWind()
    {
        var wind = Match.windSpeed.XZ();
        var speed = MathF.Round(2 * wind.Length());
        windDirectionText.Text = $"{speed} MPH";
        windDirectionArrow.SceneObject.SetActive(speed > 0);
        windDirectionArrow.LocalEulerAngles = new(0, 0, AngleBetweenVector2(Vector2.UnitY, wind));
    }

    /// <summary>Degrees from the first to the second, negative when clockwise.</summary>
    public static float AngleBetweenVector2(Vector2 vec1, Vector2 vec2) =>
        float.RadiansToDegrees(MathF.Atan2(vec1.X * vec2.Y - vec1.Y * vec2.X, Vector2.Dot(vec1, vec2)));

    protected override void OnFrame()
    {
        var now = SceneObject.World.Clock.RealTime;
        if (!Match.allowSnap)
            lineUpTime = now;
        if (kickMeter.ActiveSelf && Game.Offense.IsHumanControlled && !IsReady && IsKickPressed(Game.Offense.Control.User))
            readyTime = Math.Min(now + TapPause, lineUpTime + LongestWait);
    }

    protected override void OnLateFrame()
    {
        if (!kickMeter.ActiveSelf)
            return;
        var usesController = Users.IsUsingController(Game.Offense.Control.User);
        (kickHint.Glyph, aimHint.Glyph) = usesController ? (ControlGlyph.South, Glyphs.LeftStick)
            : DeviceHint.ShowsTouch ? (null, screenStick)
            : (spaceBar, directionKeys);
        // From beside the middle, a kick straight ahead misses the goal.
        aimHint.Text = Game.IsFG ? "Aim between the posts" : "Aim";
        aimHint.SceneObject.SetActive(Game.IsNotOnsidesKick);
    }

    protected override void OnPhysicsStep()
    {
        if (!kickMeter.ActiveSelf)
            return;
        var stick = Game.IsPlayerOneOnOffense ? MobileControllerManager.instance.GetAnologInput() : Users.LeftStick(Player.Two);
        ChangeKickAngle(stick.Y);
        ChangeKickAim(-stick.X);
        PlaceArrow();
        if (!IsReady)
            return;
        SetPower(power + (isRising ? powerSpeed : -powerSpeed));
        isRising = power <= powerMin || isRising && power < powerMax;
    }

    bool IsKickPressed(Player kicker) => Users.Action1WasPressed(kicker) || kicker == Player.One
        && (Devices.Keys.WasPressed(Key.Space) || Devices.Touches.Any(IsKickButtonTouched));

    bool IsKickButtonTouched(Touch touch) => touch.Phase == TouchPhase.Began
        && WidgetHost.Current.FindWidgetAt(touch.Position) is { } widget
        && widget.SceneObject.InParents<Button>() == kickButton.Get<Button>();

    void SetPower(float value)
    {
        power = Math.Clamp(value, powerMin, powerMax);
        powerBar.FillAmount = (power - powerMin) / (powerMax - powerMin);
    }

    /// <summary>Between two people it stands on the side of the one who kicks, unless his thumb steers there.</summary>
    void PlaceMeter()
    {
        var isAtLeft = Game.IsPlayerVsPlayer && Game.IsPlayerOneOnOffense && !DeviceHint.ShowsTouch;
        var place = kickMeter.Transform.LocalPosition;
        kickMeter.Transform.LocalPosition = place with { X = isAtLeft ? -MathF.Abs(place.X) : MathF.Abs(place.X) };
    }

    /// <summary>The arrow lies on the screen where a good kick will fly if there is no wind.</summary>
    void PlaceArrow()
    {
        var kickingPower = Game.Offense.Eleven[Slot.Kicker].GetKickingPower();
        var start = Game.IsFG ? Game.Holder.trans.Position : Game.IsPunt ? Game.Punter.trans.Position : Ball.trans.Position;
        var target = KickPlan.FromMeter(kickingPower, GoodKick, kickAngle, GetKickDirection(), drifts: false).Target;
        Vector3 At(float depth, float height) =>
            Vector3.Lerp(start, target, (depth - start.Z) / (target.Z - start.Z)) with { Y = height };

        var arrow = kickArrow.Transform;
        arrow.Position = At(Match.ballOn - (Game.IsFG ? FieldGoalArrow : KickArrow), ArrowHeight);
        arrow.EulerAngles = new(90 - kickAngle, Match.cameraScript.GetYRotation(), 0);
        var destination = Game.IsFG ? At(FieldObjectsManager.BACK_OF_ENDZONE_NORTH, Field.CrossbarHeight) : target;
        // On the screen, the plane through the camera and both ends of the flight is a line.
        var camera = Match.mainCamera.Transform.Position;
        var plane = Vector3.Cross(arrow.Position - camera, destination - camera);
        var turn = MathF.Atan(Vector3.Dot(plane, arrow.Up) / Vector3.Dot(plane, arrow.Right));
        arrow.Rotation *= Angles.ToRotation(0, 0, float.RadiansToDegrees(turn));
    }
}
