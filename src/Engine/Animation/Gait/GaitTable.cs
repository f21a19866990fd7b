/*
 * Loads gait columns from a text file and blends them into a style for a velocity. Each row names
 * a value and lists one entry per column; the direction row creates the columns, so it must
 * precede the value rows. A lookup blends by speed within a direction first, then between ahead or
 * back and sideways.
 */
using System.Globalization;

namespace Engine;

/// <summary>Reads the columns of a gait file and answers with the style for any speed ahead, back and sideways.</summary>
sealed class GaitTable
{
    readonly Dictionary<string, List<GaitStyle>> directions = new() { ["ahead"] = [], ["back"] = [], ["side"] = [] };

    public GaitTable(string path)
    {
        var columns = new List<GaitStyle>();
        foreach (var line in File.ReadLines(path))
        {
            var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            for (var i = 1; i < words.Length; i++)
                if (words[0] == "direction")
                {
                    columns.Add(new());
                    // The standing column belongs to every direction, so that direction has no effect at zero speed.
                    foreach (var (name, direction) in directions)
                        if (words[i] == name || words[i] == "all")
                            direction.Add(columns[^1]);
                }
                else if (words[0] != "gait")
                    columns[i - 1][Enum.Parse<GaitValue>(words[0])] = float.Parse(words[i], CultureInfo.InvariantCulture);
        }
    }

    public GaitStyle For(float right, float ahead)
    {
        var speed = MathF.Sqrt(right * right + ahead * ahead);
        // The squared sine of the travel angle: 3 right and 4 ahead give 9 / 25 = .36 of the side
        // style. Near standstill the division is avoided.
        var sideways = speed < .01f ? 0 : right * right / (speed * speed);
        return GaitStyle.Lerp(Column(ahead >= 0 ? "ahead" : "back", speed), Column("side", speed), sideways);
    }

    GaitStyle Column(string direction, float speed)
    {
        var columns = directions[direction];
        // Finds the first faster column, so columns of a direction must be listed by rising speed.
        var next = columns.FindIndex(column => column[GaitValue.Speed] > speed);
        // Below the first column or from the last one on, the end column is returned unchanged,
        // its own speed included; Stride compares that with the real speed to raise the cadence.
        if (next <= 0)
            return columns[next < 0 ? ^1 : 0];
        float low = columns[next - 1][GaitValue.Speed], high = columns[next][GaitValue.Speed];
        return GaitStyle.Lerp(columns[next - 1], columns[next], (speed - low) / (high - low));
    }
}
