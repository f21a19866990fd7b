namespace ZentrikFootball;

/// <summary>One player in the depth chart's list.</summary>
public sealed class DepthChartPlayerLine : Component
{
    public const int Columns = 18;

    public Label playerName = null!, playerRank = null!, playerPosition = null!;

    /// <summary>The overall grade, then the ratings.</summary>
    [Length(Columns)] public Label[] attributeList = [];

    public Image lineType_Img = null!;

    public int playerIndexOnTeam { get; private set; }

    /// <summary>A starter of the tab always counts as healthy, so that he can be replaced.</summary>
    public bool isInjured { get; private set; }

    /// <param name="rank">His place among the tab's starters, from 1; null for everybody else.</param>
    public void Show(TeamAttributes roster, DepthChart chart, int slot, Position position, int? rank)
    {
        playerIndexOnTeam = slot;
        var isHurt = roster.injury[slot] is not null;
        isInjured = rank is null && isHurt;
        playerRank.Text = isHurt ? "INJ" : rank?.ToString() ?? "-";
        playerName.Text = roster.fullName[slot] ?? "";
        playerPosition.Text = $"{roster.pos[slot]}";
        int[] ratings =
        [
            roster.GetOverall(slot, position),
            .. TeamAttributes.GetAttributeOrder(position)!.Select(index => roster.GetAttributeArrayByIndex(index)![slot]),
        ];
        for (var column = 0; column < Columns; column++)
            attributeList[column].Text = TeamAttributes.GetAttributeGradeFromNumber(ratings[column]);

        var startsElsewhere = DepthChartManager.GetStartingPosition_Generic(chart, slot) != Position.None;
        lineType_Img.Color = rank is not null ? Palette.BrightBlue
            : isInjured ? Palette.Red
            : startsElsewhere ? Palette.MediumGray
            : Color.White;
        ResetColor();
    }

    public void ColorSelected() => ColorTextBoxes(Palette.Yellow);

    public void ResetColor() => ColorTextBoxes(lineType_Img.Color);

    void ColorTextBoxes(Color color)
    {
        foreach (var label in (Label[])[playerRank, playerName, playerPosition, .. attributeList])
            label.Color = color;
    }
}
