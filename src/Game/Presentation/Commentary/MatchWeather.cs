namespace ZentrikFootball;

/// <summary>The weather of the match set-up, as far as the voices talk about it.</summary>
static class MatchWeather
{
    const int StrongWind = 2;

    public static bool IsRain => PersistentData.weather == Skies.Rain;
    public static bool IsSnow => PersistentData.weather == Skies.Snow;
    public static bool IsStrongWind => PersistentData.windType == StrongWind;
}
