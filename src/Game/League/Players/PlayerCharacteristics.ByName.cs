using System;
using System.Globalization;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

// Editors and grids reach a number by its name or by its place in a list.
public sealed partial class PlayerCharacteristics
{
    static readonly Dictionary<string, PlayerCharacteristic> byName = Enum.GetValues<PlayerCharacteristic>()
        .Where(static one => one is not (FIRST or LAST or POS or DISCIPLINE))
        .ToDictionary(static one => one switch { HEIGHT => "Height", WEIGHT => "Weight", _ => one.ToString() });

    /// <summary>An unknown name changes nothing.</summary>
    public void SetCharacteristic(string charName, string? value)
    {
        switch (charName)
        {
            case "FIRSTNAME": FIRSTNAME = value; break;
            case "LASTNAME": LASTNAME = value; break;
            case "POS": SetPosition(value); break;
            case "OVERALL": storedOverall = ParseStrictly(value); break;
            default:
                if (byName.TryGetValue(charName, out var characteristic))
                    Set(characteristic, value);
                break;
        }
    }

    /// <summary>Empty for an unknown name.</summary>
    public string? GetCharacteristic(string charName) => charName switch
    {
        "FIRSTNAME" => FIRSTNAME,
        "LASTNAME" => LASTNAME,
        "POS" => position,
        "FEET" => ToText(HeightToFeet(GetHeight())),
        "INCHES" => ToText(HeightToModInches(GetHeight())),
        "OVERALL" => ToText(storedOverall),
        _ => byName.TryGetValue(charName, out var characteristic) ? ToText(this[characteristic]) : "",
    };

    public string? GetCharacteristicByAttributeIndex(int index) => (PlayerCharacteristic)index switch
    {
        FIRST => FIRSTNAME,
        LAST => LASTNAME,
        POS => position,
        >= FIRST and <= DISCIPLINE => ToText(numbers[index]),
        _ => "NOT FOUND",
    };

    public string? ConvertStatByPositionToValue(int pos) =>
        pos is >= 0 and < (int)DISCIPLINE ? GetCharacteristicByAttributeIndex(pos) : "";

    /// <summary>The least and the most that an editor offers.</summary>
    public static int[] GetMinMaxForCharacteristic(string characteristic) => characteristic switch
    {
        "SALARY" => [1, 999_999_999],
        "AGE" => [18, 99],
        "PORTRAIT" => [0, 332],
        "Weight" => [140, 450],
        _ => [0, 99],
    };

    /// <summary>The seventeen ratings, those first that matter most at a position. Null for an unknown one.</summary>
    public static PlayerCharacteristic[]? GetAttributeOrderFor(string position)
    {
        if (RatingOrders.For(position) is { } order)
            return [.. order];
        Log.Info($"Position not found for position: {position}");
        return null;
    }

    static string ToText(int number) => number.ToString(CultureInfo.InvariantCulture);
}
