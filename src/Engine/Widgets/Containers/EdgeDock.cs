namespace Engine;

/// <summary>Moves a section up or down to the window's edge where the window is taller than the layout.</summary>
public sealed class EdgeDock : Component
{
    public bool AtTop { get; set; }

    protected internal override void OnLateFrame()
    {
        var layer = SceneObject.InParents<ScreenLayer>()!;
        var spare = layer.ToLayout(SceneObject.World.Display.Size).Y - layer.LayoutSize.Y / 2;
        ((Box)Transform).SetRect(0, AtTop ? -spare : spare, layer.LayoutSize.X, layer.LayoutSize.Y);
    }
}
