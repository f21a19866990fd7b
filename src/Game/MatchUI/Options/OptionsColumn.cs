using System;

namespace ZentrikFootball;

/// <summary>Builds one column of an options page, row by row, and binds each control to a property of the settings.</summary>
sealed class OptionsColumn(Layout area, GUI_OptionsMenu menu)
{
    const float RowHeight = 56;
    const float ControlWidth = 340;
    const float ValueWidth = 64;

    float top;
    Layout lastRow = null!;

    public SceneObject SceneObject => area.SceneObject;

    /// <summary>The caption of the row that was added last.</summary>
    public Label LastCaption { get; private set; } = null!;

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    float ControlLeft => area.Width - ControlWidth;

    public void Heading(string text)
    {
        area.Slant(0, top + 14, 7, 20, Palette.BrightBlue);
        area.Text(18, top + 24, area.Width, text, TextStyle.Subheading);
        top += 44;
    }

    public Toggle Toggle(string caption, Func<SGD_GameSettings, bool> get, Action<SGD_GameSettings, bool> set, Action? apply = null)
    {
        var toggle = AddRow(caption).Toggle(area.Width - 84, 8);
        return Bind(toggle, caption, get, set, apply);
    }

    /// <param name="step">What a key changes. From 1 on the value is a whole number; below, it is shown with two decimals.</param>
    public Slider Slider(string caption, float min, float max, float step, Func<SGD_GameSettings, float> get,
        Action<SGD_GameSettings, float> set, Action? apply = null)
    {
        var row = AddRow(caption);
        var slider = row.Slider(ControlLeft, 4, ControlWidth - ValueWidth, min, max);
        slider.Step = step;
        slider.WholeNumbers = step >= 1;
        var text = row.Text(area.Width - ValueWidth, RowHeight / 2, ValueWidth, "", TextStyle.Button, Align.Right);
        Bind(slider, caption, get, set, apply);
        slider.Changed += ShowValue;
        menu.Loaders.Add(ShowValue);
        return slider;

        void ShowValue() => text.Text = slider.Value.ToString(slider.WholeNumbers ? "0" : "n2");
    }

    public void Choice(string caption, string[] options, Func<SGD_GameSettings, int> get, Action<SGD_GameSettings, int> set,
        Action apply) =>
        Bind(AddRow(caption).DropDown(ControlLeft, 4, ControlWidth, options), caption, get, set, apply);

    /// <summary>Says in a few words, below its caption, what the row that was added last does.</summary>
    public void Explain(string text)
    {
        const float Lift = 9;
        LastCaption.Box.LocalPosition += new Vector3(0, Lift, 0);
        lastRow.Text(0, RowHeight / 2 + 12, LastCaption.Box.Width, text, TextStyle.Note, color: Palette.LightGray);
    }

    public Label Note(string text)
    {
        var note = area.Paragraph(0, top + 8, area.Width, 2 * TextStyle.Cell.LineHeight, text, TextStyle.Cell, Palette.LightGray);
        top += note.Box.Height + 12;
        return note;
    }

    public void Button(string text, Action action, ButtonLook look = ButtonLook.Plain)
    {
        area.Button(ControlLeft, top + 8, ControlWidth, text, action, look);
        top += RowHeight + 12;
    }

    Layout AddRow(string caption)
    {
        var row = lastRow = area.Area(0, top, area.Width, RowHeight, caption);
        row.Fill(0, RowHeight - 1, area.Width, 1, Palette.MediumBlue);
        LastCaption = row.Text(0, RowHeight / 2, ControlLeft - Measures.Gap, caption, TextStyle.Button);
        top += RowHeight;
        return row;
    }

    TControl Bind<TControl, T>(TControl control, string name, Func<SGD_GameSettings, T> get, Action<SGD_GameSettings, T> set, Action? apply)
        where TControl : ValueControl<T>
    {
        control.SceneObject.Name = name;
        menu.Loaders.Add(() => control.Value = get(Settings));
        control.Changed += () => set(Settings, control.Value);
        control.Changed += apply;
        return control;
    }
}
