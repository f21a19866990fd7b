namespace ZentrikFootball;

/// <summary>Highlights the caption of one of the color picker's sliders while that slider has the focus.</summary>
public sealed class UniformEditorColorPickerSlider : Component
{
    static readonly Color highlighted = new(0, 1, 1);

    public ColorPicker picker = null!;
    public int sliderIndex;
    public Label highlightText = null!;

    public void ShowAsSelected() => Show(highlighted, FontFace.Strong);

    public void ShowAsDeselected() => Show(Color.White, FontFace.Plain);

    protected override void OnFirstFrame()
    {
        var slider = picker.Sliders[sliderIndex];
        slider.Focused += ShowAsSelected;
        slider.Unfocused += ShowAsDeselected;
        if (slider.IsFocused)
            ShowAsSelected();
    }

    void Show(Color color, FontFace face)
    {
        highlightText.Color = color;
        highlightText.Style = highlightText.Style with { Face = face };
    }
}
