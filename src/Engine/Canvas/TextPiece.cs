namespace Engine;

/// <summary>A stretch of text with its markup: a colour and size of its own, crossed out or not.</summary>
readonly record struct TextPiece(string Text, Color? Color, float? Size, bool IsStrikethrough);
