namespace ZentrikFootball;

public enum TeamStatCategory
{
    None,
    Total_Yards, Pass_Yards, Rush_Yards,
    Total_Yards_Allowed, Pass_Yards_Allowed, Rush_Yards_Allowed,
    Sacks, Turnover_Margin, Points_Scored, Points_Allowed,
}
