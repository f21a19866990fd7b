using SkiaSharp;

namespace Engine;

/// <summary>Hides whatever its children draw outside its box.</summary>
public sealed class ClipArea : InvisibleWidget
{
    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels) =>
        context.ClipTo(area, toPixels);
}
