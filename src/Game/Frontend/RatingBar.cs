namespace ZentrikFootball;

/// <summary>A team rating as a colored bar with its number.</summary>
public sealed class RatingBar
{
    static readonly string[] units = ["Offense", "Defense", "Special"];

    public Image bar = null!;
    public Label number = null!;

    /// <summary>The bars of offense, defense and special teams, one below the other.</summary>
    public static RatingBar[] BuildAll(Layout parent, float x, float firstMiddle, float width, float step = 40) =>
    [
        .. units.Select((unit, i) =>
        {
            var middle = firstMiddle + i * step;
            parent.Text(x, middle, 100, unit, TextStyle.Label, color: Palette.LightGray);
            return new RatingBar
            {
                bar = parent.Bar(x + 104, middle, width - 156),
                number = parent.Text(x + width - 48, middle, 48, "", TextStyle.Heading, Align.Right),
            };
        }),
    ];

    /// <param name="ratings">Overall, offense, defense and special teams; the first is not shown.</param>
    public static void ShowAll(RatingBar[] bars, int[] ratings)
    {
        foreach (var (display, rating) in bars.Zip(ratings.Skip(1)))
        {
            display.bar.FillAmount = rating / 100f;
            display.bar.Color = ZentrikFootballColors.GetBarColor(rating);
            display.number.Text = $"{rating}";
        }
    }
}
