namespace Vanta;

/// <summary>Opens and closes the scene's circular menu.</summary>
public sealed class CircularMenuManager : SingletonBehaviour<CircularMenuManager>
{
    public CircularMenu circularMenu = null!;

    public static void OpenMenu(Vector3 position) => instance.circularMenu.ShowButtons(position);

    public static void CloseMenu() => instance.circularMenu.HideButtons();
}
