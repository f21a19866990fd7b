namespace Vanta;

/// <summary>The circle's color and the icon of one button of a <see cref="CircularMenu"/>.</summary>
public record CircularMenuOption(Color color, Sprite? sprite);
