namespace ZentrikFootball;

/// <summary>The name of one entry of a list, with a counter such as "(2/5)".</summary>
public sealed class PagedName
{
    public Label name = null!, counter = null!;

    public void Show(string text, int index, int count)
    {
        name.Text = text.ToUpperInvariant();
        counter.Text = $"({index + 1}/{count})";
    }
}
