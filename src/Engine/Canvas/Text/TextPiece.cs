namespace Engine;

/// <summary>A span of text with its markup: colour, size and strikethrough.</summary>
readonly record struct TextPiece(string Text, Color? Color, float? Size, bool IsStrikethrough);
