namespace ZentrikFootball;

public sealed class PlayerEditorRadioButtonManager : Component
{
    public static readonly Color PRESSED_COLOR = Color.Of(164, 164, 164), DEFAULT_COLOR = Color.Of(51, 51, 51);

    public List<PlayerEditorRadioButton> radioButtons = [];

    public void deSelectOtherButtons(string buttonName)
    {
        foreach (var other in radioButtons.Where(button => button.Name != buttonName))
            other.myButton.Fill = DEFAULT_COLOR;
    }
}
