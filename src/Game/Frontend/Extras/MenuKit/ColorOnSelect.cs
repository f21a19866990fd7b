namespace ZentrikFootball;

/// <summary>An image that takes another color while its control is selected.</summary>
public sealed class ColorOnSelect : Component
{
    public Image colorize = null!;
    public Color baseColor, highlightColor;

    public void SelectThis() => colorize.Color = highlightColor;

    public void DeselectThis() => colorize.Color = baseColor;
}
