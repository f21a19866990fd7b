namespace ZentrikFootball;

/// <summary>Scrolls a list to its button's row when a controller selects the button.</summary>
public sealed class ScrollingButton : Component
{
    public Transform parentTrans = null!;
    public int scrollHeight = 1100;
    public ScrollBar scrollArea = null!;

    protected override void OnCreated() => Get<Control>()!.Focused += OnSelect;

    void OnSelect()
    {
        if (UserManager.instance.IsControllerAttached(Player.One))
            scrollArea.Value = 1 - Math.Abs(parentTrans.LocalPosition.Y) / scrollHeight;
    }
}
