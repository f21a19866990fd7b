namespace ZentrikFootball.Playtest;

/// <summary>Draws how a match is played: every way of playing, and each option over the whole range that its window offers.</summary>
static class OptionDraw
{
    static readonly int[] difficulties = [10, 7, 4, 1];
    static readonly int[] quarters = [180, 300, 600, 900];

    /// <summary>Seconds of a quarter at the usual clock speed, beyond which a match takes too long to be played by the hundred.</summary>
    const int LongestQuarter = 900;

    static readonly (string Name, Func<Rng, object> Draw)[] ranges =
    [
        (nameof(SGD_GameSettings.GlobalTimeScale), static random => random.Between(6, 24) / 20f),
        (nameof(SGD_GameSettings.ClockSpeed), static random => random.Between(1, 20)),
        (nameof(SGD_GameSettings.AcceleratedClockValue), static random => random.Between(10, 35)),
        (nameof(SGD_GameSettings.InjuryFrequency), static random => random.Between(1, 20)),
        (nameof(SGD_GameSettings.PenaltyFrequency), static random => (float)random.Between(0, 50)),
        (nameof(SGD_GameSettings.CameraHeightZoom), static random => random.Between(0, 20) / 20f),
        (nameof(SGD_GameSettings.CameraDepthZoom), static random => random.Between(0, 20) / 20f),
        (nameof(SGD_ExhibitionSettings.WeatherTypeIndex), static random => random.Int(0, 4)),
        (nameof(SGD_ExhibitionSettings.WindIndex), static random => random.Int(0, 3)),
    ];

    static readonly string[] switches =
    [
        nameof(SGD_GameSettings.AcceleratedClock), nameof(SGD_GameSettings.TwoMinuteWarningEnabled),
        nameof(SGD_GameSettings.UseFatigue), nameof(SGD_GameSettings.UseInjuries), nameof(SGD_GameSettings.DelayOfGame),
        nameof(SGD_GameSettings.FalseStart), nameof(SGD_GameSettings.OffensiveHolding), nameof(SGD_GameSettings.OffensivePassInterference),
        nameof(SGD_GameSettings.DefensivePassInterference), nameof(SGD_GameSettings.Facemask), nameof(SGD_GameSettings.IllegalForwardPass),
        nameof(SGD_GameSettings.Offsides), nameof(SGD_GameSettings.Encroachment), nameof(SGD_GameSettings.KickoffOutOfBounds),
        nameof(SGD_GameSettings.IntentionalGrounding),
    ];

    public static MatchOptions Draw(MatchOptions options)
    {
        var random = new Rng(options.Seed);
        var settings = ranges.ToDictionary(static range => range.Name, range => range.Draw(random));
        foreach (var name in switches)
            settings[name] = random.Chance(50);
        foreach (var (name, value) in options.Settings)
            settings[name] = value;
        var pace = (int)settings[nameof(SGD_GameSettings.ClockSpeed)] / (float)new SGD_GameSettings().ClockSpeed;
        var type = random.Pick(Enum.GetValues<QuickMatchType>());
        return options with
        {
            Type = type,
            PersonIsHome = random.Chance(50),
            Difficulty = new(random.Pick(difficulties), random.Pick(difficulties)),
            QuarterSeconds = random.Pick([.. quarters.Where((seconds, index) => index == 0 || seconds <= LongestQuarter * pace)]),
            AimsPasses = random.Chance(50) && type == QuickMatchType.PlayerVsAI,
            IsPatient = random.Chance(25),
            Settings = settings,
        };
    }
}
