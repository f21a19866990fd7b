namespace ZentrikFootball.Tests;

/// <summary>Energy and injuries.</summary>
public sealed class FitnessTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Endurance_saves_energy_and_a_break_between_plays_restores_some(bool isUser)
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        var side = new MatchSide(isUser);
        var (weak, strong) = (side.Eleven[8], side.Eleven[9]);
        side.Roster.endurance[weak.indexOnTeam] = 20;
        side.Roster.endurance[strong.indexOnTeam] = 95;
        float Energy(PlayerAI player) => side.Roster.fatigue[player.indexOnTeam];
        FatigueManager.AddFatigue(isUser, weak.indexOnTeam, 50);
        FatigueManager.AddFatigue(isUser, strong.indexOnTeam, 50);
        var left = Energy(weak);
        Assert.InRange(left, 10, Energy(strong) - 1);

        match.Snap(match.Run);
        match.Down(Game.Offense.Eleven[10], 21);
        match.AwaitRuling();
        Assert.InRange(Energy(weak), left + 1, 99);
    }

    [Fact]
    public void The_marker_shows_a_tired_player_less_energy()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        var (player, marker) = (MatchSide.User.Eleven[9], MatchUIManager.instance.playerStatus);
        float Ring(float energy)
        {
            player.fatigue = energy;
            MatchUIManager.UpdatePlayerNameAndStatus(player, marker);
            return marker.fatigueCircle.FillAmount;
        }

        Assert.True(Ring(100) > Ring(50) && Ring(50) > Ring(0));
    }

    [Fact]
    public void A_hurt_player_is_replaced_until_he_is_fit_again()
    {
        SavedGameManager.self.gameSettings.InjuryFrequency = 200; // on every play
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        MatchInjuries.Roll(PlayEndType.Tackle);
        Assert.Null(FindHurt());

        PersistentData.injuriesOn = true;
        for (var play = 0; play < 8; play++)
        {
            MatchInjuries.Roll(PlayEndType.Tackle);
            var (side, slot) = FindHurt()!.Value;
            Assert.True(IsOnField());
            match.LineUp(match.Run);
            Assert.False(IsOnField());

            var injury = side.Roster.injury[slot]!;
            (injury.weeksRemaining, injury.playsRemaining) = (0, 1);
            Assert.Equal("EXPECTED TO RETURN", GUI_InjuryPopup.DescribeReturn(injury));
            match.Director.UpdateInjuries(false);
            match.LineUp(match.Run);
            Assert.True(IsOnField());

            bool IsOnField() => side.Eleven.Exists(player => player.indexOnTeam == slot);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Both_sides_lose_men_however_rare_injuries_are(int frequency)
    {
        SavedGameManager.self.gameSettings.InjuryFrequency = frequency;
        PersistentData.injuriesOn = true;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        for (var play = 0; play < 4000; play++)
            MatchInjuries.Roll(PlayEndType.Tackle);

        Assert.All((MatchSide[])[MatchSide.User, MatchSide.Comp], static side => Assert.Contains(side.Roster.injury, static injury => injury is not null));
    }

    [Fact]
    public void A_reserve_who_recovers_takes_nobodys_job()
    {
        const int Reserve = 52;
        match.Situation(userHasBall: true, 20);
        var starters = Starters();
        MatchSide.User.Roster.injury[Reserve] = new(InjuryType.Leg_Injury, "", (int)StartingPosition.None, "", 0, 1);
        match.Director.UpdateInjuries(false);

        Assert.Null(MatchSide.User.Roster.injury[Reserve]);
        Assert.Equal(starters, Starters());

        static List<int?> Starters() => [.. Enum.GetValues<StartingPosition>().Select(MatchSide.User.DepthChart.GetStarter)];
    }

    static (MatchSide Side, int Slot)? FindHurt()
    {
        foreach (var side in (MatchSide[])[MatchSide.User, MatchSide.Comp])
            if (Array.FindIndex(side.Roster.injury, static injury => injury is not null) is >= 0 and var slot)
                return (side, slot);
        return null;
    }
}
