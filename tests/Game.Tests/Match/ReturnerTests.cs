namespace ZentrikFootball.Tests;

public sealed class ReturnerTests
{
    /// <summary>Each of two people kicks from near the other's goal, and as far to the side as the meter allows.</summary>
    [Theory]
    [InlineData(true, PlayType.Punt, 46, 0)]
    [InlineData(false, PlayType.Punt, 46, 0)]
    [InlineData(true, PlayType.Punt, 22, -20)]
    [InlineData(false, PlayType.Punt, 22, 20)]
    [InlineData(true, PlayType.Kickoff, 16.8f, 20)]
    [InlineData(false, PlayType.Kickoff, 16.8f, -20)]
    public void A_persons_returner_waits_on_the_field_and_behind_the_ball(bool isPlayerOneKicking, PlayType type, float ballOn, float aim)
    {
        using var match = new StagedMatch(QuickMatchType.PlayerVsPlayer);
        match.Situation(isPlayerOneKicking, ballOn);
        LineUp(match, type);
        var returner = Game.Defense.Eleven[Slot.Returner];
        Assert.InRange(returner.trans.Position.Z, ballOn + 1, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);

        match.Director.kickScript.ChangeKickAim(aim);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        Assert.InRange(returner.trans.Position.X, FieldObjectsManager.LEFT_OUT_OF_BOUNDS, FieldObjectsManager.RIGHT_OUT_OF_BOUNDS);
        Assert.InRange(returner.trans.Position.Z, ballOn + 1, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);
    }

    [Theory]
    [InlineData(PlayType.Kickoff, 16.8f, Key.W, true)]
    [InlineData(PlayType.Kickoff, 16.8f, Key.D, false)]
    [InlineData(PlayType.Punt, 12, Key.W, true)]
    [InlineData(PlayType.Punt, 22, Key.W, false)] // too deep to be fielded
    public void A_persons_returner_leaves_a_kick_that_he_should_catch_only_to_the_side(PlayType type, float ballOn, Key key, bool isCaught)
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: false, ballOn);
        LineUp(match, type);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        match.World.Devices.PostKey(key, true);
        match.Until(static () => !Game.BS_IsKick);

        Assert.Equal(isCaught, Game.BallHolderIsNotNull);
    }

    [Fact]
    public void A_kickoff_that_a_persons_returner_misses_is_picked_up_by_his_teammates()
    {
        using var match = new StagedMatch(QuickMatchType.PlayerVsPlayer);
        match.Situation(userHasBall: false, 16.8f);
        LineUp(match, PlayType.Kickoff);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        match.World.Run(1.5f);
        Game.Defense.Eleven[Slot.Returner].SetPosition(new(8, 0, 45));
        match.Until(static () => Game.BallHolderIsNotNull);

        Assert.True(match.Players.Carrier!.onUserTeam);
    }

    static void LineUp(StagedMatch match, PlayType type)
    {
        var isPunt = type == PlayType.Punt;
        match.LineUp(isPunt ? Plays.self.spc_puntLeft : Plays.self.spc_kickoffMid,
            isPunt ? Plays.self.dspc_puntReturnLeft : Plays.self.dspc_kickRetMid);
    }
}
