namespace ZentrikFootball;

/// <summary>One page of a menu that shares its header, footer and back button with the other pages.</summary>
public sealed class TitleScreen_Menu : Component
{
    public TitleScreen_Shared shared = null!;

    /// <summary>Null on the first page.</summary>
    public TitleScreen_Menu? previousMenu;

    public string header = "";

    /// <summary>The names of its hints in the footer, separated by commas.</summary>
    public string controllerButtons = "";

    public void Activate()
    {
        SceneObject.SetActive(true);
        shared.SetHeader(header);
        shared.SetFooterButtons(controllerButtons);
        shared.SetNavigation(this, previousMenu);
    }

    public void Deactivate() => SceneObject.SetActive(false);
}
