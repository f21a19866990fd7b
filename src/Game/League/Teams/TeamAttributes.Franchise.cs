using System;

namespace ZentrikFootball;

// What the team files don't hold and a franchise needs: contracts, careers of coaches, and how well the draft class is known.
public sealed partial class TeamAttributes
{
    /// <summary>Gives everybody the salary and the contract that he asks for.</summary>
    public void SetInitialContracts()
    {
        for (var i = 0; i < playersOnRoster; i++)
        {
            salary[i] = ContractCalculator.GetDesiredYearlySalary(this, i, addVariance: false);
            yearsOnContract[i] = ContractCalculator.GetDesiredYearsOnContract(age[i], addVariance: true);
        }
        SetYearsRemainingOnContract();
    }

    public void SetYearsRemainingOnContract() =>
        yearsRemainingOnContract = Array.ConvertAll(yearsOnContract, static years => World.Current.Random.Between(1, Math.Max(1, years)));

    public void SetInitialCoachInformation()
    {
        foreach (var (coach, role) in Coaches)
        {
            coach.YearsRemainingOnContract = World.Current.Random.Between(3, 6);
            coach.Salary = ContractCalculator.GetDesiredCoachSalary(coach, role, addVariance: false);
            coach.PlayCareer(CoachData.GetOverall(coach, role) - World.Current.Random.Between(15, 24));
        }
    }

    public int GetTotalCoachSalariesForTeam() => Coaches.Sum(static member => member.Coach.Salary);

    public int GetTotalPlayerSalariesForTeam() => salary.Sum();

    public float GetAverageAgeOfStarters(DepthChart d)
    {
        int[] starters =
        [
            d.GetStartingLT(), d.GetStartingLG(), d.GetStartingC(), d.GetStartingRG(), d.GetStartingRT(), d.GetStartingTE(),
            d.GetStartingRB(), d.GetStartingFB(), d.GetStartingWRX(), d.GetStartingWRY(), d.GetStartingWRZ(), d.GetStartingQB(),
            d.GetStartingLDE(), d.GetStartingLDT(), d.GetStartingRDT(), d.GetStartingRDE(),
            d.GetStartingLOLB(), d.GetStartingLILB(), d.GetStartingRILB(), d.GetStartingROLB(),
            d.GetStartingLCB(), d.GetStartingSS(), d.GetStartingFS(), d.GetStartingRCB(),
        ];
        return starters.Sum(slot => age[slot]) / (float)starters.Length;
    }

    /// <summary>Deals a draft class out over the regions. The better the scout of a region, the more he knows of its players.</summary>
    public void SetDraftClassData()
    {
        var store = SavedGameManager.self;
        var staff = store.teamRosters.GetTeamRoster(store.franchiseData.userTeamIndex).coachingStaff ?? [];
        scoutingRegion = new ScoutingRegion[playersOnRoster];
        scoutPercentage = new int[playersOnRoster];
        estimatedOverall = new int[playersOnRoster];
        scoutingPointsUsed = new int[playersOnRoster];
        for (var i = 0; i < playersOnRoster; i++)
        {
            var region = (ScoutingRegion)World.Current.Random.Between((int)ScoutingRegion.West, (int)ScoutingRegion.North_East);
            var scout = staff.ElementAtOrDefault((int)CoachPositions.West_Scout + (int)region);
            scoutingRegion[i] = region;
            scoutPercentage[i] = World.Current.Random.Between(25, 49) + World.Current.Random.Int(0, (scout?.Evaluation ?? 0) / 4);
        }
        for (var i = 0; i < playersOnRoster; i++)
            CalculateEstimatedOverallRating(i);
    }

    /// <summary>A new guess at a player's overall: up to 20 off while nothing is known, exact at 100 percent.</summary>
    public void CalculateEstimatedOverallRating(int playerIndex)
    {
        var overall = GetOverall(playerIndex);
        var spread = 20 - scoutPercentage![playerIndex] / 5;
        estimatedOverall![playerIndex] = Math.Clamp(World.Current.Random.Int(overall - spread, overall + spread), 0, 99);
    }

    /// <summary>
    /// What the user may see of a prospect's rating. Those that count at his position are as far off as his estimated overall.
    /// </summary>
    public int GetEstimatedRating(int playerIndex, PlayerCharacteristic rating)
    {
        var actual = this[rating][playerIndex];
        var isPartOfOverall = OverallWeights.For(pos[playerIndex])!.Any(term => term.Rating == rating);
        return isPartOfOverall ? Math.Clamp(actual + estimatedOverall![playerIndex] - GetOverall(playerIndex), 0, 99) : actual;
    }

    /// <summary>Whoever is on the staff, with his role.</summary>
    IEnumerable<(CoachData Coach, CoachPositions Role)> Coaches =>
        (coachingStaff ?? []).Select(static (coach, role) => (coach, (CoachPositions)role)).Where(static member =>
            member.coach is not null)!;
}
