using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Keeps the widget on its object beside a point of the 3D scene, inside the window and above the score bar. A tail points from the
/// widget to that point, so it also shows where a player is who has left the picture. In a live play it fades where it would hide
/// somebody.
/// </summary>
public sealed class FieldMarker : Component
{
    /// <summary>Field units from the head's joint to just above the helmet.</summary>
    const float HelmetHeight = .16f;

    /// <summary>
    /// The opacity in front of another player, and how much it falls and rises in a frame. It rises slowly, or the widget would flicker
    /// in front of a pile of players.
    /// </summary>
    const float CoveringAlpha = .55f, FadeStep = .08f, ReturnStep = .02f;

    /// <summary>Layout units. A longer move within one logic frame is a cut of the camera and is not interpolated.</summary>
    const float CutDistance = 80;

    const float ScreenPadding = 16;
    const float TailWidth = 20;
    const float TailLength = 12;

    /// <summary>How far the tail's base lies inside the widget, so that no gap shows at a round or slanted edge.</summary>
    const float TailOverlap = 3;

    static readonly SKPath triangle = SKPath.ParseSvgPathData($"M0 {TailLength} L{TailWidth} {TailLength} L{TailWidth / 2} 0 Z");

    public Sketch tail = null!;

    /// <summary>A panel that may cover the player. The widget then stands beside it.</summary>
    public Box? panel;

    Group group = null!;
    bool isRound;

    /// <summary>In the units of its layer.</summary>
    Vector2 center, previousCenter;

    /// <summary>Whose marker it is, and on which side of him. A change makes the widget jump, which is not interpolated.</summary>
    (PlayerAI Player, Vector2 Side)? anchor, previousAnchor;

    public Color TailColor
    {
        get;
        set
        {
            if (field != value)
                tail.Drawing = (painter, _) => painter.FillPath(triangle, value);
            field = value;
        }
    }

    public static FieldMarker AddTo(Layout widget, Color tailColor, bool isRound = false)
    {
        var marker = widget.Add<FieldMarker>();
        marker.tail = widget.Sketch(0, 0, TailWidth, TailLength, static (_, _) => { }, "tail");
        marker.tail.Box.Pivot = new(.5f, 0);
        marker.TailColor = tailColor;
        marker.group = widget.Add<Group>();
        marker.isRound = isRound;
        return marker;
    }

    public void PlaceAbove(PlayerAI player) => Place(player, player.rig.Head.Position + Vector3.UnitY * HelmetHeight, Vector2.UnitY);

    /// <param name="point">Where the widget hangs.</param>
    /// <returns>False when the score bar leaves no room there.</returns>
    public bool PlaceBelow(PlayerAI player, Vector3 point) => Place(player, point, -Vector2.UnitY);

    public void PlaceBeside(PlayerAI player, bool onRight) =>
        Place(player, player.rig.Hips.Position, onRight ? Vector2.UnitX : -Vector2.UnitX);

    protected override void OnDisabled()
    {
        group.Alpha = 1;
        previousAnchor = null;
        ((Box)Transform).FrameDisplacement = default;
    }

    protected override void OnLateFrame()
    {
        var displacement = center - previousCenter;
        var isContinuous = anchor == previousAnchor && displacement.Length() < CutDistance;
        ((Box)Transform).FrameDisplacement = isContinuous ? displacement : default;
        (previousCenter, previousAnchor) = (center, anchor);

        var step = Game.IsPlayActive && CoversPlayer() ? -FadeStep : ReturnStep;
        group.Alpha = Math.Clamp(group.Alpha + step, CoveringAlpha, 1);
    }

    bool CoversPlayer()
    {
        // Only a picture shows it, and a match without one should not pay for it.
        if (!SceneObject.World.System<RenderSystem>().IsRendered)
            return false;
        var box = (Box)Transform;
        var layer = SceneObject.InParents<ScreenLayer>()!;
        var reach = box.Size / 2 + new Vector2(TailWidth / 2, TailLength / 2);
        foreach (var player in PlayersManager.instance.Everyone)
            if (Covers(player.rig.Head) || Covers(player.rig.Hips))
                return true;
        return false;

        bool Covers(Transform part) => Vector2.LessThanAll(Vector2.Abs(layer.ToLayout(Project(part.Position)) - center), reach);
    }

    /// <param name="side">The direction from the point to the widget.</param>
    /// <returns>Whether the widget came to lie on that side.</returns>
    bool Place(PlayerAI player, Vector3 point, Vector2 side)
    {
        anchor = (player, side);
        var box = (Box)Transform;
        var layer = SceneObject.InParents<ScreenLayer>()!;
        var target = layer.ToLayout(Project(point));
        var corner = layer.ToLayout(SceneObject.World.Display.Size);
        var scoreBarTop = layer.LayoutSize.Y - ScoreBarLayout.Top + ScoreBarLayout.TabHeight - corner.Y;
        var margin = box.Size / 2 + new Vector2(ScreenPadding);
        var min = new Vector2(-corner.X, scoreBarTop) + margin;
        var wanted = target + side * (box.Size / 2 + new Vector2(TailLength));
        center = Vector2.Clamp(wanted, min, Vector2.Max(min, corner - margin));
        var isOnSide = Vector2.Dot(center - target, side) > 0;
        if (panel is not null)
            LeavePanel(layer, panel, box.Size / 2, ref target);
        box.Position = layer.Transform.ToWorld(new(center, 0));
        PointTail(target - center, box.Size / 2);
        return isOnSide;
    }

    /// <param name="target">Is moved to the widget's height when the panel hides it, so that the tail points to the panel.</param>
    void LeavePanel(ScreenLayer layer, Box panel, Vector2 halfSize, ref Vector2 target)
    {
        var middle = layer.Transform.ToLocal(panel.ToWorld(new((new Vector2(.5f) - panel.Pivot) * panel.Size, 0))).XY();
        var reach = panel.Size / 2 + halfSize;
        if (!Vector2.LessThanAll(Vector2.Abs(center - middle), reach))
            return;
        center.X = middle.X - MathF.Sign(middle.X) * (reach.X + TailLength);
        if (MathF.Abs(target.X - middle.X) < panel.Width / 2)
            target.Y = center.Y;
    }

    /// <summary>A point behind the camera is projected mirrored. It belongs below the lower edge, on the side where it lies.</summary>
    static Vector2 Project(Vector3 point)
    {
        var camera = MatchManager.instance.mainCamera;
        var projected = camera.ToScreen(point);
        return projected.Z > 0 ? projected.XY() : new(camera.Size.X - projected.X, -camera.Size.Y);
    }

    void PointTail(Vector2 offset, Vector2 halfSize)
    {
        if (offset == Vector2.Zero)
            return;
        var direction = Vector2.Normalize(offset);
        var alongSide = Vector2.Zero;
        if (!isRound) // The tail of a rectangle stands on the side towards him, where he is nearest.
        {
            var isSideways = MathF.Abs(offset.X) * halfSize.Y > MathF.Abs(offset.Y) * halfSize.X;
            direction = isSideways ? new(MathF.Sign(offset.X), 0) : new(0, MathF.Sign(offset.Y));
            var room = Vector2.Max(halfSize - new Vector2(TailWidth), Vector2.Zero); // Slanted ends carry no tail.
            alongSide = Vector2.Clamp(offset, -room, room) * (isSideways ? Vector2.UnitY : Vector2.UnitX);
        }
        tail.Box.LocalPosition = new(direction * (halfSize - new Vector2(TailOverlap)) + alongSide, 0);
        tail.Box.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y)));
    }
}
