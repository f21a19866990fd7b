using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A formation from above: one disc for each player, with his jersey number, in the color of his fatigue.</summary>
public sealed class FormationPreview : Widget
{
    /// <summary>Half units from the ball to the sideline, and to the end of the line, where players stand closest.</summary>
    const float HalfField = 20, HalfLine = 7;

    const float MinRadius = 12, MaxRadius = 17;

    static readonly TextStyle numberStyle = TextStyle.Caption with { Spacing = 0 };

    (Vector2 Spot, string Number, Color Color)[] discs = [];
    bool isOffense;

    public void Show(FormationData set, MatchSide side)
    {
        var layout = set.GetFormationPositions();
        var roster = side.Roster;
        isOffense = set.GetPlay(0) is PlayDataOff;
        discs = [.. layout.GetPlayers(side.IsUser).Select((slot, place) => (
            new Vector2(layout.GetXLocations()[place], layout.GetZLocations()[place]),
            $"{roster.number[slot]}",
            FatigueManager.GetFatigueColor(roster.fatigue[slot])))];
        Redraw();
    }

    protected override void Paint(Painter painter, SKRect area)
    {
        painter.Fill(area, Palette.DarkBlue);
        var radius = Math.Clamp(area.Width / HalfField * .4f, MinRadius, MaxRadius);
        var margin = 3 * radius;
        var deepest = discs.Length == 0 ? 1 : discs.Max(static disc => Math.Abs(disc.Spot.Y));
        var scaleY = Math.Min(2 * radius, (area.Height - 2 * margin) / Math.Max(deepest, 1));
        var ballY = isOffense ? area.Top + margin : area.Bottom - margin;
        var scrimmageY = ballY + (isOffense ? -1 : 1) * (radius + 4);
        for (var y = scrimmageY % 48; y < area.Bottom; y += 48)
            painter.Fill(SKRect.Create(0, y, area.Width, 1), Palette.MediumBlue, 0);
        painter.Fill(SKRect.Create(0, scrimmageY - 1, area.Width, 2), Palette.BrightBlue, 0);
        foreach (var (spot, number, color) in discs)
        {
            var x = area.MidX + Math.Sign(spot.X) * GetOffset(Math.Abs(spot.X), radius, area.MidX - radius - 4);
            var y = ballY - spot.Y * scaleY;
            painter.Disc(x, y, radius + 1.5f, Palette.DarkBlue);
            painter.Disc(x, y, radius, color);
            painter.Text(number, x, y, numberStyle, Palette.On(color), Align.Center);
        }
    }

    /// <summary>The line keeps room for its discs; the wider splits share what is left.</summary>
    static float GetOffset(float halfUnits, float radius, float maxOffset)
    {
        var lineScale = radius * 1.3f;
        var outside = Math.Clamp((halfUnits - HalfLine) / (HalfField - HalfLine), 0, 1);
        return float.Lerp(Math.Min(halfUnits, HalfLine) * lineScale, maxOffset, outside);
    }
}
