/*
 * Keeps the choices of a quick match as plain values, unclamped. A new record starts from
 * SetDefaultValues, which can also be called to reset one.
 */
namespace ZentrikFootball;

/// <summary>The last quick match, offered again.</summary>
public sealed class SGD_ExhibitionSettings : SavedGameData
{
    public int StadiumSetIndex { get; set; }
    public int WeatherTypeIndex { get; set; }
    public int TimeOfDayIndex { get; set; }
    public int WindIndex { get; set; }
    public int DefDifficulty { get; set; }
    public int OffDifficulty { get; set; }
    public int QuarterLengthIndex { get; set; }
    public bool UseFatigue { get; set; }
    public bool UseInjuries { get; set; }

    public SGD_ExhibitionSettings() => SetDefaultValues();

    /// <summary>
    /// Must cover every property: one left out would keep its old value on a reset.
    /// </summary>
    public void SetDefaultValues()
    {
        StadiumSetIndex = WeatherTypeIndex = TimeOfDayIndex = WindIndex = 0;
        DefDifficulty = OffDifficulty = QuarterLengthIndex = 1;
        UseFatigue = UseInjuries = true;
    }
}
