namespace ZentrikFootball;

/// <summary>Moves the focus through a ring of text fields and drop-downs with the Tab key.</summary>
public sealed class PlayerStatTabberManager : Component
{
    public PlayerStatTabber[] tabBetweenThese = [];

    int currentlySelected;

    public void setSelected(int tabNumber) => currentlySelected = tabNumber;

    protected override void OnFirstFrame()
    {
        foreach (var (order, field) in tabBetweenThese.Index())
            field.setup(order);
    }

    protected override void OnFrame()
    {
        if (tabBetweenThese.Length == 0 || !SceneObject.World.Devices.Keys.WasPressed(Key.Tab))
            return;
        currentlySelected = Cycle.Step(currentlySelected, 1, tabBetweenThese.Length);
        if (tabBetweenThese[currentlySelected].Get<Control>() is (TextField or DropDown) and { } field)
            WidgetHost.Current.Focus.Select(field);
    }
}
