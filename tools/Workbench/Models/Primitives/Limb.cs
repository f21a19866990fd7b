namespace ZentrikFootball.Workbench;

/// <summary>A tapering rod with round ends: limbs, fingers, neck.</summary>
readonly record struct Limb(Vector3 From, Vector3 To, float FromRadius, float ToRadius)
{
    public float Distance(Vector3 point)
    {
        var axis = To - From;
        var along = Math.Clamp(Vector3.Dot(point - From, axis) / axis.LengthSquared(), 0, 1);
        return (point - From - axis * along).Length() - (FromRadius + (ToRadius - FromRadius) * along);
    }
}
