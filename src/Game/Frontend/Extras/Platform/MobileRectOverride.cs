namespace ZentrikFootball;

/// <summary>Gives a widget another place and size on small touch screens. Each step sees what the ones before have done.</summary>
public sealed class MobileRectOverride : Component
{
    public bool OverrideWidth, OverrideHeight, OverridePosX, OverridePosY, OverrideScale, OverrideLeft, OverrideRight, OverrideTop,
        OverrideBottom;
    public float Width, Height, PosX, PosY, Left, Right, Top, Bottom;
    public Vector3 scale;

    protected override void OnFirstFrame()
    {
        var box = (Box)Transform;
        box.Size = new(OverrideWidth ? Width : box.Width, OverrideHeight ? Height : box.Height);
        box.AnchoredPosition = new(OverridePosX ? PosX : box.AnchoredPosition.X, OverridePosY ? PosY : box.AnchoredPosition.Y);
        if (OverrideScale)
            box.LocalScale = scale;
        box.OffsetMin = new(OverrideLeft ? Left : box.OffsetMin.X, OverrideBottom ? Bottom : box.OffsetMin.Y);
        // The right side is counted outwards, the top inwards.
        box.OffsetMax = new(OverrideRight ? Right : box.OffsetMax.X, OverrideTop ? -Top : box.OffsetMax.Y);
    }
}
