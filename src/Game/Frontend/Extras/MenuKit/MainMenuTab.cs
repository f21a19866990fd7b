using System;

namespace ZentrikFootball;

/// <summary>A text that grows.</summary>
public sealed class MainMenuTab : HoverEffect
{
    public Label myText = null!;
    public float fontIncrease, timeToIncrease;

    float initialFontSize;

    public override void EnterHover() => Animate(timeToIncrease, t => SetFontSize(initialFontSize + fontIncrease * t));

    public override void ExitHover()
    {
        StopRoutines();
        SetFontSize(initialFontSize);
    }

    protected override void OnCreated() => initialFontSize = myText.Style.Size;

    /// <summary>Whole sizes only, since a font is kept for every size ever used.</summary>
    void SetFontSize(float size) => myText.Style = myText.Style with { Size = MathF.Round(size) };
}
