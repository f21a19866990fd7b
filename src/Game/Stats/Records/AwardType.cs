namespace ZentrikFootball;

public enum AwardType
{
    Offensive_Player_Of_The_Game, Defensive_Player_Of_The_Game, Offensive_Player_Of_The_Week,
    Defensive_Player_Of_The_Week, League_MVP, Offensive_Player_Of_The_Year,
    Defensive_Player_Of_The_Year, Rookie_Of_The_Year, Quarterback_Of_The_Year,
    Running_Back_Of_The_Year, Receiver_Of_The_Year, Defensive_Lineman_Of_The_Year,
    Linebacker_Of_The_Year, Defensive_Back_Of_The_Year, Stat_Summary,
}
