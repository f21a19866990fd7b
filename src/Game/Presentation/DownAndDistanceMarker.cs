using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The board that lies on the grass beside the ball before a play from scrimmage: down, distance and the offense's logo.</summary>
public sealed class DownAndDistanceMarker : Component
{
    const float BesideBall = 3.5f, AboveGrass = .1f;

    const float Width = 330, Height = 90, LogoWidth = 104;

    /// <summary>World units for a layout unit. Like a road marking it is stretched in depth, because it is seen at a flat angle.</summary>
    static readonly Vector3 unitSize = new(.0065f, .0105f, 1);

    /// <summary>The board lies behind the line of scrimmage, so that neither the line nor a lineman covers its text.</summary>
    static readonly Vector3 boardOffset = new(0, -1.1f, 0);

    public SceneObject mainGO = null!;
    public Image logoBackground = null!, mainBackground = null!, logo = null!;
    public Label text = null!;

    /// <summary>Before a kick or a try the board still names the last down.</summary>
    static bool HasDown => !Game.IsSpecialTeamsPlay && !Game.IsRunningPAT;

    public static DownAndDistanceMarker Build()
    {
        var marker = new SceneObject("Down And Distance Marker").Add<DownAndDistanceMarker>();
        marker.mainGO = SceneObject.With<Box>("board", marker.Transform);
        marker.mainGO.SetActive(false);
        var board = new Layout((Box)marker.mainGO.Transform);
        board.Box.Size = new(Width, Height);
        board.Box.LocalPosition = boardOffset;
        board.Box.LocalScale = unitSize;
        marker.mainBackground = board.Slant(0, 0, Width, Height, Palette.Panel);
        marker.logoBackground = board.Slant(0, 0, LogoWidth + 20, Height, Palette.Panel);
        marker.logo = board.Picture(22, 5, Height - 10, Height - 10);
        marker.text = marker.mainBackground.Inside()
            .Text(LogoWidth + 16, Height / 2, Width - LogoWidth - 36, "", TextStyle.Score, Align.Center);
        board.Add<WorldPanel>().PixelsPerUnit = 2;
        marker.SetView(CameraType.Normal);
        return marker;
    }

    public void SetDownMarker()
    {
        if (!HasDown)
            return;
        Transform.Position = new(Match.ballOnHash - BesideBall, AboveGrass, Match.ballOn);
        var isHome = Game.Offense.IsHome;
        logo.Sprite = isHome ? PersistentData.homeLogo_small : PersistentData.awayLogo_small;
        logoBackground.Color = isHome ? PersistentData.homeBackgroundColor : PersistentData.awayBackgroundColor;
        mainBackground.Color = isHome ? PersistentData.homeAltColor : PersistentData.awayAltColor;
        text.Color = Palette.On(mainBackground.Color);
        text.Text = Gui.downAndDistTxt.Text;
        Show();
    }

    public void Show() => mainGO.SetActive(HasDown);

    public void Hide() => mainGO.SetActive(false);

    /// <summary>Turns the board so that it reads upright from behind the offense, or from the coach's sideline.</summary>
    public void SetView(CameraType type) => Transform.Rotation = Angles.ToRotation(90, type == CameraType.Coach ? 90 : 0, 0);
}
