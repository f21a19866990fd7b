namespace Engine;

/// <summary>Interactive controls.</summary>
public sealed partial class Layout
{
    public Button Button(float x, float y, float width, string text, Action? action, ButtonLook look = ButtonLook.Plain,
        Icon? icon = null, float height = Measures.ControlHeight)
    {
        var place = Area(x, y, width, height, NameOr(text, "button"));
        var button = place.Add<Button>();
        button.Look = look;
        button.Action = action;
        var label = place.Add<Label>();
        label.Text = text;
        label.Style = TextStyle.Button;
        label.Align = Align.Center;
        label.Inset = 8;
        label.Icon = icon;
        return button;
    }

    /// <summary>A button without a body that takes clicks on its children, such as a list row.</summary>
    public Button HitArea(float x, float y, float width, float height, Action? action, string name = "line")
    {
        var button = Area(x, y, width, height, name).Add<Button>();
        button.Look = ButtonLook.Line;
        button.Action = action;
        return button;
    }

    public Toggle Toggle(float x, float y, Action? changed = null) => Control<Toggle, bool>(x, y, 84, 40, changed);

    public Slider Slider(float x, float y, float width, float min = 0, float max = 1, Action? changed = null)
    {
        var slider = Control<Slider, float>(x, y, width, Measures.ControlHeight, changed);
        slider.Min = min;
        slider.Max = max;
        return slider;
    }

    public TextField Field(float x, float y, float width, int maxLength, Action? changed = null)
    {
        var field = Control<TextField, string>(x, y, width, Measures.ControlHeight, changed);
        field.MaxLength = maxLength;
        return field;
    }

    public DropDown DropDown(float x, float y, float width, IEnumerable<string> options, Action? changed = null)
    {
        var list = Control<DropDown, int>(x, y, width, Measures.ControlHeight, changed);
        list.SetOptions(options);
        return list;
    }

    /// <summary>Three sliders below the color that they mix.</summary>
    public ColorPicker ColorPicker(float x, float y, float width, Action? changed = null) =>
        Control<ColorPicker, Color>(x, y, width, Engine.ColorPicker.Height, changed);

    /// <summary>A scrolling list with its bar at the right. Children are stacked in a column; hidden ones take no space.</summary>
    public Layout List(float x, float y, float width, float height, out ScrollBar bar, float gap = 0)
    {
        var view = Area(x, y, width - 20, height, "list").Add<ScrollView>();
        var content = new Layout(view.Box).Area(0, 0, width - 20, height, "content");
        content.Box.Pivot = new(0, 1);
        var stack = content.Add<Stack>();
        stack.FitsContent = true;
        stack.Gap = gap;
        bar = Area(x + width - 14, y + 6, 8, height - 12, "scroll bar").Add<ScrollBar>();
        bar.View = view;
        return content;
    }

    /// <summary>
    /// Tabs of equal width. Each has a marker that covers it with its selected look; the window shows the marker of the open tab.
    /// </summary>
    public Button[] Tabs(float x, float y, float width, string[] names, Action<int> open, out SceneObject[] markers,
        float height = Measures.ControlHeight)
    {
        Fill(x, y + height - 1, width, 1, Palette.Line);
        var tabs = new Button[names.Length];
        markers = new SceneObject[names.Length];
        for (var i = 0; i < names.Length; i++)
        {
            var index = i;
            var place = Area(x + i * width / names.Length, y, width / names.Length, height, names[i]);
            tabs[i] = place.Add<Button>();
            tabs[i].Look = ButtonLook.Line;
            tabs[i].TakesPressesAtOnce = true;
            tabs[i].Action = () => open(index);
            place.Text(6, height / 2 - 1, place.Width - 12, names[i], TextStyle.Button, Align.Center, Palette.LightGray);
            var marker = place.Area(0, 0, place.Width, height, "open");
            marker.Add<Image>().Color = Palette.MediumBlue;
            marker.Fill(0, height - 4, place.Width, 4, Palette.BrightBlue);
            marker.Text(6, height / 2 - 1, place.Width - 12, names[i], TextStyle.Button, Align.Center);
            markers[i] = marker.SceneObject;
            place.RepeatOutline(tabs[i]);
        }
        return tabs;
    }

    /// <summary>A table in its own panel. With <paramref name="sort"/>, each header is a button that passes its index.</summary>
    public LineTable Table(float x, float y, float width, float height, TableColumn[] columns, Action<int>? sort = null) =>
        new(Panel(x, y, width, height), columns, sort);

    /// <summary>Rows of keys, one for each letter. Each is a button with a label.</summary>
    public Layout Keyboard(float x, float y, string[] rows, Action<Button>? press)
    {
        const float width = 74, height = 52, gap = 8;
        var keys = Area(x, y, rows.Max(static row => row.Length) * (width + gap) - gap, rows.Length * (height + gap) - gap, "keys");
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row].Length; i++)
            {
                var key = keys.Button(i * (width + gap), row * (height + gap), width, rows[row][i].ToString(), null, height: height);
                key.SceneObject.Get<Label>()!.Style = TextStyle.Key;
                if (press is not null)
                    key.Action = () => press(key);
            }
        return keys;
    }

    /// <summary>Draws the outline of a row again, in front of the marker that covers the row.</summary>
    internal void RepeatOutline(Button row) => Sketch(0, 0, Width, Height, row.PaintOutline, "outline");

    T Control<T, TValue>(float x, float y, float width, float height, Action? changed) where T : ValueControl<TValue>, new()
    {
        var control = Area(x, y, width, height, typeof(T).Name).Add<T>();
        if (changed is not null)
            control.Changed += changed;
        return control;
    }
}
