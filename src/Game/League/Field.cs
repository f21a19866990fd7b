namespace ZentrikFootball;

/// <summary>
/// The dimensions of the playing field in world units. The offense's own goal line is at z = 0 and it attacks towards +z.
/// </summary>
public static class Field
{
    public const float Yard = .48f;
    public const float MetresPerUnit = 1.905f;

    /// <summary>Formations, routes and blitz gaps are written in these.</summary>
    public const float HalfUnit = .5f;

    public const float Length = 48, Midfield = Length / 2;
    /// <summary>From midfield to the back of an end zone.</summary>
    public const float MidfieldToEndLine = 28.8f;

    /// <summary>Players stand and run no nearer to the end lines.</summary>
    public const float DeepLimit = 52.5f, BackLimit = -4.5f;

    /// <summary>In the end zone, with a step to spare before the limit.</summary>
    public const float DeepestRun = 52;

    /// <summary>A punt that comes down any deeper is left to bounce into the end zone.</summary>
    public const float DeepestPuntReturn = 43;

    public const float Width = 25.5f, HalfWidth = Width / 2;

    /// <summary>Distance of the hash marks from the middle, unless the home club's file gives another.</summary>
    public const float HashOffset = 1.7f;

    public const float ExtraPointSpot = 40.8f;
    public const float CrossbarHeight = 1.6f, PostOffset = 1.56f;
}
