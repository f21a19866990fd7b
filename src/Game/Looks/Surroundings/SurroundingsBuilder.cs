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
    readonly List<Ring> rings = [];

    /// <summary>
    /// Reads the steps "land COLOUR" and "around KIND DISTANCE" (metres from midfield). Painting takes longer than building the whole
    /// stadium, so it begins now, on other threads.
    /// </summary>
    public SurroundingsBuilder(StadiumPlan plan)
    {
        landColor = plan.Find("land").Color(1);
        foreach (var step in plan.Steps.Where(static step => step.Name == "around"))
        {
            var kind = PanoramaKind.Named(step.Word(1));
            rings.Add(new(kind, step.Number(2), Task.Run(() => Panorama.Paint(kind.Length, kind.Paint))));
        }
    }

    public void Build(Transform? parent)
    {
        AddLand(parent, landColor);
        foreach (var ring in rings)
            AddRing(parent, ring);
    }

    /// <summary>In four pieces whose centers lie far away, so they are drawn last, where nothing hides them.</summary>
    static void AddLand(Transform? parent, Pixel color)
    {
        const float Far = 700, LampShare = .05f;
        var (inner, outer) = (new Vector2(FieldModel.HalfWidth, FieldModel.HalfLength), new Vector2(Far));
        var material = new Material("stands") { IsTwoSided = true };
        Vector2[] corners = [new(1, 1), new(-1, 1), new(-1, -1), new(1, -1)];
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Length]);
            var mesh = SolidMesh.OfStadium();
            mesh.AddWall(At(b * inner), At(a * inner), At(a * outer), At(b * outer), color, lampShare: LampShare);
            mesh.Show("land", parent, material);
        }

        static Vector3 At(Vector2 place) => new(place.X, 0, place.Y);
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
