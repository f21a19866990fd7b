using System;

namespace ZentrikFootball;

/// <summary>Building blocks that several windows of a match share.</summary>
public static class LayoutParts
{
    /// <summary>A layout for building inside a widget. Texts there adapt to its color.</summary>
    public static Layout Inside(this Widget widget) => new(widget.Box);

    /// <summary>Hides the layout's object and returns it, for a field of the window.</summary>
    public static SceneObject Hidden(this Layout layout)
    {
        layout.SceneObject.SetActive(false);
        return layout.SceneObject;
    }

    /// <summary>Makes the layout slide in whenever it is shown.</summary>
    /// <param name="takesPressesAtOnce">See <see cref="Group.TakesPressesAtOnce"/>.</param>
    public static Layout SlidingIn(this Layout layout, bool takesPressesAtOnce = false)
    {
        var group = layout.Add<Group>();
        group.SlidesIn = true;
        group.TakesPressesAtOnce = takesPressesAtOnce;
        return layout;
    }

    /// <summary>An empty box of the layout's whole size.</summary>
    public static Layout Section(this Layout layout, string name) => layout.Area(0, 0, layout.Width, layout.Height, name);

    /// <summary>Lines the children up in a row.</summary>
    public static Layout Row(this Layout layout, float gap, Align align = Align.Left)
    {
        var stack = layout.Add<Stack>();
        stack.IsRow = true;
        stack.Gap = gap;
        stack.Align = align;
        return layout;
    }

    /// <summary>A square button that shows only an icon; the name is for scripts and logs.</summary>
    public static Button IconButton(this Layout layout, float x, float y, Icon icon, string name, Action action)
    {
        var button = layout.Button(x, y, Measures.ControlHeight, "", action, icon: icon);
        button.SceneObject.Name = name;
        return button;
    }

    public static Button LeftAligned(this Button button)
    {
        var label = button.Get<Label>()!;
        label.Align = Align.Left;
        label.Inset = 14;
        return button;
    }

    /// <summary>For buttons that have a key or controller button of their own.</summary>
    public static T WithoutFocus<T>(this T control) where T : Control
    {
        control.TakesFocus = false;
        return control;
    }

    /// <summary>The button is off while the condition is false. To be set before its hint, which is shown only while it is on.</summary>
    public static Button EnabledWhile(this Button button, Func<bool> condition)
    {
        button.SceneObject.Add<ButtonCondition>().isMet = condition;
        return button;
    }

    /// <summary>The line above a window's title, for a text that is set later.</summary>
    public static Label Context(this Layout window) =>
        window.Text(Measures.Margin + 60, 41, 700, "", TextStyle.Caption, color: Palette.LightGray);

    /// <summary>A figure with its caption below.</summary>
    public static Label Figure(this Layout layout, float x, float centerY, float width, string caption, TextStyle style)
    {
        var captionY = centerY + style.CapHeight / 2 + 18;
        layout.Text(x, captionY, width, caption, TextStyle.Caption, Align.Center, Palette.LightGray);
        return layout.Text(x, centerY, width, "0", style, Align.Center);
    }

    /// <summary>The dark strip at the bottom of a full-screen window, with a button that leads back at its right end.</summary>
    /// <returns>The row for further hints.</returns>
    public static Layout HintStrip(this Layout window, Action back, out SceneObject strip)
    {
        var bar = window.Area(0, window.Height - Measures.HintBarHeight, window.Width, Measures.HintBarHeight, "hint bar");
        bar.Fill(0, 0, bar.Width, bar.Height, Palette.DarkBlue).ReachesEdges = true;
        bar.Fill(0, 0, bar.Width, 1, Palette.Line).ReachesEdges = true;
        bar.Button(bar.Width - Measures.Margin - 160, 4, 160, "Back", back).WithHint(Glyphs.Action2, Key.Escape).WithoutFocus();
        strip = bar.SceneObject;
        var hints = bar.Area(Measures.Margin, 8, 1300, 40, "hints").Row(32);
        hints.Add<TouchFilter>();
        return hints;
    }

    /// <summary>Adds a hint to the row of a <see cref="HintStrip"/>.</summary>
    /// <param name="touch">What a finger does; without it, a touch screen doesn't show the hint.</param>
    public static void Hint(this Layout row, string text, ControlGlyph? pad, Key key, ControlGlyph? touch = null)
    {
        var label = row.Text(0, 0, 160, text, TextStyle.Label).WithHint(pad, key);
        var hint = label.Get<DeviceHint>()!;
        hint.FitsText = true;
        hint.Touch = touch;
        if (touch is null)
            row.SceneObject.Get<TouchFilter>()!.HideByTouch(label.SceneObject);
    }

    /// <summary>Puts a side's logo, in the resolution that the image needs, on its color.</summary>
    public static void Show(this MatchSide side, Image logo, Image plate)
    {
        const float LargeFrom = 120;
        logo.Sprite = logo.Box.Width >= LargeFrom ? side.LargeLogo : side.SmallLogo;
        plate.Color = side.Color;
    }

    /// <summary>Shows one object of a set and hides the others.</summary>
    public static void ShowOnly(this IReadOnlyList<SceneObject> objects, int index)
    {
        for (var i = 0; i < objects.Count; i++)
            objects[i].SetActive(i == index);
    }
}
