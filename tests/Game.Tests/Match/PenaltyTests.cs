namespace ZentrikFootball.Tests;

public sealed class PenaltyTests : IDisposable
{
    const int CertainFoul = 1_000_000;

    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    static PlayerAI Back => Game.Offense.Eleven[10];

    [Fact]
    public void Each_option_switches_off_the_foul_that_it_names()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Players.passTargetScript = Game.Offense.Receivers.First();
        Game.Defense.Eleven[9].SetPosition(match.Players.passTargetScript.trans.Position + new Vector3(.2f, 0, 0));
        var options = GUIManager.instance.pauseWindow.optionsScript.penaltyContent.AllInChildren<Toggle>(activeOnly: false);
        Assert.Equal(options.Select(static option => option.SceneObject.Name).Order(), CallEveryFoul().Order());

        foreach (var option in options)
        {
            option.Choose(false);
            Assert.Equal([option.SceneObject.Name], options.Select(static other => other.SceneObject.Name).Except(CallEveryFoul()));
            option.Choose(true);
        }
    }

    [Theory]
    [InlineData(true, 15, true)]
    [InlineData(true, -12, false)]
    [InlineData(false, 2, true)]
    [InlineData(false, 12, false)]
    public void The_computer_accepts_a_penalty_that_leaves_it_better_off(bool userHasBall, int yardsGained, bool accepts)
    {
        Penalty? accepted = null;
        match.Director.PlayRuled += penalty => accepted = penalty;
        match.Situation(userHasBall, 24);
        match.Snap(match.Run);
        var foul = userHasBall ? Foul.Holding : Foul.Offsides;
        match.Penalties.SetPenaltyOnPlay(foul.By(MatchSide.User, MatchSide.User.RecordOf(3)));
        match.Down(Back, 24 + yardsGained * Field.Yard);
        match.AwaitRuling();

        Assert.Equal(accepts, accepted is not null);
    }

    [Fact]
    public void The_side_that_was_fouled_chooses_also_when_a_club_plays_against_itself()
    {
        PersistentData.compTeamIndex = PersistentData.userTeamIndex;
        match.Situation(userHasBall: true, 20);
        match.Penalties.SetPenaltyOnPlay(Foul.Encroachment.By(MatchSide.Comp, MatchSide.Comp.RecordOf(3)));
        match.Penalties.StopPlayBeforeSnap();
        match.World.Run(1);

        var window = GUIManager.instance.penaltyGUI;
        Assert.True(window.penaltyDecision.IsActive && window.penaltyAccept.IsInteractable);
    }

    [Theory]
    [InlineData("foul")]
    [InlineData("fumble")]
    public void The_statistics_show_nobody_after_an_accepted_foul_or_a_recovered_fumble(string incident)
    {
        foreach (var play in new[] { "", incident })
        {
            match.Situation(userHasBall: true, 24);
            match.Snap(match.Run);
            if (play == "foul")
                match.Penalties.SetPenaltyOnPlay(Foul.Holding.By(MatchSide.User, MatchSide.User.RecordOf(3)));
            if (play == "fumble")
                match.Director.ReportFumble(24);
            match.Down(Back, 32);
            match.AwaitRuling();
        }
        for (var tries = 0; tries < 20; tries++)
        {
            PopupStats.self.UpdateStats();
            Assert.Equal(PopupWindow.DRIVE, PopupStats.self.popWindowChoice);
        }
    }

    [Fact]
    public void Undisciplined_players_foul_more_and_all_do_at_a_higher_frequency()
    {
        var rare = ChancesAt(frequency: 5);
        Assert.True(rare.Unruly > rare.Calm);
        Assert.True(ChancesAt(frequency: 40).Calm > rare.Unruly);
        Assert.Equal((0, 0), ChancesAt(frequency: 0));

        (float Unruly, float Calm) ChancesAt(int frequency)
        {
            SavedGameManager.self.gameSettings.PenaltyFrequency = frequency;
            match.Penalties.LoadOptions();
            return (match.Penalties.GetPlayerPenaltyPercentage(50), match.Penalties.GetPlayerPenaltyPercentage(95));
        }
    }

    [Theory]
    [InlineData(1.7f, 1.7f, PenaltyType.IntentionalGrounding)]
    [InlineData(1.7f, -1, PenaltyType.None)]
    [InlineData(-1.7f, -3, PenaltyType.IntentionalGrounding)]
    [InlineData(-1.7f, -3, PenaltyType.Offsides, true)]
    public void A_ball_may_be_thrown_away_from_outside_the_pocket(float hash, float passerAt, PenaltyType flag, bool isDefenseFlagged = false)
    {
        match.Situation(userHasBall: true, 20, hash: hash);
        match.Snap(match.Pass);
        if (isDefenseFlagged)
            match.Penalties.SetPenaltyOnPlay(Foul.Offsides.By(MatchSide.Comp, MatchSide.Comp.RecordOf(3)));
        Game.OffensiveQB.SetPosition(new(passerAt, 0, 18));
        match.Players.ExecuteThrow();

        Assert.Equal(flag, match.Penalties.GetPenaltyOnPlay().type);
    }

    [Theory]
    [InlineData(PenaltyType.IntentionalGrounding, 3, 10, true)] // costs the down too
    [InlineData(PenaltyType.IntentionalGrounding, 4, 10, true)]
    [InlineData(PenaltyType.Holding, 2, 10, true)]
    [InlineData(PenaltyType.Holding, 3, .5f, false)] // rather fourth and inches
    public void The_computer_weighs_a_foul_of_the_offense_against_an_incomplete_pass(PenaltyType type, int down, float yardsToGo, bool accepts)
    {
        Penalty? accepted = null;
        match.Director.PlayRuled += penalty => accepted = penalty;
        match.Situation(userHasBall: true, 24, down, yardsToGo * Field.Yard);
        match.Snap(match.Pass);
        match.Players.ReleaseBall();
        var foul = type == PenaltyType.Holding ? Foul.Holding : Foul.IntentionalGrounding;
        match.Penalties.SetPenaltyOnPlay(foul.By(MatchSide.User, MatchSide.User.RecordOf(0)));
        match.Director.EndPlay(PlayEndType.Incomplete);
        match.AwaitRuling();

        Assert.Equal(accepts, accepted is not null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_window_names_the_offender_and_his_club(bool byUser)
    {
        var side = MatchSide.Of(byUser);
        var offender = side.RecordOf(20);
        match.Situation(userHasBall: true, 24);
        match.LineUp(match.Run);
        match.Penalties.SetPenaltyOnPlay(Foul.Encroachment.By(side, offender));
        match.Penalties.StopPlayBeforeSnap(0);
        var window = GUIManager.instance.penaltyGUI;
        match.Until(() => window.penaltyInformation.IsActive);

        Assert.EndsWith($"{offender.LASTNAME} ({side.Abbreviation})", window.playerNumberAndName.Text);
    }

    /// <summary>The names of all fouls that the officials would call now, as the options write them.</summary>
    List<string> CallEveryFoul()
    {
        var penalties = match.Penalties;
        penalties.SetPenaltyFrequency(CertainFoul);
        var called = new HashSet<string>();
        Collect(() => penalties.IsPenaltyBeforePlay());
        Collect(() => penalties.IsPenaltyOnSnap());
        Collect(() => penalties.IsPenaltyDuringPlay(PlayType.Run));
        Collect(() => penalties.IsPenaltyAfterPlay(Game.Defense.Eleven[9]));
        // One of two fouls is drawn.
        for (var i = 0; i < 30; i++)
            Collect(() => penalties.IsPenaltyWhileBallInAir());
        foreach (var type in Enum.GetValues<PenaltyType>())
            Collect(() => penalties.CallPenalty(type, MatchSide.User, MatchSide.User.RecordOf(3)));
        return [.. called];

        void Collect(Action call)
        {
            penalties.ClearPenalty();
            call();
            if (penalties.isPenaltyOnPlay)
                called.Add(NameInOptions(penalties.GetPenaltyOnPlay()));
            penalties.ClearPenalty();
        }
    }

    static string NameInOptions(Penalty penalty)
    {
        var name = penalty.type == PenaltyType.PassInterference ? $"{penalty.offenseOrDefense[..^1]}ive {penalty.text}" : penalty.text;
        return $"{name[0]}{name[1..].ToLowerInvariant()}";
    }
}
