using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The target of an aimed pass. The ball lands somewhere inside it, and it grows with the difficulty of the throw.</summary>
public sealed class PassCircle : Component
{
    const float BaseSize = .5f, SizePerUnit = .085f;

    /// <summary>Per tick, and how near its target size counts as reached.</summary>
    const float Growth = .06f, Tolerance = .05f;

    const float MovingSpread = .15f, SprintingSpread = .2f, BackwardsSpread = .15f;

    /// <summary>Field units per frame at full deflection of the stick: the least, and more at full sensitivity.</summary>
    const float StickSpeed = .01f, StickSpeedRange = .6f;

    /// <summary>How far a mouse can be bumped while its player aims with a controller, as a fraction of the window's height.</summary>
    const float LongestBump = 1 / 6f;

    /// <summary>Where the mouse lay when the play was set up or the controller was used last. None once it leads the circle.</summary>
    Vector2? restingPointer;

    float Diameter => Transform.LocalScale.X;

    public static PassCircle Build() => TurfMarker.Ring("Pass Circle", Palette.Yellow).Add<PassCircle>();

    public void MoveTo(Vector3 point)
    {
        Transform.Position = point with { Y = TurfMarker.Height };
        restingPointer = Devices.Pointer.Position;
    }

    public void MoveUnder(Vector2 screenPoint)
    {
        var (origin, direction) = Match.mainCamera.GetScreenRay(screenPoint);
        if (direction.Y < 0)
            MoveTo(origin - direction * (origin.Y / direction.Y));
        restingPointer = null;
    }

    /// <summary>A finger doesn't lead it there, so it has no time to grow.</summary>
    public void JumpUnder(Vector2 screenPoint, PlayerAI passer)
    {
        MoveUnder(screenPoint);
        var size = FindSize(passer);
        Transform.LocalScale = new(size, 1, size);
    }

    /// <summary>Follows the user's right stick, or the mouse.</summary>
    public void Steer(Player user)
    {
        var sensitivity = user == Player.One ? Settings.SensitivitySliderP1 : Settings.SensitivitySliderP2;
        var stick = Users.RightStick(user) * (StickSpeed + StickSpeedRange * sensitivity);
        Transform.Position += new Vector3(stick.X, 0, stick.Y);
        var pointer = Devices.Pointer.Position;
        if (Users.IsUsingController(user))
            restingPointer = pointer;
        else if (!Devices.IsTouchInUse && !IsBumped(pointer))
            MoveUnder(pointer);
    }

    bool IsBumped(Vector2 pointer) =>
        restingPointer is { } place && Vector2.Distance(pointer, place) <= LongestBump * World.Current.Display.Size.Y;

    public void Resize(PlayerAI passer)
    {
        var target = FindSize(passer);
        if (MathF.Abs(target - Diameter) <= Tolerance)
            return;
        var size = Diameter.MovedTowards(target, Growth * GameTick.Elapsed);
        Transform.LocalScale = new(size, 1, size);
    }

    public Vector3 DrawPoint()
    {
        var direction = Vector3.Transform(Vector3.UnitZ, Angles.ToRotation(0, Dice.Float(0, 360), 0));
        return Transform.Position + direction * (Dice.Float(0, Diameter) / 2);
    }

    float FindSize(PlayerAI passer)
    {
        var handicap = Match.Difficulty.AimHandicap;
        var offset = Transform.Position - passer.trans.Position;
        var distance = offset.Length();
        var size = BaseSize + SizePerUnit * distance;
        if (passer.IsInLocomotion())
            size += handicap * (passer.IsSprinting ? MovingSpread + SprintingSpread : MovingSpread);
        size += MathF.Max(0, -Vector3.Dot(passer.trans.Forward, offset / distance)) * handicap * BackwardsSpread;
        return size * (1 + (99 - passer.GetThrowingAccuracy()) / 100f);
    }
}
