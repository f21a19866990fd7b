namespace Engine;

/// <summary>Places the middle joint of an arm or a leg whose end is wanted at a target.</summary>
static class TwoBoneIK
{
    /// <param name="pole">The way the middle joint points; the part along the limb is ignored.</param>
    /// <returns>Both joints and the axis of the hinge between them.</returns>
    public static (Vector3 Middle, Vector3 End, Vector3 Axis) Solve(Vector3 start, Vector3 target, float first, float second, Vector3 pole)
    {
        var way = target - start;
        // Just short of straight: a limb that snaps to its full length jerks, and its bending plane is lost.
        var length = Math.Clamp(way.Length(), MathF.Abs(first - second) + 0.01f, (first + second) * 0.998f);
        way = Vector3.Normalize(way);
        pole = Vector3.Normalize(pole - way * Vector3.Dot(pole, way));
        var along = (length * length + first * first - second * second) / (2 * length);
        var aside = MathF.Sqrt(MathF.Max(first * first - along * along, 0));
        return (start + way * along + pole * aside, start + way * length, Vector3.Cross(way, pole));
    }
}
