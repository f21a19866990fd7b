namespace ZentrikFootball;

/// <summary>Records for tutorial pop-ups that a controller has been in use.</summary>
public sealed class PopupTutorialControllerManager : Component
{
    static readonly WorldSlot<bool> controllerMode = new();

    /// <summary>Once set, it stays set through all scenes.</summary>
    public static bool usingController => controllerMode.Value;

    public static void SetupUsingController() => controllerMode.Value = true;

    protected override void OnFrame()
    {
        if (UserManager.instance.UserIsAttached(Player.One))
            SetupUsingController();
    }
}
