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

    static PlayerAI[] FindMarked()
    {
        var hud = MatchUIManager.instance;
        PlayerStatusManager[] markers = [hud.playerStatus, hud.playerStatusP2];
        return [.. markers.Where(static marker => marker.mainGO.IsActive).Select(static marker => marker.Player!)];
    }
}
