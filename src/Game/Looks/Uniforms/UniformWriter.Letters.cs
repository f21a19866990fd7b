namespace ZentrikFootball;

// Names. Uniforms say how their letters look, though jerseys bear numbers alone.
public sealed partial class UniformWriter
{
    /// <summary>In the order of their pictures.</summary>
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ-'.";

    const int BlankWidth = 20;

    /// <summary>Writes a name in the middle between two columns. What there is no picture for is logged and left out.</summary>
    /// <param name="colors">The fill and, if there is one, the outline.</param>
    /// <param name="minY">The row on which the letters stand.</param>
    /// <param name="textureWidths">How wide each letter is in its picture.</param>
    public void SetupLetters(
        string name, Color[] colors, int minX, int maxX, int minY, int spacing, int[] textureWidths, List<Picture> fillTexture)
    {
        var text = name.Trim().ToUpperInvariant();
        foreach (var stranger in text.Where(static letter => letter != ' ' && !Letters.Contains(letter)))
        {
            Log.Info($"Invalid Character: {stranger}");
            text = text.Replace($"{stranger}", "");
        }
        var x = (minX + maxX - text.Sum(WidthOf) + spacing) / 2;
        foreach (var letter in text)
        {
            if (letter != ' ')
                WriteMask(fillTexture[Letters.IndexOf(letter)], isUpsideDown: false, [colors[0], colors[^1], colors[0]], x, minY);
            x += WidthOf(letter);
        }
        jerseyTexture.Apply();

        int WidthOf(char letter) => letter == ' ' ? BlankWidth : textureWidths[Letters.IndexOf(letter)] + spacing;
    }
}
