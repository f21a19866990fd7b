namespace ZentrikFootball;

/// <summary>Draws one player's assignment into the renderers of his formation slot. Distances are in field units.</summary>
public sealed class PlayArtLines(PlayerAI player)
{
    const float LineHeight = .3f;
    const float MaxEndLine = 4;
    const float ArrowLength = .45f;
    const float ManCircleSize = .4f;
    const float ZoneCircleSize = 1.5f;
    const float DeepZoneFrom = 7;
    const float MidZoneFrom = 3;

    static PlayArtManager Art => PlayArtManager.self;

    int Slot => player.indexInFormation;

    Vector3 Start => Raise(player.trans.Position);

    /// <summary>From the player through the points of his path. The last leg is cut short, since many routes end far downfield.</summary>
    /// <param name="path">The assignment code, then (x, z, speed) triples in half units from the ball.</param>
    public static Vector3[] GetRoutePoints(Vector3 start, Vector3 ball, short[] path)
    {
        var points = new Vector3[(path.Length - 1) / 3 + 1];
        points[0] = Raise(start);
        for (var k = 1; k < points.Length; k++)
            points[k] = Raise(ball + new Vector3(path[3 * k - 2], 0, path[3 * k - 1]) * Field.HalfUnit);
        if (points.Length > 1 && Vector3.Distance(points[^1], points[^2]) > MaxEndLine)
            points[^1] = points[^2] + Vector3.Normalize(points[^1] - points[^2]) * MaxEndLine;
        return points;
    }

    /// <summary>A closed ring: the first and the last point meet.</summary>
    public static Vector3[] GetCirclePoints(Vector3 center, float radius)
    {
        const int Count = 30;
        return [.. Enumerable.Range(0, Count).Select(k => float.SinCosPi(2f * k / (Count - 1)))
            .Select(angle => center + new Vector3(angle.SinPi, 0, angle.CosPi) * radius)];
    }

    /// <summary>Outlines an arrow head at the end of a line, with a renderer of its own.</summary>
    public static void DrawArrow(LineRenderer arrow, Vector3 end, Vector3 start)
    {
        const float HeadLength = .15f;
        const float HeadWidth = .125f;
        var ahead = Vector3.Normalize(end - start);
        var right = new Vector3(ahead.Z, ahead.Y, -ahead.X);
        var left = new Vector3(-ahead.Z, ahead.Y, ahead.X);
        arrow.SetPoints(end, end + right * HeadWidth, end + ahead * HeadLength, end + left * HeadWidth, end);
    }

    public static PlayArtRole GetZoneRole(float depthBeyondBall) => depthBeyondBall switch
    {
        >= DeepZoneFrom => PlayArtRole.DeepZone,
        >= MidZoneFrom => PlayArtRole.MidZone,
        _ => PlayArtRole.FlatZone,
    };

    public void DrawOffRoute(PlayType play, int assignment, short[] path)
    {
        var role = PlayArtRole.Receiver;
        if (assignment != (int)OffensiveAssignment.RunRoute)
            role = PlayArtRole.Blocking;
        else if (play != PlayType.Pass)
            role = PlayArtRole.Runner;
        else if (Slot == PlayManager.instance.savedOffPlay.targetPlayerIndex)
            role = PlayArtRole.PrimaryReceiver;
        var ball = new Vector3(MatchManager.instance.ballOnHash, 0, MatchManager.instance.ballOn);
        Draw(Art.offLines[Slot], role, GetRoutePoints(Start, ball, path));
    }

    public void DrawMan(Vector3 coverageOn)
    {
        var center = Raise(coverageOn);
        Draw(Art.defLines[Slot], PlayArtRole.ManCoverage, Start, center + Vector3.UnitZ * ManCircleSize);
        Draw(Art.defCircles[Slot], PlayArtRole.ManCoverage, GetCirclePoints(center, ManCircleSize));
        Art.defZones[Slot].Enabled = false;
    }

    public void DrawZone(Vector3 homePos)
    {
        const float StopsShortBy = ZoneCircleSize - .1f;
        var role = GetZoneRole(homePos.Z - MatchManager.instance.ballOn);
        var home = Raise(homePos);
        var isInside = Vector3.Distance(Start, home) <= StopsShortBy;
        Draw(Art.defLines[Slot], role, isInside ? [] : [Start, home + Vector3.Normalize(Start - home) * StopsShortBy]);
        Draw(Art.defCircles[Slot], role, GetCirclePoints(home, ZoneCircleSize));
        var disc = Art.defZones[Slot];
        disc.Material = Art.GetDiscMaterial(role);
        disc.Transform.Position = home;
        disc.Transform.LocalScale = new(2 * ZoneCircleSize, 1, 2 * ZoneCircleSize);
        disc.Enabled = true;
    }

    public void DrawBlitz(Vector3 target)
    {
        Draw(Art.defLines[Slot], PlayArtRole.Blitz, Start, Raise(target));
        Art.defCircles[Slot].Enabled = false;
        Art.defZones[Slot].Enabled = false;
    }

    static Vector3 Raise(Vector3 point) => point with { Y = LineHeight };

    static void Draw(LineRenderer line, PlayArtRole role, params Vector3[] points)
    {
        var isRun = role is PlayArtRole.Receiver or PlayArtRole.PrimaryReceiver or PlayArtRole.Runner or PlayArtRole.Blitz;
        line.Material = Art.GetMaterial(role);
        line.ArrowLength = isRun ? ArrowLength : 0;
        line.SetPoints(points);
        line.Enabled = true;
    }
}
