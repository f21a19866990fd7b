namespace Engine;

/// <summary>A text on the screen, or a control that has none and goes by the name of its object.</summary>
/// <param name="Control">What a click on it would press; null for plain text and for controls that are covered or disabled.</param>
/// <param name="Position">Its middle in pointer coordinates: pixels from the lower left corner.</param>
/// <param name="IsName">The text is not drawn: it is the name of a control without a caption.</param>
public sealed record VisibleText(string Text, Control? Control, Vector2 Position, bool IsName = false);
