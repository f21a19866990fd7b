using SkiaSharp;

namespace Engine;

/// <summary>Applies an opacity, and optionally an entrance animation, to all widgets in and below its object.</summary>
public sealed class Group : InvisibleWidget
{
    const float SlideDuration = .18f;
    internal const float SlideDistance = 24;

    float alpha = 1;
    double shownAt = double.MinValue;

    public float Alpha { get => alpha; set => Set(ref alpha, value); }

    /// <summary>Each time the object is shown it slides in from the right. It can be used from the first moment.</summary>
    public bool SlidesIn { get; set; }

    protected internal override void OnEnabled() => shownAt = SceneObject.World.Clock.RealTime;

    protected internal override void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels)
    {
        context.Alpha *= alpha;
        var passed = (float)((SceneObject.World.Clock.RealTime - shownAt) / SlideDuration);
        if (!SlidesIn || passed >= 1)
            return;
        var rest = (1 - passed) * (1 - passed) * (1 - passed);
        context.Alpha *= 1 - rest;
        context.Matrix = Matrix3x2.CreateTranslation(SlideDistance * rest, 0) * context.Matrix;
    }
}
