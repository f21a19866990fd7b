namespace ZentrikFootball;

/// <summary>A line of a table of ratings that shows only the cells that its player's position has columns for.</summary>
public sealed class PlayerAttributeLine : Component
{
    static readonly Color NORMAL_COLOR = Color.Of(51, 51, 51);
    static readonly Color SELECTED_COLOR = Palette.BrightBlue;

    public Label[] attributes = [];
    public Image lineImage = null!;

    public void HideLine() => SceneObject.SetActive(false);

    public void SelectLine() => lineImage.Color = SELECTED_COLOR;

    public void DeselectLine() => lineImage.Color = NORMAL_COLOR;

    /// <summary>The first cell always stays hidden.</summary>
    public void SetLineValues(TeamAttributes teamAttr, int pIndex)
    {
        var columns = TeamAttributes.GetAttributeOrder(teamAttr.position[pIndex] ?? "", false, false, false, false).Length;
        foreach (var (i, cell) in attributes.Index())
            cell.SceneObject.SetActive(i >= 1 && i <= columns);
    }
}
