namespace ZentrikFootball;

/// <summary>The roles of a staff; up to the last scout each has a slot of that number.</summary>
public enum CoachPositions
{
    Head_Coach, OFF_Coordinator, DEF_Coordinator, ST_Coordinator,
    QB_Coach, RB_Coach, REC_Coach, OL_Coach, DL_Coach, LB_Coach, DB_Coach,
    West_Scout, Central_Scout, South_East_Scout, North_East_Scout,
    Generic,
}
