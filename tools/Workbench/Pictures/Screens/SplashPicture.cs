namespace ZentrikFootball.Workbench;

sealed class SplashPicture : ScreenPicture
{
    public override string Name => "splash";

    public override string Usage => "[:loading]: the first screen, or the one that covers a change of scene";

    protected override void Build(string[] parts)
    {
        GameStart.Begin(World.Current);
        World.Current.Run(1);
        if (parts is not ["loading"])
            return;
        var overlay = LoadingScreenManager.self;
        overlay.background.Enabled = true;
        overlay.ShowLogo();
        overlay.SetLoadingBarFill(.6f);
        overlay.SetLoadingText("(1/2) LOADING TEAM AND PLAYER DATA");
    }
}
