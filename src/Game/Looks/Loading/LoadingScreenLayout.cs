namespace ZentrikFootball;

/// <summary>Dark screen, game mark, bar and a line of text, in front of everything.</summary>
static class LoadingScreenLayout
{
    const int LayerOrder = 1000;
    const float BarWidth = 480;

    public static void Build()
    {
        var screen = Layout.Screen("Loading Screen", LayerOrder);
        var manager = screen.Add<LoadingScreenManager>();
        manager.background = screen.Blocker(1);
        var logo = screen.Area(0, 0, screen.Width, screen.Height, "logo");
        manager.logo = logo.SceneObject;
        var middle = (screen.Width - BarWidth) / 2;
        logo.Sketch((screen.Width - GameMark.Width) / 2, 320, GameMark.Width, GameMark.Height, static (painter, area) =>
            GameMark.Draw(painter, area));
        logo.Fill(middle, 540, BarWidth, 8, Palette.Line, Measures.Radius);
        manager.loadingBar_Img = logo.Fill(middle, 540, BarWidth, 8, Palette.BrightBlue, Measures.Radius);
        manager.loadingBar_Img.Fill = FillMode.FromLeft;
        manager.loadingInfo_Txt = logo.Text(middle - 200, 584, BarWidth + 400, "", TextStyle.Label, Align.Center, Palette.LightGray);
        logo.SceneObject.SetActive(false);
    }
}
