namespace ZentrikFootball;

/// <summary>
/// Two clubs in their stances before the snap, in a full stadium. Only their idle clips play: it is for pictures, and for the title
/// screen.
/// </summary>
public sealed class LineupScene
{
    /// <summary>Where the ball lies.</summary>
    public static readonly Vector3 Ball = new(0, 0, FieldObjectsManager.GetFieldLocationByYardline(32, ownSideForOffense: true));

    readonly LineupSetting setting;
    readonly Transform root;

    LineupScene(LineupSetting setting, Transform root) => (this.setting, this.root) = (setting, root);

    public static void Build(LineupSetting setting)
    {
        var scene = new LineupScene(setting, new SceneObject("Line-up").Transform);
        StadiumScenery.BuildForHomeGame(setting.Stadium, setting.HomeTeam, setting.Weather, setting.TimeOfDay);
        scene.AddMarkers();
        scene.AddOffense();
        scene.AddDefense();
    }

    void AddMarkers()
    {
        var markers = new FieldMarkers(root);
        markers.ShowLineOfScrimmage(Ball.Z);
        markers.ShowFirstDown(Ball.Z + FieldMarkers.Series);
        markers.MoveChain(Ball.Z, Ball.Z + FieldMarkers.Series);
        markers.MoveOfficials(Ball.Z);
        var ball = new SceneObject("ball", root);
        ball.Transform.Position = Ball with { Y = .05f };
        BallModel.AddTo(ball);
    }

    void AddOffense()
    {
        var formation = setting.Offense.GetFormation();
        var places = FindPlaces(formation.GetXLocations(), formation.GetZLocations(), -LineUp.OffenseSetBack);
        places[Slot.Quarterback] += LineUp.QuarterbackOffset;
        Add(new(setting.HomeTeam, "HOME"), isHome: true, formation, places, FieldObjectsManager.OFFENSE_TOWARDS_LOS_QUATERNION);
    }

    void AddDefense()
    {
        var formation = setting.Defense.GetFormation();
        var shift = setting.Offense.GetFormation().GetDefensiveFormationVariation();
        var places = FindPlaces(formation.GetXLocations(shift), formation.GetZLocations(shift), LineUp.DefenseSetBack);
        Add(new(setting.AwayTeam, "AWAY"), isHome: false, formation, places, FieldObjectsManager.DEFENSE_TOWARDS_LOS_QUATERNION);
    }

    static Vector3[] FindPlaces(short[] across, short[] along, float line) =>
        [.. across.Zip(along, (x, z) => new Vector3(x * Field.HalfUnit, 0, line + z * Field.HalfUnit))];

    /// <summary>Eleven players on the field, the others beside it.</summary>
    /// <param name="places">From the ball.</param>
    void Add(LineupTeam team, bool isHome, FormationPositions formation, Vector3[] places, Quaternion facing)
    {
        var rosterSlots = formation.GetPlayers(isHome);
        for (var i = 0; i < places.Length; i++)
        {
            var model = PlayerModel.Build(team.Roster.lastName[rosterSlots[i]] ?? "player", root);
            model.Transform.Place(places[i] + Ball, facing);
            var stance = PlayerAnimatorRules.ClipOf((StanceAnimation)formation.GetStances()[i]);
            model.Add<LoopedPose>().SetClip(stance, World.Current.EffectsRandom.Float(0, 3));
            team.Dress(model, rosterSlots[i]);
        }
        team.FillSideline(root, isHome ? 1 : -1, rosterSlots.Select(static slot => (int)slot));
    }
}
