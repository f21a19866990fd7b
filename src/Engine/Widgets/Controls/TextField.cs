using SkiaSharp;

namespace Engine;

/// <summary>A single-line text input. It receives keys while it has the focus.</summary>
public sealed class TextField() : ValueControl<string>("")
{
    const float Inset = 16;

    int caret;
    bool isEdited;
    bool isSelected;
    int maxLength = int.MaxValue;
    string placeholder = "";

    public int MaxLength
    {
        get => maxLength;
        set
        {
            maxLength = value;
            Value = Value;
        }
    }

    public bool DigitsOnly { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public string Placeholder { get => placeholder; set => Set(ref placeholder, value); }

    /// <summary>Raised when the confirm key is pressed or the focus leaves after an edit.</summary>
    public event Action? EditEnded;

    /// <summary>The confirm key was pressed in the field.</summary>
    public event Action? Submitted;

    public override string ReadableText => Value.Length > 0 ? Value : Placeholder;

    public override string Value
    {
        get => base.Value;
        set
        {
            base.Value = value;
            isSelected = false;
            caret = Value.Length;
        }
    }

    /// <summary>Selects the whole text, so that the next letter replaces it. Moving the caret keeps the text.</summary>
    public void SelectAll() => Set(ref isSelected, true);

    /// <summary>Empties the field if its text is selected.</summary>
    public void DeleteSelection()
    {
        if (isSelected)
            Edit("", 0);
    }

    /// <summary>Inserts at the caret, as the keyboard does.</summary>
    public void Type(string text)
    {
        if (text.Length == 0)
            return;
        var fitting = string.Concat(text.Where(Accepts));
        if (fitting.Length > 0)
            DeleteSelection();
        fitting = fitting[..Math.Clamp(MaxLength - Value.Length, 0, fitting.Length)];
        if (fitting.Length == 0)
            return;
        Edit(Value.Insert(caret, fitting), caret + fitting.Length);
    }

    /// <summary>Removes the letter before the caret.</summary>
    public void Backspace()
    {
        DeleteSelection();
        if (caret > 0)
            Edit(Value.Remove(caret - 1, 1), caret - 1);
    }

    public override void Press()
    {
        End();
        Raise(Submitted, "submit");
    }

    internal override bool UsesDrag => true;

    internal override void OnPointerDown(Vector2 position) => SetCaret(CaretAt(position.X));

    internal override void OnPointerUp(bool isInside) { }

    internal override void OnFocus(bool hasFocus)
    {
        caret = Value.Length;
        Redraw();
        base.OnFocus(hasFocus);
        if (!hasFocus && isEdited)
            End();
    }

    internal override bool OnNavigate(Direction direction)
    {
        if (direction is Direction.Up or Direction.Down || WidgetHost.Current.IsControllerInUse) // a controller types nothing here
            return false;
        SetCaret(caret + (direction == Direction.Left ? -1 : 1));
        return true;
    }

    internal override void OnKeys(InputDevices devices)
    {
        Type(devices.TypedText);
        if (devices.Keys.WasPressedOrRepeated(Key.Backspace))
            Backspace();
        if (devices.Keys.WasPressedOrRepeated(Key.Delete))
            Delete();
        if (devices.Keys.WasPressed(Key.Home))
            SetCaret(0);
        if (devices.Keys.WasPressed(Key.End))
            SetCaret(Value.Length);
    }

    protected override string Coerce(string value) => value is null ? "" : value.Length > maxLength ? value[..maxLength] : value;

    protected internal override void Paint(Painter painter, SKRect area)
    {
        if (IsInteractable)
            painter.Fill(area, Palette.DarkBlue);
        painter.Border(area, IsInteractable ? Palette.MediumGray : Palette.Line);
        PaintHover(painter, area);
        PaintRing(painter, area);
        var isEmpty = Value.Length == 0;
        var ink = IsInteractable && !isEmpty ? Color.White : Palette.MediumGray;
        // A long text scrolls left to keep the caret visible.
        var shift = MathF.Max(0, TextStyle.Body.WidthOf(Value[..caret]) - (area.Width - 2 * Inset));
        var readable = Palette.Readable(ink, IsInteractable ? Palette.DarkBlue : painter.Background);
        var left = area.Left + Inset - shift;
        if (isSelected && !isEmpty)
            painter.Fill(SKRect.Create(left - 2, area.MidY - 15, TextStyle.Body.WidthOf(Value) + 4, 30), Palette.BrightBlue, 0);
        painter.Clipped(SKRect.Inflate(area, -Inset / 2, 0),
            () => painter.Text(isEmpty ? placeholder : Value, left, area.MidY, TextStyle.Body, readable), 0);
        if (IsFocused)
            painter.Fill(SKRect.Create(left + 1 + TextStyle.Body.WidthOf(Value[..caret]), area.MidY - 13, 3, 26), Palette.Yellow, 0);
    }

    /// <summary>Removes the letter behind the caret.</summary>
    void Delete()
    {
        DeleteSelection();
        if (caret < Value.Length)
            Edit(Value.Remove(caret, 1), caret);
    }

    bool Accepts(char letter) => DigitsOnly ? char.IsAsciiDigit(letter) : !char.IsControl(letter) && !char.IsSurrogate(letter);

    void Edit(string text, int newCaret)
    {
        isEdited = true;
        Choose(text);
        SetCaret(newCaret);
    }

    void End()
    {
        isEdited = false;
        Raise(EditEnded, "end of typing");
    }

    void SetCaret(int position)
    {
        caret = Math.Clamp(position, 0, Value.Length);
        isSelected = false;
        Redraw();
    }

    int CaretAt(float x)
    {
        var position = 0;
        while (position < Value.Length && TextStyle.Body.WidthOf(Value[..(position + 1)]) < x - Inset + 4)
            position++;
        return position;
    }
}
