namespace ZentrikFootball;

/// <summary>The areas of a play card that zone defenders drop to, from the offense's left to its right.</summary>
public enum ZoneType
{
    Deep1of2, Deep2of2, Deep1of3, Deep2of3, Deep3of3, Deep1of4, Deep2of4, Deep3of4, Deep4of4, Mid1of2, Mid2of2, Mid1of3, Mid2of3,
    Mid3of3, Mid1of4, Mid2of4, Mid3of4, Mid4of4, FlatLeft, FlatRight, None,
}
