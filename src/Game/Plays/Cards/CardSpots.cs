using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Where the players of a formation stand on a play card. Kicks need more field on the same card than plays from scrimmage.
/// </summary>
public sealed class CardSpots
{
    /// <summary>Where rushers aim on a defensive card.</summary>
    public const float BlitzDepth = -66;

    const float HalfUnitSideways = 8.4375f;
    const float HalfUnitInDepth = 15;
    const float HighestSpot = 70;
    const float SpotOfWhoeverIsHigher = 50;

    readonly SKPoint[] spots;

    CardSpots(SKPoint[] spots, float ball) => (this.spots, Ball) = (spots, ball);

    /// <summary>Depth of the ball.</summary>
    public float Ball { get; }

    public SKPoint this[int slot] => spots[slot];

    public static CardSpots Of(FormationType type, FormationPositions layout)
    {
        var (scaleX, scaleZ, offset, quarterback) = type switch
        {
            FormationType.Offense => (.8f, .5f, 0, -4),
            FormationType.Defense => (.8f, .65f, -55, 0),
            FormationType.OffSpecial => (.8f, .5f, 25, 0),
            FormationType.DefSpecial => (.8f, .4f, -40, 0),
            FormationType.KickBlock => (.8f, .2f, 30, 0),
            FormationType.Kickoff => (.7f, .7f, 80, 0),
            FormationType.KickReturn => (.5f, .17f, -80, 0),
            _ => (.8f, 1f, 0, 0),
        };
        var spots = new SKPoint[layout.GetXLocations().Length];
        for (var slot = 0; slot < spots.Length; slot++)
        {
            var depth = offset + layout.GetZLocations()[slot] * HalfUnitInDepth * scaleZ;
            spots[slot] = new(layout.GetXLocations()[slot] * HalfUnitSideways * scaleX,
                (depth > HighestSpot ? SpotOfWhoeverIsHigher : depth) + (slot == Slot.Quarterback ? quarterback : 0));
        }
        return new(spots, offset);
    }
}
