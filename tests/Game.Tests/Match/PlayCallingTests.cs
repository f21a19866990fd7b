namespace ZentrikFootball.Tests;

public sealed class PlayCallingTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Fact]
    public void The_computer_kicks_when_the_situation_asks_for_it()
    {
        // No kick: a run or a pass.
        (int Quarter, int Seconds, int Deficit, int Down, float BallOn, bool IsTry, PlayType? Kick)[] situations =
        [
            (2, 14, 0, 1, 32, false, PlayType.FG),
            (2, 15, 0, 1, 32, false, null),
            (4, 14, 3, 1, 32, false, PlayType.FG),
            (4, 14, 4, 1, 32, false, null),
            (3, 200, 0, 4, 31.2f, false, PlayType.Punt),
            (3, 200, 0, 4, 31.3f, false, PlayType.FG),
            (4, 40, 3, 4, 20, false, null),
            (4, 40, -1, 4, 20, false, PlayType.Punt),
            (1, 200, 2, 1, 40.8f, true, null),
            (3, 90, 5, 1, 40.8f, true, PlayType.FG),
            (4, 90, 5, 1, 40.8f, true, null),
        ];
        foreach (var situation in situations)
        {
            match.Situation(userHasBall: false, situation.BallOn, situation.Down, isTry: situation.IsTry);
            TimeManager.quarter = situation.Quarter;
            TimeManager.SetClockTimer(match.Director.gameLength - situation.Seconds);
            MatchSide.User.TeamStats.score = situation.Deficit;
            var call = match.Play.GetOffPlay().playType;
            Assert.Equal(situation, situation with { Kick = call > PlayType.Pass ? call : null });
        }
    }

    /// <summary>Also when player one asks for a suggestion.</summary>
    [Theory]
    [InlineData(true, false, 40.8f)] // a try, called before it is spotted
    [InlineData(false, false, 40.8f)]
    [InlineData(true, true, 46)]
    [InlineData(false, true, 46)]
    public void At_the_goal_line_both_sides_call_goal_line_plays(bool userHasBall, bool isBehind, float ballOn)
    {
        match.Situation(userHasBall, ballOn, isTry: !isBehind);
        Game.Defense.TeamStats.score = isBehind ? 20 : 2;
        match.Play.savedOffPlay = match.Run;
        for (var call = 0; call < 50; call++)
        {
            Assert.Contains(match.Play.GetOffPlay(), Plays.self.GetPlayCategory_Goal(userHasBall));
            Assert.Contains(match.Play.GetDefPlay(), Plays.self.GetPlayCategory_DefensiveGoal(!userHasBall));
        }
    }

    [Theory]
    [InlineData(38, true)]
    [InlineData(38.5f, false)]
    public void The_computer_throws_no_bomb_inside_the_20(float ballOn, bool mayThrow)
    {
        match.Situation(userHasBall: false, ballOn, toGo: 9);
        Plays.self.SetOffensivePlaybookP2("AIR RAID");
        var bombs = Plays.self.GetPlayCategory_Bomb(false).Except(Plays.self.GetPlayCategory_LongPass(false)).ToList();

        Assert.Equal(mayThrow, Enumerable.Range(0, 200).Any(_ => bombs.Contains(match.Play.GetOffPlay())));
    }

    [Theory]
    [InlineData(2, 7, 0, true)]
    [InlineData(2, 60, 0, false)]
    [InlineData(3, 7, 4, false)]
    [InlineData(4, 7, 4, true)]
    [InlineData(4, 7, -4, false)]
    public void The_computer_throws_a_hail_mary_only_as_a_half_ends(int quarter, int seconds, int deficit, bool throws)
    {
        match.Situation(userHasBall: false, 24, toGo: 13);
        TimeManager.quarter = quarter;
        TimeManager.SetClockTimer(match.Director.gameLength - seconds);
        MatchSide.User.TeamStats.score = 10 + deficit;
        MatchSide.Comp.TeamStats.score = 10;
        const int Calls = 50;
        var hailMarys = Enumerable.Range(0, Calls).Count(_ => match.Play.GetOffPlay().playConcept == PlayConcept.Hail_Mary);

        Assert.Equal(throws ? Calls : 0, hailMarys);
    }

    [Fact]
    public void The_computer_comes_out_in_the_goal_line_formation_only_for_the_last_yards()
    {
        foreach (var playbook in Plays.offensivePlaybookNames)
        {
            Plays.self.SetOffensivePlaybookP2(playbook);
            foreach (var yardsToGo in new[] { 1, 2.5f, 4, 8 })
            {
                match.Situation(userHasBall: false, 24, toGo: yardsToGo * Field.Yard);
                var formations = Enumerable.Range(0, 100).Select(_ => match.Play.GetOffPlay().GetFormation().GetBaseFormation());
                Assert.Equal((playbook, yardsToGo, yardsToGo < 2), (playbook, yardsToGo, formations.Contains(BaseFormation.Goalline)));
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_computer_defends_a_try_by_the_formation_that_it_sees(bool isKick)
    {
        match.Situation(userHasBall: true, 40.8f, isTry: true); // level, so nobody needs two points
        match.Play.savedOffPlay = isKick ? Plays.self.spc_fieldGoal : match.Run;

        Assert.Equal(isKick, match.Play.GetDefPlay() == Plays.self.dspc_fgBlock);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_fourth_down_a_person_is_offered_defenses_against_the_play_that_comes(bool isLate)
    {
        match.Situation(userHasBall: false, 16, down: 3);
        match.Snap(match.Run);
        if (isLate)
        {
            TimeManager.EndOfThirdQuarter();
            TimeManager.SetClockTimer(match.Director.gameLength - 50);
            MatchSide.User.TeamStats.score = 3;
        }
        match.Down(Game.OffensiveQB, 16);
        match.Until(static () => Game.IsPlaybookVisible);

        Assert.Equal((4, isLate), (match.Director.down, match.Play.savedOffPlay.playType <= PlayType.Pass));
        Assert.Equal(isLate, match.Director.playsSelection.formationSelectWindow.IsActive);
    }

    [Fact]
    public void The_first_play_of_overtime_is_called_for_the_time_that_is_left()
    {
        match.Situation(userHasBall: false, 32);
        TimeManager.EndOfThirdQuarter();
        match.Snap(match.Run);
        TimeManager.SetClockTimer(match.Director.gameLength);
        match.Down(Game.OffensiveQB, 33);
        match.Until(static () => GUIManager.instance.quarterWindow.mainWindow.IsActive);
        match.Until(static () => Game.IsPlaybookVisible);

        Assert.NotEqual(PlayType.FG, match.Play.savedOffPlay.playType);
    }

    [Fact]
    public void No_personnel_stands_beside_the_kickoff_that_begins_overtime()
    {
        match.Situation(userHasBall: false, 40);
        TimeManager.EndOfThirdQuarter();
        MatchSide.User.TeamStats.score = MatchManager.FieldGoalPoints;
        match.Snap(Plays.self.spc_fieldGoal);
        TimeManager.SetClockTimer(match.Director.gameLength);
        match.Director.AddScore(MatchManager.FieldGoalPoints);
        match.Director.EndPlay(PlayEndType.MadeFG);
        match.Until(static () => GUIManager.instance.quarterWindow.mainWindow.IsActive);
        match.Until(static () => Game.IsPlaybookVisible);

        Assert.Equal("KICKOFF", GUIManager.instance.downAndDistTxt.Text);
        Assert.False(GUIManager.instance.formationInd.IsActive);
    }

    [Theory]
    [InlineData(QuickMatchType.PlayerVsPlayer)]
    [InlineData(QuickMatchType.PlayerVsAI)]
    public void Both_sides_go_by_what_the_offense_has_called(QuickMatchType type)
    {
        PersistentData.quickMatchType = type;
        MatchSide.User.TeamStats.conseqPassPlays = MatchSide.Comp.TeamStats.conseqRunPlays = 20;
        foreach (var userHasBall in (bool[])[true, false])
        {
            match.Situation(userHasBall, 20);
            var runDefenses = Plays.self.GetPlayCategory_DefensiveMidRun(!userHasBall);
            var calls = Enumerable.Range(0, 200).Select(_ => (Offense: match.Play.GetOffPlay(), Defense: match.Play.GetDefPlay())).ToList();
            var runs = calls.Count(static call => call.Offense.playType == PlayType.Run);
            var againstRuns = calls.Count(call => runDefenses.Contains(call.Defense));

            // After passes six runs in ten plays, after runs two; the defense expects more of the same.
            Assert.Equal((userHasBall, !userHasBall), (runs > 80, againstRuns > 65));
        }
    }

    [Theory]
    [InlineData(PlayType.Pass, 7, 1, 0, true)]
    [InlineData(PlayType.Pass, 7, 12, 0, false)]
    [InlineData(PlayType.Pass, 7, 1, 3, false)]
    [InlineData(PlayType.Pass, 10, 1, 0, false)]
    [InlineData(PlayType.Run, 7, 1, 0, true)]
    public void Whoever_repeats_a_play_meets_the_defense_that_has_held_it(PlayType type, int difficulty, int yards, int otherPlays, bool again)
    {
        PersistentData.offDifficulty = difficulty;
        match.Situation(userHasBall: true, 20);
        var (offense, defenses) = type == PlayType.Run
            ? (match.Run, Plays.self.GetPlayCategory_DefensiveMidRun(false))
            : (match.Pass, Plays.self.GetPlayCategory_DefensiveLongPass(false));
        var defense = defenses[^1];
        match.Snap(offense, defense);
        match.Down(Game.Offense.Eleven[Slot.Count - 1], 20 + yards * FieldObjectsManager.ONE_YARD_LENGTH);
        match.AwaitRuling();
        Game.Offense.TeamStats.totalRunPlays = otherPlays;

        match.Play.savedOffPlay = Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
            .Last(play => play.playName == offense.playName); // from another formation
        Assert.Equal(again, Enumerable.Range(0, 20).All(_ => match.Play.GetDefPlay() == defense));
    }

    [Theory]
    [InlineData(7, 5, 0, true)]
    [InlineData(7, 4, 0, false)]
    [InlineData(7, 5, 10, false)]
    [InlineData(10, 5, 0, false)]
    public void Whoever_repeats_a_good_defense_meets_more_passes_and_sooner(int difficulty, int calls, int otherCalls, bool isKnown)
    {
        PersistentData.defDifficulty = difficulty;
        match.Situation(userHasBall: false, 20);
        for (var call = 0; call < calls + otherCalls; call++)
        {
            var (offense, yards) = call == 0 ? (match.Pass, -5) : (match.Run, 0);
            match.Play.CallLog.Add(Game.Offense, offense, call < calls ? match.Defense : Plays.self.dspc_puntBlock, yards);
        }
        match.Snap(match.Pass);
        // Nobody is near enough to hurry him, or open.
        foreach (var player in match.Players.Everyone.Where(static player => !player.IsQB))
            player.SetPosition(player.trans.Position + Vector3.UnitZ * 10);
        match.World.Run(1.7f);
        var runs = Enumerable.Range(0, 100).Count(_ => match.Play.GetOffPlay().playType == PlayType.Run);

        Assert.Equal((isKnown, isKnown), (!match.Director.qbWaitToThrow, runs < 50));
    }

    /// <summary>The seconds since the whistle don't count when the ruling stops the clock.</summary>
    [Theory]
    [InlineData(true, 4, 50, -3, 1, 20, 21, 2, 50)]
    [InlineData(true, 4, 50, 7, 1, 20, 21, 3, 48)]
    [InlineData(true, 4, 50, -3, 4, 20, 21, 3, 50)] // the ball is his anyway
    [InlineData(true, 2, 50, 0, 3, 20, 21, 2, 50)] // before a punt
    [InlineData(true, 2, 50, 0, 2, 20, 21, 3, 48)]
    [InlineData(true, 2, 3, 0, 2, 1, -1, 3, 3)]
    [InlineData(false, 2, 14, 0, 1, 29, 33, 2, 14)] // only now in range of a field goal
    [InlineData(false, 2, 14, 3, 1, 29, 33, 2, 14)]
    [InlineData(false, 4, 14, 3, 1, 29, 33, 3, 12)]
    [InlineData(false, 4, 14, -3, 1, 10, 12, 0, 14, 1)]
    [InlineData(false, 4, 30, -3, 1, 10, 12, 1, 28, 1)]
    public void The_computer_stops_the_clock_only_where_that_helps_it(bool userHasBall, int quarter, int seconds, int lead, int down, float from,
        float tackledAt, int timeoutsLeft, int secondsLeft, int timeouts = 3)
    {
        match.Situation(userHasBall, from, down);
        match.Snap(match.Run);
        TimeManager.quarter = quarter;
        TimeManager.SetClockTimer(match.Director.gameLength - seconds);
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (10, 10 + lead);
        TimeoutManager.instance.compTimeouts = timeouts;
        match.Down(Game.OffensiveQB, tackledAt);
        match.World.Run(1.5f);
        var secondsDuringRuling = match.Director.SecondsLeft;
        match.AwaitRuling();

        Assert.True(secondsDuringRuling >= secondsLeft, "The clock goes back.");
        Assert.Equal((timeoutsLeft, secondsLeft), (TimeoutManager.instance.compTimeouts, match.Director.SecondsLeft));
    }

    [Theory]
    [InlineData(-3, 1, false, 50)] // the computer takes a timeout
    [InlineData(7, 4, false, 50)]
    [InlineData(7, 1, true, 50)]
    [InlineData(7, 1, false, 50, 47.5f)] // he may yet fall across the goal line
    [InlineData(7, 1, false, 48, 47.5f, true)]
    [InlineData(7, 1, false, 48)]
    public void The_clock_stands_from_the_whistle_on_when_the_ruling_stops_it(
        int lead, int down, bool isFlagged, int secondsLeft, float tackledAt = 21, bool liesOnGround = false)
    {
        match.Situation(userHasBall: true, 20, down);
        match.Snap(match.Run);
        TimeManager.quarter = 4;
        TimeManager.SetClockTimer(match.Director.gameLength - 50);
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (10, 10 + lead);
        if (isFlagged)
            match.Penalties.SetPenaltyOnPlay(Foul.Holding.By(MatchSide.User, MatchSide.User.RecordOf(3)));
        match.Down(Game.OffensiveQB, tackledAt);
        if (liesOnGround)
            match.Director.ballScript.trans.Position = new(0, .05f, tackledAt);
        match.World.Run(1.5f);

        Assert.Equal((true, secondsLeft), (match.Director.IsRulingOnPlay, match.Director.SecondsLeft));
    }

    [Theory]
    [InlineData(7, 15, 19)]
    [InlineData(7, 15, 19, 1)] // however slow the clock is set
    [InlineData(-7, 43, 50)]
    public void The_computer_lets_the_clock_run_late_in_a_game_only_while_it_leads(
        int lead, int fewestSeconds, int mostSeconds, int clockSpeed = 8)
    {
        SavedGameManager.self.gameSettings.ClockSpeed = clockSpeed;
        match.Situation(userHasBall: false, 20);
        TimeManager.quarter = 4;
        TimeManager.SetClockTimer(match.Director.gameLength - 50);
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (10, 10 + lead);
        match.LineUp(match.Run);
        match.Director.SetRunGameClock(true);
        match.Director.playclockTimeManager.runPlayClock = true;
        match.Players.AISnapBall();
        match.Until(static () => Game.IsPlayActive);

        Assert.InRange(match.Director.SecondsLeft, fewestSeconds, mostSeconds);
    }

    [Fact]
    public void The_computer_snaps_no_play_that_it_can_win_without()
    {
        match.Situation(userHasBall: false, 20);
        TimeManager.quarter = 4;
        MatchSide.Comp.TeamStats.score = 3;
        match.LineUp(match.Run);
        TimeManager.SetClockTimer(match.Director.gameLength - 35);
        match.Director.SetRunGameClock(true);
        match.Director.playclockTimeManager.runPlayClock = true;
        match.Players.AISnapBall();
        match.Until(static () => Game.GameIsOver || Game.IsPlayActive);

        Assert.True(Game.GameIsOver);
    }

    /// <summary>Too few of them leave out whoever stands nearest to the ball.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(5)]
    [InlineData(3)]
    public void Man_defenders_take_the_receivers_from_left_to_right(int defenders)
    {
        match.Situation(userHasBall: true, 20);
        var defense = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .First(play => play.routes.Count(static route => route.GetAssignmentType() == (int)DefenseType.ManCoverage) == defenders);
        match.LineUp(match.Pass, defense);

        var covered = Game.Defense.Eleven.Where((_, slot) => defense.GetAssignmentType(slot) == (int)DefenseType.ManCoverage)
            .OrderBy(static defender => defender.startingPos.X).Select(static defender => defender.coverageOn!).Distinct();
        var widest = Game.Offense.Eleven.Skip(6).OrderByDescending(static receiver => MathF.Abs(receiver.startingPos.X)).Take(defenders);
        Assert.Equal(widest.OrderBy(static receiver => receiver.startingPos.X), covered);
    }

    [Fact]
    public void Deep_zones_are_taken_from_left_to_right_against_every_formation()
    {
        match.Situation(userHasBall: true, 20);
        var formations = Plays.self.playbook_AllOffPlays.Select(static set => set.GetPlays()[0]).Cast<PlayDataOff>();
        var defenses = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .Where(static play => play.playName.Contains("COVER 2")).DistinctBy(static play => play.formation).ToList();
        foreach (var (formation, defense) in formations.SelectMany(formation => defenses.Select(defense => (formation, defense))))
        {
            match.Play.SetupPlay(formation, defense, flip: true, false, 0);
            var deep = Game.Defense.Eleven.FindAll(static defender => defender.HasDeepZone);
            Assert.Equal(deep.OrderBy(static defender => defender.homePos.X), deep.OrderBy(static defender => defender.startingPos.X));
        }
    }

    [Fact]
    public void The_computer_mixes_its_runs()
    {
        match.Situation(userHasBall: true, 20);
        match.Play.savedOffPlay = match.Run;
        var runs = Enumerable.Range(0, 1000).Select(_ => match.Play.GetOffPlay()).Where(static play => play.playType == PlayType.Run).ToList();
        foreach (var kinds in new string[][] { ["DIVE"], ["TOSS", "PITCH", "FLIP"] })
            Assert.InRange(runs.Count(run => kinds.Any(run.playName.Contains)), runs.Count * .2f, runs.Count * .42f);
    }

    [Fact]
    public void A_team_that_is_behind_mixes_its_passes_whatever_its_playbook()
    {
        match.Situation(userHasBall: false, 20);
        MatchSide.User.TeamStats.score = 20;
        foreach (var playbook in Plays.offensivePlaybookNames)
        {
            Plays.self.SetOffensivePlaybookP2(playbook);
            var passes = Enumerable.Range(0, 1000).Select(_ => match.Play.GetOffPlay().playName);
            var favorite = passes.CountBy(static name => name).MaxBy(static pass => pass.Value);
            Assert.True(favorite.Value < 350, $"{playbook}: {favorite}");
        }
    }

    [Fact]
    public void Defenders_line_up_near_the_receivers_and_never_on_a_teammates_spot()
    {
        const float Yard = FieldObjectsManager.ONE_YARD_LENGTH;
        match.Situation(userHasBall: true, 46);
        var formations = Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataOff>()
            .Where(static play => play.playType <= PlayType.Pass).DistinctBy(static play => (play.formation, play.playType)).ToList();
        var defenses = Plays.self.playbook_AllDefPlays.Except([Plays.self.specialDefPlays]).SelectMany(static set => set.GetPlays());
        foreach (var defense in defenses.Cast<PlayDataDef>())
            foreach (var formation in formations)
            {
                match.Play.SetupPlay(formation, defense, flip: false, false, 0);
                var defenders = Game.Defense.Eleven.ConvertAll(static defender => defender.trans.Position);
                var attackers = Game.Offense.Eleven.ConvertAll(static attacker => attacker.trans.Position.X);
                Assert.All(defenders, defender => Assert.Contains(attackers, x => MathF.Abs(x - defender.X) < 8 * Yard));
                Assert.All(defenders, defender => Assert.Single(defenders, other => Vector3.Distance(other, defender) < .9f * Yard));
                foreach (var defender in Game.Defense.Eleven.Where(static defender => defender.defType == DefenseType.ManCoverage))
                    if (defender.coverageOn!.trans.Position is var receiver && receiver.Z > 46 - 3 * Yard)
                        Assert.InRange(MathF.Abs(receiver.X - defender.trans.Position.X), 0, 2.5f * Yard);
            }
    }

    [Fact]
    public void An_onside_kick_finds_the_receivers_lined_up_for_it()
    {
        match.Situation(userHasBall: false, 16.8f);
        TimeManager.quarter = 4;
        TimeManager.SetClockTimer(match.Director.gameLength - 40);
        MatchSide.User.TeamStats.score = 3;
        match.LineUp(Plays.self.spc_kickoffMid, Plays.self.dspc_kickRetMid);

        Assert.Equal((Plays.self.spc_onsideKick, Plays.self.dspc_kickRetOnside), (match.Play.savedOffPlay, match.Play.savedDefPlay));
    }

    [Fact]
    public void A_kick_lands_where_meter_and_wind_send_it()
    {
        match.Situation(userHasBall: true, 16.8f);
        match.LineUp(Plays.self.spc_kickoffMid);
        Assert.Equal(50.13f, KickPlan.FromMeter(100, 100, 45, 0).Target.Z, .01f);

        match.Situation(userHasBall: true, 24, hash: 1);
        match.LineUp(Plays.self.spc_puntLeft);
        match.Director.windSpeed = new(8, 0, 0);
        match.Director.kickScript.SetWind();
        Assert.Equal(1, match.Director.kickScript.windDirectionArrow.Up.X, .01f);
        var punt = KickPlan.FromMeter(100, 100, 20, -1);
        Assert.Equal((30, 1 - 10 + 7), (punt.Angle, punt.Target.X));
        Assert.Equal(24 + 70 / 3.75f - 4.5f, punt.Target.Z, .01f);
    }
}
