using SkiaSharp;

namespace ZentrikFootball;

static class KickMeterLayout
{
    public const float Width = 320;

    const float Height = 316;

    public static KickControlScript Build()
    {
        var screen = Layout.Screen("Kick Meter", takesFocus: false).Docked(atTop: false);
        var meter = screen.Add<KickControlScript>();
        var bottom = ScoreBarLayout.Top - ScoreBarLayout.TabHeight - Measures.Gap;
        var panel = screen.Panel(screen.Width - HudLayout.EdgeMargin - Width, bottom - Height, Width, Height);
        meter.kickMeter = panel.SceneObject;

        panel.Text(20, 28, 72, "Power", TextStyle.Caption, Align.Center, Palette.LightGray);
        panel.Fill(36, 48, 40, 176, Palette.DarkBlue);
        panel.Fill(28, 48, 56, 18, Palette.DarkGreen);
        meter.powerBar = panel.Fill(36, 48, 40, 176, Palette.Yellow);
        meter.powerBar.Fill = FillMode.FromBottom;
        meter.powerBar.FillDuration = 0;

        panel.Text(116, 28, 184, "Wind", TextStyle.Caption, Align.Center, Palette.LightGray);
        panel.Sketch(176, 48, 64, 64, DrawWindDial, "wind dial");
        meter.windDirectionArrow = panel.Sketch(176, 48, 64, 64, DrawWindArrow, "wind arrow").Transform;
        meter.windDirectionText = panel.Text(116, 136, 184, "0 MPH", TextStyle.Subheading, Align.Center);
        var kick = panel.Button(116, 172, 184, "Kick", static () => MatchManager.instance.KickBallFromButton(), ButtonLook.Main)
            .EnabledWhile(() => meter.IsReady);
        kick.ActsOnTouch = true;
        meter.kickButton = kick.SceneObject;
        meter.kickHint = panel.Text(20, 250, Width - 40, "Kick in the green", TextStyle.Note);
        meter.aimHint = panel.Text(20, 286, Width - 40, "", TextStyle.Note);
        meter.kickArrow = TurfMarker.Arrow("Kick Arrow", Palette.Yellow);
        panel.SceneObject.SetActive(false);
        return meter;
    }

    static void DrawWindDial(Painter painter, SKRect area)
    {
        painter.Oval(area, Palette.MediumBlue);
        painter.Oval(SKRect.Inflate(area, -28, -28), Color.White);
    }

    static void DrawWindArrow(Painter painter, SKRect area)
    {
        Icon.Up.Draw(painter, area.MidX, area.MidY - 10, Color.White, 40);
        painter.Fill(SKRect.Create(area.MidX - 2, area.MidY - 15, 4, 34), Color.White, 0);
    }
}
