namespace ZentrikFootball.Tests;

/// <summary>Each row of the set-up makes its own half of the match harder, and nothing else.</summary>
public sealed class DifficultyTests
{
    const int Easy = 10, Normal = 7, Expert = 1;

    /// <summary>What the difficulty can change in a pass play: the two teams' speed, the drive of a block, and the chance of a drop.</summary>
    sealed record Duel(float OwnSpeed, float ComputerSpeed, float OwnDrive, int Drops, int DroppedInterceptions);

    static Duel Measure(bool userHasBall, int offense, int defense, QuickMatchType type = QuickMatchType.PlayerVsAI)
    {
        using var match = new StagedMatch(type, difficulty: (offense, defense));
        match.Situation(userHasBall, 20);
        match.Snap(match.Pass);
        match.World.Run(.2f);
        var (attackers, defenders) = (Game.Offense.Eleven, Game.Defense.Eleven);
        // Nearly equals, so that the drive stays within its limits.
        var (blocker, rusher) = (attackers[Slot.Center], defenders[0]);
        (blocker.weight, blocker.height, blocker.blocking) = (rusher.weight, rusher.height, rusher.blockBreaking);
        var drive = Block.LinemanDrive(blocker, rusher) * (userHasBall ? 1 : -1);
        var (receiver, back) = (attackers[9], defenders[9]);
        (receiver.catching, back.coverage, back.catching) = (60, 95, 60);
        receiver.SetPosition(new(0, 0, 45));
        back.SetPosition(new(2, 0, 45));
        return new(MatchSide.User.Eleven[9].anim.PlaybackSpeed, MatchSide.Comp.Eleven[9].anim.PlaybackSpeed, drive,
            match.Director.ballScript.DropChance(receiver), match.Director.ballScript.DropChance(back));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_row_counts_only_while_its_side_is_on_the_field(bool userHasBall)
    {
        Duel MeasureOwnRow(int level) => userHasBall ? Measure(userHasBall, level, Normal) : Measure(userHasBall, Normal, level);
        Duel MeasureOtherRow(int level) => userHasBall ? Measure(userHasBall, Normal, level) : Measure(userHasBall, level, Normal);
        var (easy, hard) = (MeasureOwnRow(Easy), MeasureOwnRow(Expert));

        Assert.True(hard.OwnSpeed < easy.OwnSpeed && hard.ComputerSpeed > easy.ComputerSpeed && hard.OwnDrive < easy.OwnDrive,
            $"{easy} and {hard}");
        Assert.Equal(userHasBall, hard.Drops > easy.Drops);
        Assert.Equal(easy.DroppedInterceptions, hard.DroppedInterceptions);
        Assert.Equal(MeasureOtherRow(Easy), MeasureOtherRow(Expert));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Normal_is_even_for_a_coach(bool userHasBall)
    {
        var coached = Measure(userHasBall, Normal, Normal, QuickMatchType.CoachMode);
        var watched = Measure(userHasBall, Normal, Normal, QuickMatchType.AIVsAI);

        Assert.Equal((watched.OwnDrive, watched.Drops), (coached.OwnDrive, coached.Drops));
    }

    [Theory]
    [InlineData(14, 7)]
    [InlineData(15, 6)]
    [InlineData(-15, 8)]
    public void A_change_of_possession_moves_both_rows_against_a_team_that_leads_by_fifteen(int lead, int row)
    {
        using var match = new StagedMatch(difficulty: (Normal, Normal));
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (20 + lead, 20);
        match.Director.ChangePossession(ChangePosType.Location);

        Assert.Equal((row, row), (PersistentData.offDifficulty, PersistentData.defDifficulty));
    }
}
