using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The areas of a play card that zone defenders drop to.</summary>
public static class CardZones
{
    const float Left = -132, Width = 264, Gap = 3;
    const float DeepFrom = 40, MidFrom = 0, FlatFrom = -30, FlatWidth = 76;

    static readonly SKColor deep = new(35, 125, 203);
    static readonly SKColor mid = new(178, 178, 30);
    static readonly SKColor flat = new(59, 159, 134);

    /// <summary>
    /// In the order of <see cref="ZoneType"/>: the deep and the middle band in halves, thirds and quarters, then the flats.
    /// </summary>
    static readonly SKRect[] areas =
    [
        .. from depth in new[] { DeepFrom, MidFrom }
           from shares in new[] { 2, 3, 4 }
           from share in Enumerable.Range(0, shares)
           select SKRect.Create(Left + Width / shares * share + Gap / 2, depth, Width / shares - Gap, 37),
        SKRect.Create(Left, FlatFrom, FlatWidth, 27),
        SKRect.Create(-Left - FlatWidth, FlatFrom, FlatWidth, 27),
    ];

    public static SKRect AreaOf(ZoneType zone) => areas[(int)zone];

    public static SKColor ColorOf(ZoneType zone) => zone switch
    {
        <= ZoneType.Deep4of4 => deep,
        <= ZoneType.Mid4of4 => mid,
        _ => flat,
    };
}
