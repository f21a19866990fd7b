namespace ZentrikFootball;

/// <summary>The header, footer and back navigation that the pages of a menu share.</summary>
public sealed class TitleScreen_Shared : Component
{
    public TitleScreen_Menu firstMenu = null!;
    public Label header = null!;
    public TitleScreen_FooterButtons footerButtons = null!;
    public SceneObject backButton = null!, exitButton = null!, exitMenu = null!;

    TitleScreen_Menu currentMenu = null!;
    TitleScreen_Menu? previousMenu;

    public void SetHeader(string newHeader) => header.Text = newHeader;

    public void SetFooterButtons(string buttons) => footerButtons.ActivateButtons(buttons);

    public void SetNavigation(TitleScreen_Menu thisMenu, TitleScreen_Menu? backMenu)
    {
        backButton.SetActive(backMenu is not null);
        exitButton.SetActive(backMenu is null);
        currentMenu = thisMenu;
        previousMenu = backMenu;
    }

    public void NavigateTo(TitleScreen_Menu next)
    {
        currentMenu.Deactivate();
        next.Activate();
    }

    /// <summary>On the first page this shows the exit menu.</summary>
    public void GoBack()
    {
        if (previousMenu is null)
            exitMenu.SetActive(true);
        else
            NavigateTo(previousMenu);
    }

    protected override void OnFirstFrame() => firstMenu.Activate();

    protected override void OnFrame()
    {
        if (MenuInput.One.Pressed(Key.Escape) || UserManager.instance.Action2WasPressed(Player.One))
            GoBack();
    }
}
