namespace ZentrikFootball;

/// <summary>Moves the data grid's selection with the direction pad or the arrow keys, and scrolls it with the right stick.</summary>
public sealed class GridControllerManager : Component
{
    public UIDataGrid grid = null!;

    public void ToggleEditing()
    {
        if (grid.currentlyEditingCell)
            grid.EndEditingCurrentCell();
        else
            grid.BeginEditingCurrentCell();
    }

    protected override void OnFrame()
    {
        var users = UserManager.instance;
        var keys = SceneObject.World.Devices.Keys;
        grid.Table.ScrollByStick(users.RightStick(Player.One));
        if (users.DPadButtonLeftWasPressed(Player.One) || keys.WasPressedOrRepeated(Key.Left))
            grid.SelectNextColumnLeft();
        else if (users.DPadButtonRightWasPressed(Player.One) || keys.WasPressedOrRepeated(Key.Right))
            grid.SelectNextColumnRight();
        else if (users.DPadButtonUpWasPressed(Player.One) || keys.WasPressedOrRepeated(Key.Up))
            grid.SelectRowUp();
        else if (users.DPadButtonDownWasPressed(Player.One) || keys.WasPressedOrRepeated(Key.Down))
            grid.SelectRowDown();

        if (users.Action3WasPressed(Player.One) || keys.WasPressed(Key.F2))
            ToggleEditing();
        if (keys.WasPressed(Key.S))
            grid.SortGridByColumn(grid.selectedColumn);
    }
}
