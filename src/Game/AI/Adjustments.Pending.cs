namespace ZentrikFootball;

public sealed partial class HotRouteScript : Component { public void HideRecSelectBtns() { } }

public sealed partial class DefensiveHotRoutes : Component { public void HidePlayerSelectButtons() { } }

public sealed partial class DefensiveShiftsManager : SingletonBehaviour<DefensiveShiftsManager>
{
    public static DefensiveShiftsManager self => instance;
    public bool allowShifts;
    public void ResetShifts() { }
    public void SetAllowShifts() { }
}
