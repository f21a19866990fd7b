namespace ZentrikFootball;

// The swatches, which hold the current colors, and the picker that edits one of them.
public sealed partial class UniformEditor
{
    /// <summary>By <see cref="ColorEditor"/>.</summary>
    [Length(9)] public Image[] swatches = new Image[9];

    public SceneObject colorSelectorWindow = null!;
    public Label colorSelectorTitle = null!;
    public ColorPicker colorSelector = null!;

    ColorEditor editingColor;

    public Color ColorOf(ColorEditor color) => swatches[(int)color].Color;

    public bool IsColorSelectorActive() => colorSelectorWindow.ActiveSelf;

    public void OpenColorSelector(ColorEditor color, string title)
    {
        editingColor = color;
        colorSelectorTitle.Text = title;
        colorSelectorWindow.SetActive(true);
        colorSelector.Value = ColorOf(color);
        Focus.StartAt(colorSelector.Sliders[0]);
        PreviewEditedColor();
    }

    /// <summary>Whoever picks an outline's color wants the outline.</summary>
    public void UpdateColor()
    {
        SetColor(editingColor, colorSelector.Value);
        numInnerOutlineTog.Value |= editingColor == ColorEditor.NumberInnerOutline;
        numOuterOutlineTog.Value |= editingColor is ColorEditor.NumberInnerOutline or ColorEditor.NumberOuterOutline;
        PreviewEditedColor();
    }

    /// <summary>The focus returns to the swatch.</summary>
    public void CloseColorSelector()
    {
        colorSelectorWindow.SetActive(false);
        ApplyJersey();
        Focus.StartAt(swatches[(int)editingColor].SceneObject.InParents<Control>());
    }

    /// <summary>Sleeves, bands and visor show while their color is picked, whatever their toggles say.</summary>
    void PreviewEditedColor()
    {
        switch (editingColor)
        {
            case ColorEditor.Background:
                cam.BackgroundColor = ColorOf(editingColor);
                break;
            case ColorEditor.Sleeves:
                ToggleArmSleeves(forceShow: true);
                break;
            case ColorEditor.ArmBands:
                ToggleArmBands(forceShow: true);
                break;
            case ColorEditor.Visor:
                ToggleVisor(forceShow: true);
                break;
            default:
                ApplyJersey();
                break;
        }
    }

    void ResetColors()
    {
        foreach (var swatch in swatches)
            swatch.Color = Color.White;
        SetColor(ColorEditor.NumberFill, Color.Black);
        SetColor(ColorEditor.NameFill, Color.Black);
        SetColor(ColorEditor.Background, cam.BackgroundColor);
    }

    void SetColor(ColorEditor color, Color value) => swatches[(int)color].Color = value.WithAlpha(1);
}
