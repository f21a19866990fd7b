namespace ZentrikFootball;

/// <summary>A practice that anybody can watch: for trying out how men move, fall and catch, without a match round it.</summary>
public static class PracticeScene
{
    public const string Name = "Practice";

    /// <summary>Where the ball lies before each snap.</summary>
    public static readonly Vector3 Spot = new(-1.5f, 0, 20);

    public static Scrimmage Build()
    {
        BuildField();
        new LineupTeam(PracticeKit.HomeTeam, "HOME").FillSideline(null, 1);
        new LineupTeam(PracticeKit.AwayTeam, "AWAY").FillSideline(null, -1);
        var world = World.Current;
        world.Clock.TimeScale = PersistentData.globalTimeScale;
        var practice = Scrimmage.Build(Spot);
        practice.IsWatched = true;
        var camera = new SceneObject("Practice Camera").Add<Camera>();
        camera.FieldOfView = 28;
        camera.Add<BallCamera>().Ball = practice.Ball.Transform;
        return practice;
    }

    /// <summary>The home club's stadium on a fine day.</summary>
    public static void BuildField() => StadiumScenery.BuildForHomeGame(StadiumSet.All[0], PracticeKit.HomeTeam);
}
