namespace ZentrikFootball;

/// <summary>The first five are income, the last four expenses.</summary>
public enum FinancialCategory
{
    None,
    TicketSales, Merchandise, FoodAndBeverage, PlayoffBonus, LeagueShare,
    PlayerSalaries, CoachSalaries, Facilities, Scouting,
}
