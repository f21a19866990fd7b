namespace Vanta;

static class FlatCells
{
    /// <summary>Cuts the end off, or adds cells there.</summary>
    public static void Resize<T>(List<T> cells, int count, T padding)
    {
        if (count < cells.Count)
            cells.RemoveRange(count, cells.Count - count);
        else
            cells.AddRange(Enumerable.Repeat(padding, count - cells.Count));
    }
}
