namespace Engine;

/// <summary>A span of text with its markup: color, size and strikethrough.</summary>
readonly record struct TextPiece(string Text, Color? Color, float? Size, bool IsStrikethrough);
