namespace ZentrikFootball.Workbench;

/// <summary>How open to the sky each point of a body is, baked into the vertices: creases and armpits stay dark in any light.</summary>
static class Occlusion
{
    /// <summary>Looks this far out along the normal; where the body is nearer than that, light is missing.</summary>
    static readonly (float Distance, float Weight)[] probes = [(.02f, .30f), (.05f, .32f), (.10f, .25f), (.17f, .18f)];

    /// <param name="body">The whole body at rest.</param>
    /// <returns>1 in the open, 0 in a deep crease.</returns>
    public static float Openness(DistanceFunction body, Vector3 point, Vector3 normal)
    {
        var shade = 0f;
        foreach (var (distance, weight) in probes)
        {
            var free = body(Mirror.ToLeft(point + normal * (distance + .004f)));
            shade += weight * Math.Clamp((distance - free) / distance, 0, 1);
        }
        return Math.Clamp(1 - shade, 0, 1);
    }
}
