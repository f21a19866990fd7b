using System;

namespace ZentrikFootball;

/// <summary>The weekly practice: an intensity gives a budget of points, which are spent on the drills.</summary>
public sealed class PracticePlan(FranchiseLeague league)
{
    public const int NormalIntensity = 2;
    public const int MaxPointsPerDrill = 5;

    public static readonly string[] IntensityWords = ["NONE", "LIGHT", "NORMAL", "HEAVY", "EXTREME"];

    const int PointsPerIntensityLevel = 8;
    const float BonusPerPracticePro = .15f;

    int[] Points => league.Data.practiceStrategy_Current;

    /// <summary>An index into <see cref="IntensityWords"/>.</summary>
    public int Intensity => league.Data.practiceStrategy_Index;

    public int Budget
    {
        get
        {
            var multiplier = 1 + BonusPerPracticePro * league.Staff.CountWithBadge(CoachBadgeName.Practice_Pro);
            return (int)MathF.Round(multiplier * Intensity * PointsPerIntensityLevel);
        }
    }

    /// <summary>Negative after a coach who widened the budget has left.</summary>
    public int RemainingPoints => Budget - Points.Sum();

    public int GetPracticeValueForWeek(PracticeDrills drill) => Points[(int)drill];

    public void IncreasePracticeIntensity() => league.Data.practiceStrategy_Index = Math.Min(Intensity + 1, IntensityWords.Length - 1);

    /// <summary>Clears the drills, whose points might no longer be there.</summary>
    public void DecreasePracticeIntensity()
    {
        if (Intensity == 0)
            return;
        league.Data.practiceStrategy_Index--;
        Array.Clear(Points);
    }

    public void IncreaseValue(PracticeDrills drill)
    {
        if (Points[(int)drill] < MaxPointsPerDrill && RemainingPoints > 0)
            Points[(int)drill]++;
    }

    public void DecreaseValue(PracticeDrills drill) => Points[(int)drill] = Math.Max(0, Points[(int)drill] - 1);

    internal void AddPracticeDrillsToTotal()
    {
        for (var drill = 0; drill < Points.Length; drill++)
            league.Data.practiceStrategy_Total[drill] += Points[drill];
    }

    /// <summary>Progression reads the totals as those of one season.</summary>
    internal void StartSeason() => Array.Clear(league.Data.practiceStrategy_Total);
}
