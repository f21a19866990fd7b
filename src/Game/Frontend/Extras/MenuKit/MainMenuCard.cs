namespace ZentrikFootball;

/// <summary>A card on which a mask slides up and the texts change color.</summary>
public sealed class MainMenuCard : HoverEffect
{
    public Box buttonMask = null!;
    public Label titleText = null!, descriptionText = null!;
    public float offset, timeToMove;
    public Color hoverColor = Color.White, defaultColor = Color.Black;

    Vector2 initialMaxOffset;

    public override void EnterHover() => Slide(initialMaxOffset + new Vector2(0, offset), hoverColor);

    public override void ExitHover() => Slide(initialMaxOffset, defaultColor);

    protected override void OnCreated() => initialMaxOffset = buttonMask.OffsetMax;

    /// <summary>A slide starts where the last one was interrupted, so quick changes never leave the mask displaced.</summary>
    void Slide(Vector2 slideTo, Color textColor)
    {
        var startPoint = buttonMask.OffsetMax;
        Animate(timeToMove, t => buttonMask.OffsetMax = Vector2.Lerp(startPoint, slideTo, t));
        titleText.Color = descriptionText.Color = textColor;
    }
}
