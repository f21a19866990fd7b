using System;

namespace ZentrikFootball;

/// <summary>What the user can learn about the draft class: a few points for each region's scout, and a national report.</summary>
public sealed class Scouting(FranchiseLeague league)
{
    public const int PointsPerSeason = 3;
    public const int MaxFocusPositions = 3;
    public const int scoutingReportCost = 2_000_000;

    public const string NextClassNote = "The draft is over. The next class comes with the next season.";

    /// <summary>Each grade holds for ratings below its number.</summary>
    static readonly (int Below, string Grade)[] grades =
    [
        (7, "F-"), (15, "F"), (21, "F+"), (28, "D-"), (35, "D"), (42, "D+"), (48, "C-"), (55, "C"), (62, "C+"),
        (68, "B-"), (75, "B"), (82, "B+"), (88, "A-"), (95, "A"), (int.MaxValue, "A+"),
    ];

    SGD_FranchiseData Data => league.Data;

    TeamAttributes Prospects => league.DraftClass;

    public static CoachPositions RoleOf(ScoutingRegion region) => CoachPositions.West_Scout + (int)region;

    /// <summary>For a region's rating from 0 to 100.</summary>
    public static string GetGradeFromNumber(int rating) => Array.Find(grades, grade => rating < grade.Below).Grade;

    public int PointsOf(ScoutingRegion region) => Data.scoutingPointsAvailable[(int)region];

    /// <summary>The points of all regions in which one can be spent.</summary>
    public int SpendablePoints => Enum.GetValues<ScoutingRegion>().Where(region => FindObstacle(region) is null).Sum(PointsOf);

    public IReadOnlyList<Position> FocusOf(ScoutingRegion region) => Data.scoutingFocusList[(int)region];

    public void SetFocus(ScoutingRegion region, IEnumerable<Position> positions) =>
        Data.scoutingFocusList[(int)region] = [.. positions.Where(static position => position != Position.EMPTY).Distinct()];

    /// <summary>The region's undrafted prospects at its focus positions, the best estimate first.</summary>
    public List<int> FindProspects(ScoutingRegion region) => InRegion(region)
        .Where(prospect => FocusOf(region).Contains(Prospects.pos[prospect]) && Prospects.roundDrafted[prospect] < 1)
        .SelectionSortDescending(prospect => Prospects.estimatedOverall![prospect]);

    /// <summary>Why no point can be spent in the region; null when one can.</summary>
    public string? FindObstacle(ScoutingRegion region) => Data.draftCompleted ? "THE DRAFT IS OVER"
        : league.Staff[RoleOf(region)] is null ? "NO SCOUT ASSIGNED"
        : PointsOf(region) == 0 ? "NO POINTS LEFT THIS SEASON" : null;

    /// <summary>Why no point can be spent on the prospect; null when one can.</summary>
    public string? FindObstacle(int prospect) => FindObstacle(Prospects.scoutingRegion![prospect])
        ?? (Prospects.scoutPercentage![prospect] >= 100 ? "FULLY SCOUTED" : null);

    public void SpendScoutingPoint(int prospect)
    {
        var region = Prospects.scoutingRegion![prospect];
        if (FindObstacle(prospect) is not null)
            return;
        var random = World.Current.Random;
        var gain = random.Between(20, 29) + random.Int(0, league.Staff[RoleOf(region)]!.Evaluation / 5);
        Data.scoutingPointsAvailable[(int)region]--;
        Prospects.scoutPercentage![prospect] = Math.Min(100, Prospects.scoutPercentage[prospect] + gain);
        Prospects.scoutingPointsUsed![prospect]++;
        Prospects.CalculateEstimatedOverallRating(prospect);
    }

    /// <returns>Why it was not bought; null when the user has it.</returns>
    public string? PurchaseScoutingReport()
    {
        if (Data.scoutingReportPurchased)
            return null;
        if (Data.draftCompleted)
            return NextClassNote;
        if (league.Finances.Funds <= scoutingReportCost)
            return Refusal.InsufficientFunds;
        Data.scoutingReportPurchased = true;
        league.Finances.ChangeFunds(-scoutingReportCost, FinancialCategory.Scouting);
        return null;
    }

    /// <summary>By the region's three best prospects there: 0 for a mean overall of 60, 100 for one of 80.</summary>
    public int GetRegionRatingByPosition(ScoutingRegion region, Position position)
    {
        var overalls = InRegion(region).Where(prospect => Prospects.pos[prospect] == position).Select(Prospects.GetOverall);
        var best = overalls.OrderDescending().Take(3).ToList();
        if (best.Count == 0)
            return 0;
        var mean = (int)MathF.Round(best.Sum() / (float)best.Count);
        return Math.Clamp((mean - 60) * 5, 0, 100);
    }

    internal void StartSeason()
    {
        Data.scoutingReportPurchased = false;
        Array.Fill(Data.scoutingPointsAvailable, PointsPerSeason);
    }

    IEnumerable<int> InRegion(ScoutingRegion region) =>
        Prospects.FilledSlots.Where(prospect => Prospects.scoutingRegion![prospect] == region);
}
