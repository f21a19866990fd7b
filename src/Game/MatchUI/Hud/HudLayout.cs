namespace ZentrikFootball;

/// <summary>What lies over the field during a down: player markers, control hints, and player one's buttons.</summary>
static class HudLayout
{
    public const float EdgeMargin = 24;
    public const float CornerWidth = 228;

    const float ScreenPadding = 8;
    const float ButtonStep = Measures.ControlHeight + 8;

    public static void Build(Layout screen, MatchUIManager hud)
    {
        hud.playerStatus = PlayerStatusManager.Build(screen, "player one");
        hud.playerStatusP2 = PlayerStatusManager.Build(screen, "player two");
        hud.receiverButtons = ReceiverButton.BuildAll();
        hud.downAndDistMarker = DownAndDistanceMarker.Build();

        // In a two-player match the right corner belongs to player two's pre-play window.
        var left = screen.Width - EdgeMargin - CornerWidth;
        var bottom = ScoreBarLayout.Top;
        if (Game.IsPlayerVsPlayer)
        {
            left -= PrePlayLayout.PanelWidth + Measures.Gap;
            bottom -= ScoreBarLayout.Height + 8;
        }
        var snap = screen.Button(left, bottom, CornerWidth, "Snap", () => MatchManager.instance.SnapBallWithButton(), ButtonLook.Main,
            height: ScoreBarLayout.Height);
        hud.snapButton = snap.WithHint(Glyphs.Action1, Key.Space).SceneObject;
        hud.ins1 = AddDefenderSwitch(screen.Area(left, bottom, CornerWidth, ScoreBarLayout.Height, "defender switch"));

        var artTop = bottom - ButtonStep;
        hud.showOffensivePlayArtButton = screen.Button(left, artTop, CornerWidth, "Play art",
                () => PlayArtManager.self.ToggleOffensiveLines())
            .WithHint(Glyphs.LeftTrigger, Key.LeftShift).SceneObject;
        hud.showDefensivePlayArtButton = screen.Button(left, artTop, CornerWidth, "Play art",
                () => PlayArtManager.self.ToggleDefensiveLines())
            .WithHint(Glyphs.LeftTrigger, Key.LeftShift).SceneObject;
    }

    /// <summary>Puts a widget's pivot on a point of the 3D scene, but keeps all of it in the window and above the score bar.</summary>
    public static void PlaceAt(Box widget, Vector3 point)
    {
        var layer = widget.SceneObject.InParents<ScreenLayer>()!;
        var camera = MatchManager.instance.mainCamera;
        var projected = camera.ToScreen(point);
        // A point behind the camera is projected mirrored. Its widget belongs at the lower edge, on the side where it lies.
        var pixel = projected.Z > 0 ? projected.XY() : new(camera.Size.X - projected.X, 0);
        var corner = layer.ToLayout(widget.SceneObject.World.Display.Size);
        var scoreBarTop = layer.LayoutSize.Y - ScoreBarLayout.Top + ScoreBarLayout.TabHeight - corner.Y;
        var min = new Vector2(-corner.X, scoreBarTop) + widget.Size * widget.Pivot + new Vector2(ScreenPadding);
        var max = corner - widget.Size * (Vector2.One - widget.Pivot) - new Vector2(ScreenPadding);
        widget.Position = layer.Transform.ToWorld(new(Vector2.Clamp(layer.ToLayout(pixel), min, Vector2.Max(min, max)), 0));
    }

    public static Button AddPauseButton(Layout screen) =>
        screen.Button(screen.Width - EdgeMargin - 148, 16, 148, "Pause", static () => GUIManager.instance.pauseWindow.TogglePauseWindow())
            .WithHint(Glyphs.Start, Key.Escape).WithoutFocus();

    static SceneObject AddDefenderSwitch(Layout area)
    {
        var width = (area.Width - 8) / 2;
        area.Button(0, 0, width, "Prev", () => PlayersManager.instance.CycleDefensePlayerLeft(), height: area.Height)
            .WithShortcut(Glyphs.Action2, Key.Q);
        area.Button(width + 8, 0, width, "Next", () => PlayersManager.instance.CycleDefensePlayerRight(), height: area.Height)
            .WithShortcut(Glyphs.Action1, Key.E);
        return area.SceneObject;
    }
}
