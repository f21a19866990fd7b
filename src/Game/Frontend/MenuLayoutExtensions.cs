using System;

namespace ZentrikFootball;

/// <summary>Small parts that the front end's layouts share.</summary>
static class MenuLayoutExtensions
{
    /// <summary>A value between two arrows, which are named "previous NAME" and "next NAME".</summary>
    /// <param name="step">Gets -1 or 1.</param>
    public static Label Pager(this Layout parent, float x, float y, float width, string name, Action<int> step) =>
        parent.Pager(x, y, width, name, step, out _, out _);

    /// <inheritdoc cref="Pager(Layout, float, float, float, string, Action{int})"/>
    public static Label Pager(
        this Layout parent, float x, float y, float width, string name, Action<int> step, out Button previous, out Button next)
    {
        const float Size = Measures.ControlHeight;
        previous = parent.IconButton(x, y, Icon.Left, $"previous {name}", () => step(-1));
        next = parent.IconButton(x + width - Size, y, Icon.Right, $"next {name}", () => step(1));
        return parent.Text(x + Size + 8, y + Size / 2, width - 2 * Size - 16, "", TextStyle.Button, Align.Center);
    }

    /// <summary>A small gray heading for a value.</summary>
    public static Label Caption(this Layout parent, float x, float middle, float width, string text, Align align = Align.Left) =>
        parent.Text(x, middle, width, text, TextStyle.Caption, align, Palette.LightGray);

    /// <summary>Marks the current row of a menu that moves its own selection. Add it before the row's content.</summary>
    public static SceneObject RowHighlight(this Layout row)
    {
        var highlight = row.Section("highlight");
        highlight.Fill(0, 0, row.Width, row.Height, Palette.MediumBlue);
        highlight.Fill(0, 0, 5, row.Height, Palette.Yellow);
        return highlight.SceneObject;
    }

    /// <summary>Leaves all controls inside to the pointer, because keys and controllers work the screen by its own commands.</summary>
    public static void DisableFocus(this Layout layout)
    {
        foreach (var control in layout.SceneObject.AllInChildren<Control>(activeOnly: false))
            control.TakesFocus = false;
    }
}
