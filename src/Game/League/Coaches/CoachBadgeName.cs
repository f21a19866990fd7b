namespace ZentrikFootball;

public enum CoachBadgeName
{
    Passing_Expert, Backs_Expert, Receiving_Expert, OLine_Expert, DLine_Expert, Linebacker_Expert, DB_Expert,
    Champion, Players_Coach, Cultivator, Offensive_Guru, Defensive_Guru, Special_Teams_Guru, Mentor,
    Western_Roots, Central_Roots, Eastern_Roots, Minor_League_Roots,
    Locker_Room_Hero, Inspirational_Leader, Drill_Master, Practice_Pro, Film_Studies, Play_Action_Pro, Blitz_Pro,
}
