namespace ZentrikFootball;

/// <summary>A rating as a caption, a colored bar and a letter grade.</summary>
public sealed class GradeBar
{
    readonly Image bar;
    readonly Label grade;

    public GradeBar(Layout parent, float x, float centerY, float width, string caption, float captionWidth)
    {
        parent.Text(x, centerY, captionWidth, caption, TextStyle.Label, color: Palette.LightGray);
        bar = parent.Bar(x + captionWidth, centerY, width - captionWidth - 44, 12);
        grade = parent.Text(x + width - 34, centerY, 34, "", TextStyle.Button);
    }

    /// <summary>Empty for null.</summary>
    public void Show(int? rating)
    {
        bar.FillAmount = rating / 100f ?? 0;
        bar.Color = ZentrikFootballColors.GetBarColor(rating ?? 0);
        grade.Text = rating is { } value ? HubText.Grade(value) : "";
    }
}
