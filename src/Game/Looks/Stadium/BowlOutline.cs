using System;

namespace ZentrikFootball;

/// <summary>
/// The line round the field that the wall, all rows and the roof follow: a rectangle with round corners, in metres from midfield.
/// </summary>
sealed class BowlOutline
{
    const int StepsPerCorner = 7, StepsPerEnd = 4, StepsPerSide = 8;

    readonly List<BowlPoint> points = [];
    readonly float cornerRadius;

    public BowlOutline(float halfWidth, float halfLength, float cornerRadius)
    {
        HalfWidth = halfWidth;
        HalfLength = halfLength;
        this.cornerRadius = cornerRadius;
        var (x, z) = (halfWidth - cornerRadius, halfLength - cornerRadius);
        Vector2[] corners = [new(x, z), new(-x, z), new(-x, -z), new(x, -z)];
        for (var i = 0; i < corners.Length; i++)
        {
            for (var step = 0; step <= StepsPerCorner; step++)
            {
                var (sin, cos) = MathF.SinCos((90 * i + 90f * step / StepsPerCorner) * MathF.PI / 180);
                Add(corners[i] + new Vector2(cos, sin) * cornerRadius, new(cos, sin));
            }
            AddStraight(corners[(i + 1) % corners.Length] - corners[i], i % 2 == 0 ? StepsPerEnd : StepsPerSide);
        }
        Add(points[0].Position, points[0].Outward);
    }

    public float HalfWidth { get; }
    public float HalfLength { get; }

    /// <summary>The last point is the first again.</summary>
    public IReadOnlyList<BowlPoint> Points => points;

    /// <summary>
    /// The nearest place on the field's side that keeps a distance from the line. The distance is shorter than the corner radius.
    /// </summary>
    public Vector2 MoveInside(Vector2 place, float distance)
    {
        var cornerCenter = new Vector2(HalfWidth - cornerRadius, HalfLength - cornerRadius);
        var nearest = Vector2.Clamp(place, -cornerCenter, cornerCenter);
        var reach = cornerRadius - distance;
        var offset = place - nearest;
        return offset.Length() > reach ? nearest + Vector2.Normalize(offset) * reach : place;
    }

    /// <summary>A point on the line, so many metres to the left of the middle of an end as seen from the field.</summary>
    /// <param name="end">1 for the far end, -1 for the near one.</param>
    public BowlPoint FromMiddleOfEnd(int end, float metres)
    {
        var middle = points.Find(point => point.Position.Y * end > 0 && MathF.Abs(point.Position.X) < .01f);
        var along = middle.Along + metres;
        var next = points.FindIndex(point => point.Along > along);
        var (from, to) = (points[next - 1], points[next]);
        var t = (along - from.Along) / (to.Along - from.Along);
        return new(Vector2.Lerp(from.Position, to.Position, t), Vector2.Normalize(Vector2.Lerp(from.Outward, to.Outward, t)), along);
    }

    /// <summary>The arcs bring the ends; only what lies between them is added.</summary>
    void AddStraight(Vector2 step, int steps)
    {
        var start = points[^1];
        for (var i = 1; i < steps; i++)
            Add(start.Position + step * i / steps, start.Outward);
    }

    void Add(Vector2 position, Vector2 outward)
    {
        var along = points.Count == 0 ? 0 : points[^1].Along + Vector2.Distance(points[^1].Position, position);
        points.Add(new(position, outward, along));
    }
}
