namespace ZentrikFootball;

public sealed partial class FieldObjectsManager
{
    public void ToggleCheerleaders(bool show) { }
}
