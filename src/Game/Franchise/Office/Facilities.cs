using System;

namespace ZentrikFootball;

/// <summary>The club's buildings and equipment: what they cost to repair and to run, and their yearly wear.</summary>
public sealed class Facilities(FranchiseLeague league)
{
    const float operatingCostPercentage = .1115f;
    const int WearChance = 10;

    int[] Conditions => league.Data.facilitiesConditions;

    public FacilityConditions ConditionOf(FacilityItem item) => (FacilityConditions)Conditions[(int)item];

    public bool IsInstalled(FacilityItem item) => ConditionOf(item) != FacilityConditions.NOT_INSTALLED;

    /// <summary>The price of bringing it to the best condition.</summary>
    public int GetCostForFacilityItem(FacilityItem item)
    {
        var missing = (FacilityConditions.EXCELLENT - ConditionOf(item)) / (float)FacilityConditions.EXCELLENT;
        return (int)MathF.Round(missing * Facility.All[(int)item].FullPrice);
    }

    /// <summary>A year of an installed item. The more it is worn, the more it costs; an excellent one costs nothing.</summary>
    public int GetOperatingCost(FacilityItem item) => OperatingShareOf(GetCostForFacilityItem(item));

    public int GetTotalOperatingCosts() => OperatingShareOf(Enum.GetValues<FacilityItem>().Where(IsInstalled).Sum(GetCostForFacilityItem));

    /// <returns>Why it was not bought; null when it was.</returns>
    public string? Purchase(FacilityItem item)
    {
        var price = GetCostForFacilityItem(item);
        if (price == 0)
            return "ALREADY IN EXCELLENT CONDITION";
        if (league.Finances.Funds < price)
            return Refusal.InsufficientFunds;
        league.Finances.ChangeFunds(-price, FinancialCategory.Facilities);
        Conditions[(int)item] = (int)FacilityConditions.EXCELLENT;
        league.Morale.Apply(MoraleEvent.BuyingFacility);
        return null;
    }

    public void SimulateDegrading()
    {
        for (var item = 0; item < Conditions.Length; item++)
            if (Conditions[item] > (int)FacilityConditions.BAD && World.Current.Random.Chance(WearChance))
                Conditions[item]--;
    }

    static int OperatingShareOf(int price) => (int)MathF.Round(operatingCostPercentage * price);
}
