namespace ZentrikFootball;

/// <summary>
/// Puts two clubs in a full stadium at night behind the title's menus. The menus lie at the left, so the camera keeps the players at the
/// right.
/// </summary>
public sealed class TitleLineup : Component
{
    /// <summary>From the ball: where the camera comes by, and what it looks at.</summary>
    static readonly (Vector3 From, Vector3 At)[] path =
    [
        (new(3.4f, .8f, -3.6f), new(-1.6f, .75f, 1.4f)),
        (new(4.6f, 1.1f, -1.6f), new(-1.4f, .7f, -.9f)),
        (new(5.2f, 1.7f, -4.4f), new(-2.2f, .8f, 1.6f)),
        (new(1.2f, 1.2f, -5.2f), new(-2.2f, .8f, 2.6f)),
    ];

    /// <summary>Null while nothing renders the world.</summary>
    public Camera? camera;

    LineupSetting? setting;

    /// <summary>The home club whose name the stadium bears. After an edit there is another record of it.</summary>
    TeamCharacteristics? home;

    protected override void OnFrame()
    {
        if (!Plays.self || !SceneObject.World.System<RenderSystem>().IsRendered)
            return;
        if (setting is null)
            setting = Build();
        else if (AssetManager.instance.GetTeam(setting.HomeTeam) != home)
            SceneObject.World.System<StadiumMaterials>().Dress(setting.Stadium, setting.HomeTeam);
        home = AssetManager.instance.GetTeam(setting.HomeTeam);
    }

    LineupSetting Build()
    {
        var random = World.Current.EffectsRandom;
        var home = random.Int(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS);
        var away = (home + random.Int(1, TeamAssetManager.NUMBER_OF_BASE_TEAMS)) % TeamAssetManager.NUMBER_OF_BASE_TEAMS;
        var plays = Plays.self;
        var setting = new LineupSetting(
            home, away, (PlayDataOff)plays.singleBackPlays_Trio.GetPlays()[0], (PlayDataDef)plays.fourThreePlays.GetPlays()[0],
                random.Pick(StadiumSet.All))
        {
            TimeOfDay = Skies.Night,
        };
        LineupScene.Build(setting);

        camera = new SceneObject("Title Camera").Add<Camera>();
        camera.FieldOfView = 42;
        Transform[] points = [.. path.Select((point, i) =>
        {
            var place = new SceneObject($"camera point {i}").Transform;
            place.Position = LineupScene.Ball + point.From;
            place.LookAt(LineupScene.Ball + point.At);
            return place;
        })];
        camera.Transform.Place(points[0].Position, points[0].Rotation); // The first picture comes before its first step.
        camera.Add<TitleScreenCameraScript>().pathPoints = points;
        return setting;
    }
}
