namespace ZentrikFootball;

/// <summary>Scrolls the list of the open drop-down with player one's right stick, on the title's screens.</summary>
public sealed class DropdownControllerManager : Component
{
    /// <summary>Fraction of the list a frame.</summary>
    const float ScrollSpeed = .01f;

    protected override void OnFrame()
    {
        var step = MenuInput.StepOf(UserManager.instance.RightStickY(Player.One));
        if (step != 0 && ControllerManagerTitle.self is { usingController: true } && WidgetHost.Current.OpenList?.ScrollBar is { } bar)
            bar.Value += step * ScrollSpeed;
    }
}
