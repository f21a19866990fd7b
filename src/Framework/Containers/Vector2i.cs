/*
 * Provides integer arithmetic, rotation, bounds tests and cell iteration for 2D grids. The
 * mutating methods compute a new value with the static version and assign it to this, so they
 * change only the variable they are called on. Equality comes from the record and compares both
 * coordinates. Integer operators wrap on overflow unless the build checks arithmetic.
 */
using System;

namespace Vanta;

/// <summary>An integer grid coordinate.</summary>
public record struct Vector2i(int x, int y)
{
    public static readonly Vector2i down = new(0, -1), up = new(0, 1), left = new(-1, 0), right = new(1, 0), one = new(1, 1),
        zero = new(0, 0);

    /// <summary>
    /// 0 is x and 1 is y; any other index throws, on reading and on writing.
    /// </summary>
    public int this[int i]
    {
        readonly get => i switch { 0 => x, 1 => y, _ => throw new IndexOutOfRangeException("Invalid Vector2i index!") };
        set
        {
            switch (i)
            {
                case 0: x = value; break;
                case 1: y = value; break;
                default: throw new IndexOutOfRangeException("Invalid Vector2i index!");
            }
        }
    }

    /// <summary>
    /// The cast makes the products float: 50000 * 50000 is 2.5 billion, more than an int holds.
    /// </summary>
    public readonly float sqrMagnitude => (float)x * x + (float)y * y;
    public readonly float magnitude => MathF.Sqrt(sqrMagnitude);

    public void Set(int x, int y) => this = new(x, y);

    public void Scale(Vector2i scale) => this = Scale(this, scale);

    public void RotateCW() => this = RotateCW(this);

    public void RotateCCW() => this = RotateCCW(this);

    public static Vector2i operator +(Vector2i a, Vector2i b) => new(a.x + b.x, a.y + b.y);
    public static Vector2i operator -(Vector2i a, Vector2i b) => new(a.x - b.x, a.y - b.y);
    public static Vector2i operator -(Vector2i a) => new(-a.x, -a.y);
    public static Vector2i operator *(Vector2i a, int d) => new(a.x * d, a.y * d);
    public static Vector2i operator *(int d, Vector2i a) => a * d;
    /// <summary>
    /// Integer division drops the fraction, so (-3, 3) / 2 gives (-1, 1). A divisor of 0 throws
    /// DivideByZeroException.
    /// </summary>
    public static Vector2i operator /(Vector2i a, int d) => new(a.x / d, a.y / d);

    /// <summary>Truncates towards zero.</summary>
    public static explicit operator Vector2i(Vector2 v) => new((int)v.X, (int)v.Y);
    public static explicit operator Vector2i(Vector3 v) => new((int)v.X, (int)v.Y);
    public static implicit operator Vector2(Vector2i v) => new(v.x, v.y);
    public static implicit operator Vector3(Vector2i v) => new(v.x, v.y, 0);

    public static float Magnitude(Vector2i a) => a.magnitude;
    public static float SqrMagnitude(Vector2i a) => a.sqrMagnitude;
    public static float Distance(Vector2i a, Vector2i b) => (a - b).magnitude;
    public static int Dot(Vector2i a, Vector2i b) => a.x * b.x + a.y * b.y;
    public static Vector2i Min(Vector2i a, Vector2i b) => new(int.Min(a.x, b.x), int.Min(a.y, b.y));
    public static Vector2i Max(Vector2i a, Vector2i b) => new(int.Max(a.x, b.x), int.Max(a.y, b.y));
    public static Vector2i Scale(Vector2i a, Vector2i b) => new(a.x * b.x, a.y * b.y);
    /// <summary>
    /// Clockwise with y pointing up: up (0, 1) becomes right (1, 0).
    /// </summary>
    public static Vector2i RotateCW(Vector2i a) => new(a.y, -a.x);
    /// <summary>
    /// Undoes RotateCW: right (1, 0) becomes up (0, 1).
    /// </summary>
    public static Vector2i RotateCCW(Vector2i a) => new(-a.y, a.x);

    /// <summary>Visits every cell from the first corner up to, but excluding, the second, column by column.</summary>
    public static void RectLoop(Vector2i from, Vector2i to, Action<Vector2i> body)
    {
        ArgumentNullException.ThrowIfNull(body);
        // From (0, 0) to (2, 2) the order is (0, 0), (0, 1), (1, 0), (1, 1). If either end is not
        // above its start, body is not called.
        for (var x = from.x; x < to.x; x++)
            for (var y = from.y; y < to.y; y++)
                body(new(x, y));
    }

    /// <summary>
    /// Uses the same half-open range as RectLoop, so exactly the cells visited there are within
    /// bounds.
    /// </summary>
    public readonly bool IsWithinBounds(Vector2i from, Vector2i to) => x >= from.x && x < to.x && y >= from.y && y < to.y;

    /// <summary>
    /// The shift binds tighter than the xor. (1, 0) and (0, 64) both give 64, which equality then
    /// tells apart. Changing a coordinate changes the hash, so a key must not be altered while a
    /// dictionary holds it.
    /// </summary>
    public readonly override int GetHashCode() => x << 6 ^ y;

    public readonly override string ToString() => $"({x}, {y})";
}
