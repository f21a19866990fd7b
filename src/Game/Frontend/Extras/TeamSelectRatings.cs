namespace ZentrikFootball;

/// <summary>Shows two ratings as rows of dots.</summary>
public sealed class TeamSelectRatings : Component
{
    const int Floor = 69, PointsPerDot = 5;

    public Image[] homeRating = [], awayRating = [];
    public Label homeValue = null!, awayValue = null!;

    public static int ConvertToDots(short rating) => (int)Math.Floor((rating - Floor) / (float)PointsPerDot);

    public void SetHomeRating(short rating) => Show(rating, homeRating, homeValue);

    public void SetAwayRating(short rating) => Show(rating, awayRating, awayValue);

    static void Show(short rating, Image[] dots, Label value)
    {
        for (var i = 0; i < dots.Length; i++)
            dots[i].Enabled = i < ConvertToDots(rating);
        value.Text = $"{rating}";
    }
}
