namespace ZentrikFootball;

/// <summary>Who can use a badge.</summary>
public enum CoachBadgeRequiredRole
{
    Any, Head_Coach, Any_Coordinator, Off_Coordinator, Def_Coordinator, ST_Coordinator,
    Any_Position_Coach, QB_Coach, RB_Coach, Receivers_Coach, OL_Coach, DL_Coach, LB_Coach, DB_Coach,
    Any_Scout, West_Scout, Central_Scout, South_East_Scout, North_East_Scout,
}
