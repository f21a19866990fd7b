/*
 * Lets grid code address array cells with Vector2i and Vector3i instead of separate indices. Each
 * method passes the array through Checked and then uses the built-in indexer, so a coordinate
 * outside the array throws IndexOutOfRangeException.
 */
using System;

namespace Vanta;

/// <summary>Indexes rectangular and jagged arrays by an integer vector.</summary>
public static class IntVectorArrayExtensions
{
    public static T GetValue<T>(this T[,] array, Vector2i index) => Checked(array)[index.x, index.y];

    public static void SetValue<T>(this T[,] array, T newValue, Vector2i index) => Checked(array)[index.x, index.y] = newValue;

    /// <summary>
    /// x picks the outer array and y the element in it. Only the outer array is checked for null; a
    /// null row throws NullReferenceException.
    /// </summary>
    public static T GetValue<T>(this T[][] array, Vector2i index) => Checked(array)[index.x][index.y];

    public static void SetValue<T>(this T[][] array, T newValue, Vector2i index) => Checked(array)[index.x][index.y] = newValue;

    public static T GetValue<T>(this T[,,] array, Vector3i index) => Checked(array)[index.x, index.y, index.z];

    public static void SetValue<T>(this T[,,] array, T newValue, Vector3i index) => Checked(array)[index.x, index.y, index.z] = newValue;

    public static T GetValue<T>(this T[][][] array, Vector3i index) => Checked(array)[index.x][index.y][index.z];

    public static void SetValue<T>(this T[][][] array, T newValue, Vector3i index) => Checked(array)[index.x][index.y][index.z] = newValue;

    /// <summary>
    /// Arguments are evaluated left to right, so the check on the first covers the second too.
    /// </summary>
    public static Vector2i GetSize<T>(this T[,] array) => new(Checked(array).GetLength(0), array.GetLength(1));

    public static Vector3i GetSize<T>(this T[,,] array) => new(Checked(array).GetLength(0), array.GetLength(1), array.GetLength(2));

    /// <summary>
    /// Turns a null array into an ArgumentNullException, since an extension method can be called on
    /// null.
    /// </summary>
    static TArray Checked<TArray>(TArray? array) where TArray : class
    {
        ArgumentNullException.ThrowIfNull(array);
        return array;
    }
}
