namespace Vanta;

/// <summary>A clickable item: a toggle, or one of its belt's buttons of which one is selected.</summary>
public sealed class ToolboxButton : ToolboxItem
{
    public bool isToggle;
    public bool isToggled;
    public bool isSelected;

    public void OnClick() => parentToolbox!.OnItemClick(this);
}
