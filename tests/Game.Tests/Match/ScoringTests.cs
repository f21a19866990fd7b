namespace ZentrikFootball.Tests;

public sealed class ScoringTests : IDisposable
{
    readonly StagedMatch match = new(QuickMatchType.PlayerVsPlayer);

    public void Dispose() => match.Dispose();

    static PlayerAI Returner => Game.Defense.Eleven[10];

    static (string, string) ScoreBar => (GUIManager.instance.homeScoreTxt.Text, GUIManager.instance.awayScoreTxt.Text);

    [Theory]
    [InlineData(PlayType.Pass, true)]
    [InlineData(PlayType.Pass, false)]
    [InlineData(PlayType.Punt, true)]
    [InlineData(PlayType.Kickoff, false)]
    public void A_return_touchdown_counts_for_the_returning_team(PlayType type, bool userHasBall)
    {
        match.Situation(userHasBall, 20);
        Start(type);
        match.Down(Returner, -1);
        match.AwaitRuling();

        Assert.Equal(userHasBall ? (0, 6) : (6, 0), match.Score);
        Assert.Equal(MatchSide.User.IsHome == userHasBall ? ("0", "6") : ("6", "0"), ScoreBar);
        Assert.Equal((!userHasBall, true), (Game.IsPlayerOneOnOffense, Game.IsRunningPAT));
        Assert.Equal((1, true), (match.Director.down, FieldObjectsManager.instance.GoalToGo()));

        match.Snap(match.Pass);
        match.Down(Returner, -1);
        match.AwaitRuling();
        Assert.Equal(userHasBall ? (2, 6) : (6, 2), match.Score);
    }

    [Theory]
    [InlineData(PlayType.Pass, 48.4f, 9.6f)]
    [InlineData(PlayType.Pass, 48.05f, 9.6f)] // with the ball already over the line
    [InlineData(PlayType.Punt, 48.4f, 9.6f)]
    [InlineData(PlayType.Kickoff, 48.4f, 12)]
    public void Nobody_falls_out_of_the_end_zone_in_which_he_has_taken_the_ball(PlayType type, float tackledAt, float touchback)
    {
        match.Situation(userHasBall: true, 20);
        Start(type);
        match.Down(Returner, tackledAt);
        Returner.SetPosition(new(0, 0, 47.6f));
        match.AwaitRuling();

        Assert.Equal((false, touchback), (Game.IsPlayerOneOnOffense, match.Director.ballOn));
    }

    [Theory]
    [InlineData(48.02f, 6)]
    [InlineData(47.9f, 0)]
    public void A_carrier_who_steps_out_with_the_ball_over_the_goal_line_has_scored(float ball, int points)
    {
        match.Situation(userHasBall: true, 44);
        match.Snap(match.Run);
        match.Players.SetBallHolder(10, onUserTeam: true);
        match.Director.EndPlay(PlayEndType.OOB);
        match.SpotDeadBall(ball);
        match.AwaitRuling();

        Assert.Equal(((points, 0), points > 0), (match.Score, Game.IsRunningPAT));
    }

    [Theory]
    [InlineData(0, 3, 3)]
    [InlineData(-1.2f, 2.2f, 3)]
    [InlineData(-2.2f, 3, 0)]
    [InlineData(2.2f, 3, 0)]
    [InlineData(0, 1, 0)]
    public void A_field_goal_counts_between_the_uprights_and_over_the_bar(float x, float y, int points)
    {
        match.Situation(userHasBall: true, 40);
        match.Snap(Plays.self.spc_fieldGoal);
        match.Until(static () => Game.BS_IsKick);
        match.Director.ballScript.trans.Position = new(x, y, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);
        match.Until(static () => Game.IsPlayInactive);
        match.AwaitRuling();

        Assert.Equal((points, 0), match.Score);
        Assert.Equal(points > 0, Game.IsPlayerOneOnOffense);
    }

    [Theory]
    [InlineData(36, 0, 12)]
    [InlineData(46.5f, 0, 9.6f)]
    [InlineData(36, -40, 12)] // so low that it hits the kicker's own line
    public void A_missed_field_goal_gives_the_ball_away_at_the_line_of_scrimmage_but_not_inside_the_20(
        float from, float meterAngle, float spot)
    {
        match.Situation(userHasBall: true, from, down: 2);
        match.LineUp(Plays.self.spc_fieldGoal);
        match.Director.kickScript.ChangeKickAngle(meterAngle);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
        if (meterAngle == 0)
            match.Director.ballScript.trans.Position = new(4, 3, FieldObjectsManager.BACK_OF_ENDZONE_NORTH);
        match.Until(static () => Game.IsPlayInactive);
        match.AwaitRuling();

        Assert.Equal((PlayEndType.MissedFG, false, spot), (match.Director.LastPlay.End, Game.IsPlayerOneOnOffense, match.Director.ballOn));
    }

    [Theory]
    [InlineData(PlayEndType.Tackle, true)]
    [InlineData(PlayEndType.QBSlide, true)]
    [InlineData(PlayEndType.OOB, false)]
    [InlineData(PlayEndType.Incomplete, false)]
    [InlineData(PlayEndType.Touchdown, false)]
    public void The_clock_stops_when_a_play_ends_out_of_bounds_incomplete_or_with_a_score(PlayEndType type, bool runsOn)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Director.EndPlay(type);

        Assert.Equal(runsOn, match.Director.runClock);
    }

    [Fact]
    public void Timeouts_last_for_a_half()
    {
        var timeouts = TimeoutManager.instance;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        TimeoutManager.CallTimeOut(Team.Player1);
        TimeoutManager.CallTimeOut(Team.Player2);
        TimeManager.EndOfFirstQuarter();
        Assert.Equal((2, 2), (timeouts.userTimeouts, timeouts.compTimeouts));

        TimeManager.EndOfSecondQuarter();
        GUIManager.instance.StartSecondHalf();
        Assert.Equal((3, 3), (timeouts.userTimeouts, timeouts.compTimeouts));
    }

    /// <summary>Plays on until the ball is snapped or kicked.</summary>
    void Start(PlayType type)
    {
        if (type == PlayType.Pass)
        {
            match.Snap(match.Pass);
            return;
        }
        match.LineUp(type == PlayType.Punt ? Plays.self.spc_puntLeft : Plays.self.spc_kickoffMid);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick);
    }

    [Theory]
    [InlineData(47, 1.5f)]
    [InlineData(47, -1.5f)]
    [InlineData(30, 1.5f)]
    public void The_computer_aims_its_field_goals_through_the_middle_of_the_goal(float ballOn, float hash)
    {
        match.Situation(userHasBall: true, ballOn, hash: hash);
        match.Snap(Plays.self.spc_fieldGoal);
        var hold = match.Director.ballScript.trans.Position.Z;
        var atGoal = Enumerable.Range(0, 200).Average(_ =>
        {
            var landing = KickPlan.ForComputer(80).Target;
            return float.Lerp(hash, landing.X, (FieldObjectsManager.BACK_OF_ENDZONE_NORTH - hold) / (landing.Z - hold));
        });

        Assert.Equal(0, atGoal, tolerance: .25f);
    }
}
