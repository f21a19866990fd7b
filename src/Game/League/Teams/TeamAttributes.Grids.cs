using System;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

// Columns, headers and grades for the player grids.
public sealed partial class TeamAttributes
{
    static readonly (PlayerCharacteristic Rating, string Abbreviation)[] attributes =
    [
        (SPEED, "SPD"), (TLK_BRK, "TLB"), (FUMBLE, "FUM"), (CATCH, "CAT"), (BLKING, "BLK"), (THR_ACC, "THA"), (THR_PWR, "THP"),
        (KCK_ACC, "KAC"), (KCK_PWR, "KPW"), (BLK_BRK, "BLB"), (TACKLE, "TCK"), (FITNESS, "FIT"), (AWARE, "AWR"), (COVER, "COV"),
        (HIT_PWR, "HTP"), (ENDUR, "END"), (AGIL, "AGI"),
    ];

    public static int AttributeCount => attributes.Length;

    static readonly PlayerCharacteristic[] general = [AWARE, AGIL, ENDUR, FITNESS, SPEED];
    static readonly PlayerCharacteristic[] offense = [BLKING, CATCH, FUMBLE, TLK_BRK, THR_ACC, THR_PWR];
    static readonly PlayerCharacteristic[] kicking = [KCK_PWR, KCK_ACC];
    static readonly PlayerCharacteristic[] defense = [BLK_BRK, COVER, HIT_PWR, TACKLE];

    public static string GetAttributeAbbreviation(int i) => IsAttribute(i) ? attributes[i].Abbreviation : "";

    public static PlayerCharacteristic GetAttributeRating(int i) => attributes[i].Rating;

    public int[]? GetAttributeArrayByIndex(int i) => IsAttribute(i) ? this[attributes[i].Rating] : null;

    /// <summary>Attribute indexes, those first that matter most at the position.</summary>
    public static int[]? GetAttributeOrder(Position p)
    {
        if (RatingOrders.For(p.ToString()) is { } order)
            return Array.ConvertAll(order, static rating => Array.FindIndex(attributes, one => one.Rating == rating));
        Log.Info($"Position not found for position: {p}");
        return null;
    }

    /// <summary>All columns of a grid for a position, or for "OFF" or "DEF".</summary>
    public static PlayerCharacteristic[] GetAttributeOrder(
        string position, bool includeNumHeightAndWeight, bool includeOtherStats, bool includeAppearance, bool includeFranchise) =>
    [
        .. includeNumHeightAndWeight ? [NUMBER, FIRST, LAST, POS, HEIGHT, WEIGHT] : new[] { FIRST, LAST, POS },
        .. GetRatingColumns(position, kicking),
        .. includeOtherStats ? GetOtherColumns(position) : [],
        .. includeAppearance ? [VISOR, SLEEVES, BANDS, WRAPS, SKIN, PORTRAIT] : Array.Empty<PlayerCharacteristic>(),
        .. includeFranchise ? [POTENTIAL, AGE, YRS_CONTRACT, SALARY] : Array.Empty<PlayerCharacteristic>(),
    ];

    /// <summary>The ratings alone.</summary>
    public static List<PlayerCharacteristic> GetAttributeOrder(string position) => [.. GetRatingColumns(position, [KCK_ACC, KCK_PWR])];

    public static string GetAttributeGradeFromNumber(int value) => value switch
    {
        > 95 => "A+",
        > 90 => "A",
        > 85 => "B+",
        > 80 => "B",
        > 75 => "C+",
        > 65 => "C",
        > 55 => "D+",
        > 40 => "D",
        _ => "F",
    };

    static IEnumerable<PlayerCharacteristic> GetRatingColumns(string position, PlayerCharacteristic[] kicking) =>
        RatingOrders.ColumnsFor(position)
        ?? (position == "DEF" ? [.. general, .. defense, .. offense, .. kicking] : [.. general, .. offense, .. kicking, .. defense]);

    /// <summary>What the row of a position leaves out.</summary>
    static PlayerCharacteristic[] GetOtherColumns(string position) => position switch
    {
        "QB" or "RB" or "WR" or "TE" or "OL" => [.. kicking, .. defense],
        "DL" or "LB" or "DB" => [.. offense, .. kicking],
        "K" or "P" => [.. offense, .. defense],
        _ => [],
    };

    static bool IsAttribute(int i)
    {
        if (attributes.InRange(i))
            return true;
        Log.Info($"Unknown attribute index: {i}");
        return false;
    }
}
