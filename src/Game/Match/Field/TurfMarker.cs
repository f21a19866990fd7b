using System;

namespace ZentrikFootball;

/// <summary>Builds the marks that guide a user on the turf.</summary>
static class TurfMarker
{
    /// <summary>Field units. Any higher, marks would cover shoes and cut through men on the ground.</summary>
    public const float Height = .012f;

    const int Segments = 48;

    /// <summary>An inactive ring of diameter 1 with a tinted inside.</summary>
    public static SceneObject Ring(string name, Color color)
    {
        var mesh = new MeshBuilder();
        for (var i = 0; i < Segments; i++)
        {
            var from = OnCircle(i);
            var to = OnCircle(i + 1);
            AddBand(0, .42f, color.WithAlpha(.22f));
            AddBand(.42f, .5f, color.WithAlpha(.95f));

            void AddBand(float inner, float outer, Color tint) =>
                mesh.AddFace(from * outer, to * outer, to * inner, from * inner, tint.ToPixel());
        }
        return Show(name, mesh);
    }

    /// <summary>An inactive glow that stands on a ring of diameter 1. It shows from angles at which the ring is only a line.</summary>
    public static SceneObject Beacon(string name, Color color)
    {
        const float Radius = .5f, Top = .5f;
        const int Bands = 7;
        var mesh = new MeshBuilder();
        for (var i = 0; i < Segments; i++)
        {
            var from = OnCircle(i) * Radius;
            var to = OnCircle(i + 1) * Radius;
            for (var band = 0; band < Bands; band++)
            {
                var low = Vector3.UnitY * (Top * band / Bands);
                var high = Vector3.UnitY * (Top * (band + 1) / Bands);
                var alpha = .6f * MathF.Pow(1 - (float)band / Bands, 2);
                mesh.AddFace(from + low, to + low, to + high, from + high, color.WithAlpha(alpha).ToPixel());
            }
        }
        return Show(name, mesh);
    }

    /// <summary>An inactive flat arrow along its own y axis.</summary>
    public static SceneObject Arrow(string name, Color color)
    {
        const float Shaft = .04f, Head = .17f, Neck = 1.35f, Tip = 1.75f;
        var mesh = new MeshBuilder();
        var solid = color.WithAlpha(.9f).ToPixel();
        mesh.AddFace(new(-Shaft, 0, 0), new(Shaft, 0, 0), new(Shaft, Neck, 0), new(-Shaft, Neck, 0), solid);
        mesh.AddFace(new(-Head, Neck, 0), new(Head, Neck, 0), new(0, Tip, 0), new(0, Tip, 0), solid);
        return Show(name, mesh);
    }

    static Vector3 OnCircle(int segment)
    {
        var (sin, cos) = MathF.SinCos(segment * MathF.Tau / Segments);
        return new(cos, 0, sin);
    }

    static SceneObject Show(string name, MeshBuilder mesh)
    {
        var marker = new SceneObject(name).Add<MeshRenderer>();
        marker.Mesh = mesh.Build(name);
        marker.Material = new("flat") { Blend = BlendMode.Alpha, IsTwoSided = true };
        marker.SceneObject.SetActive(false);
        return marker.SceneObject;
    }
}
