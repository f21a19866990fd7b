using System.Globalization;

namespace ZentrikFootball.Workbench;

/// <summary>What the parts of a line-up's name ask for. Parts that are left out or empty take the usual.</summary>
sealed class LineupRequest(string[] parts)
{
    static readonly Dictionary<string, (Vector3 From, Vector3 At, float Angle)> views = new()
    {
        // From the ball: where the camera stands and what it looks at.
        ["match"] = (new(0, 2.125f, -4.5f), default, 60),
        ["broadcast"] = (new(0, 4.6f, -12), new(0, .2f, 2.4f), 34),
        ["sideline"] = (new(7.2f, .95f, -4.2f), new(0, .55f, .4f), 36),
        ["close"] = (new(2.6f, .75f, -2.2f), new(.2f, .5f, .2f), 40),
        ["high"] = (new(-17, 13, -14), new(0, 0, 4), 46),
    };

    public void Build()
    {
        var world = World.Current;
        var (home, away) = (Number(0, 0), Number(1, 1));
        var plays = Plays.self;
        var offense = (PlayDataOff)SetNamed(Part(2, "iFormPlays_Normal")).GetPlays()[0];
        StadiumScenery.Build(Part(3, "harbor"));
        var (weather, time) = (Number(4, Skies.Clear), Number(5, Skies.Day));
        world.System<Drawing>().Atmosphere = Skies.At(time, weather);
        if (weather == Skies.Rain)
            Skies.BuildRain(null);
        if (weather == Skies.Snow)
            Skies.BuildSnow(null);
        world.System<Drawing>().Quality = Quality.Best;

        var materials = world.System<StadiumMaterials>();
        materials.SetTurf(TurfPainter.Paint("stripes"));
        materials.Dress(new(home), new(away));

        const float ballOn = 15.4f;
        MatchManager.instance.ballOn = ballOn;
        var field = FieldMarkers.Build();
        field.SetFirstDown();
        field.SetLineOfScrimmage();
        field.SetChainGangs();
        field.SetReferees();
        var ball = new SceneObject("ball");
        ball.Transform.Position = new(0, .05f, ballOn);
        BallModel.AddTo(ball);
        var lineup = new Lineup(ballOn, 0);
        lineup.AddOffense(offense, RosterOf(home), UniformsOf(home, "HOME"), UniformAssetType.USER);
        lineup.AddDefense((PlayDataDef)plays.fourThreePlays.GetPlays()[0], offense, RosterOf(away), UniformsOf(away, "AWAY"), UniformAssetType.COMP);
        var (from, at, angle) = views[Part(6, "match")];
        var camera = new SceneObject("camera").Add<Camera>();
        camera.FieldOfView = angle;
        camera.Transform.Position = new Vector3(0, 0, ballOn) + from;
        camera.Transform.LookAt(new Vector3(0, 0, ballOn) + at);
    }

    static FormationData SetNamed(string name) => typeof(Plays).GetField(name)?.GetValue(Plays.self) as FormationData
        ?? throw new UsageException($"There is no play set \"{name}\".");

    static TeamAttributes RosterOf(int team)
    {
        var roster = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
        roster.CopyTeamDataFromTeamCharacteristics(new(team));
        return roster;
    }

    static UniformSet UniformsOf(int team, string name)
    {
        var uniforms = UniformResourcesManager.LoadUniformSet(team);
        uniforms.LockInUniform(uniforms.GetUniformIndexByName(name));
        return uniforms;
    }

    string Part(int place, string otherwise) => place < parts.Length && parts[place].Length > 0 ? parts[place] : otherwise;

    int Number(int place, int otherwise) => int.Parse(Part(place, $"{otherwise}"), CultureInfo.InvariantCulture);
}
