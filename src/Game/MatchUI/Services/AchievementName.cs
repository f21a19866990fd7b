namespace ZentrikFootball;

public enum AchievementName
{
    Lockdown = 1,
    Ground_And_Pound,
    Air_Raid,
    Going_Deep,
    He_Could_Go_All_The_Way,
    Laces_Out,
    That_Just_Happened,
    Contender,
    Challenger,
    Champion,
}
