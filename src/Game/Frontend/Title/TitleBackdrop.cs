using SkiaSharp;

namespace ZentrikFootball;

/// <summary>What lies behind the title's menus: the 3D scene while a camera shows one, else a drawn stadium; over both a dark side for the menus.</summary>
public sealed class TitleBackdrop : Component
{
    const float DarkUntil = 470;
    const float ClearFrom = 1120;

    public SceneObject stadium = null!;

    public static void Build()
    {
        var screen = Layout.Screen("Title Backdrop", -10);
        var drawn = screen.Sketch(0, 0, screen.Width, screen.Height, EveningStadium.Draw);
        drawn.ReachesEdges = true;
        screen.Add<TitleBackdrop>().stadium = drawn.SceneObject;
        screen.Sketch(0, 0, ClearFrom, screen.Height, static (painter, area) =>
        {
            area = painter.ToEdges(area);
            painter.Fill(area with { Right = DarkUntil }, Palette.DarkBlue, 0);
            painter.Gradient(area with { Left = DarkUntil }, new(DarkUntil, 0), new(ClearFrom, 0), Palette.DarkBlue, Palette.DarkBlue.WithAlpha(0));
        }, "dark side").ReachesEdges = true;
    }

    protected override void OnFrame() => stadium.SetActive(!Camera.Main);
}
