namespace Engine;

/// <summary>One line of a table: the button that picks it, the mark at its left edge and its texts.</summary>
public sealed record TableLine(Button Button, Image Marker, Label[] Cells);
