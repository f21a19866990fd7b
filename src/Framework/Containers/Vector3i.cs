/*
 * Provides integer arithmetic, quarter turns, bounds tests and cell iteration for 3D grids.
 * Mutating methods assign a newly computed value to this, so they affect only the variable they
 * are called on. CubeLoop has a fixed nesting; code that needs another one can write its own three
 * loops and ask GetCoord which coordinate each level runs, then set it through the indexer.
 */
using System;

namespace Vanta;

/// <summary>An integer coordinate in a 3D grid.</summary>
public record struct Vector3i(int x, int y, int z = 0)
{
    /// <summary>
    /// Where z is left out, it takes its default of 0.
    /// </summary>
    public static readonly Vector3i back = new(0, 0, -1), forward = new(0, 0, 1), down = new(0, -1), up = new(0, 1);
    public static readonly Vector3i left = new(-1, 0), right = new(1, 0), one = new(1, 1, 1), zero = new(0, 0);

    /// <summary>
    /// One row for each LoopOrder, in the order of the enum, as GetCoord uses the enum's number as
    /// the row. Reordering one without the other would return wrong coordinates. YZX is row 3, { 1,
    /// 2, 0 }, so its middle loop, level 1, runs coordinate 2, which is z.
    /// </summary>
    static readonly int[,] loopCoords = { { 2, 1, 0 }, { 2, 0, 1 }, { 0, 2, 1 }, { 1, 2, 0 }, { 1, 0, 2 }, { 0, 1, 2 } };

    /// <summary>The order of three nested loops, the outermost coordinate first.</summary>
    public enum LoopOrder { ZYX, ZXY, XZY, YZX, YXZ, XYZ }

    /// <summary>Which coordinate a loop runs, x being 0; level 0 is the outermost loop.</summary>
    public static int GetCoord(LoopOrder order, int level) => loopCoords[(int)order, level];

    /// <summary>
    /// 0, 1 and 2 are x, y and z, the same numbers that GetCoord returns; any other index throws.
    /// </summary>
    public int this[int i]
    {
        readonly get => i switch { 0 => x, 1 => y, 2 => z, _ => throw new IndexOutOfRangeException("Invalid Vector3i index!") };
        set
        {
            switch (i)
            {
                case 0: x = value; break;
                case 1: y = value; break;
                case 2: z = value; break;
                default: throw new IndexOutOfRangeException("Invalid Vector3i index!");
            }
        }
    }

    public readonly float sqrMagnitude => x * x + y * y + z * z;
    public readonly float magnitude => MathF.Sqrt(sqrMagnitude);

    public void Set(int x, int y, int z) => this = new(x, y, z);

    public void Scale(Vector3i scale) => this = Scale(this, scale);

    public static Vector3i operator +(Vector3i a, Vector3i b) => new(a.x + b.x, a.y + b.y, a.z + b.z);
    public static Vector3i operator -(Vector3i a, Vector3i b) => new(a.x - b.x, a.y - b.y, a.z - b.z);
    public static Vector3i operator -(Vector3i a) => new(-a.x, -a.y, -a.z);
    public static Vector3i operator *(Vector3i a, int d) => new(a.x * d, a.y * d, a.z * d);
    public static Vector3i operator *(int d, Vector3i a) => a * d;
    /// <summary>
    /// Drops the fraction of each coordinate, so -3 / 2 gives -1. A divisor of 0 throws
    /// DivideByZeroException.
    /// </summary>
    public static Vector3i operator /(Vector3i a, int d) => new(a.x / d, a.y / d, a.z / d);

    /// <summary>Truncates towards zero.</summary>
    public static explicit operator Vector3i(Vector3 v) => new((int)v.X, (int)v.Y, (int)v.Z);
    /// <summary>
    /// A float holds whole numbers exactly only up to 16,777,216; larger coordinates may be
    /// rounded.
    /// </summary>
    public static implicit operator Vector3(Vector3i v) => new(v.x, v.y, v.z);

    public static float Magnitude(Vector3i a) => a.magnitude;
    public static float SqrMagnitude(Vector3i a) => a.sqrMagnitude;
    public static float Distance(Vector3i a, Vector3i b) => (a - b).magnitude;
    public static int Dot(Vector3i a, Vector3i b) => a.x * b.x + a.y * b.y + a.z * b.z;
    /// <summary>
    /// The order of the operands matters: right with up gives (0, 0, 1), forward, while up with
    /// right gives back. Parallel vectors give zero.
    /// </summary>
    public static Vector3i Cross(Vector3i l, Vector3i r) => new(l.y * r.z - l.z * r.y, l.z * r.x - l.x * r.z, l.x * r.y - l.y * r.x);
    public static Vector3i Min(Vector3i a, Vector3i b) => new(int.Min(a.x, b.x), int.Min(a.y, b.y), int.Min(a.z, b.z));
    public static Vector3i Max(Vector3i a, Vector3i b) => new(int.Max(a.x, b.x), int.Max(a.y, b.y), int.Max(a.z, b.z));
    public static Vector3i Scale(Vector3i a, Vector3i b) => new(a.x * b.x, a.y * b.y, a.z * b.z);

    /// <summary>Visits every cell from the first corner up to, but excluding, the second, z running fastest.</summary>
    public static void CubeLoop(Vector3i from, Vector3i to, Action<Vector3i> body)
    {
        ArgumentNullException.ThrowIfNull(body);
        // From (0, 0, 0) to (1, 2, 2) the order is (0, 0, 0), (0, 0, 1), (0, 1, 0), (0, 1, 1). If
        // any end is not above its start, body is not called.
        for (var x = from.x; x < to.x; x++)
            for (var y = from.y; y < to.y; y++)
                for (var z = from.z; z < to.z; z++)
                    body(new(x, y, z));
    }

    /// <summary>
    /// The lower corner is inside and the upper one outside, matching the cells that CubeLoop
    /// visits.
    /// </summary>
    public readonly bool IsWithinBounds(Vector3i from, Vector3i to) =>
        x >= from.x && x < to.x && y >= from.y && y < to.y && z >= from.z && z < to.z;

    /// <summary>A quarter turn about x (0), y (1) or z (2).</summary>
    public void RotateCW(int coordinate) =>
        this = coordinate switch { 0 => new(x, -z, y), 1 => new(z, y, -x), 2 => new(-y, x, z), _ => this };

    /// <summary>The inverse of <see cref="RotateCW"/>.</summary>
    public void RotateCCW(int coordinate) =>
        this = coordinate switch { 0 => new(x, z, -y), 1 => new(-z, y, x), 2 => new(y, -x, z), _ => this };

    /// <summary>
    /// The shifts bind tighter than the xor. (4, 0, 0) and (0, 1, 0) both give 4; the record's
    /// equality, which compares all three coordinates, keeps such keys distinct. A key must not be
    /// altered while a dictionary holds it.
    /// </summary>
    public readonly override int GetHashCode() => x ^ y << 2 ^ z >> 2;

    public readonly override string ToString() => $"({x}, {y}, {z})";
}
