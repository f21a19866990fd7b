namespace ZentrikFootball;

/// <summary>One of a row of buttons of which the last one clicked stays marked.</summary>
public sealed class PlayerEditorRadioButton : Component
{
    public PlayerEditorRadioButtonManager manager = null!;
    public Button myButton = null!;

    public void OnClick()
    {
        myButton.Fill = PlayerEditorRadioButtonManager.PRESSED_COLOR;
        manager.deSelectOtherButtons(Name);
    }
}
