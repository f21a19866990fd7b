using SkiaSharp;

namespace Engine;

/// <summary>One choice of several. The list opens in front of everything else.</summary>
public sealed class DropDown() : ValueControl<int>(0)
{
    const int MaxVisibleLines = 8;
    const float Inset = 16;

    string? caption;
    SceneObject? list;

    public IReadOnlyList<string> Options { get; private set; } = [];

    /// <summary>Shown in place of the chosen option until the next choice.</summary>
    public string Caption
    {
        get => caption ?? (Value < Options.Count ? Options[Value] : "");
        set => Set(ref caption, value);
    }

    public override string ReadableText => Caption;

    public bool IsOpen => list;

    /// <summary>Of the open list; null while it is closed.</summary>
    public ScrollBar? ScrollBar => list ? list.InChildren<ScrollBar>() : null;

    public override int Value
    {
        get => base.Value;
        set
        {
            base.Value = value;
            Set(ref caption, null);
        }
    }

    public void SetOptions(IEnumerable<string> options)
    {
        Close();
        Options = [.. options];
        Value = Value;
        Redraw();
    }

    public override void Press()
    {
        if (IsOpen)
            Close();
        else if (Options.Count > 0)
            Open();
    }

    public void Close()
    {
        if (!list)
            return;
        var hadFocus = WidgetHost.Current.Focus.Current is { } focused && focused.Transform.IsDescendantOf(list.Transform);
        list.Destroy();
        list.SetActive(false);
        list = null;
        WidgetHost.Current.OpenList = null;
        if (hadFocus && IsActiveAndEnabled)
            WidgetHost.Current.Focus.Select(this);
    }

    protected internal override void OnDisabled() => Close();

    protected override int Coerce(int value) => Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));

    protected internal override void Paint(Painter painter, SKRect area)
    {
        PaintBody(painter, area, Palette.MediumBlue);
        var ink = IsInteractable ? Color.White : Palette.Readable(Palette.MediumGray, painter.Background);
        Icon.Down.Draw(painter, area.Right - 26, area.MidY, ink, 20);
        painter.Clipped(area with { Right = area.Right - 42 },
            () => painter.Text(Caption, area.Left + Inset, area.MidY, TextStyle.Body, ink), 0);
    }

    void Open()
    {
        if (SceneObject.InParents<ScreenLayer>() is not { } layer)
            return;
        var height = Math.Min(Options.Count, MaxVisibleLines) * Measures.ControlHeight;
        var corner = layer.Box.ToLocal(Box.ToWorld(new(-Box.Pivot.X * Box.Width, (1 - Box.Pivot.Y) * Box.Height, 0)));
        var left = corner.X + layer.LayoutSize.X / 2;
        var top = layer.LayoutSize.Y / 2 - corner.Y;
        var below = top + Box.Height + 8;
        var screen = new Layout(layer.Box).Area(0, 0, layer.LayoutSize.X, layer.LayoutSize.Y, $"{Name} list");
        list = screen.SceneObject;
        WidgetHost.Current.OpenList = this;
        screen.Blocker(0); // keys stay within the list
        var outside = screen.HitArea(0, 0, screen.Width, screen.Height, Close, "outside");
        outside.Look = ButtonLook.Invisible;
        outside.TakesFocus = false;
        var panelTop = below + height <= layer.LayoutSize.Y ? below : MathF.Max(0, top - 8 - height);
        var panel = screen.Area(left, panelTop, Box.Width, height, "options");
        panel.AddSurface(Palette.DarkBlue);
        var lines = panel.List(0, 0, panel.Width + (Options.Count > MaxVisibleLines ? 0 : 20), height, out _);
        for (var i = 0; i < Options.Count; i++)
            AddLine(lines, i);
        panel.Sketch(0, 0, panel.Width, height, static (painter, area) => painter.Border(area, Palette.MediumGray), "border");
        WidgetHost.Current.Focus.Select(lines.Box.Children[Value].SceneObject.Get<Button>());
    }

    void AddLine(Layout lines, int index)
    {
        var line = lines.HitArea(0, 0, lines.Width, Measures.ControlHeight, () => Take(index), Options[index]);
        var place = new Layout(line.Box);
        if (index == Value)
        {
            line.Fill = Palette.BrightBlue;
            place.Sketch(lines.Width - 40, 0, 24, Measures.ControlHeight,
                static (painter, area) => Icon.Check.Draw(painter, area.MidX, area.MidY, Color.White, 20));
        }
        place.Text(Inset, Measures.ControlHeight / 2, lines.Width - 2 * Inset - 24, Options[index]);
    }

    void Take(int index)
    {
        Close();
        Choose(index);
    }
}
