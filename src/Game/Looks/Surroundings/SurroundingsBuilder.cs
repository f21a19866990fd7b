using System;
using System.Threading.Tasks;
using Task = System.Threading.Tasks.Task;

namespace ZentrikFootball;

/// <summary>
/// The world outside a stadium: land up to the horizon, and rings of painted scenery on it. All of it is only seen over the stands and
/// through the gaps between them, so it costs next to nothing.
/// </summary>
sealed class SurroundingsBuilder
{
    sealed record Ring(PanoramaKind Kind, float Distance, Task<(Picture Picture, float Used)> Painting);

    const int Sectors = 16;

    readonly Pixel landColor;
    readonly BowlOutline wall;
    readonly List<Ring> rings = [];

    /// <summary>
    /// Reads the steps "land COLOUR" and "around KIND DISTANCE" (metres from midfield). Painting takes longer than building the whole
    /// stadium, so it begins now, on other threads.
    /// </summary>
    public SurroundingsBuilder(StadiumPlan plan)
    {
        landColor = plan.Find("land").Color(1);
        wall = plan.Outline;
        foreach (var step in plan.Steps.Where(static step => step.Name == "around"))
        {
            var kind = PanoramaKind.Named(step.Word(1));
            rings.Add(new(kind, step.Number(2), Task.Run(() => Panorama.Paint(kind.Length, kind.Paint))));
        }
    }

    public void Build(Transform? parent)
    {
        AddLand(parent);
        foreach (var ring in rings)
            AddRing(parent, ring);
    }

    /// <summary>
    /// From the wall outward, over the turf that goes on behind it: where a stadium is open, the lamps would light that. In four pieces
    /// whose centers lie far away, so they are drawn last, where nothing hides them.
    /// </summary>
    void AddLand(Transform? parent)
    {
        const int Pieces = 4;
        const float Far = 700, AboveTurf = .02f, LampShare = .05f;
        var material = new Material("stands") { IsTwoSided = true };
        foreach (var piece in wall.Points.Zip(wall.Points.Skip(1)).Chunk(wall.Points.Count / Pieces))
        {
            var mesh = SolidMesh.OfStadium();
            foreach (var (from, to) in piece)
                mesh.AddQuad(Corner(to, 0), Corner(from, 0), Corner(from, Far), Corner(to, Far));
            mesh.Show("land", parent, material);
        }

        Vertex Corner(BowlPoint point, float outward) =>
            new(point.At(new(outward, AboveTurf)), Vector3.UnitY, new(0, 0, LampShare, 1), landColor);
    }

    static void AddRing(Transform? parent, Ring ring)
    {
        var (kind, distance, painting) = ring;
        var (picture, used) = painting.Result;
        var material = new Material("horizon") { MainTexture = picture, Blend = BlendMode.Alpha, IsTwoSided = true };
        var repeats = MathF.Max(MathF.Round(MathF.Tau * distance / kind.Length), 1);
        for (var sector = 0; sector < Sectors; sector++)
        {
            // In sectors, so that those ahead can be sorted by their distance and the others are left out.
            const int Steps = 3;
            var mesh = SolidMesh.OfStadium();
            for (var step = 0; step < Steps; step++)
            {
                float from = (sector * Steps + step) / (float)(Sectors * Steps),
                    to = (sector * Steps + step + 1) / (float)(Sectors * Steps);
                AddPiece(mesh, At(from), At(to), from * repeats, to * repeats);
            }
            mesh.Show("horizon", parent, material);
        }

        void AddPiece(SolidMesh mesh, Vector3 left, Vector3 right, float from, float to)
        {
            var up = new Vector3(0, kind.Height * used, 0);
            mesh.AddQuad(
                Corner(left, from, 0), Corner(right, to, 0), Corner(right + up, to, used), Corner(left + up, from, used));
        }

        static Vertex Corner(Vector3 place, float along, float up) => new(place, Vector3.UnitY, new(along, up, 0, 0), Pixel.White);

        Vector3 At(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new(sin * distance, 0, cos * distance);
        }
    }
}
