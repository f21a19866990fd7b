using SkiaSharp;

namespace Engine;

/// <summary>Finds focus neighbours by position. Controls behind a panel or a click blocker are unreachable.</summary>
sealed class NeighbourFinder(WidgetHost host)
{
    readonly WidgetList list = new() { IncludesClipped = true };

    /// <summary>The uppermost control, and of several the leftmost.</summary>
    public Control? First()
    {
        Read();
        Control? best = null;
        var bestPosition = new Vector2(float.MaxValue);
        for (var i = 0; i < list.Items.Length; i++)
        {
            var item = list.Items[i];
            if (item.Widget is not Control { CanTakeFocus: true } control || !IsReachable(i))
                continue;
            var position = new Vector2(item.Full.Left, item.Full.Top);
            if (position.Y < bestPosition.Y - 1 || position.Y <= bestPosition.Y + 1 && position.X < bestPosition.X)
            {
                best = control;
                bestPosition = position;
            }
        }
        return best;
    }

    /// <summary>The next or previous control of a window in which somebody types, from the last on to the first. Null in any other.</summary>
    public Control? FindInForm(Control? from, int step)
    {
        Read();
        List<Control> controls = [];
        for (var i = 0; i < list.Items.Length; i++)
            if (list.Items[i].Widget is Control { CanTakeFocus: true } control && IsReachable(i))
                controls.Add(control);
        if (!controls.Exists(static control => control is TextField))
            return null;
        var start = from ? controls.IndexOf(from) : -1;
        return controls[start < 0 ? 0 : (start + step + controls.Count) % controls.Count];
    }

    public bool CanReach(Control control)
    {
        Read();
        for (var i = 0; i < list.Items.Length; i++)
            if (ReferenceEquals(list.Items[i].Widget, control))
                return IsReachable(i);
        return false;
    }

    public ScrollView? FrontList()
    {
        Read();
        for (var i = list.Items.Length - 1; i >= 0; i--)
            if (list.Items[i].Widget is ScrollView view && IsReachable(i))
                return view;
        return null;
    }

    public Control? Find(Control from, Direction direction)
    {
        Read();
        var start = SKRect.Empty;
        foreach (ref readonly var item in list.Items)
            if (ReferenceEquals(item.Widget, from))
                start = item.Full;
        var (nearest, area) = FindNearest(start, direction, onlyLevel: false);
        if (direction is Direction.Up or Direction.Down || GapBetween(start.Top, start.Bottom, area.Top, area.Bottom) == 0)
            return nearest;
        // Sideways, the other end of the row comes before what is nearer but higher or lower.
        return FindNearest(start, direction, onlyLevel: true).Control is { } level ? level : nearest;
    }

    /// <param name="start">Where the step starts; what lies there is no neighbour.</param>
    (Control? Control, SKRect Area) FindNearest(SKRect start, Direction direction, bool onlyLevel)
    {
        (Control?, SKRect) nearest = default;
        var bestCost = float.MaxValue;
        for (var i = 0; i < list.Items.Length; i++)
        {
            var item = list.Items[i];
            if (item.Widget is not Control { CanTakeFocus: true } control || onlyLevel && !AreLevel(start, item.Full))
                continue;
            var cost = Cost(start, item.Full, direction);
            if (cost >= bestCost || !IsReachable(i))
                continue;
            nearest = (control, item.Full);
            bestCost = cost;
        }
        return nearest;
    }

    /// <summary>The middle of one is beside the other.</summary>
    static bool AreLevel(SKRect one, SKRect other) => MathF.Abs(one.MidY - other.MidY) <= MathF.Max(one.Height, other.Height) / 2;

    void Read() => list.Read(host.Layers, WidgetHost.WindowSize);

    bool IsReachable(int index)
    {
        var item = list.Items[index];
        // A row that is scrolled out of view is tested at the edge of its list.
        var probe = new Vector2(
            Math.Clamp(item.Full.MidX, item.Clip.Left, item.Clip.Right), Math.Clamp(item.Full.MidY, item.Clip.Top, item.Clip.Bottom));
        if (item.Clip.IsEmpty)
            return false;
        for (var i = index + 1; i < list.Items.Length; i++)
            if (list.Items[i] is { Widget: { BlocksPointer: true } and not Control } cover && cover.Contains(probe)
                && !cover.Widget.Transform.IsDescendantOf(item.Widget.Transform))
                return false;
        return true;
    }

    /// <summary>Weighted distance, with lateral offset counting more. Controls too far to the side are not neighbours.</summary>
    static float Cost(SKRect from, SKRect to, Direction direction)
    {
        var gapX = GapBetween(from.Left, from.Right, to.Left, to.Right);
        var gapY = GapBetween(from.Top, from.Bottom, to.Top, to.Bottom);
        var shiftX = to.MidX - from.MidX;
        var shiftY = to.MidY - from.MidY;
        var (ahead, centerDistance, lateral, shift) = direction switch
        {
            Direction.Up => (from.Top - to.Bottom, -shiftY, gapX, shiftX),
            Direction.Down => (to.Top - from.Bottom, shiftY, gapX, shiftX),
            Direction.Left => (from.Left - to.Right, -shiftX, gapY, shiftY),
            _ => (to.Left - from.Right, shiftX, gapY, shiftY),
        };
        if (centerDistance <= 1 || lateral > MathF.Max(ahead, 0) * 2)
            return float.MaxValue;
        return MathF.Max(ahead, 0) + lateral * 3 + MathF.Abs(shift) * .1f;
    }

    static float GapBetween(float start, float end, float otherStart, float otherEnd) =>
        MathF.Max(0, MathF.Max(otherStart - end, start - otherEnd));
}
