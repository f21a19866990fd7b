namespace ZentrikFootball.Workbench;

/// <summary>The football in metres, its length along z: rings that narrow towards the ends.</summary>
static class BallShape
{
    const float HalfLength = .142f, Radius = .086f;
    const int Rings = 14, Sides = 16;

    public static Mesh Build()
    {
        var builder = new MeshBuilder();
        for (var ring = 0; ring <= Rings; ring++)
            for (var side = 0; side < Sides; side++)
                builder.Add(Corner(-MathF.Cos(ring * MathF.PI / Rings), side * MathF.Tau / Sides));
        for (var ring = 0; ring < Rings; ring++)
            for (var side = 0; side < Sides; side++)
            {
                int a = ring * Sides + side, b = ring * Sides + (side + 1) % Sides;
                builder.AddTriangle(a, b, a + Sides);
                builder.AddTriangle(b, b + Sides, a + Sides);
            }
        return builder.Build("ball");
    }

    static Vertex Corner(float along, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var reach = MathF.Pow(MathF.Max(1 - along * along, 0), .8f);

        // How fast the outline narrows says how far the surface leans towards the end.
        var slope = -1.6f * along * MathF.Pow(MathF.Max(1 - along * along, .02f), -.2f) * Radius / HalfLength;
        return new(
            new(cos * Radius * reach, sin * Radius * reach, along * HalfLength),
            Vector3.Normalize(new(cos, sin, -slope)), new(along, angle / MathF.Tau, 0, 0), Pixel.White);
    }
}
