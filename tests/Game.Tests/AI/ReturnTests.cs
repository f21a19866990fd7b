namespace ZentrikFootball.Tests;

/// <summary>Returns of kicks and turnovers, where the offense of the play defends.</summary>
public sealed class ReturnTests
{
    /// <summary>The computer has intercepted, and one of its men blocks the user's.</summary>
    static (PlayerAI Chaser, PlayerAI Blocker) BlockUsersChaser(StagedMatch match)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        foreach (var player in match.Players.Everyone)
            player.SetPosition(new(player.indexInFormation * 2 - 10, 0, player.onOffense ? 8 : 44));
        match.Players.SetBallHolder(10, onUserTeam: false);
        match.Until(() => match.World.Clock.TimeScale > 0);
        var (chaser, blocker) = (MatchSide.User.Eleven[8], MatchSide.Comp.Eleven[3]);
        MatchSide.User.Control.Take(8);
        chaser.SetPosition(new(0, 0, 30));
        blocker.SetPosition(new(0, 0, 31));
        match.Until(() => chaser.isEngagedInBlock);
        return (chaser, chaser.inBlockWithScript!);
    }

    [Fact]
    public void Blockers_drop_back_while_a_kickoff_flies()
    {
        using var match = new StagedMatch(QuickMatchType.AIVsAI);
        match.Situation(userHasBall: true, 16.8f);
        match.LineUp(Plays.self.spc_kickoffMid, Plays.self.dspc_kickRetMid);
        match.Until(static () => Game.BS_IsKick);
        var starts = Game.Defense.Eleven.Select(static player => player.trans.Position.Z).ToList();
        match.Until(static () => !Game.BS_IsKick);
        var moves = Game.Defense.Eleven.Zip(starts, static (player, start) => player.trans.Position.Z - start).ToList();

        Assert.True(moves.Count(static move => move > 3) >= 8, string.Join(", ", moves));
    }

    [Fact]
    public void A_punt_too_deep_to_return_can_be_downed_short_of_the_goal_line()
    {
        using var match = new StagedMatch(QuickMatchType.AIVsAI);
        bool IsDowned()
        {
            match.Situation(userHasBall: true, 24, down: 4);
            match.LineUp(Plays.self.spc_puntLeft, Plays.self.dspc_puntReturnLeft);
            match.Director.SnapBall(default);
            match.Until(() => match.Director.IsRulingOnPlay);
            match.AwaitRuling();
            return match.Director.LastPlay is { End: PlayEndType.OOB, IsTurnover: false };
        }
        Assert.Contains(Enumerable.Range(0, 20), _ => IsDowned());
    }

    [Fact]
    public void An_interceptor_gets_away_from_the_receiver_beside_him()
    {
        using var match = new StagedMatch(QuickMatchType.AIVsAI);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Until(static () => Game.BS_IsInAirPass);
        var (interceptor, receiver) = (MatchSide.Comp.Eleven[9], match.Players.recTarget!);
        interceptor.SetPosition(new(0, 0, 44));
        receiver.SetPosition(new(.5f, 0, 44));
        match.Players.SetBallHolder(9, onUserTeam: false);
        match.Until(() => match.World.Clock.TimeScale > 0);
        match.World.Run(.7f);

        Assert.True(Vector3.Distance(interceptor.trans.Position, receiver.trans.Position) > 1);
    }

    [Fact]
    public void A_users_chaser_fights_off_his_blocker()
    {
        using var match = new StagedMatch();
        var (chaser, _) = BlockUsersChaser(match);
        match.World.Run(6);

        Assert.True(!chaser.isEngagedInBlock || Game.IsPlayOver);
    }

    [Fact]
    public void A_users_chaser_has_the_moves_of_a_defender()
    {
        using var match = new StagedMatch();
        var (chaser, _) = BlockUsersChaser(match);
        match.World.Devices.PostKey(Key.R, true);
        match.World.Run(.1f);

        Assert.False(chaser.isEngagedInBlock);
    }

    [Fact]
    public void A_user_who_strafes_keeps_the_returner_in_front_of_him()
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Players.SetBallHolder(10, onUserTeam: false);
        match.Until(() => match.World.Clock.TimeScale > 0);
        MatchSide.User.Control.Take(8);
        MatchSide.User.Eleven[8].SetPosition(new(0, 0, 10));
        match.World.Devices.PostKey(Key.LeftShift, true);
        match.World.Run(.5f);

        Assert.True(MatchSide.User.Eleven[8].trans.Forward.Z > .8f);
    }

    [Theory]
    [InlineData(99)]
    [InlineData(40)]
    public void The_stronger_lineman_gains_ground_on_a_return(int blocking)
    {
        using var match = new StagedMatch(QuickMatchType.AIVsAI);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        foreach (var player in match.Players.Everyone)
            player.SetPosition(new(player.indexInFormation * 2 - 10, 0, player.onOffense ? 8 : 44));
        match.Players.ballThrown = true;
        match.Players.SetBallHolder(10, onUserTeam: false);
        var (chaser, blocker) = (MatchSide.User.Eleven[8], MatchSide.Comp.Eleven[3]);
        (blocker.playerPosition, blocker.blocking, chaser.blockBreaking) = (Position.OL, blocking, 70);
        (blocker.weight, blocker.height) = (chaser.weight, chaser.height);
        chaser.SetPosition(new(0, 0, 30));
        blocker.SetPosition(new(0, 0, 31));
        match.Until(() => chaser.isEngagedInBlock);
        var push = Vector3.Normalize(chaser.trans.Position - blocker.trans.Position);
        var start = chaser.trans.Position;
        match.World.Run(.5f);

        Assert.Equal(blocking > 70, Vector3.Dot(chaser.trans.Position - start, push) > 0);
    }

    [Fact]
    public void Whoever_recovers_an_onside_kick_is_chased_and_steered()
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: true, 24);
        match.LineUp(Plays.self.spc_onsideKick);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        match.Players.SetBallHolder(5, onUserTeam: true);

        Assert.True(match.Players.convergeOnBall);
        Assert.Equal(5, match.Players.userPlayerIndex);
    }
}
