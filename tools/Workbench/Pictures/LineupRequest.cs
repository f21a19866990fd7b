using System.Globalization;

namespace ZentrikFootball.Workbench;

/// <summary>What the parts of a line-up's name ask for. Parts that are left out or empty take the usual.</summary>
sealed class LineupRequest(string[] parts)
{
    // From the ball: where the camera stands and what it looks at; then its angle.
    static readonly Dictionary<string, (Vector3 From, Vector3 At, float Angle)> views = new()
    {
        ["match"] = (new(0, 2.125f, -4.5f), default, 60),
        ["broadcast"] = (new(0, 4.6f, -12), new(0, .2f, 2.4f), 34),
        ["sideline"] = (new(7.2f, .95f, -4.2f), new(0, .55f, .4f), 36),
        ["close"] = (new(2.6f, .75f, -2.2f), new(.2f, .5f, .2f), 40),
        ["bench"] = (new(9.5f, .85f, 5), new(14.6f, .45f, 8.6f), 44),
        ["high"] = (new(-17, 13, -14), new(0, 0, 4), 46),
    };

    public void Build()
    {
        var stadiums = StadiumSet.All;
        var stadium = Part(3) is { } name
            ? stadiums.Find(set => set.sceneName.StartsWith(name, StringComparison.OrdinalIgnoreCase))
                ?? throw new UsageException($"There is no stadium \"{name}\".")
            : stadiums.First(static set => set.sceneName.StartsWith("Harbor", StringComparison.Ordinal));
        var setting = new LineupSetting(Number(0, 0), Number(1, 1), OffenseNamed(Part(2) ?? "iFormPlays_Normal"),
            (PlayDataDef)Plays.self.fourThreePlays.GetPlays()[0], stadium)
        {
            Weather = Number(4, Skies.Clear), TimeOfDay = Number(5, Skies.Day),
        };
        LineupScene.Build(setting);
        World.Current.System<RenderSystem>().Quality = Enum.TryParse<Quality>(Part(7), ignoreCase: true, out var quality)
            ? quality
            : Quality.Best;

        var camera = new SceneObject("camera").Add<Camera>();
        var asked = Part(6) ?? "match";
        if (asked.StartsWith("pan", StringComparison.Ordinal) && int.TryParse(asked[3..], out var point)
            && point < stadium.panPathPoints.Length)
        {
            camera.FieldOfView = 60;
            camera.Transform.Place(stadium.panPathPoints[point], Angles.ToRotation(stadium.panPathAngles[point]));
            return;
        }
        var (from, at, angle) = views.TryGetValue(asked, out var view)
            ? view
            : throw new UsageException($"Views: {string.Join(", ", views.Keys)}, pan0 and so on.");
        var ball = new Vector3(setting.BallOnHash, 0, setting.BallOn);
        camera.FieldOfView = angle;
        camera.Transform.Position = ball + from;
        camera.Transform.LookAt(ball + at);
    }

    /// <param name="name">A play set, or a set and a play's place in it: "shotgunPlays_Trips.3".</param>
    static PlayDataOff OffenseNamed(string name)
    {
        var words = name.Split('.');
        return (typeof(Plays).GetField(words[0])?.GetValue(Plays.self) as FormationData)?.GetPlay(words.Length > 1
            ? int.Parse(words[1], CultureInfo.InvariantCulture)
            : 0) as PlayDataOff
            ?? throw new UsageException($"There is no offensive play \"{name}\".");
    }

    string? Part(int place) => place < parts.Length && parts[place].Length > 0 ? parts[place] : null;

    int Number(int place, int otherwise) => Part(place) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : otherwise;
}
