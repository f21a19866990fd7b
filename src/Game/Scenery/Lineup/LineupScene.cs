/*
 * Builds a still picture of one play from a LineupSetting. Build raises the stadium, then the
 * markers and ball, then the home club on offense and the away club on defense. Places are worked
 * out relative to the ball, and Add moves them to its spot on the field. Each Team loads a roster
 * and locks in a uniform in its constructor, which Add relies on when it dresses a player.
 */
namespace ZentrikFootball;

/// <summary>
/// Two clubs in their stances before the snap, in a full stadium. Nothing moves but their breath: it is for pictures, and for the title
/// screen.
/// </summary>
public sealed class LineupScene
{
    /// <summary>
    /// The slot in a formation that stands closer to the ball than its location alone would give.
    /// </summary>
    const int Quarterback = 5;

    readonly LineupSetting setting;
    readonly Transform root;

    LineupScene(LineupSetting setting, Transform root) => (this.setting, this.root) = (setting, root);

    public static void Build(LineupSetting setting)
    {
        var scene = new LineupScene(setting, new SceneObject("Line-up").Transform);
        // The stadium gets a root of its own, so it does not hang below the line-up's.
        StadiumScenery.BuildForHomeGame(setting.Stadium, setting.HomeTeam, setting.Weather, setting.TimeOfDay);
        scene.AddMarkers();
        scene.AddOffense();
        scene.AddDefense();
    }

    void AddMarkers()
    {
        var markers = new FieldMarkers(root);
        markers.ShowLineOfScrimmage(setting.BallOn);
        markers.ShowFirstDown(setting.BallOn + FieldMarkers.Series);
        // The chain gets the same two depths as the painted lines above; change them together or
        // they no longer agree.
        markers.MoveChain(setting.BallOn, setting.BallOn + FieldMarkers.Series);
        markers.MoveOfficials(setting.BallOn);
        var ball = new SceneObject("ball", root);
        ball.Transform.Position = new(setting.BallOnHash, .05f, setting.BallOn);
        BallModel.AddTo(ball);
    }

    void AddOffense()
    {
        var team = new Team(setting.HomeTeam, "HOME", UniformAssetType.USER);
        var formation = setting.Offense.GetFormation();
        for (var i = 0; i < formation.GetPositions().Length; i++)
        {
            // Half a field unit for each unit of the formation, counted from the ball: a location
            // of (4, -2) becomes (2, 0, -1.3).
            var place = new Vector3(formation.GetXLocations()[i] * .5f, 0, formation.GetZLocations()[i] * .5f - .3f);
            // Cancels the .3 of the line above and moves him .05 to the right, so a location of
            // (0, -2) ends at (.05, 0, -1).
            if (i == Quarterback)
                place += new Vector3(.05f, 0, .3f);
            Add(team, formation, i, place, FieldObjectsManager.OFFENSE_TOWARDS_LOS_QUATERNION);
        }
    }

    void AddDefense()
    {
        var team = new Team(setting.AwayTeam, "AWAY", UniformAssetType.COMP);
        var formation = setting.Defense.GetFormation();
        // The defense lines up against the offense's formation, so its variation picks the set of
        // locations for both X and Z.
        var shift = setting.Offense.GetFormation().GetDefensiveFormationVariation();
        for (var i = 0; i < formation.GetPositions().Length; i++)
        {
            var place = new Vector3(formation.GetXLocations(shift)[i] * .5f, 0, formation.GetZLocations(shift)[i] * .5f + .4f);
            Add(team, formation, i, place, FieldObjectsManager.DEFENSE_TOWARDS_LOS_QUATERNION);
        }
    }

    /// <param name="place">From the ball.</param>
    void Add(Team team, FormationPositions formation, int slot, Vector3 place, Quaternion facing)
    {
        // The slot leads to a roster index, taken from the user's or the other list of the
        // formation by the team's side. Name, weight and clothes all go by this index.
        var man = formation.GetPlayers(team.Side == UniformAssetType.USER)[slot];
        var model = PlayerModel.Build(team.Roster.lastName[man] ?? "player", root);
        // The only step that adds the ball's position; callers that added it too would shift the
        // team twice.
        model.Transform.Place(place + new Vector3(setting.BallOnHash, 0, setting.BallOn), facing);
        // The random start keeps the players from breathing in step.
        model.Add<StillPose>().Take(PlayerAnimatorRules.MovementOf((StanceAnimation)formation.GetStances()[slot]), World.Current.EffectsRandom.Float(0, 3));
        model.Get<BodyRig>()!.Build = Physique.Of(team.Roster.weight[man]);
        var uniforms = team.Uniforms;
        model.SetUniform(
            uniforms, uniforms.GetUniformConfig(uniforms.GetLockedInUniform()),
            uniforms.GetLockedInUniformPiece(UniformPiece.Helmets), uniforms.GetLockedInUniformPiece(UniformPiece.Pants));
        // Both teams are dressed under TEMP, while the team's own side serves only to choose its
        // players above.
        team.Roster.Dress(man, model, uniforms, UniformAssetType.TEMP);
    }

    sealed class Team
    {
        public readonly TeamAttributes Roster = new(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
        public readonly UniformSet Uniforms;
        public readonly UniformAssetType Side;

        public Team(int index, string uniform, UniformAssetType side)
        {
            Side = side;
            // Fills the roster created by the field initializer, which has already run when this
            // body starts.
            Roster.CopyTeamDataFromTeamCharacteristics(new(index));
            Uniforms = UniformAssetManager.GetUniformSet(index);
            // Must come before any player is added, because Add reads the locked uniform and its
            // pieces. The name is looked up within this club's own set.
            Uniforms.LockInUniform(Uniforms.GetUniformIndexByName(uniform));
        }
    }
}
