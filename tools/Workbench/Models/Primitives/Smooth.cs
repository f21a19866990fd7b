namespace ZentrikFootball.Workbench;

/// <summary>Soft steps, and soft joins of surfaces given by distances: a width in metres says how far the crease is rounded.</summary>
static class Smooth
{
    /// <summary>Rises gently from 0 to 1 between the bounds. Bounds in falling order make it fall.</summary>
    public static float Step(float from, float to, float value)
    {
        var part = Math.Clamp((value - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }

    /// <summary>Melts two bodies into one.</summary>
    public static float Union(float a, float b, float width)
    {
        var near = MathF.Max(width - MathF.Abs(a - b), 0) / width;
        return MathF.Min(a, b) - near * near * width * .25f;
    }

    /// <summary>Keeps what lies inside both.</summary>
    public static float Intersect(float a, float b, float width) => -Union(-a, -b, width);

    /// <summary>Takes a hole out of a body.</summary>
    public static float Subtract(float body, float hole, float width) => Intersect(body, -hole, width);
}
