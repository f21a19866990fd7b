namespace ZentrikFootball.Workbench;

sealed class LineupPicture : IPictureKind
{
    const string PanView = "pan";

    /// <summary>The first point of the pan, in a stadium that bears no club's name or logo: any club can play there.</summary>
    const string PreviewView = "preview";

    /// <summary>Camera position and target, relative to the ball.</summary>
    static readonly Dictionary<string, (Vector3 Position, Vector3 Target, float FieldOfView)> views = new()
    {
        ["match"] = (new(0, 2.125f, -4.5f), default, 60),
        ["broadcast"] = (new(0, 4.6f, -12), new(0, .2f, 2.4f), 34),
        ["sideline"] = (new(7.2f, .95f, -4.2f), new(0, .55f, .4f), 36),
        ["close"] = (new(2.6f, .75f, -2.2f), new(.2f, .5f, .2f), 40),
        ["bench"] = (new(9.5f, .85f, 5), new(14.6f, .45f, 8.6f), 44),
        ["high"] = (new(-17, 13, -14), new(0, 0, 4), 46),
    };

    public string Name => "lineup";
    public string Usage => "[:HOME:AWAY:PLAY:STADIUM:WEATHER:TIME:VIEW:QUALITY]: two clubs before the snap";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        Build(parts, view: parts.Text(6) ?? "match");
        return PictureTools.Capture(size, CommandLine.ParseName<Quality>(parts.Text(7) ?? nameof(Quality.Best)));
    }

    /// <summary>Puts the scene into the current world.</summary>
    public static void Build(string[] parts, string view)
    {
        GameStart.Prepare(World.Current);
        var defense = (PlayDataDef)PlayLibrary.Open().fourThreePlays.GetPlays()[0];
        var offense = FindOffense(parts.Text(2) ?? nameof(Plays.iFormPlays_Normal));
        var stadium = FindStadium(parts.Text(3) ?? "Harbor");
        var setting = new LineupSetting(parts.Number<int>(0) ?? 0, parts.Number<int>(1) ?? 1, offense, defense, stadium)
        {
            Weather = parts.Number<int>(4) ?? Skies.Clear,
            TimeOfDay = parts.Number<int>(5) ?? Skies.Day,
        };
        LineupScene.Build(setting);
        if (view == PreviewView)
            HideNameOf(setting.HomeTeam);
        AddCamera(view, stadium);
    }

    static void HideNameOf(int homeTeam)
    {
        var club = AssetManager.instance.GetTeam(homeTeam);
        club.SetCity("");
        club.SetName("");
        var leagueLogo = World.Current.Assets.Get<Picture>("franchise/league");
        var stadium = World.Current.System<StadiumMaterials>();
        stadium.SetClubGraphics(leagueLogo, ClubArt.PaintRenamedEndzone(club));
        stadium.DressBoards(club);
    }

    static void AddCamera(string view, StadiumSet stadium)
    {
        if (views.TryGetValue(view, out var shot))
        {
            PictureTools.AddCamera(LineupScene.Ball + shot.Position, LineupScene.Ball + shot.Target, shot.FieldOfView);
            return;
        }
        var point = view == PreviewView ? 0
            : view.StartsWith(PanView, StringComparison.Ordinal) ? CommandLine.Parse<int>(view[PanView.Length..])
            : -1;
        if (point < 0 || point >= stadium.panPathPoints.Length)
            throw new UsageException($"Views: {string.Join(", ", views.Keys)}, {PreviewView}, pan0 and so on.");
        var camera = PictureTools.AddCamera(stadium.panPathPoints[point], LineupScene.Ball, fieldOfView: 60);
        camera.Transform.Rotation = Angles.ToRotation(stadium.panPathAngles[point]);
    }

    static StadiumSet FindStadium(string name) =>
        StadiumSet.All.Find(set => set.sceneName.StartsWith(name, StringComparison.OrdinalIgnoreCase))
        ?? throw new UsageException($"There is no stadium \"{name}\".");

    /// <param name="name">A play set, or a set and a play's index in it: "shotgunPlays_Trips.3".</param>
    static PlayDataOff FindOffense(string name)
    {
        var words = name.Split('.');
        return PlayLibrary.FindSet(words[0]).GetPlay(words.Number<int>(1) ?? 0) as PlayDataOff
            ?? throw new UsageException($"There is no offensive play \"{name}\".");
    }
}
