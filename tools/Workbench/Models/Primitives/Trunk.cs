namespace ZentrikFootball.Workbench;

/// <summary>A trunk through several cross-sections, each a rectangle rounded almost to an ellipse.</summary>
/// <param name="roundness">2 gives ellipses, more gives squarer sections.</param>
sealed class Trunk(float roundness, params CrossSection[] sections)
{
    const float RimRadius = .015f;

    public float Distance(Vector3 point)
    {
        var index = 0;
        while (index < sections.Length - 2 && point.Y > sections[index + 1].Height)
            index++;
        var below = sections[Math.Max(index - 1, 0)];
        var from = sections[index];
        var to = sections[index + 1];
        var above = sections[Math.Min(index + 2, sections.Length - 1)];
        var part = Math.Clamp((point.Y - from.Height) / (to.Height - from.Height), 0, 1);

        var halfWidth = Curve(below.HalfWidth, from.HalfWidth, to.HalfWidth, above.HalfWidth, part);
        var halfDepth = Curve(below.HalfDepth, from.HalfDepth, to.HalfDepth, above.HalfDepth, part);
        var forward = Curve(below.Forward, from.Forward, to.Forward, above.Forward, part);

        var x = MathF.Pow(MathF.Abs(point.X) / halfWidth, roundness);
        var z = MathF.Pow(MathF.Abs(point.Z - forward) / halfDepth, roundness);
        var side = (MathF.Pow(x + z, 1 / roundness) - 1) * MathF.Min(halfWidth, halfDepth);
        var ends = MathF.Max(sections[0].Height - point.Y, point.Y - sections[^1].Height);
        return Smooth.Intersect(side, ends, RimRadius);
    }

    /// <summary>A smooth curve from b to c that also looks at the neighbours (Catmull-Rom).</summary>
    static float Curve(float a, float b, float c, float d, float part) =>
        b + .5f * part * (c - a + part * (2 * a - 5 * b + 4 * c - d + part * (3 * (b - c) + d - a)));
}
