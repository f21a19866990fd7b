namespace ZentrikFootball.Tests;

public sealed class TitleScreenTests : IDisposable
{
    readonly World world = new();

    public TitleScreenTests() => GameStart.Begin(world);

    public void Dispose() => world.Dispose();

    static TitleScreenScript Title => TitleScreenScript.instance;

    /// <summary>Also waits until a window that it may have opened takes presses.</summary>
    void Tap(Key key)
    {
        world.Devices.PostKey(key, true);
        world.Step();
        world.Devices.PostKey(key, false);
        world.Run(1);
    }

    void WaitForTitle()
    {
        world.Run(4.2f);
        Assert.Equal("Title Screen", world.Scenes.Active.Name);
    }

    [Fact]
    public void The_splash_leads_to_the_title_after_four_seconds()
    {
        var overlay = LoadingScreenManager.self;
        Assert.True(overlay.background.Enabled);
        world.Step();
        Assert.False(overlay.background.Enabled);
        world.Run(3.9f);
        Assert.Equal("Splash Screen", world.Scenes.Active.Name);

        world.Run(.2f);
        Assert.Equal("Title Screen", world.Scenes.Active.Name);
        Assert.Same(overlay, Assert.Single(world.Scenes.FindAll<LoadingScreenManager>()));
        Assert.Equal((false, "", "Splash Screen"),
            (overlay.background.Enabled, overlay.loadingInfo_Txt.Text, PersistentData.previousScene));
        Assert.True(Title.startScreen.IsActive && !Title.mainMenu.IsActive);
        Assert.DoesNotContain(world.Log.Lines, line => line.Level != LogLevel.Info);
    }

    [Fact]
    public void The_title_is_walked_through_by_keys()
    {
        WaitForTitle();
        Tap(Key.Escape);
        Assert.True(Title.mainMenu_playSection.IsActive && !Title.startScreen.IsActive && !Title.confirmExit.IsShown);
        Tap(Key.Enter);
        Assert.True(Title.quickMatchSelect.IsActive && Title.backButton.IsActive && !Title.mainMenu.IsActive);
        Tap(Key.Escape);
        Assert.True(Title.mainMenu_playSection.IsActive && Title.quitButton.IsActive);

        Tap(Key.Escape);
        Tap(Key.Enter); // the safe answer has the focus
        Assert.True(Title.mainMenu.IsActive && !Title.confirmExit.IsShown && !world.Display.WantsToQuit);
        Tap(Key.Escape);
        Tap(Key.Right);
        Tap(Key.Enter);
        Assert.True(world.Display.WantsToQuit);
    }

    [Fact]
    public void Whoever_picks_an_empty_slot_and_goes_back_at_once_sees_only_the_main_menu()
    {
        WaitForTitle();
        Tap(Key.Space);
        Title.ShowFranchiseFileSelect();
        Title.SelectSlot(1);
        Title.GoBack();
        world.Run(.1f);
        Assert.True(Title.mainMenu.IsActive && !Title.franchiseTeamSelect.IsVisible());
    }

    [Fact]
    public void Coming_back_from_a_match_opens_the_main_menu_under_the_overlay()
    {
        WaitForTitle();
        world.Scenes.Define("Game", () => { });
        LoadingScreenManager.self.LoadScene("Game", true, "loading");
        world.Run(.1f);
        LoadingScreenManager.self.LoadScene("Title Screen", true, "LOADING TITLE SCREEN");
        world.Run(2.9f);
        Assert.True(Title.mainMenu_playSection.IsActive && LoadingScreenManager.self.background.Enabled);
        world.Run(.2f);
        Assert.False(LoadingScreenManager.self.background.Enabled);
    }

    [Fact]
    public void An_unknown_scene_leaves_the_player_where_he_is()
    {
        WaitForTitle();
        LoadingScreenManager.self.LoadScene("Nowhere", true, "");
        world.Run(.1f);
        Assert.False(LoadingScreenManager.self.background.Enabled);
        Assert.Equal("Title Screen", world.Scenes.Active.Name);
    }

    [Theory]
    [InlineData("Splash Screen")]
    [InlineData("Title Screen")]
    public void Layouts_are_complete(string scene)
    {
        world.Scenes.Load(scene);
        world.Run(.5f);
        Assert.Empty(LayoutCheck.Run(world));
        Assert.Empty(LegibilityAudit.Run(world, 1280, 720));
    }
}
