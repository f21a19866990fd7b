namespace ZentrikFootball;

/// <summary>What lies behind the title's menus: the 3D scene, and over it a dark side for the menus.</summary>
public sealed class TitleBackdrop : Component
{
    const float DarkUntil = 470;
    const float ClearFrom = 1120;
    const float DarkTopHeight = 150;

    public SceneObject darkSide = null!;
    public TitleLineup lineup = null!;

    /// <summary>While one of these hides it, the stadium is not rendered.</summary>
    public SceneObject[] fullScreenWindows = [];

    public static TitleBackdrop Build()
    {
        var screen = Layout.Screen("Title Backdrop", -10);
        var backdrop = screen.Add<TitleBackdrop>();
        var darkSide = screen.Sketch(0, 0, ClearFrom, screen.Height, static (painter, area) =>
        {
            area = painter.ToEdges(area);
            painter.Fill(area with { Right = DarkUntil }, Palette.DarkBlue, 0);
            painter.Gradient(area with { Left = DarkUntil }, new(DarkUntil, 0), new(ClearFrom, 0), Palette.DarkBlue,
                Palette.DarkBlue.WithAlpha(0));
        }, "dark side");
        darkSide.ReachesEdges = true;

        // The title of the music stands in the upper right corner, where floodlights pass behind it.
        darkSide.Inside().Sketch(0, 0, screen.Width, DarkTopHeight, static (painter, area) => painter.Gradient(painter.ToEdges(area),
            new(0, DarkTopHeight / 3), new(0, DarkTopHeight), Palette.DarkBlue.WithAlpha(.75f), Palette.DarkBlue.WithAlpha(0)),
            "dark top").ReachesEdges = true;
        backdrop.darkSide = darkSide.SceneObject;
        backdrop.lineup = new SceneObject("Title Line-up").Add<TitleLineup>();
        return backdrop;
    }

    protected override void OnLateFrame()
    {
        var isSeen = !System.Array.Exists(fullScreenWindows, static window => window.IsActive);
        darkSide.SetActive(isSeen);
        if (lineup.camera)
            lineup.camera.Enabled = isSeen;
    }
}
