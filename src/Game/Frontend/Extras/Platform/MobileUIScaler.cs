namespace ZentrikFootball;

/// <summary>Sets the layout size of its screen layer.</summary>
public sealed class MobileUIScaler : Component
{
    protected override void OnFirstFrame()
    {
        if (SceneObject.Get<ScreenLayer>() is { } layer)
            layer.LayoutSize = new(1600, 900);
    }
}
