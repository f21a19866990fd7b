using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>Whether the match keeps what the set-up and the options promise.</summary>
public sealed class MatchSettingsTests
{
    [Theory]
    [InlineData(8, .65f, 1)]
    [InlineData(8, 1.1f, 1)]
    [InlineData(16, .65f, 2)]
    public void The_clock_runs_in_real_time_at_8_and_in_proportion(int clockSpeed, float gameSpeed, float secondsPerSecond)
    {
        using var match = new StagedMatch();
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        SavedGameManager.self.gameSettings.ClockSpeed = clockSpeed;
        SavedGameManager.self.gameSettings.GlobalTimeScale = match.World.Clock.TimeScale = gameSpeed;
        match.Director.SetRunGameClock(true);
        var start = TimeManager.ClockTimer();

        match.World.Run(10);

        Assert.Equal(10 * secondsPerSecond, TimeManager.ClockTimer() - start, tolerance: 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Players_tire_only_while_the_rule_is_on(bool isOn)
    {
        using var match = new StagedMatch();
        PersistentData.playerFatigueOn = isOn;
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        match.Until(static () => Game.IsPlayInactive);

        Assert.Equal(isOn, match.Players.Everyone.Any(static player => player.Side.Roster.fatigue[player.indexOnTeam] < FatigueManager.Fresh));
    }

    [Theory]
    [InlineData(Skies.Day, Skies.Clear)]
    [InlineData(Skies.Night, Skies.Rain)]
    [InlineData(Skies.Night, Skies.Snow)]
    public void The_sky_over_the_match_is_the_one_that_was_chosen(int timeOfDay, int weather)
    {
        using var match = new HeadlessMatch(new() { WithScenery = true }, _ =>
            (PersistentData.timeOfDay, PersistentData.weather) = (timeOfDay, weather));
        var sky = match.World.System<RenderSystem>().Atmosphere;

        Assert.Equal((timeOfDay == Skies.Night, weather == Skies.Rain, weather == Skies.Snow), (sky.Night > 0, sky.Wetness > 0, sky.Snow > 0));
    }

    [Fact]
    public void The_crowd_is_as_loud_as_the_effects_were_set()
    {
        using var match = new HeadlessMatch(new() { WithScenery = true }, static _ =>
            SavedGameManager.self.gameSettings.GameSFXVolume = .3f);

        Assert.Equal(.3f, StadiumManager.instance.audioSrc.Volume);
    }

    [Fact]
    public void A_stronger_wind_blows_harder()
    {
        using var match = new StagedMatch();
        var speeds = Enumerable.Range(0, 3).Select(wind =>
        {
            PersistentData.windType = wind;
            return Enumerable.Range(0, 50).Average(_ =>
            {
                match.Director.SetWindValue();
                return match.Director.windSpeed.Length();
            });
        }).ToList();

        Assert.Equal(0, speeds[0]);
        Assert.True(speeds[0] < speeds[1] && speeds[1] < speeds[2], string.Join(' ', speeds));
    }

    [Theory]
    [InlineData(12)]
    [InlineData(30)]
    public void The_accelerated_clock_leaves_the_seconds_that_were_set(int secondsLeft)
    {
        using var match = new StagedMatch();
        SavedGameManager.self.gameSettings.AcceleratedClockValue = secondsLeft;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        match.Director.SetRunGameClock(true);
        match.Director.playclockTimeManager.runPlayClock = true;

        match.World.Run(2);

        Assert.InRange(match.Director.playclockTimeManager.GetTime(), secondsLeft - 3, secondsLeft);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Running_the_clock_leaves_time_for_the_snap_with_and_without_a_delay_of_game(bool isOn)
    {
        using var match = new StagedMatch();
        match.Penalties.optDelayOfGame = SavedGameManager.self.gameSettings.DelayOfGame = isOn;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        match.Director.SetRunGameClock(true);
        match.Director.playclockTimeManager.runPlayClock = true;
        GUIManager.instance.ShowPrePlayOptions();
        match.World.Run(2); // the accelerated clock has done its part

        match.World.Devices.PostKey(Key.X, isDown: true);
        var start = TimeManager.ClockTimer();
        match.World.Run(1);
        Assert.Equal(start + 1, TimeManager.ClockTimer(), .1f); // the panel that shows the key is folded
        GUIManager.instance.prePlayWindow.ToggleWindowCollapse();
        match.World.Run(1);
        Assert.InRange(TimeManager.ClockTimer(), 38, 40);

        match.World.Run(1.5f);
        Assert.False(match.Penalties.isPenaltyOnPlay);
        match.World.Run(5);
        Assert.Equal(isOn, match.Penalties.isPenaltyOnPlay);
    }

    [Theory]
    [InlineData(.3f)]
    [InlineData(1.2f)]
    public void The_computer_answers_a_flag_as_fast_at_every_game_speed(float gameSpeed)
    {
        using var match = new StagedMatch();
        PersistentData.globalTimeScale = match.World.Clock.TimeScale = gameSpeed;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        match.Penalties.CallPenalty(PenaltyType.DelayOfGame, MatchSide.User, MatchSide.User.RecordOf(20));
        match.Penalties.StopPlayBeforeSnap();
        var window = GUIManager.instance.penaltyGUI;
        match.Until(() => window.penaltyInformation.IsActive);
        var start = match.World.Clock.RealTime;
        match.Until(() => !window.penaltyInformation.IsActive);

        Assert.Equal(5.4, match.World.Clock.RealTime - start, tolerance: .1);
    }

    /// <summary>A user who gives out assignments all the time holds up the snap only for a while.</summary>
    [Theory]
    [InlineData(8, .65f, 228, 236)]
    [InlineData(20, .3f, 201, 215)]
    public void The_computer_snaps_in_time_at_any_speed(int clockSpeed, float gameSpeed, int fewestSeconds, int mostSeconds)
    {
        using var match = new StagedMatch();
        var settings = SavedGameManager.self.gameSettings;
        settings.ClockSpeed = clockSpeed;
        settings.GlobalTimeScale = match.World.Clock.TimeScale = gameSpeed;
        settings.AcceleratedClock = false;
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Run);
        TimeManager.SetClockTimer(match.Director.gameLength - 240);
        match.Director.SetRunGameClock(true);
        match.Director.playclockTimeManager.runPlayClock = true;
        match.Players.AISnapBall();
        MatchUIManager.instance.defensiveHotRoutes.ShowAvailablePlayers_LB();
        match.Until(static () => Game.IsPlayActive);

        Assert.InRange(match.Director.SecondsLeft, fewestSeconds, mostSeconds);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_clock_stops_for_the_two_minute_warning_only_while_it_is_on(bool isOn)
    {
        using var match = new StagedMatch();
        SavedGameManager.self.gameSettings.TwoMinuteWarningEnabled = isOn;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        TimeManager.quarter = 2;
        TimeManager.SetClockTimer(match.Director.gameLength - 121);
        match.Director.SetRunGameClock(true);

        match.World.Run(3);

        Assert.Equal(isOn, !match.Director.IsGameClockRunning());
    }

    [Theory]
    [InlineData(QuickMatchType.PlayerVsAI, true)]
    [InlineData(QuickMatchType.PlayerVsPlayer, false)]
    public async Task The_difficulty_counts_only_against_the_computer(QuickMatchType type, bool counts)
    {
        var hashes = await Task.WhenAll(Task.Run(() => PlayAt(1)), Task.Run(() => PlayAt(10)));
        Assert.Equal(counts, hashes[0] != hashes[1]);

        string PlayAt(int difficulty)
        {
            // In these plays both teams come close to breaking a tackle.
            using var match = new HeadlessMatch(new() { Seed = 7, Type = type, Difficulty = difficulty, QuarterSeconds = 60 });
            while (match.Plays.Count < 25 && !match.IsOver)
                match.Play();
            return PlayLog.Hash(match.Plays);
        }
    }

    [Fact]
    public void Each_player_aims_with_his_own_sensitivity()
    {
        Gamepad[] pads = [new("first"), new("second")];
        using var match = new StagedMatch(QuickMatchType.PlayerVsPlayer, controllers: pads);
        match.Director.buttonPassing = match.Director.buttonPassingP2 = false;
        var settings = SavedGameManager.self.gameSettings;
        (settings.SensitivitySliderP1, settings.SensitivitySliderP2) = (.2f, .8f);
        float Aim(MatchSide side)
        {
            match.Situation(side.IsUser, 20);
            match.Snap(match.Pass);
            match.Until(() => match.Players.passCircleGO.IsActive && Game.QBHasBallInPocket);
            var start = match.Players.passCircleTrans.Position.X;
            new ControllerInput(match.World, pads[side.IsUser ? 0 : 1]).Aim(new(20, 0, match.Players.passCircleTrans.Position.Z));
            var moved = match.Players.passCircleTrans.Position.X - start;
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
            return moved;
        }

        Assert.True(Aim(MatchSide.User) * 2 < Aim(MatchSide.Comp));
    }
}
