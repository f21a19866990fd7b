using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Draws the diagram of a play card: every player as a disc with the lines of his job. Card units run from -135 to 135 sideways,
/// with the ball in the middle and the defense above.
/// </summary>
public static class PlayDiagram
{
    const float Width = 284;
    const float BlitzLength = 35;

    /// <summary>The line of scrimmage runs before the discs of the offense's linemen, not through them.</summary>
    const float LineAhead = 11;

    /// <summary>Sideways on the card from one gap in the line to the next.</summary>
    const float GapWidth = 11;

    static readonly SKColor ground = new(11, 16, 22);
    static readonly SKColor yardLine = new(8, 42, 63);
    static readonly SKColor scrimmage = new(33, 135, 191);
    static readonly SKColor plain = SKColors.White;
    static readonly SKColor run = new(255, 40, 40);
    static readonly SKColor pass = new(248, 231, 28);
    static readonly SKColor primary = new(255, 87, 38);
    static readonly SKColor blitz = new(255, 49, 55);

    enum Layer { Blocks, Runs, Target }

    /// <param name="isFlipped">The play runs to the other side.</param>
    public static void Draw(SKCanvas canvas, SKRect area, FormationData formation, PlayData play, bool isFlipped = false)
    {
        var spots = CardSpots.Of(formation.GetFormationType(), play.formation);
        canvas.Save();
        canvas.ClipRect(area, SKClipOperation.Intersect, true);
        canvas.Translate(area.MidX, area.MidY);
        var scale = area.Width / Width;
        canvas.Scale(isFlipped ? -scale : scale, -scale);
        DrawField(canvas, play is PlayDataOff ? spots.Ball + LineAhead : spots.Ball);
        if (play is PlayDataDef)
            DrawZones(canvas, play);
        foreach (var slot in Enumerable.Range(0, play.routes.Length).OrderBy(slot => LayerOf(play, slot)))
            DrawMan(canvas, play, slot, spots[slot]);
        canvas.Restore();
    }

    static void DrawField(SKCanvas canvas, float scrimmageDepth)
    {
        canvas.Clear(ground);
        using var paint = new SKPaint { Color = yardLine };
        for (var line = -8; line <= 8; line++)
        {
            paint.Color = line == 0 ? scrimmage : yardLine;
            canvas.DrawRect(-Width, scrimmageDepth + line * 25, Width * 2, line == 0 ? 1.5f : 1, paint);
        }
    }

    static void DrawZones(SKCanvas canvas, PlayData play)
    {
        foreach (var zone in play.routes.Select(static route => route.routeGraphicData.zoneType).Where(static zone => zone != ZoneType.None)
            .Distinct())
        {
            using var paint = new SKPaint { Color = CardZones.ColorOf(zone).WithAlpha(70), IsAntialias = true };
            canvas.DrawRoundRect(CardZones.AreaOf(zone), 12, 12, paint);
        }
    }

    /// <summary>The routes that matter lie on top of the blockers.</summary>
    static Layer LayerOf(PlayData play, int slot) =>
        play is PlayDataOff off && slot == off.targetPlayerIndex ? Layer.Target : RunsRoute(play, slot) ? Layer.Runs : Layer.Blocks;

    static bool RunsRoute(PlayData play, int slot) =>
        play is PlayDataOff && play.GetAssignmentType(slot) == (int)OffensiveAssignment.RunRoute;

    static void DrawMan(SKCanvas canvas, PlayData play, int slot, SKPoint spot)
    {
        var graphic = play.GetRouteGraphicData(slot);
        var color = ColorOf(play, slot);
        var width = color == plain ? 2 : 3;
        canvas.Save();
        canvas.Translate(spot.X, spot.Y);
        if (graphic.zoneType != ZoneType.None)
        {
            var area = CardZones.AreaOf(graphic.zoneType);
            DrawLine(canvas, color, width, LineEndType.Blank, new SKPoint(area.MidX - spot.X, area.MidY - spot.Y));
        }
        else if (graphic.blitzType is not (BlitzType.None or BlitzType.Lineman))
        {
            var gap = new SKPoint((int)graphic.blitzType * GapWidth - spot.X, CardSpots.BlitzDepth - spot.Y);
            DrawLine(canvas, color, width, LineEndType.Arrow, Scale(gap, BlitzLength / gap.Length));
        }
        else
        {
            // Jobs are written for a player left of the ball.
            if (spot.X > 0)
                canvas.Scale(-1, 1);
            DrawLine(canvas, color, width, graphic.lineEndType, Segments(graphic));
        }
        using var disc = new SKPaint { Color = ground, IsAntialias = true };
        canvas.DrawCircle(0, 0, 6.5f, disc);
        disc.Color = color;
        canvas.DrawCircle(0, 0, 5, disc);
        canvas.Restore();
    }

    static SKColor ColorOf(PlayData play, int slot) => play switch
    {
        PlayDataOff off when RunsRoute(play, slot) && off.playType == PlayType.Run => run,
        PlayDataOff off when RunsRoute(play, slot) && off.playType == PlayType.Pass => slot == off.targetPlayerIndex ? primary : pass,
        PlayDataOff => plain,
        _ => (DefenseType)play.GetAssignmentType(slot) switch
        {
            DefenseType.SpyCoverage => pass,
            DefenseType.ZoneCoverage => CardZones.ColorOf(play.GetRouteGraphicData(slot).zoneType),
            DefenseType.Blitz when play.GetRouteGraphicData(slot).blitzType is not (BlitzType.None or BlitzType.Lineman) => blitz,
            _ => plain,
        },
    };

    /// <summary>Corner after corner, from the player on.</summary>
    static SKPoint[] Segments(RouteGraphicData graphic)
    {
        var corners = new List<SKPoint>();
        var (corner, angle) = (default(SKPoint), 0f);
        foreach (var (length, turn) in new[]
            { (graphic.lineLength_1, graphic.lineAngle_1), (graphic.lineLength_2, graphic.lineAngle_2),
                (graphic.lineLength_3, graphic.lineAngle_3) })
        {
            if (length == 0)
                break;
            angle += turn * MathF.PI / 180;
            corner += new SKPoint(-MathF.Sin(angle) * length, MathF.Cos(angle) * length);
            corners.Add(corner);
        }
        return [.. corners];
    }

    static void DrawLine(SKCanvas canvas, SKColor color, float width, LineEndType ending, params SKPoint[] corners)
    {
        if (corners.Length == 0)
            return;
        using var builder = new SKPathBuilder();
        builder.AddPoly([default, .. corners], false);
        using var line = builder.Detach();
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(line, paint);

        var end = corners[^1];
        var last = end - (corners.Length > 1 ? corners[^2] : default);
        canvas.Save();
        canvas.Translate(end);
        canvas.RotateRadians(MathF.Atan2(-last.X, last.Y));
        paint.Style = SKPaintStyle.Fill;
        if (ending == LineEndType.Arrow)
        {
            using var head = SKPath.ParseSvgPathData("M-5.5 -2 L0 8 L5.5 -2 Z");
            canvas.DrawPath(head, paint);
        }
        else if (ending == LineEndType.Block)
        {
            canvas.DrawRect(-5, -1, 10, 2.4f, paint);
        }
        canvas.Restore();
    }

    static SKPoint Scale(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);
}
