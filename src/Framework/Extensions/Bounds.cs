/*
 * Merges boxes by their corners, as centres and sizes cannot be combined directly.
 */
namespace Vanta;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 Size)
{
    public Bounds Enclose(Bounds other)
    {
        // On one axis, centre 0 and centre 4, both of size 2, span -1 to 5: centre 2, size 6.
        var low = Vector3.Min(Center - Size / 2, other.Center - other.Size / 2);
        var high = Vector3.Max(Center + Size / 2, other.Center + other.Size / 2);
        return new((low + high) / 2, high - low);
    }
}
