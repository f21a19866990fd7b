namespace Engine;

/// <summary>A part of a picture for the interface.</summary>
/// <param name="Area">In pixels from the lower left corner: x, y, width, height.</param>
/// <param name="Pivot">0 to 1 of its width and height.</param>
public sealed record Sprite(Picture Picture, Vector4 Area, Vector2 Pivot, float PixelsPerUnit = 100)
{
    public Sprite(Picture picture) : this(picture, new(0, 0, picture.Width, picture.Height), new(.5f, .5f)) { }

    public string Name => Picture.Name;
}
