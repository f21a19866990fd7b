namespace Engine;

/// <summary>Applies an opacity, and optionally an entrance animation, to all widgets in and below its object.</summary>
public sealed class Group : InvisibleWidget
{
    const float SlideDuration = .18f;
    internal const float SlideDistance = 24;

    float alpha = 1;
    bool isInPlace;

    public float Alpha { get => alpha; set => Set(ref alpha, value); }

    /// <summary>Each time the object is shown it slides in from the right. The mouse can use it from the first moment.</summary>
    public bool SlidesIn { get; set; }

    /// <summary>Keys and controller buttons can use it from the first moment too, because players wait for it and are in a hurry.</summary>
    public bool TakesPressesAtOnce { get; set; }

    /// <summary>In real seconds.</summary>
    internal double ShownAt { get; private set; } = double.NegativeInfinity;

    /// <summary>By a key or button, whatever it stands for. What lies over a running match always comes by itself.</summary>
    internal bool WasOpenedByPress { get; private set; }

    /// <summary>For a panel that takes another one's place. To be called once it is shown, and only for that time.</summary>
    public void SkipEntrance() => isInPlace = true;

    protected internal override void OnEnabled()
    {
        isInPlace = false;
        ShownAt = SceneObject.World.Clock.RealTime;
        WasOpenedByPress = SceneObject.World.Devices.AnythingWasPressed && SceneObject.InParents<ScreenLayer>() is { TakesFocus: true };
    }

    internal void Apply(ref DrawContext context)
    {
        context.Alpha *= alpha;
        var passed = (float)((SceneObject.World.Clock.RealTime - ShownAt) / SlideDuration);
        if (!SlidesIn || isInPlace || passed >= 1)
            return;
        var rest = (1 - passed) * (1 - passed) * (1 - passed);
        context.Alpha *= 1 - rest;
        context.Matrix = Matrix3x2.CreateTranslation(SlideDistance * rest, 0) * context.Matrix;
    }
}
