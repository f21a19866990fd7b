namespace Engine;

/// <summary>Shows which rows of a list are visible, such as "1 - 15 of 53".</summary>
public sealed class LineCounter : InvisibleWidget
{
    (int First, int Last, int All) written;

    public ScrollView View { get; set; } = null!;

    public Label Text { get; set; } = null!;

    protected internal override void BeforeDrawing()
    {
        var all = (int)MathF.Round(View.Content.Height / View.LineHeight);
        var first = (int)MathF.Round(View.Offset.Y / View.LineHeight) + 1;
        var last = Math.Min(all, first - 1 + (int)(View.Box.Height / View.LineHeight));
        if (written == (first, last, all))
            return;
        written = (first, last, all);
        Text.Text = all == 0 ? "" : $"{first} - {last} of {all}";
    }
}
