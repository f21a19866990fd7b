using SkiaSharp;

namespace Engine;

/// <summary>Shows all that lies in and below its object more or less clearly, and lets a window come in softly.</summary>
public sealed class Group : HiddenWidget
{
    const float EntranceLength = .18f;
    const float EntranceWay = 24;

    float alpha = 1;
    double shownAt = double.MinValue;

    public float Alpha { get => alpha; set => Set(ref alpha, value); }

    /// <summary>Each time the object is shown it slides in from the right. It can be used from the first moment.</summary>
    public bool Enters { get; set; }

    protected internal override void OnEnabled() => shownAt = SceneObject.World.Clock.RealTime;

    protected internal override void Surround(ref Surroundings around, SKRect area, in Matrix3x2 toPixels)
    {
        around.Alpha *= alpha;
        var passed = (float)((SceneObject.World.Clock.RealTime - shownAt) / EntranceLength);
        if (!Enters || passed >= 1)
            return;
        var rest = (1 - passed) * (1 - passed) * (1 - passed);
        around.Alpha *= 1 - rest;
        around.Matrix = Matrix3x2.CreateTranslation(EntranceWay * rest, 0) * around.Matrix;
    }
}
