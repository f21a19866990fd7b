namespace ZentrikFootball.Tests;

public sealed class PlayerMarkerTests
{
    /// <summary>Rings and names show who has the ball, and whom a person steers.</summary>
    [Theory]
    [InlineData(QuickMatchType.AIVsAI, true)]
    [InlineData(QuickMatchType.AIVsAI, false)]
    [InlineData(QuickMatchType.CoachMode, true)]
    [InlineData(QuickMatchType.CoachMode, false)]
    [InlineData(QuickMatchType.PlayerVsAI, true)]
    [InlineData(QuickMatchType.PlayerVsAI, false)]
    [InlineData(QuickMatchType.PlayerVsPlayer, true)]
    [InlineData(QuickMatchType.PlayerVsPlayer, false)]
    public void The_passer_loses_his_marker_with_the_ball_and_an_interceptor_gets_one(QuickMatchType type, bool userHasBall)
    {
        using var match = new StagedMatch(type);
        match.Situation(userHasBall, 15);
        match.Snap(match.Pass);
        Assert.Contains(match.Players.Carrier!, FindMarked());
        match.Players.recTarget = Game.Offense.Eleven[10];
        match.Players.ExecuteThrow();
        Assert.True(Game.BS_IsInAirPass);
        Assert.All(FindMarked(), static player => Assert.True(player.Side.Control.IsSteering(player)));

        match.Players.SetBallHolder(9, !userHasBall);
        var carrier = match.Players.Carrier!;
        Assert.Contains(carrier, FindMarked());
        Assert.All(FindMarked(), player => Assert.True(player == carrier || player.Side.Control.IsSteering(player)));
    }

    /// <summary>A fast display shows the scene between two logic frames, and the markers must stay with their players.</summary>
    [Fact]
    public void Markers_and_zoom_are_interpolated_like_the_scene()
    {
        using var match = new StagedMatch();
        match.World.System<RenderSystem>().IsRendered = true;
        match.Situation(userHasBall: true, 15);
        match.Snap(match.Pass);
        match.World.Run(.1f);
        var camera = match.Director.mainCamera;
        var button = MatchUIManager.instance.receiverButtons[0];
        var list = new WidgetList();
        for (var frame = 0; frame < 30; frame++)
        {
            var (projection, place) = (camera.Projection, FindDrawn(blend: 1));
            match.World.Step();
            Assert.NotEqual(projection, camera.Projection);
            Assert.Equal(projection, camera.GetInterpolatedProjection(0));
            Assert.Equal(0, Vector2.Distance(place, FindDrawn(blend: 0)), .01f);
        }

        var spot = button.assignedRec!.trans.Position;
        button.assignedRec = match.Players.Everyone.OrderBy(player => Vector3.Distance(player.trans.Position, spot)).ElementAt(1);
        match.World.Step();
        Assert.Equal(FindDrawn(blend: 1), FindDrawn(blend: 0)); // It jumps, even to the next player.

        Vector2 FindDrawn(float blend)
        {
            list.Read(match.World.System<WidgetHost>().Layers, match.World.Display.Size, blend);
            return list.Items.ToArray().First(item => item.Widget.Transform.Parent == button.Transform).ToPixels.Translation;
        }
    }

    [Fact]
    public void A_name_plate_fades_where_it_would_hide_somebody()
    {
        using var match = new StagedMatch();
        match.World.System<RenderSystem>().IsRendered = true;
        match.Situation(userHasBall: true, 15);
        match.Snap(match.Pass);
        match.World.Run(1);
        var below = match.Players.Carrier!.trans.Position - Vector3.UnitZ;
        Game.Offense.Eleven[0].SetPosition(below);
        match.World.Run(.1f);

        var plate = MatchUIManager.instance.playerStatus.namePlate.plate;
        var list = new WidgetList();
        list.Read(match.World.System<WidgetHost>().Layers, match.World.Display.Size);
        Assert.InRange(list.Items.ToArray().Single(item => item.Widget == plate).Alpha, .5f, .8f);
    }

    /// <summary>Physics moves the player's object in steps. His body is drawn on the way between them, and the rings under it.</summary>
    [Fact]
    public void The_rings_glide_along_when_their_player_is_pushed()
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: true, 15);
        match.Snap(match.Pass);
        match.World.Run(.5f);
        var rings = MatchUIManager.instance.playerStatus;
        var place = rings.trans.Position;
        rings.Player!.trans.Position += Vector3.UnitX * .15f;
        match.World.Step();
        Assert.InRange(rings.trans.Position.X - place.X, -.08f, .08f);
    }

    static PlayerAI[] FindMarked()
    {
        var hud = MatchUIManager.instance;
        PlayerStatusManager[] markers = [hud.playerStatus, hud.playerStatusP2];
        return [.. markers.Where(static marker => marker.mainGO.IsActive).Select(static marker => marker.Player!)];
    }
}
