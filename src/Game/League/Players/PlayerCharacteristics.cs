using System;
using System.Globalization;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

/// <summary>
/// One player as team files, editors and generated classes hold him. Franchise and match work on <see cref="TeamAttributes"/>,
/// which takes its values from here.
/// </summary>
public sealed partial class PlayerCharacteristics : IRated
{
    public static readonly string[] Positions = ["QB", "RB", "WR", "TE", "OL", "DL", "LB", "DB", "K", "P"];

    public string? FIRSTNAME;
    public string? LASTNAME;

    /// <summary>By <see cref="PlayerCharacteristic"/>; the places of the three texts stay 0.</summary>
    int[] numbers = new int[(int)DISCIPLINE + 1];
    string? position;
    int playerIndex;

    /// <summary>A rating from outside that was kept with the player; -1 when there is none. The computed overall doesn't read it.</summary>
    int storedOverall = -1;

    bool[] editedFields = new bool[Enum.GetValues<EditedFields>().Length];

    /// <summary>What an editor can mark as changed.</summary>
    public enum EditedFields
    {
        SKIN, FEET, INCHES, POS, VISOR, SLEEVES, BANDS, WRAPS, PORTRAIT,
        FIRSTNAME, LASTNAME, NUMBER, Weight, SPEED, TLK_BRK, FUMBLE, CATCH, BLKING,
        THR_ACC, KCK_PWR, KCK_ACC, BLK_BRK, TACKLE, THR_PWR, FITNESS, AWARE, AGIL,
        COVER, HIT_PWR, ENDUR, AGE, POTENTIAL, YRS_CONTRACT, SALARY,
    }

    /// <summary>A number as it stands; names and position read as 0.</summary>
    public int this[PlayerCharacteristic characteristic]
    {
        get => numbers[(int)characteristic];
        private set => numbers[(int)characteristic] = value;
    }

    public string? GetPosition() => position;

    /// <summary>Anything but the ten known groups, written exactly so, becomes a quarterback.</summary>
    public void SetPosition(string? pos) => position = Positions.Contains(pos) ? pos : "QB";

    public int GetPlayerIndex() => playerIndex;

    public void SetPlayerIndex(int index) => playerIndex = index;

    public void SetPlayerIndex(string? text) => playerIndex = ConvertToPlayerCharacteristic(text, 0, 999);

    public void SetJerseyNumber(int number) => this[NUMBER] = number;

    /// <summary>Reads the text, whatever it holds, into the range of the number.</summary>
    public void Set(PlayerCharacteristic characteristic, string? text) => Set(characteristic, text.ToInt());

    public void Set(PlayerCharacteristic characteristic, int value)
    {
        var (min, max) = RangeOf(characteristic);
        this[characteristic] = Math.Clamp(value, min, max);
    }

    /// <summary>Text that is no whole number counts as 0 before it is clamped.</summary>
    public static int ConvertToPlayerCharacteristic(string? text, int valMin, int valMax) => Math.Clamp(text.ToInt(), valMin, valMax);

    public static int HeightToFeet(int heightInInches) => heightInInches / 12;

    public static int HeightToModInches(int heightInInches) => heightInInches % 12;

    public static string ConvertHeightToInches(string feet, string inches)
    {
        try
        {
            return $"{ParseStrictly(feet) * 12 + ParseStrictly(inches)}";
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            Log.Info(fault.Message);
            return "0";
        }
    }

    public string GetFormattedHeight() => $"{HeightToFeet(GetHeight())}' {HeightToModInches(GetHeight())}'";

    public static string? GetLongPositionName(string? position) => position switch
    {
        "QB" => "QUARTERBACK",
        "RB" => "RUNNING BACK",
        "WR" => "WIDE RECEIVER",
        "TE" => "TIGHT END",
        "OL" => "OFFENSIVE LINEMAN",
        "DL" => "DEFENSIVE LINEMAN",
        "LB" => "LINEBACKER",
        "DB" => "DEFENSIVE BACK",
        "K" => "KICKER",
        "P" => "PUNTER",
        _ => position,
    };

    public void setAsEdited(string stat) => editedFields[Array.IndexOf(Enum.GetNames<EditedFields>(), stat)] = true;

    public void setUnedited() => Array.Clear(editedFields);

    public List<string> getEditedFields() => [.. Enum.GetNames<EditedFields>().Where((_, field) => editedFields[field])];

    /// <summary>0 to 99 at his own position.</summary>
    public int GetOverallRating() =>
        OverallWeights.For(position) is { } weights ? (int)MathF.Round(Math.Min(OverallWeights.Sum(weights, this), 99)) : 0;

    /// <summary>Up to 5 off, and not clamped to 0..99.</summary>
    public int GetFuzzyOverallRating() => GetOverallRating() + World.Current.Random.Between(-5, 5);

    /// <summary>The same player with every number inside its range.</summary>
    internal PlayerCharacteristics CopyWithinLimits(int playerIndex)
    {
        var copy = new PlayerCharacteristics { FIRSTNAME = FIRSTNAME, LASTNAME = LASTNAME, playerIndex = playerIndex };
        copy.SetPosition(position);
        foreach (var characteristic in TeamAttributes.Numeric)
            copy.Set(characteristic, this[characteristic]);
        return copy;
    }

    public override string ToString() => $"{position} {FIRSTNAME} {LASTNAME}";

    /// <summary>What files may hold. Editors offer less for some numbers.</summary>
    public static (int Min, int Max) RangeOf(PlayerCharacteristic characteristic) => characteristic switch
    {
        SKIN => (1, 6),
        NUMBER => (0, 99),
        HEIGHT => (48, 96),
        WEIGHT => (120, 500),
        PORTRAIT => (0, 332),
        VISOR or SLEEVES or BANDS or WRAPS => (0, 1),
        AGE => (10, 99),
        YRS_CONTRACT => (0, 99),
        SALARY => (0, 999_999_999),
        _ => (1, 99),
    };

    static int ParseStrictly(string? text) => int.Parse(text ?? "", NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>Whether a saved player has the arrays that a new one has.</summary>
    internal bool IsValid() => numbers.Length == (int)DISCIPLINE + 1 && editedFields.Length == Enum.GetValues<EditedFields>().Length;
}
