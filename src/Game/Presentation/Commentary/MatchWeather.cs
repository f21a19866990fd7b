namespace ZentrikFootball;

/// <summary>The weather of the match set-up, as far as the voices talk about it.</summary>
static class MatchWeather
{
    public static bool IsRain => PersistentData.weather == 1;
    public static bool IsSnow => PersistentData.weather == 2;
    public static bool IsStrongWind => PersistentData.windType == 2;
}
