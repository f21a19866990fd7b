namespace ZentrikFootball;

/// <summary>Shows a page of controls over the match together with the mouse pointer, which may be hidden.</summary>
public static class GUI_PopupTutorial
{
    static readonly WorldSlot<bool> mouseWasShown = new();

    static Pointer Pointer => World.Current.Devices.Pointer;

    public static void ShowControlsPopup(SceneObject layoutWindow)
    {
        mouseWasShown.Value = Pointer.IsVisible;
        Pointer.IsVisible = true;
        layoutWindow.SetActive(true);
    }

    public static void HideControlsPopup(SceneObject layoutWindow)
    {
        Pointer.IsVisible = mouseWasShown.Value;
        GUIManager.instance.SetPlaySelectDelay();
        layoutWindow.SetActive(false);
    }
}
