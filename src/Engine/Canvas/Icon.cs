using SkiaSharp;

namespace Engine;

/// <summary>A line icon on a 24 x 24 grid, always drawn with the same stroke.</summary>
public sealed class Icon(string path)
{
    public static readonly Icon Left = new("M15 5 L8 12 L15 19");
    public static readonly Icon Right = new("M9 5 L16 12 L9 19");
    public static readonly Icon Up = new("M5 15 L12 8 L19 15");
    public static readonly Icon Down = new("M5 9 L12 16 L19 9");
    public static readonly Icon Check = new("M4 13 L10 19 L20 6");
    public static readonly Icon Cross = new("M5 5 L19 19 M19 5 L5 19");
    public static readonly Icon Plus = new("M12 4 L12 20 M4 12 L20 12");
    public static readonly Icon Swap = new("M3 8 L20 8 M16 4 L20 8 L16 12 M21 16 L4 16 M8 12 L4 16 L8 20");
    public static readonly Icon Dice = new(
        "M3 3 L21 3 L21 21 L3 21 Z M6.6 8 L9.4 8 M14.6 8 L17.4 8 M6.6 16 L9.4 16 M14.6 16 L17.4 16 M10.6 12 L13.4 12");
    public static readonly Icon Play = new("M7 4 L19 12 L7 20 Z");
    public static readonly Icon Clipboard = new("M5 5 L19 5 L19 21 L5 21 Z M9 2.5 L15 2.5 M8.5 11 L15.5 11 M8.5 16 L13 16");
    public static readonly Icon Trophy = new(
        "M7 3 L17 3 L17 9 C17 13 14.5 15 12 15 C9.5 15 7 13 7 9 Z M12 15 L12 20 M7 20.7 L17 20.7 M7 5 L3 5 C3 9 4.5 11 7.5 11.3 "
        + "M17 5 L21 5 C21 9 19.5 11 16.5 11.3");
    public static readonly Icon Eye = new("M2 12 C7 4.5 17 4.5 22 12 C17 19.5 7 19.5 2 12 Z M12 9.5 A2.5 2.5 0 1 1 11.99 9.5");
    public static readonly Icon Forward = new("M3 5 L11 12 L3 19 M12 5 L20 12 L12 19");
    public static readonly Icon Note = new("M9 18 L9 4 L19 4 L19 15 M9 18 A3 3 0 1 1 8.9 16.5 M19 15 A3 3 0 1 1 18.9 13.5");
    public static readonly Icon Jersey = new("M8 3 L3 6 L5 11 L7.5 10 L7.5 21 L16.5 21 L16.5 10 L19 11 L21 6 L16 3 C15 6 9 6 8 3 Z");
    public static readonly Icon Person = new("M12 3 A4.2 4.2 0 1 1 11.99 3 M4 21 C4 12.5 20 12.5 20 21 Z");
    public static readonly Icon Shield = new("M12 2.5 L20 5.5 L20 11 C20 16 16.5 19.5 12 21.5 C7.5 19.5 4 16 4 11 L4 5.5 Z");
    public static readonly Icon Sliders = new(
        "M3 6 L11 6 M17 6 L21 6 M14 3 L14 9 M3 12 L5 12 M11 12 L21 12 M8 9 L8 15 M3 18 L13 18 M19 18 L21 18 M16 15 L16 21");
    public static readonly Icon Puzzle = new("M4 8 L9 8 C8 4 14 4 13 8 L18 8 L18 12.5 C22 11.5 22 17.5 18 16.5 L18 21 L4 21 Z");
    public static readonly Icon FirstAid = new("M9 3 L15 3 L15 9 L21 9 L21 15 L15 15 L15 21 L9 21 L9 15 L3 15 L3 9 L9 9 Z");
    public static readonly Icon Building = new("M2 21 L22 21 M4 21 L4 9 L12 3.5 L20 9 L20 21 M9.5 21 L9.5 13 L14.5 13 L14.5 21");
    public static readonly Icon Chart = new("M3 3 L3 21 L22 21 M8.5 17 L8.5 12 M13.5 17 L13.5 8 M18.5 17 L18.5 4");
    public static readonly Icon Star = new("M12 3 L14.7 9 L21 9.6 L16.2 13.8 L17.7 20.2 L12 16.8 L6.3 20.2 L7.8 13.8 L3 9.6 L9.3 9 Z");

    readonly SKPath path = SKPath.ParseSvgPathData(path);

    public void Draw(Painter painter, float centerX, float centerY, Color color, float size = 24)
    {
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(centerX - size / 2, centerY - size / 2);
        canvas.Scale(size / 24);
        painter.Stroke(path, color, 2.6f);
        canvas.Restore();
    }
}
