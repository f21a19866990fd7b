namespace ZentrikFootball.Tests;

/// <summary>Whether the box score gives a play to the men who made it, and to nobody else.</summary>
public sealed class BookingTests : IDisposable
{
    const int Receiver = 9, Tackler = 8;

    readonly StagedMatch match = new(QuickMatchType.PlayerVsPlayer);

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_completion_belongs_to_the_passer_and_his_receiver(bool userHasBall)
    {
        match.Situation(userHasBall, 20);
        match.Snap(match.Pass);
        match.Players.recTarget = Game.Offense.Eleven[Receiver];
        match.Players.ExecuteThrow();
        match.Down(Game.Offense.Eleven[Receiver], 25);
        match.AwaitRuling();

        var yards = match.Director.lastPlayYardsGained;
        Assert.InRange(yards, 9, 12);
        Assert.Equal(
        [
            $"{Slot.Quarterback} qbAtt 1", $"{Slot.Quarterback} qbComp 1",
            $"{Slot.Quarterback} qbLongestPass {yards}", $"{Slot.Quarterback} qbPassYards {yards}",
            $"{Receiver} longestRec {yards}", $"{Receiver} recYards {yards}", $"{Receiver} receptions 1", $"{Receiver} targeted 1",
        ], Booked(Game.Offense));
        Assert.Empty(Booked(Game.Defense));
        Assert.Equal((yards, 0), (MatchStatsManager.instance.drivePassYards, MatchStatsManager.instance.driveRunYards));
    }

    [Fact]
    public void A_touchdown_pass_counts_for_the_passer_and_for_his_receiver()
    {
        match.Situation(userHasBall: true, 40);
        match.Snap(match.Pass);
        match.Players.recTarget = Game.Offense.Eleven[Receiver];
        match.Players.ExecuteThrow();
        match.Down(Game.Offense.Eleven[Receiver], 49);
        match.AwaitRuling();

        Assert.Equal([$"{Slot.Quarterback} qbTds 1", $"{Receiver} tds 1"],
            Booked(Game.Offense).Where(static figure => figure.Contains("tds", StringComparison.OrdinalIgnoreCase)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_sack_belongs_to_the_tackler_and_his_side(bool userHasBall)
    {
        match.Situation(userHasBall, 20);
        match.Snap(match.Pass);
        var (passer, tackler) = (Game.OffensiveQB, Game.Defense.Eleven[Tackler]);
        passer.fumbling = int.MaxValue;
        match.Until(() => passer.anim.State() == PlayerState.Pocket);
        tackler.SetPosition(passer.trans.Position + new Vector3(0, 0, .4f));
        Assert.True(tackler.CheckForBeginTackle() && tackler.CheckForApplyTackle());
        Assert.Equal(Game.Defense.IsHome, AudioManager.self.crowd.source.Clip is not null); // it cheers at once
        match.AwaitRuling();

        Assert.Equal([$"{Tackler} sacks 1", $"{Tackler} tackles 1"], Booked(Game.Defense));
        Assert.Empty(Booked(Game.Offense));
        Assert.Equal((0, 1), (Game.Offense.TeamStats.sacks, Game.Defense.TeamStats.sacks));
    }

    [Theory]
    [InlineData(19, 1, 0)]
    [InlineData(19.5f, 1, 0)]
    [InlineData(20.3f, 0, 1)]
    public void Only_a_passer_who_is_down_at_or_behind_the_line_was_sacked(float depth, int sacks, int carries)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Players.tackler = Game.Defense.Eleven[Tackler];
        match.Down(Game.OffensiveQB, depth);
        match.Director.ballScript.trans.Position = new(0, 0, depth);
        match.SpotDeadBall(depth);
        match.AwaitRuling();

        Assert.Equal((sacks, sacks, carries), (Game.Defense.TeamStats.sacks, Game.Defense.PlayerStats.sacks.Sum(),
            Game.Offense.PlayerStats.rushes.Sum()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_yards_up_to_a_fumble_belong_to_the_receiver_and_the_touchdown_after_it_is_no_pass(bool isLost)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Players.recTarget = Game.Offense.Eleven[Receiver - 1];
        match.Players.ExecuteThrow();
        var receiver = Game.Offense.Eleven[Receiver];
        match.Players.SetBallHolder(Receiver, receiver.onUserTeam);
        match.Director.ReportFumble(39.2f);
        MatchStatsManager.instance.fumbler = receiver;
        match.Down((isLost ? Game.Defense : Game.Offense).Eleven[Tackler], isLost ? 30 : 49);
        match.AwaitRuling();

        string[] expected =
        [
            $"{Slot.Quarterback} qbAtt 1", $"{Slot.Quarterback} qbComp 1", $"{Slot.Quarterback} qbLongestPass 40",
            $"{Slot.Quarterback} qbPassYards 40", $"{Receiver} longestRec 40", $"{Receiver} recYards 40", $"{Receiver} receptions 1",
            $"{Receiver} targeted 1",
        ];
        Assert.Equal(isLost ? expected : [.. expected.Append($"{Tackler} tds 1").Order()], Booked(MatchSide.User).Order());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_play_counts_once_it_stands_however_often_it_was_lined_up(bool isWipedOut)
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        match.Snap(match.Run);
        if (isWipedOut)
            match.Penalties.CallOnOffense(PenaltyType.IllegalForwardPass, Game.Offense.Eleven[0]);
        match.Down(Game.Offense.Eleven[Receiver], 22);
        if (isWipedOut)
            match.AnswerFlag(accept: true);
        else
            match.AwaitRuling();

        var (team, drive) = (MatchSide.User.TeamStats, MatchStatsManager.instance);
        var count = isWipedOut ? 0 : 1;
        Assert.Equal((count, 0, count, count), (team.totalRunPlays, team.totalPassPlays, drive.currentDrivePlays, drive.driveRunPlays));
    }

    [Fact]
    public void A_run_counts_for_whoever_plays_back()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        var back = Game.HandoffTarget;
        back.playerPosition = Position.QB;
        match.Until(() => match.Players.Carrier == back);
        match.Down(back, 25);
        match.AwaitRuling();

        Assert.Contains($"{back.indexInFormation} rushYards {match.Director.lastPlayYardsGained}", Booked(Game.Offense));
    }

    /// <summary>All figures above 0, as formation slot, statistic and figure.</summary>
    static IEnumerable<string> Booked(MatchSide side) =>
        from player in side.Eleven
        from column in typeof(PlayerStats).GetFields()
        where column.FieldType == typeof(int[])
        orderby player.indexInFormation, column.Name
        let figure = ((int[])column.GetValue(side.PlayerStats)!)[player.indexOnTeam]
        where figure != 0
        select $"{player.indexInFormation} {column.Name} {figure}";
}
