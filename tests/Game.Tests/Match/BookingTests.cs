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
        match.AwaitRuling();

        Assert.Equal([$"{Tackler} sacks 1", $"{Tackler} tackles 1"], Booked(Game.Defense));
        Assert.Empty(Booked(Game.Offense));
        Assert.Equal((0, 1), (Game.Offense.TeamStats.sacks, Game.Defense.TeamStats.sacks));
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
