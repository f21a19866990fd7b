namespace ZentrikFootball;

/// <summary>Keeps its object's width scaled by a factor.</summary>
public sealed class ScaleSlider : Component
{
    public float scale = 1;

    protected override void OnFrame() => Transform.LocalScale = new(scale, 1, 1);
}
