using System;

namespace ZentrikFootball;

/// <summary>
/// The spectators, row by row. From afar a row is one upright strip on which the shader puts people, seat by seat; near the camera each
/// of them has a piece of his own, which turns towards it.
/// </summary>
sealed class CrowdBuilder
{
    const float SeatWidth = .52f;

    /// <summary>Metres of the outline whose spectators belong together, and units of the world from which on strips will do.</summary>
    const float BlockLength = 26, SingleReach = 32;

    readonly Dictionary<(int Stand, int Block), (SolidMesh Strips, SolidMesh Singles)> blocks = [];

    /// <param name="stand">Rows above each other that are seen together.</param>
    /// <param name="isShaded">A roof keeps the sun off.</param>
    public void AddRow(IEnumerable<(BowlPoint From, BowlPoint To)> stretches, Vector2 profile, int stand, int row, bool isShaded)
    {
        var length = 0f;
        foreach (var (from, to) in stretches)
        {
            var start = length;
            length += Vector3.Distance(from.At(profile), to.At(profile));
            var (strips, singles) = BlockAt(stand, from.Along);
            var (first, last) = (new Seat(from.At(profile), from.Outward, start / SeatWidth, from.Along, row),
                new Seat(to.At(profile), to.Outward, length / SeatWidth, to.Along, row));
            AddPiece(strips, last, first, isShaded, isSingle: false);
            for (var number = MathF.Ceiling(first.Number); number < last.Number; number++)
            {
                const float Gap = .001f; // the shader asks for the whole number
                var seat = Seat.Lerp(first, last, (number + .5f - first.Number) / (last.Number - first.Number));
                AddPiece(singles, seat with { Number = number + 1 - Gap }, seat with { Number = number + Gap }, isShaded, isSingle: true);
            }
        }
    }

    public void Show(Transform? parent, Material material)
    {
        foreach (var (strips, singles) in blocks.Values)
        {
            var block = new SceneObject("crowd", parent).Add<MeshRenderer>();
            block.Mesh = singles.Build("spectators", strips.Build("rows of spectators"), SingleReach);
            block.Material = material;
        }
    }

    (SolidMesh Strips, SolidMesh Singles) BlockAt(int stand, float along)
    {
        var key = (stand, (int)(along / BlockLength));
        if (!blocks.TryGetValue(key, out var block))
            blocks[key] = block = (SolidMesh.OfStadium(), SolidMesh.OfStadium());
        return block;
    }

    /// <summary>
    /// The shader raises the upper corners, and moves those of single people apart. On the surface: number in the row, metres along the
    /// wall (aisles cut all rows in the same places), 0 at the top to 1 at the foot, row.
    /// </summary>
    static void AddPiece(SolidMesh mesh, Seat left, Seat right, bool isShaded, bool isSingle)
    {
        mesh.AddQuad(Corner(left, 1), Corner(right, 1), Corner(right, 0), Corner(left, 0));

        Vertex Corner(Seat seat, float down) => new(
            seat.Place, new(-seat.Outward.X, 0, -seat.Outward.Y), new(seat.Number, seat.Along, down, seat.Row),
            new((byte)(isSingle ? 255 : 0), 0, 0, (byte)(isShaded ? 0 : 255)));
    }

    /// <param name="Number">In the row; between whole numbers it is a place on a seat.</param>
    /// <param name="Along">Metres along the wall round the field.</param>
    readonly record struct Seat(Vector3 Place, Vector2 Outward, float Number, float Along, int Row)
    {
        public static Seat Lerp(Seat a, Seat b, float t) => new(
            Vector3.Lerp(a.Place, b.Place, t), Vector2.Normalize(Vector2.Lerp(a.Outward, b.Outward, t)),
            float.Lerp(a.Number, b.Number, t), float.Lerp(a.Along, b.Along, t), a.Row);
    }
}
