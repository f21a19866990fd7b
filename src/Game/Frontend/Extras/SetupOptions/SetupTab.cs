namespace ZentrikFootball;

/// <summary>The tab of a set-up option window: its icon and caption, and its highlight.</summary>
public sealed class SetupTab
{
    public static readonly Color activeColor = Color.White, inactiveColor = Palette.LightGray;

    public Label caption = null!;
    public SceneObject highlight = null!;

    public void Show(bool isOpen)
    {
        caption.Color = isOpen ? activeColor : inactiveColor;
        highlight.SetActive(isOpen);
    }
}
