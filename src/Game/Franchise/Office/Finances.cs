using System;

namespace ZentrikFootball;

/// <summary>The account of the user's club; the other clubs have no money. Income is booked positive and costs negative.</summary>
public sealed class Finances(FranchiseLeague league)
{
    public static readonly FinancialCategory[] Income =
    [
        FinancialCategory.TicketSales, FinancialCategory.Merchandise, FinancialCategory.FoodAndBeverage,
        FinancialCategory.PlayoffBonus, FinancialCategory.LeagueShare,
    ];

    public static readonly FinancialCategory[] Expenses =
        [FinancialCategory.PlayerSalaries, FinancialCategory.CoachSalaries, FinancialCategory.Facilities, FinancialCategory.Scouting];

    const int MerchandisePerGame = 1_000_000;
    const int TicketsPerHomeGame = 16_000_000;
    const int FoodPerHomeGame = 2_000_000;
    const int BonusPerPlayoffGame = 5_000_000;
    const float IncomeAtBestMorale = .03f;
    const float FullLeagueShare = 100_000_000;

    static readonly IntRange rescue = new(10_000_000, 14_999_999);

    SGD_FranchiseData Data => league.Data;

    public long Funds => Data.availableFunds;

    /// <summary>The totals of this year, the last and the one before.</summary>
    public int[] YearsOf(FinancialCategory category) => Data.Finances[(int)category - 1];

    /// <param name="yearsAgo">0 to 2.</param>
    public long Total(IEnumerable<FinancialCategory> categories, int yearsAgo = 0) =>
        categories.Sum(category => (long)YearsOf(category)[yearsAgo]);

    /// <summary>A club in debt may still do what costs nothing.</summary>
    /// <param name="net">Negative for a cost.</param>
    public bool CanBear(long net) => net >= 0 || Funds + net >= 0;

    /// <summary>The only way in which money moves. A year's total stops at the limits of what can be saved.</summary>
    public void ChangeFunds(long amount, FinancialCategory category)
    {
        Data.availableFunds += amount;
        if (category != FinancialCategory.None)
            YearsOf(category)[0] = int.CreateSaturating(YearsOf(category)[0] + amount);
    }

    /// <summary>The income of one game of the user's team.</summary>
    public void CalculateWeeklyFinancialData(bool userWasHomeTeam, bool matchWasPlayoffGame)
    {
        var moraleBonus = league.Morale.GetTeamMorale_Float() * IncomeAtBestMorale;
        Earn(MerchandisePerGame, FinancialCategory.Merchandise);
        Earn(userWasHomeTeam ? TicketsPerHomeGame : 0, FinancialCategory.TicketSales);
        Earn(userWasHomeTeam ? FoodPerHomeGame : 0, FinancialCategory.FoodAndBeverage);
        Earn(matchWasPlayoffGame ? BonusPerPlayoffGame : 0, FinancialCategory.PlayoffBonus);

        void Earn(int amount, FinancialCategory category) => ChangeFunds((long)MathF.Round(amount * moraleBonus + amount), category);
    }

    /// <summary>Closes the year with the league share, and opens the next with the wages of all contracts that still run.</summary>
    public void CalculateEndOfYearFinancialData()
    {
        var isChampion = league.Playoffs.ChampionOf(Data.currentTier) == league.UserTeam;
        ChangeFunds(GetLeagueShare(Data.currentTier, Data.seasonWins, isChampion), FinancialCategory.LeagueShare);
        Data.seasonNumber++;
        Data.CycleFinancialReportsYear();
        PayPlayers();
        PayCoaches();
        ChangeFunds(-league.Facilities.GetTotalOperatingCosts(), FinancialCategory.Facilities);
        if (Funds < 0)
            Data.availableFunds = rescue.Draw();
    }

    /// <summary>The lowest tier gets the most, so that it can catch up.</summary>
    public static int GetLeagueShare(int tier, int wins, bool isChampion)
    {
        var share = tier switch { 1 => .4f, 2 => .2f, _ => .5f };
        share += .02f * wins;
        if (isChampion)
            share += .15f;
        return (int)MathF.Round(share * FullLeagueShare);
    }

    void PayPlayers()
    {
        long wages = 0;
        foreach (var (roster, slot) in league.Moves.UserPlayers)
        {
            roster.yearsRemainingOnContract[slot]--;
            if (roster.yearsRemainingOnContract[slot] > 0)
                wages += roster.salary[slot];
        }
        ChangeFunds(-wages, FinancialCategory.PlayerSalaries);
    }

    void PayCoaches()
    {
        long wages = 0;
        foreach (var coach in league.Staff.Members)
        {
            coach.YearsRemainingOnContract--;
            if (coach.YearsRemainingOnContract > 0)
                wages += coach.Salary;
        }
        ChangeFunds(-wages, FinancialCategory.CoachSalaries);
    }
}
