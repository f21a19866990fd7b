/*
 * Adds range checks, random choice and resizing to arrays. As an array's length is fixed, removing
 * and inserting build a new one.
 */
using System;

namespace Vanta;

public static class ArrayExtensions
{
    public static bool InRange<T>(this T[]? source, int index) => source is not null && index >= 0 && index < source.Length;

    /// <summary>
    /// A null or empty array gives the default, which for numbers looks the same as a picked 0.
    /// </summary>
    public static T? PickRandom<T>(this T[]? source) => source is { Length: > 0 } ? World.Current.Random.Pick(source) : default;

    public static void Shuffle<T>(this T[] source)
    {
        for (var i = 0; i < source.Length; i++)
        {
            // Drawing from i onwards leaves the slots already filled untouched.
            var other = World.Current.Random.Int(i, source.Length);
            (source[i], source[other]) = (source[other], source[i]);
        }
    }

    /// <summary>A new array without that element.</summary>
    public static T[] RemoveAt<T>(this T[] source, int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, source.Length);
        return [.. source[..index], .. source[(index + 1)..]];
    }

    /// <summary>
    /// Only the caller's variable gets the new array; other references keep the old one.
    /// </summary>
    public static void RemoveAt<T>(ref T[] source, int index) => source = source.RemoveAt(index);

    /// <summary>-1 puts the value first.</summary>
    public static void InsertAfter<T>(ref T[] source, int index, T val) =>
        source = [.. source[..(index + 1)], val, .. source[(index + 1)..]];
}
