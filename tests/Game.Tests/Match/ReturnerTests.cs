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
        var isPunt = type == PlayType.Punt;
        match.LineUp(isPunt ? Plays.self.spc_puntLeft : Plays.self.spc_kickoffMid,
            isPunt ? Plays.self.dspc_puntReturnLeft : Plays.self.dspc_kickRetMid);
        var returner = Game.Defense.Eleven[Slot.Returner];
        Assert.InRange(returner.trans.Position.Z, ballOn + 1, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);

        match.Director.kickScript.ChangeKickAim(aim);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        Assert.InRange(returner.trans.Position.X, FieldObjectsManager.LEFT_OUT_OF_BOUNDS, FieldObjectsManager.RIGHT_OUT_OF_BOUNDS);
        Assert.InRange(returner.trans.Position.Z, ballOn + 1, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);
    }

    [Theory]
    [InlineData(Key.W, true)]
    [InlineData(Key.D, false)]
    public void A_persons_returner_leaves_a_kick_only_to_the_side(Key key, bool isCaught)
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: false, 16.8f);
        match.LineUp(Plays.self.spc_kickoffMid, Plays.self.dspc_kickRetMid);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        match.World.Devices.PostKey(key, true);
        match.Until(static () => !Game.BS_IsKick);

        Assert.Equal(isCaught, Game.BallHolderIsNotNull);
    }
}
