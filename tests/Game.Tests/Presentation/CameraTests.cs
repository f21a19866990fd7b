namespace ZentrikFootball.Tests;

public sealed class CameraTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    [InlineData(47)]
    public void The_sideline_camera_shows_a_carrier_beside_it_from_in_front_of_the_stands(float depth)
    {
        match.Situation(userHasBall: true, 24);
        match.Director.cameraScript.SetCameraType(CameraType.Coach);
        match.Snap(match.Run);
        var carrier = match.Players.Carrier!;
        for (var frame = 0; frame < 3 * Clock.FramesPerSecond; frame++)
        {
            carrier.SetPosition(new(-12, 0, depth));
            match.World.Step();
        }

        var camera = match.Director.mainCamera;
        var place = camera.Transform.Position;
        var fromMidfield = new Vector2(place.X, place.Z - Field.Midfield) * Field.MetresPerUnit;
        var outline = StadiumPlan.Load(PersistentData.stadiumSet.sceneName)!.Outline;
        Assert.Equal(fromMidfield, outline.MoveInside(fromMidfield, 1));
        var (feet, head) = (camera.ToScreen(carrier.trans.Position), camera.ToScreen(carrier.trans.Position + Vector3.UnitY));
        Assert.InRange(feet.X / camera.Size.X, .2f, .8f);
        Assert.InRange((head.Y - feet.Y) / camera.Size.Y, .06f, .2f);
    }

    /// <summary>Also right after a long change of spot.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_sideline_camera_shows_every_receiver_until_the_throw(bool isOnRightHash)
    {
        match.Situation(userHasBall: true, 44);
        match.Director.cameraScript.SetCameraType(CameraType.Coach);
        match.Situation(userHasBall: true, 10,
            hash: isOnRightHash ? FieldObjectsManager.RIGHT_HASH_XPOS : FieldObjectsManager.LEFT_HASH_XPOS);
        match.Play.SetupPlay(match.Pass, match.Defense, false, false, 0);
        WatchReceivers(1);
        match.Snap(match.Pass);
        WatchReceivers(1.5f * Clock.FramesPerSecond);
    }

    [Theory]
    [InlineData(CameraType.Normal)]
    [InlineData(CameraType.Coach)]
    public void The_camera_turns_after_a_throw_without_a_jerk(CameraType type)
    {
        match.Situation(userHasBall: true, 15);
        match.Director.cameraScript.SetCameraType(type);
        match.Snap(match.Pass);
        match.World.Run(2);
        match.Players.recTarget = Game.Offense.Eleven[10];
        match.Players.ExecuteThrow();
        var camera = match.Director.mainCamera.Transform;
        var (view, turn, fastest) = (camera.Forward, 0f, 0f);
        for (var frame = 0; frame < 20; frame++)
        {
            match.World.Step();
            var (lastView, lastTurn) = (view, turn);
            view = camera.Forward;
            turn = Rotations.AngleBetween(lastView, view);
            Assert.InRange(turn - lastTurn, -.2f, .2f);
            fastest = MathF.Max(fastest, turn);
        }
        Assert.InRange(fastest, .1f, 1);
    }

    [Fact]
    public void The_camera_stays_where_it_was_put_for_the_next_drive()
    {
        match.Situation(userHasBall: true, 60);
        match.World.Run(2);
        match.Director.ballScript.trans.Position = new(0, .1f, 15);
        match.Director.ChangePossession(ChangePosType.Location, 15);
        var depth = match.Director.cameraScript.trans.Position.Z;
        match.World.Run(.2f);
        Assert.InRange(match.Director.cameraScript.trans.Position.Z, depth - 1, depth + 1);
    }

    [Fact]
    public void The_camera_looks_straight_up_the_field_after_a_play_that_ended_at_the_sideline()
    {
        match.Situation(userHasBall: true, 15);
        match.Snap(match.Run);
        match.Down(match.Players.Carrier!, 17, across: 11);
        match.AwaitRuling();
        match.World.Run(.3f);
        Assert.InRange(match.Director.cameraScript.trans.Forward.X, -.02f, .02f);
    }

    void WatchReceivers(float frames)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            match.World.Step();
            foreach (var player in Game.Offense.Eleven)
            {
                var place = player.trans.Position + Vector3.UnitY / 2;
                Assert.InRange(match.Director.mainCamera.ToScreen(place).X / match.Director.mainCamera.Size.X, 0, 1);
                Assert.InRange(HeightInPicture(place), .1f, 1);
            }
        }
    }

    [Theory]
    [InlineData(CameraType.Normal)]
    [InlineData(CameraType.Coach)]
    public void A_dead_ball_is_not_followed_into_the_stands(CameraType type)
    {
        match.Situation(userHasBall: true, 24);
        match.Director.cameraScript.SetCameraType(type);
        match.Snap(match.Pass);
        match.Players.SetBallHolder(-1, true);
        match.Director.EndPlay(PlayEndType.Incomplete);
        for (var frame = 0; frame < Clock.FramesPerSecond; frame++)
        {
            match.Director.ballScript.trans.Position = new(-30, 0, 24);
            match.World.Step();
        }

        var camera = match.Director.mainCamera.Transform;
        var (sideline, forward) = (camera.Position.X - FieldObjectsManager.LEFT_OUT_OF_BOUNDS, camera.Forward);
        Assert.True(type == CameraType.Normal ? sideline > 0 : forward.X > 0, $"at {camera.Position}, towards {forward}");
    }

    [Theory]
    [InlineData(CameraType.Normal, -3, false)]
    [InlineData(CameraType.Coach, -8, true)]
    [InlineData(CameraType.Coach, 62, true)]
    public void Only_a_camera_behind_a_goal_hides_it(CameraType type, float depth, bool areBothShown)
    {
        var stadium = new SceneObject("stadium").Add<StadiumManager>();
        stadium.audioSrc = stadium.Add<AudioSource>();
        stadium.fgUprights = [new("own goal"), new("far goal")];
        match.Situation(userHasBall: true, depth);
        match.Director.cameraScript.SetCameraType(type);
        match.LineUp(Plays.self.spc_fieldGoal);
        match.World.Run(3);

        Assert.Equal(areBothShown, stadium.fgUprights.All(static goal => goal.ActiveSelf));
    }

    /// <summary>With the shortest distance the camera lagged behind by more than that.</summary>
    [Fact]
    public void A_passer_who_runs_back_never_passes_the_camera()
    {
        match.Director.cameraScript.ChangeCameraDepth(0);
        match.Situation(userHasBall: true, 40);
        match.Snap(match.Pass);
        var passer = match.Players.Carrier!;
        for (var depth = 38f; depth > 20; depth -= .09f)
        {
            passer.SetPosition(new(0, 0, depth));
            match.World.Step();
            Assert.True(match.Director.mainCamera.Transform.Position.Z < passer.trans.Position.Z - 1);
        }

        // Nor does it hop away from one who has just caught a long snap.
        var cameraDepth = match.Director.cameraScript.trans.Position.Z;
        passer.SetPosition(new(0, 0, 19));
        match.World.Step();
        Assert.InRange(cameraDepth - match.Director.cameraScript.trans.Position.Z, 0, .2f);
    }

    /// <summary>The camera comes so near to him that it looked down at his feet.</summary>
    [Theory]
    [InlineData(.3f, .4f)]
    [InlineData(.3f, 0)]
    [InlineData(1, .4f)]
    public void A_carrier_who_stands_still_sees_who_comes(float height, float distance)
    {
        match.Director.cameraScript.ChangeCameraHeight(height);
        match.Director.cameraScript.ChangeCameraDepth(distance);
        match.Situation(userHasBall: true, 24);
        match.Snap(match.Run);
        match.Players.SetBallHolder(Slot.FirstEligible, onUserTeam: true);
        var carrier = match.Players.Carrier!;
        for (var frame = 0; frame < 2 * Clock.FramesPerSecond; frame++)
        {
            carrier.SetPosition(new(0, 0, 10));
            match.World.Step();
        }

        Assert.InRange(HeightInPicture(carrier.trans.Position), .1f, .5f);
        Assert.InRange(HeightInPicture(new(0, 1, 18)), .5f, 1);
    }

    [Theory]
    [InlineData(1600)]
    [InlineData(3200)]
    public void The_score_bar_hides_no_back_behind_split_receivers(float width)
    {
        match.World.Display.Size = new(width, 900);
        match.Situation(userHasBall: true, 20);
        match.LineUp(Plays.self.iFormPlays_Normal.GetPlays().OfType<PlayDataOff>().First());
        match.World.Run(5);

        var deepest = Game.Offense.Eleven.MinBy(static player => player.trans.Position.Z)!;
        Assert.InRange(HeightInPicture(deepest.trans.Position), 1 - ScoreBarLayout.Top / Measures.Height, .5f);
    }

    [Theory]
    [InlineData(false, 16.8f)]
    [InlineData(true, 38)]
    public void The_kicker_is_in_the_picture_as_soon_as_he_has_lined_up(bool isFieldGoal, float ballOn)
    {
        match.Director.cameraScript.ChangeCameraDepth(0);
        match.Situation(userHasBall: true, ballOn);
        match.World.Run(1);
        match.Play.SetupPlay(isFieldGoal ? Plays.self.spc_fieldGoal : Plays.self.spc_kickoffMid, match.Defense, false, false, 0);
        match.World.Step();

        var kicker = Game.Offense.Eleven[Slot.Kicker].trans.Position;
        Assert.InRange(HeightInPicture(kicker + Vector3.UnitY / 2), .1f, .5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_kick_arrow_is_in_the_picture_at_the_shortest_distance(bool isPunt)
    {
        match.Director.cameraScript.ChangeCameraDepth(0);
        match.Situation(userHasBall: true, 20);
        match.LineUp(isPunt ? Plays.self.spc_puntLeft : Plays.self.spc_kickoffMid);
        match.World.Run(3);

        var arrow = match.Director.kickScript.kickArrow.Transform;
        foreach (var end in (Vector3[])[arrow.Position, arrow.Position + arrow.Up])
            Assert.InRange(HeightInPicture(end), .1f, .9f);
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("take the camera away")]
    public void Time_stands_still_until_the_swing_after_a_turnover_has_ended(string meanwhile)
    {
        var camera = match.Director.cameraScript;
        var clock = match.World.Clock;
        camera.BeginCameraFlip();
        match.World.Run(.2f);
        if (meanwhile == "pause")
        {
            GUIManager.instance.pauseWindow.ShowPauseWindowFor(Player.One);
            match.World.Run(.2f);
            GUIManager.instance.HideAllMenus();
            match.World.Run(.2f);
            Assert.Equal((CameraType.Flip, 0), (camera.cameraType, clock.TimeScale));
            match.World.Run(.6f);
        }
        else
        {
            foreach (var key in (Key[])[Key.C, Key.F])
            {
                match.World.Devices.PostKey(key, true);
                match.World.Step();
                match.World.Devices.PostKey(key, false);
            }
            camera.BeginCameraFlip();
        }

        Assert.Equal((CameraType.Normal, PersistentData.globalTimeScale), (camera.cameraType, clock.TimeScale));
    }

    [Fact]
    public void The_stadium_is_alive_behind_the_statistics_of_halftime()
    {
        var camera = match.Director.cameraScript;
        camera.BeginHalfTimePan();
        GUIManager.instance.ShowHalftime();
        GUIManager.instance.injuryPopup.ShowReturningPlayer(MatchSide.User.Roster, 0, isUserTeam: true);
        match.World.Run(1);
        var start = camera.trans.Position;
        match.World.Run(5);

        Assert.True(match.World.Clock.Delta > 0);
        Assert.True(Vector3.Distance(start, camera.trans.Position) > 1);
        Assert.False(GUIManager.instance.injuryPopup.returningPlayer.popup.IsActive);
        GUIManager.instance.PrepareToLeave();
        match.World.Run(.1f);
        start = camera.trans.Position;
        match.World.Run(1);
        Assert.Equal((0, start), (match.World.Clock.Delta, camera.trans.Position));
    }

    /// <returns>0 at the lower edge, 1 at the upper one.</returns>
    float HeightInPicture(Vector3 place)
    {
        var camera = match.Director.mainCamera;
        return camera.ToScreen(place).Y / camera.Size.Y;
    }
}
