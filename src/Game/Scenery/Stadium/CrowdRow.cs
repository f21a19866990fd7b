namespace ZentrikFootball;

/// <summary>A row of spectators: one upright strip. The shader puts people on it, seat by seat.</summary>
static class CrowdRow
{
    const float StripHeight = 1.12f;
    const float SeatWidth = .52f;

    /// <param name="isShaded">A roof keeps the sun off.</param>
    public static void Add(SolidMesh mesh, IEnumerable<(BowlPoint From, BowlPoint To)> stretches, Vector2 profile, int row, bool isShaded)
    {
        var length = 0f;
        foreach (var (from, to) in stretches)
        {
            var start = length;
            length += Vector3.Distance(from.At(profile), to.At(profile));
            Vertex left = Foot(to, length), right = Foot(from, start);
            mesh.AddQuad(left, right, Head(right), Head(left));
        }

        // Seats along the row, metres along the wall (aisles cut all rows in the same places), 0 at the top to 1 at the foot, row.
        Vertex Foot(BowlPoint point, float along) => new(
            point.At(profile), new(-point.Outward.X, 0, -point.Outward.Y), new(along / SeatWidth, point.Along, 1, row), new((byte)(isShaded ? 255 : 0), 0, 0));
        Vertex Head(Vertex foot) => foot with
        {
            Position = foot.Position + new Vector3(0, StripHeight, 0), Surface = foot.Surface with { Z = 0 },
        };
    }

    /// <summary>The slope below several rows, which shows the same people from above.</summary>
    /// <param name="first">The row at the front, and the one after the last.</param>
    public static void AddSeats(SolidMesh mesh, IEnumerable<(BowlPoint From, BowlPoint To)> stretches, Vector2 front, Vector2 back, int first, int last, bool isShaded)
    {
        foreach (var (from, to) in stretches)
            mesh.AddQuad(Corner(to, front, first), Corner(from, front, first), Corner(from, back, last), Corner(to, back, last));

        Vertex Corner(BowlPoint point, Vector2 profile, int row) => new(
            point.At(profile), new(-point.Outward.X, 0, -point.Outward.Y), new(point.Along / SeatWidth, point.Along, row, 0), new((byte)(isShaded ? 255 : 0), 0, 0));
    }
}
