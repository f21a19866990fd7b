using System;

namespace ZentrikFootball;

/// <summary>The lines that lead from each game of a bracket to the game that its winner plays next.</summary>
sealed class BracketLines(Layout page)
{
    const float Thickness = 2;

    readonly Image[][] elbows =
        [.. Bracket.Places[..^1].Select(_ => Enumerable.Range(0, 3).Select(_ => page.Fill(0, 0, 1, 1, Palette.MediumGray)).ToArray())];

    /// <param name="locate">The middle of the left edge of a game's block, and the block's width.</param>
    public void Show(int tier, Func<(int Round, int Game), (Vector2 Entry, float Width)> locate)
    {
        foreach (var (elbow, place) in elbows.Zip(Bracket.Places))
        {
            var (entry, width) = locate(place);
            var start = entry with { X = entry.X + width };
            var to = locate((place.Round + 1, place.Game / 2)).Entry;
            var bend = (start.X + to.X) / 2;
            Vector2[] corners = [start, start with { X = bend }, to with { X = bend }, to];
            foreach (var (i, line) in elbow.Index())
            {
                var corner = Vector2.Min(corners[i], corners[i + 1]) - new Vector2(Thickness / 2);
                var size = Vector2.Abs(corners[i + 1] - corners[i]) + new Vector2(Thickness);
                line.Box.SetRect(corner.X, corner.Y, size.X, size.Y);
                line.Enabled = Bracket.Has(tier, place);
            }
        }
    }
}
