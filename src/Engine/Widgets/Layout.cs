using SkiaSharp;

namespace Engine;

/// <summary>
/// Builds windows: each call puts one widget into a box and answers it, to be kept in a field of the window. Places count from
/// the upper left corner of the box in layout units; texts are placed by the middle of their line.
/// </summary>
public sealed class Layout(Box box)
{
    public Box Box => box;

    public SceneObject SceneObject => box.SceneObject;

    public float Width => box.Width;

    public float Height => box.Height;

    /// <summary>A new layer of the screen; higher orders lie in front.</summary>
    public static Layout Screen(string name, int order = 0)
    {
        var root = SceneObject.With<Box>(name);
        ((Box)root.Transform).Size = new(Measures.Width, Measures.Height);
        root.Add<ScreenLayer>().Order = order;
        return new((Box)root.Transform);
    }

    /// <summary>An empty box to build in.</summary>
    public Layout Area(float x, float y, float width, float height, string name = "area")
    {
        var child = (Box)SceneObject.With<Box>(name, box).Transform;
        child.Put(x, y, width, height);
        return new(child);
    }

    /// <summary>A window over the whole screen, hidden until it is shown.</summary>
    public Layout Window(string name)
    {
        var window = Area(0, 0, Width, Height, name);
        window.Box.Fill();
        window.SceneObject.Add<Group>().Enters = true;
        window.SceneObject.SetActive(false);
        return window;
    }

    public Label Text(float x, float middle, float width, string text, TextStyle? style = null, Align align = Align.Left, Color? color = null)
    {
        style ??= TextStyle.Body;
        var label = Area(x, middle - style.LineHeight / 2, width, style.LineHeight, Named(text, "text")).Add<Label>();
        (label.Text, label.Style, label.Align, label.Color) = (text, style, align, color ?? Color.White);
        return label;
    }

    /// <summary>Sentences broken at blanks, from the top of their box.</summary>
    public Label Paragraph(float x, float y, float width, float height, string text, TextStyle? style = null, Color? color = null)
    {
        var label = Area(x, y, width, height, Named(text, "text")).Add<Label>();
        (label.Text, label.Style, label.IsParagraph, label.Color) = (text, style ?? TextStyle.Body, true, color ?? Color.White);
        return label;
    }

    /// <summary>A plain surface.</summary>
    public Image Fill(float x, float y, float width, float height, Color color, float radius = 0)
    {
        var image = Area(x, y, width, height, "surface").Add<Image>();
        (image.Color, image.Radius) = (color, radius);
        return image;
    }

    /// <summary>The broadcast plate with a leaning left and right edge.</summary>
    public Image Slant(float x, float y, float width, float height, Color color, bool left = true, bool right = true)
    {
        var image = Fill(x, y, width, height, color);
        (image.LeansLeft, image.LeansRight) = (left, right);
        return image;
    }

    public Image Picture(float x, float y, float width, float height, Sprite? sprite = null)
    {
        var image = Area(x, y, width, height, "picture").Add<Image>();
        image.Sprite = sprite;
        return image;
    }

    public Sketch Sketch(float x, float y, float width, float height, Action<Painter, SKRect> drawing, string name = "drawing")
    {
        var sketch = Area(x, y, width, height, name).Add<Sketch>();
        sketch.Drawing = drawing;
        return sketch;
    }

    /// <summary>What lies behind windows that don't show the 3D scene: dark, with leaning bands.</summary>
    public Sketch Backdrop()
    {
        var backdrop = Sketch(0, 0, Width, Height, static (painter, area) =>
        {
            painter.Fill(painter.ToEdges(area), Palette.DarkBlue, 0);
            var band = Color.Mix(Palette.DarkBlue, Palette.MediumBlue, .14f);
            var all = painter.ToEdges(area);
            foreach (var (left, width) in new[] { (690, 24), (760, 620), (1320, 90) })
                painter.Slant(new(left, all.Top, left + width, all.Bottom), band);
        }, "backdrop");
        backdrop.Overhang = 8192;
        return backdrop;
    }

    /// <summary>Takes clicks over the whole screen, so that nothing behind can be used, and darkens it.</summary>
    public Image Blocker(float darkness = .6f)
    {
        var blocker = Fill(0, 0, Width, Height, Palette.DarkBlue.WithAlpha(darkness));
        blocker.Box.Fill();
        (blocker.IsSolid, blocker.ReachesEdges) = (true, true);
        return blocker;
    }

    /// <summary>A panel, with a heading and a note at its right when they are given. Its content begins below 56.</summary>
    public Layout Panel(float x, float y, float width, float height, string heading = "", string note = "")
    {
        var panel = Area(x, y, width, height, Named(heading, "panel"));
        var surface = panel.Add<Image>();
        (surface.Color, surface.Radius, surface.IsSolid) = (Palette.Panel, Measures.Radius, true);
        if (heading.Length == 0)
            return panel;
        panel.Slant(20, 18, 7, 20, Palette.BrightBlue);
        panel.Text(38, 28, width - 58, heading, TextStyle.Subheading);
        if (note.Length > 0)
            panel.Text(20, 28, width - 40, note, TextStyle.Caption, Align.Right, Palette.LightGray);
        return panel;
    }

    /// <summary>Name of a full-screen window, with the larger whole it belongs to above it.</summary>
    public Label Head(string title, string context)
    {
        for (var i = 0; i < 3; i++)
            Slant(Measures.Margin + i * 12, 34, 15, 48, Color.Mix(Palette.BrightBlue, Palette.DarkBlue, i * .36f));
        Text(Measures.Margin + 60, 41, 700, context, TextStyle.Caption, color: Palette.LightGray);
        return Text(Measures.Margin + 58, 70, 800, title, TextStyle.Title);
    }

    /// <summary>A question in the middle of the darkened screen. Its buttons go to the foot, 72 above the lower edge.</summary>
    public Layout Dialog(string title, string text, float width = 496, float height = 256, bool isDanger = false)
    {
        Blocker();
        var dialog = Area((Width - width) / 2, (Height - height) / 2, width, height, "dialog");
        var surface = dialog.Add<Image>();
        (surface.Color, surface.Radius, surface.IsSolid) = (Palette.MediumBlue, Measures.Radius, true);
        dialog.Fill(0, 0, width, 4, isDanger ? Palette.Red : Palette.BrightBlue);
        dialog.Text(24, 44, width - 48, title, TextStyle.Heading);
        dialog.Paragraph(24, 74, width - 48, height - 160, text);
        return dialog;
    }

    public Button Button(float x, float y, float width, string text, Action? action, ButtonLook look = ButtonLook.Plain,
        Icon? icon = null, ControlGlyph? glyph = null, float height = Measures.ControlHeight)
    {
        var place = Area(x, y, width, height, Named(text, "button"));
        var button = place.Add<Button>();
        (button.Look, button.Action) = (look, action);
        var label = place.Add<Label>();
        (label.Text, label.Style, label.Align, label.Inset, label.Icon, label.Glyph) = (text, TextStyle.Button, Align.Center, 8, icon, glyph);
        return button;
    }

    /// <summary>An invisible button that takes clicks on what lies in it, such as a line of a list.</summary>
    public Button Hit(float x, float y, float width, float height, Action? action, string name = "line")
    {
        var button = Area(x, y, width, height, name).Add<Button>();
        (button.Look, button.Action) = (ButtonLook.Line, action);
        return button;
    }

    public Toggle Toggle(float x, float y, Action? changed = null) => Control<Toggle, bool>(x, y, 84, 40, changed);

    public Slider Slider(float x, float y, float width, float min = 0, float max = 1, Action? changed = null)
    {
        var slider = Control<Slider, float>(x, y, width, Measures.ControlHeight, changed);
        (slider.Min, slider.Max) = (min, max);
        return slider;
    }

    public TextField Field(float x, float y, float width, int limit, Action? changed = null)
    {
        var field = Control<TextField, string>(x, y, width, Measures.ControlHeight, changed);
        field.Limit = limit;
        return field;
    }

    public DropDown DropDown(float x, float y, float width, IEnumerable<string> options, Action? changed = null)
    {
        var list = Control<DropDown, int>(x, y, width, Measures.ControlHeight, changed);
        list.SetOptions(options);
        return list;
    }

    /// <summary>A list that scrolls, with its bar at the right. What is built in it lines up in a column; hidden lines take no room.</summary>
    public Layout List(float x, float y, float width, float height, out ScrollBar bar, float gap = 0)
    {
        var view = Area(x, y, width - 20, height, "list").Add<ScrollView>();
        var content = new Layout(view.Box).Area(0, 0, width - 20, height, "content");
        content.Box.Pivot = new(0, 1);
        var stack = content.Add<Stack>();
        (stack.Fits, stack.Gap) = (true, gap);
        bar = Area(x + width - 14, y + 6, 8, height - 12, "scroll bar").Add<ScrollBar>();
        bar.View = view;
        return content;
    }

    /// <summary>
    /// Tabs of equal width. Each has a marker that covers it with its open look; the window shows the marker of the open tab.
    /// </summary>
    public Button[] Tabs(float x, float y, float width, string[] names, Action<int> open, out SceneObject[] markers, float height = Measures.ControlHeight)
    {
        Fill(x, y + height - 1, width, 1, Palette.Line);
        var tabs = new Button[names.Length];
        markers = new SceneObject[names.Length];
        for (var i = 0; i < names.Length; i++)
        {
            var index = i;
            var place = Area(x + i * width / names.Length, y, width / names.Length, height, names[i]);
            tabs[i] = place.Add<Button>();
            (tabs[i].Look, tabs[i].Action) = (ButtonLook.Line, () => open(index));
            place.Text(6, height / 2 - 1, place.Width - 12, names[i], TextStyle.Button, Align.Center, Palette.LightGray);
            var marker = place.Area(0, 0, place.Width, height, "open");
            marker.Add<Image>().Color = Palette.MediumBlue;
            marker.Fill(0, height - 4, place.Width, 4, Palette.BrightBlue);
            marker.Text(6, height / 2 - 1, place.Width - 12, names[i], TextStyle.Button, Align.Center);
            markers[i] = marker.SceneObject;
        }
        return tabs;
    }

    public T Add<T>() where T : Component, new() => SceneObject.Add<T>();

    T Control<T, TValue>(float x, float y, float width, float height, Action? changed) where T : ValueControl<TValue>, new()
    {
        var control = Area(x, y, width, height, typeof(T).Name).Add<T>();
        if (changed is not null)
            control.Changed += changed;
        return control;
    }

    static string Named(string text, string otherwise) => text.Length > 0 ? text : otherwise;
}
