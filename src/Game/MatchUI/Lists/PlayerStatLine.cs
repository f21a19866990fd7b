using System.Globalization;

namespace ZentrikFootball;

/// <summary>One player in the list of the statistics window.</summary>
public sealed class PlayerStatLine : Component
{
    public const int Columns = 9;

    public Label playerName = null!, position = null!;
    public Image marker = null!;
    [Length(Columns)] public Label[] categories = [];

    public int playerIndex { get; private set; }

    /// <summary>The texts of a category's columns, in the order of its headers.</summary>
    public static string[] GetValues(PlayerStats stats, int i, StatCategory category)
    {
        object[] values = category switch
        {
            StatCategory.Passing =>
            [
                stats.GetQBRating(i), stats.qbComp[i], stats.qbAtt[i], Percentage(stats.qbComp[i], stats.qbAtt[i]), stats.qbPassYards[i],
                stats.qbTds[i], stats.qbInts[i], Average(stats.qbPassYards[i], stats.qbComp[i]), stats.qbLongestPass[i],
            ],
            StatCategory.Rushing =>
            [
                stats.rushes[i], stats.rushYards[i], Average(stats.rushYards[i], stats.rushes[i]), stats.longestRun[i], stats.tds[i],
                stats.fumbles[i],
            ],
            StatCategory.Receiving =>
            [
                stats.receptions[i], stats.targeted[i], stats.recYards[i], Average(stats.recYards[i], stats.receptions[i]),
                stats.longestRec[i], stats.tds[i], stats.drops[i], stats.fumbles[i],
            ],
            _ => [stats.tackles[i], stats.sacks[i], stats.ints[i], stats.knockDowns[i], stats.forcedFumbles[i], stats.fumRec[i],
                stats.tds[i]],
        };
        return [.. values.Select(static value => $"{value}")];

        static string Percentage(int part, int whole) => whole <= 0 ? "0%" : $"{Math.Round(100.0 * part / whole)}%";

        static string Average(int yards, int count) => count <= 0 ? "0" : $"{yards / (float)count:0.#}";
    }

    /// <summary>The list is sorted by the numbers as they are shown, so that equal texts are ties.</summary>
    public static float ParseValue(string text) => float.Parse(text.TrimEnd('%'), CultureInfo.InvariantCulture);

    public void SetStatValues(PlayerStats stats, TeamAttributes roster, int slot, StatCategory category)
    {
        playerIndex = slot;
        playerName.Text = roster.GetFirstLetterAndLastName(slot);
        position.Text = $"{roster.pos[slot]}";
        var values = GetValues(stats, slot, category);
        for (var column = 0; column < Columns; column++)
            categories[column].Text = values.ElementAtOrDefault(column) ?? "";
    }
}
