namespace ZentrikFootball.Workbench;

/// <summary>
/// Sum of squared distances to a set of planes, as the ten different coefficients of a symmetrical 4x4 matrix.
/// Doubles, because the sums nearly cancel out.
/// </summary>
readonly record struct ErrorQuadric(
    double XX, double XY, double XZ, double XW,
    double YY, double YZ, double YW,
    double ZZ, double ZW, double WW)
{
    /// <summary>The plane of a triangle, weighted by its area.</summary>
    public static ErrorQuadric OfTriangle(Vector3 a, Vector3 b, Vector3 c)
    {
        var normal = Vector3.Cross(b - a, c - a);
        var area = normal.Length();
        if (area > 1e-12f)
            normal /= area;
        double x = normal.X, y = normal.Y, z = normal.Z, w = -Vector3.Dot(normal, a);
        return new(
            x * x * area, x * y * area, x * z * area, x * w * area,
            y * y * area, y * z * area, y * w * area,
            z * z * area, z * w * area, w * w * area);
    }

    public static ErrorQuadric operator +(ErrorQuadric a, ErrorQuadric b) => new(
        a.XX + b.XX, a.XY + b.XY, a.XZ + b.XZ, a.XW + b.XW,
        a.YY + b.YY, a.YZ + b.YZ, a.YW + b.YW,
        a.ZZ + b.ZZ, a.ZW + b.ZW, a.WW + b.WW);

    public double ErrorAt(Vector3 point)
    {
        double x = point.X, y = point.Y, z = point.Z;
        return XX * x * x + 2 * XY * x * y + 2 * XZ * x * z + 2 * XW * x
            + YY * y * y + 2 * YZ * y * z + 2 * YW * y
            + ZZ * z * z + 2 * ZW * z + WW;
    }

    /// <summary>The point of least error. Flat surroundings have none.</summary>
    public bool TryFindBest(out Vector3 point)
    {
        var determinant = XX * (YY * ZZ - YZ * YZ) - XY * (XY * ZZ - YZ * XZ) + XZ * (XY * YZ - YY * XZ);
        if (Math.Abs(determinant) <= 1e-22)
        {
            point = default;
            return false;
        }
        var x = -XW * (YY * ZZ - YZ * YZ) + XY * (YW * ZZ - YZ * ZW) - XZ * (YW * YZ - YY * ZW);
        var y = XX * (YZ * ZW - YW * ZZ) + XW * (XY * ZZ - YZ * XZ) + XZ * (YW * XZ - XY * ZW);
        var z = XX * (YW * YZ - YY * ZW) + XY * (XY * ZW - YW * XZ) - XW * (XY * YZ - YY * XZ);
        point = new((float)(x / determinant), (float)(y / determinant), (float)(z / determinant));
        return true;
    }
}
