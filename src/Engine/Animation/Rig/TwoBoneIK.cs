namespace Engine;

/// <summary>Analytic IK for an arm or a leg.</summary>
static class TwoBoneIK
{
    /// <param name="pole">The direction of the middle joint; its component along the limb is ignored.</param>
    /// <returns>Both joints and the axis of the hinge between them.</returns>
    public static (Vector3 Middle, Vector3 End, Vector3 Axis) Solve(Vector3 start, Vector3 target, float first, float second, Vector3 pole)
    {
        var direction = target - start;
        // Just short of straight: a limb that snaps to its full length jerks, and its bending plane is lost.
        var length = Math.Clamp(direction.Length(), MathF.Abs(first - second) + .01f, (first + second) * .998f);
        direction = Vector3.Normalize(direction);
        pole = Vector3.Normalize(pole - direction * Vector3.Dot(pole, direction));
        var along = (length * length + first * first - second * second) / (2 * length);
        var lateral = MathF.Sqrt(MathF.Max(first * first - along * along, 0));
        return (start + direction * along + pole * lateral, start + direction * length, Vector3.Cross(direction, pole));
    }
}
