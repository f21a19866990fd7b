namespace ZentrikFootball;

/// <summary>A ring that shows a team's rank in the league in one statistic; the first team's ring is full.</summary>
public sealed class CircularStatDisplay : Component
{
    public Image fill_Img = null!;
    public Label title_Txt = null!, rank_Txt = null!, value_Txt = null!;

    /// <summary>Fills an area: the ring is as large as the area is high, and the texts stand at its right.</summary>
    public static CircularStatDisplay Build(Layout area)
    {
        var display = area.Add<CircularStatDisplay>();
        var size = area.Height;
        var textWidth = area.Width - size - 12;
        display.fill_Img = area.Ring(0, 0, size);
        display.rank_Txt = area.Text(0, size / 2, size, "", TextStyle.Subheading, Align.Center);
        display.title_Txt = area.Text(size + 12, size / 2 - 14, textWidth, "", TextStyle.Caption, color: Palette.LightGray);
        display.value_Txt = area.Text(size + 12, size / 2 + 12, textWidth, "", TextStyle.Subheading);
        return display;
    }

    /// <param name="rank">Counted from 0.</param>
    public void SetValues(string title, int rank, int value, string unit)
    {
        title_Txt.Text = title;
        rank_Txt.Text = $"#{rank + 1}";
        value_Txt.Text = $"{value} {unit}";
        fill_Img.FillAmount = 1 - rank / (float)FranchiseManager.self.franchiseData.teamsInFranchise;
    }
}
