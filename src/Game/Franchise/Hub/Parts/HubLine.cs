namespace ZentrikFootball;

/// <summary>One line of a <see cref="HubTable{T}"/>. Its logo and its bars are made when they are first asked for.</summary>
public sealed class HubLine(TableLine line)
{
    /// <summary>The background of the selected line, or of the user's own.</summary>
    public static readonly Color Highlighted = Color.Lerp(Palette.MediumBlue, Palette.BrightBlue, .3f);

    readonly Color? defaultFill = line.Button.Fill;
    readonly Dictionary<int, Image> bars = [];
    TeamPlate? plate;

    public Button Button => line.Button;

    public Image Marker => line.Marker;

    public Label[] Cells => line.Cells;

    /// <summary>Fills the cells from the left, in white.</summary>
    public void Set(params IEnumerable<object> values)
    {
        foreach (var (cell, value) in Cells.Zip(values))
            cell.Show($"{value}", Color.White);
    }

    public void Tint(Color color)
    {
        foreach (var cell in Cells)
            cell.Color = color;
    }

    public void Highlight(bool isOn) => Button.Fill = isOn ? Highlighted : defaultFill;

    public void ShowTeam(int column, int team) => (plate ??= new(new(Cells[column].Box), 0, -3, 48, 32)).Show(team);

    /// <param name="value">From 0 to 100.</param>
    public void ShowBar(int column, int value)
    {
        if (!bars.TryGetValue(column, out var bar))
        {
            var cell = Cells[column].Inside();
            bars[column] = bar = cell.Bar(0, cell.Height / 2, cell.Width);
        }
        bar.FillAmount = value / 100f;
        bar.Color = ZentrikFootballColors.GetBarColor_0to100(value);
    }
}
