using System;

namespace ZentrikFootball;

/// <summary>The game's logo animates in on a dark background.</summary>
static class SplashLayout
{
    const float Scale = 1.6f;
    const float EntranceLength = .7f;

    public static void Build()
    {
        var screen = Layout.Screen("Splash");
        screen.Backdrop();
        var start = World.Current.Clock.RealTime;
        var mark = screen.Sketch((screen.Width - GameMark.Width) / 2, 340, GameMark.Width, GameMark.Height, (painter, area) =>
        {
            var t = MathF.Min(1, (float)(painter.Now - start) / EntranceLength);
            GameMark.Draw(painter, area, 1 - (1 - t) * (1 - t) * (1 - t));
        });
        mark.Box.LocalScale = new(Scale, Scale, 1);
        mark.Overhang = 24;
        mark.Animate(EntranceLength);
        screen.Text(0, 640, screen.Width, "Zentrik Games", TextStyle.Label, Align.Center, Palette.LightGray);
        screen.Add<SplashScript>();
    }
}
