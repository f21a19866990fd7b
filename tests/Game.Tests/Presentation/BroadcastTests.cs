using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class BroadcastTests
{
    [Fact]
    public void A_match_is_told_from_the_welcome_to_the_true_final_score()
    {
        using var match = new HeadlessMatch(new() { Seed = 5, Home = 13, Away = 19, QuarterSeconds = 120 });
        var commentary = AudioManager.self.commentary;
        var transcript = new Transcript(commentary);
        var audit = new CommentaryAudit(match);
        var unrecorded = new List<string>();
        commentary.SegmentStarted += segment =>
        {
            if (segment is { Voice: not null, AudioClip: null })
                unrecorded.Add(segment.Text);
        };

        match.PlayToEnd();
        while (commentary.IsPlaying())
            match.World.Step();

        var said = transcript.Sentences;
        int[] score = [match.Plays[^1].HomeScore, match.Plays[^1].AwayScore];
        Assert.Empty(match.Errors);
        Assert.Empty(unrecorded);
        Assert.Empty(audit.Check());
        Assert.Contains("Houston", said[0].Text);
        Assert.DoesNotContain(said, sentence => sentence.Text.Contains("Mexico")); // a club without words is "the visitors"
        Assert.All(said.Where(sentence => sentence.Voice == "reporter"), sentence => Assert.Equal(3, sentence.Quarter));
        Assert.EndsWith($"{score.Max()} {(score.Min() == 0 ? "nothing" : score.Min())}.", said[^2].Text);
    }

    [Fact]
    public void The_analyst_measures_a_play_from_its_own_line_of_scrimmage()
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        match.Down(Game.Offense.Eleven[10], 20 - 3 * Field.Yard);
        match.AwaitRuling();
        commentary.Random = new HighestDraws();
        var sets = new List<string>();
        commentary.SegmentQueued += segment => sets.Add(segment.Set ?? "");

        commentary.analyst.PlayCommentOnPlay_DownAndDist();

        Assert.EndsWith("COMING_UP_SECOND_AND_LONG", Assert.Single(sets, static set => set != ""));
    }

    [Theory]
    [InlineData(0, 0, "TAKES_LEAD")]
    [InlineData(5, 7, "TAKES_LEAD")]
    [InlineData(3, 0, "EXTENDS_LEAD")]
    [InlineData(0, 7, "STILL_LOSING")]
    [InlineData(4, 7, "TIED")]
    public void A_field_goal_is_told_by_what_it_changes(int ownScore, int opponentScore, string expected)
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        commentary.announcer.playedFirstScoreUpdate = true;
        match.Situation(userHasBall: true, 40);
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (ownScore, opponentScore);
        var sets = new List<string>();
        commentary.SegmentQueued += segment => sets.Add(segment.Set ?? "");

        match.Director.AddScore(MatchManager.FieldGoalPoints);

        Assert.EndsWith(expected, sets.First(static set => set.Contains("SCORE_")));
    }

    [Theory]
    [InlineData(48.1f, "MADE_TWO_POINT")]
    [InlineData(46, "FAILED_2_POINT")]
    public void A_try_is_told_as_it_was_ruled(float fallenTo, string expected)
    {
        using var match = new StagedMatch();
        var sets = new List<string>();
        AudioManager.self.commentary.ForceLoadAudioPaths();
        AudioManager.self.commentary.SegmentQueued += segment => sets.Add(segment.Set ?? "");
        match.Situation(userHasBall: true, 40.8f, isTry: true);
        match.Snap(match.Run);
        match.Down(Game.Offense.Eleven[10], 46);
        match.SpotDeadBall(fallenTo);
        match.AwaitRuling();

        Assert.Contains(expected, Assert.Single(sets, static set => set.Contains("FAILED_2_POINT") || set.Contains("MADE_TWO_POINT")));
    }

    [Theory]
    [InlineData(48.1f, false, false)]
    [InlineData(-1, false, false)]
    [InlineData(46, true, false)]
    [InlineData(46, false, true)]
    public void The_halftime_report_cuts_off_no_score(float fallenTo, bool isTry, bool isReported)
    {
        using var match = new StagedMatch();
        var sets = new List<string>();
        AudioManager.self.commentary.ForceLoadAudioPaths();
        AudioManager.self.commentary.SegmentQueued += segment => sets.Add(segment.Set ?? "");
        match.Situation(userHasBall: true, 40.8f, isTry: isTry);
        TimeManager.quarter = 3;
        match.Snap(match.Run);
        match.Down(Game.Offense.Eleven[10], 46);
        match.SpotDeadBall(fallenTo);
        match.AwaitRuling();

        Assert.Equal(isReported, sets.Exists(static set => set.Contains("HALFTIME")));
    }

    [Fact]
    public void A_recovered_onside_kick_is_told_whatever_else_is_being_said()
    {
        using var match = new StagedMatch();
        var sets = new List<string>();
        AudioManager.self.commentary.ForceLoadAudioPaths();
        AudioManager.self.commentary.SegmentQueued += segment => sets.Add(segment.Set ?? "");
        match.Situation(userHasBall: true, 16.8f);
        match.LineUp(Plays.self.spc_onsideKick);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BallIsThrown);
        match.Until(() =>
        {
            Game.Offense.Eleven[5].SetPosition(match.Director.ballScript.trans.Position with { Y = 0 });
            return Game.BallHolderIsNotNull;
        });

        Assert.Contains(sets, static set => set.EndsWith("KICKOFF_ONSIDE_REC"));
    }

    [Fact]
    public void A_safety_by_the_leader_extends_its_lead()
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        commentary.Random = new HighestDraws();
        commentary.announcer.playedFirstScoreUpdate = true;
        match.Situation(userHasBall: false, 1);
        MatchSide.User.TeamStats.score = 3;
        commentary.StopCurrentClip();
        var transcript = new Transcript(commentary);

        match.Director.AddScore(MatchManager.Safety);
        match.Until(() => transcript.Sentences.Count > 0);
        commentary.ClearQueue(); // not in the middle of a sentence
        match.Until(() => !commentary.IsPlaying());

        var expected = new SpeechScript(commentary.announcer.rootFolder)["SCORE_UPDATE_EXTENDS_LEAD"].Lines[^1].Text;
        Assert.Contains(expected, transcript.Sentences[0].Text);
        Assert.EndsWith("5 nothing.", transcript.Sentences[0].Text);
    }

    [Theory]
    [InlineData(true, "dropped", "")]
    [InlineData(true, "dropped, down", "boo")]
    [InlineData(true, "tipped, dropped, down", "")]
    [InlineData(false, "tipped, down", "cheer")]
    [InlineData(false, "dropped, down", "cheer")]
    [InlineData(true, "touchdown", "cheer")]
    [InlineData(true, "turnover, touchdown", "")]
    [InlineData(false, "turnover, touchdown", "cheer")]
    public void The_crowd_is_for_the_home_club(bool homeHasBall, string course, string expected)
    {
        using var match = new StagedMatch();
        var audio = AudioManager.self;
        match.Situation(userHasBall: MatchSide.User.IsHome == homeHasBall, 20);
        match.Snap(match.Pass);
        foreach (var step in course.Split(", "))
        {
            switch (step)
            {
                case "tipped": audio.crowd.WatchLoosePass(Game.Defense.Eleven[0]); break;
                case "dropped": audio.crowd.WatchLoosePass(Game.Offense.Eleven[10]); break;
                case "down": BallRules.RuleIncomplete(); break;
                case "turnover": match.Director.ReportTurnover(); break;
                case "touchdown": BallRules.AnnounceTouchdown(); break;
            }
        }

        var heard = audio.crowd.source.Clip;
        Assert.Equal(expected, heard is null ? "" : heard == audio.gameAudio.GetCrowdCheerSound() ? "cheer" : "boo");
    }

    [Theory]
    [InlineData("kneel-down", 1, "")]
    [InlineData("fumble", 1, "FIRST_PLAY_OF_DRIVE")]
    [InlineData("fumble", 4, "PLAY_ENDING_ADDITION_FAILED_FOURTH_4TH_DOWN FOURTH_DOWN_CONVERSION_FAILED")]
    [InlineData("run", 4, "PLAY_ENDING_ADDITION_FAILED_FOURTH_4TH_DOWN FOURTH_DOWN_CONVERSION_FAILED")]
    public void What_matters_most_of_a_play_is_told_first(string play, int down, string expected)
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        match.Situation(userHasBall: true, 20, down);
        match.Snap(match.Run);
        commentary.Random = new HighestDraws();
        if (play == "fumble")
            match.Director.ReportFumble(20);
        if (play == "kneel-down")
            match.Play.playTypeSpecific = PlayTypeSpecific.QB_Kneel;
        var sets = new List<string>();
        commentary.SegmentQueued += segment => sets.Add(segment.Set ?? "");
        match.Down(Game.Offense.Eleven[10], 20 + Field.Yard);
        match.AwaitRuling();

        string[] reports = ["RESPONSE_TO_PLAY", "FAILED_FOURTH", "FIRST_PLAY_OF_DRIVE"];
        var told = sets.Where(set => reports.Any(set.Contains)).Select(set => set.Split('/')[^1]);
        Assert.Equal(expected, string.Join(' ', told));
    }

    [Theory]
    [InlineData(true, "Let's see about that flag. The officials are talking over a flag.")]
    [InlineData(false, "Hold on, we have a penalty marker. There is a flag on the play.")]
    public void A_flag_is_news_only_once(bool wasCalledWhenItFell, string expected)
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        var foul = wasCalledWhenItFell ? Foul.Holding : Foul.Facemask;
        match.Penalties.SetPenaltyOnPlay(foul.By(MatchSide.User, MatchSide.User.RecordOf(3)));
        var said = new SortedSet<string>();
        commentary.SegmentQueued += segment => said.Add(segment.Text);
        for (var tries = 0; tries < 20; tries++)
            commentary.announcer.PlayFlagAfterPlay();

        Assert.Equal(expected, string.Join(' ', said));
    }

    [Fact]
    public void News_take_the_place_of_a_waiting_remark_but_not_of_a_score()
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        commentary.StopCurrentClip();
        var transcript = new Transcript(commentary);
        commentary.analyst.PlayPregameGeneric();
        commentary.announcer.PlayFinalScore_Generic();
        commentary.analyst.PlayPregameRain();
        commentary.ClearQueueAfterThis();
        match.World.Run(.5f);

        commentary.announcer.PlayInjuredPlayer();
        match.Until(() => transcript.Sentences.Count > 2);

        Assert.Equal(["analyst", "announcer", "announcer"], transcript.Sentences.Select(static said => said.Voice));
        Assert.EndsWith("nothing nothing.", transcript.Sentences[1].Text);
        var injuries = new SpeechScript(commentary.announcer.rootFolder)["INJURY"].Lines;
        Assert.Contains(injuries, line => line.Text == transcript.Sentences[2].Text);
    }

    [Fact]
    public void A_player_is_number_zero_and_a_score_nothing()
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (107, 0);
        var said = new List<string>();
        commentary.SegmentQueued += segment => said.Add(segment.Text);

        foreach (var voice in (BoothVoice[])[commentary.announcer, commentary.analyst])
        {
            voice.PlayPlayer_Number(0, AudioAddition.Prefix);
            voice.PlayPlayer_Number(0, AudioAddition.Postfix);
        }
        commentary.announcer.PlayScore();

        Assert.Equal("Number zero zero. Number zero zero. one hundred 7.  nothing.", string.Join(' ', said));
    }

    [Theory]
    [InlineData("as recorded", "CITY NAME")]
    [InlineData("another city", "HOME_PREFIX NAME")]
    [InlineData("against itself", "HOME_PREFIX HOME_PREFIX")]
    public void A_club_is_only_called_by_a_name_that_is_its_own(string situation, string expected)
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        if (situation == "another city")
            PersistentData.homeTeamCity = "Springfield";
        if (situation == "against itself")
            (PersistentData.awayTeamCity, PersistentData.awayTeamName) = (PersistentData.homeTeamCity, PersistentData.homeTeamName);
        commentary.ForceLoadAudioPaths();
        var (city, name) = (MatchSide.Home.City, $"The {MatchSide.Home.Name}");
        var said = new List<string>();
        commentary.SegmentQueued += segment =>
            said.Add(segment.Text == city ? "CITY" : segment.Text == name ? "NAME" : segment.Set!.Split('/')[^1]);

        commentary.announcer.PlayTeamCity(MatchSide.Home.IsUser, AudioAddition.Prefix);
        commentary.announcer.PlayTeamName(MatchSide.Home.IsUser, AudioAddition.Prefix);

        Assert.Equal(expected, string.Join(' ', said));
    }

    [Fact]
    public void A_timeout_is_told_of_the_side_that_takes_it()
    {
        using var match = new StagedMatch(QuickMatchType.PlayerVsPlayer);
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        match.Situation(userHasBall: true, 20);
        var said = "";
        commentary.SegmentQueued += segment => said += segment.Text;
        foreach (var side in (MatchSide[])[MatchSide.User, MatchSide.Comp])
        {
            match.LineUp(match.Run);
            said = "";
            TimeoutManager.CallTimeOut(side.IsUser ? Team.Player1 : Team.Player2);
            Assert.Contains(side.City, said);
        }
    }

    [Theory]
    [InlineData(3, "TACKLE_SACK")]
    [InlineData(4, "TACKLE_MULTIPLE_SACKS")]
    public void The_fifth_sack_is_told_as_one_of_many(int earlierSacks, string expected)
    {
        using var match = new StagedMatch();
        AudioManager.self.commentary.ForceLoadAudioPaths();
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        Game.Defense.TeamStats.sacks = earlierSacks;
        var sets = new List<string>();
        AudioManager.self.commentary.SegmentQueued += segment => sets.Add(segment.Set?.Split('/')[^1] ?? "");
        match.Down(match.Players.Carrier!, 16);

        Assert.Contains(expected, sets);
    }

    [Theory]
    [InlineData("tipped, down", "INCOMPLETE_PASS_DEFLECTED DEFLECTED_PASS")]
    [InlineData("tipped, dropped, down", "INCOMPLETE_PASS_DEFLECTED DEFLECTED_PASS")]
    [InlineData("dropped, down", "INCOMPLETE_PASS_DROPPED")]
    [InlineData("dropped, floating", "INCOMPLETE_PASS_DROPPED")]
    [InlineData("contested, tipped, down", "INCOMPLETE_PASS_CONTESTED CONTESTED_PASS")]
    [InlineData("tipped, caught", "")]
    [InlineData("down", "INCOMPLETE_PASS_GENERIC")]
    public void A_touched_pass_gets_its_own_lines(string course, string expected)
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Players.ReleaseBall();
        commentary.defPlayerReference = Game.Defense.Eleven[0];
        commentary.Random = new LowestDraws(); // the analyst has something to say
        var sets = new List<string>();
        commentary.SegmentQueued += segment => sets.Add(segment.Set?.Split('/')[^1] ?? "");

        foreach (var step in course.Split(", "))
        {
            switch (step)
            {
                case "tipped": commentary.announcer.PlayDeflectedPass(); break;
                case "dropped": commentary.announcer.PlayDroppedPass(); break;
                case "contested": commentary.announcer.PlayContestedPass(); break;
                case "down": commentary.announcer.PlayIncompletePass(); break;
                case "caught": match.Players.SetBallHolder(Slot.Quarterback, onUserTeam: true); break;
            }
        }
        match.World.Run(1);

        Assert.Equal(expected, string.Join(' ', sets.Where(static set => set.Contains("_PASS"))));
    }

    [Theory]
    [InlineData(1, "INCOMPLETE_PASS_CONTESTED", false)]
    [InlineData(3, "INCOMPLETE_PASS_DROPPED", true)]
    public void A_receiver_is_blamed_for_a_drop_only_without_a_defender_on_him(float yardsToDefender, string expected, bool isBlamed)
    {
        var spot = new Vector3(0, 0, 30);
        using var match = new StagedMatch();
        var audio = AudioManager.self;
        audio.commentary.ForceLoadAudioPaths();
        var sets = new List<string>();
        audio.commentary.SegmentQueued += segment => sets.Add(segment.Set?.Split('/')[^1] ?? "");
        match.Situation(userHasBall: MatchSide.User.IsHome, 20);
        match.Snap(match.Pass);
        foreach (var player in match.Players.Everyone.Where(static player => !player.IsQB))
            player.SetPosition(new(0, 0, 10));
        match.Players.ExecuteThrow();
        match.World.Run(.3f);
        Game.Offense.TeamStats.droppedPasses = 2; // one more makes it a habit
        audio.commentary.Random = new MiddleDraws(); // the analyst has something to say

        match.World.Random = new LowestDraws(); // he can't catch it
        Game.Offense.Eleven[10].SetPosition(spot);
        Game.Defense.Eleven[9].SetPosition(spot + Vector3.UnitZ * yardsToDefender * FieldObjectsManager.ONE_YARD_LENGTH);
        match.Director.ballScript.trans.Position = spot with { Y = .8f };
        match.Director.ballScript.Stop();
        match.Until(static () => !Game.IsPlayActive);

        Assert.Contains(expected, sets);
        Assert.Equal(isBlamed, audio.crowd.source.Clip == audio.gameAudio.GetCrowdBooSound());
        match.World.Run(3);
        Assert.Equal(isBlamed, sets.Contains("DROPPED_PASS_MULTIPLE"));
    }

    [Fact]
    public void The_quarterback_calls_his_cadence_once_before_each_snap()
    {
        const int Snaps = 6;
        using var match = new HeadlessMatch(new() { Seed = 2 });
        var cadence = new SpeechScript(QBAudio.rootFolder)["CADENCE"];
        var cadences = Enumerable.Range(1, cadence.count).Select(index => AudioManager.GetAudioClip(cadence, index)).ToList();
        var voice = MatchManager.instance.ballScript.qbAudioSource;
        var callsBeforeSnap = new List<int> { 0 };
        // A foul before the snap calls for another one.
        MatchManager.instance.PlayRuled += _ => callsBeforeSnap[^1] = 0;
        PlayManager.instance.PlayActiveEvent += isActive =>
        {
            if (isActive && Game.IsRunOrPass)
                callsBeforeSnap.Add(0);
        };

        for (var last = voice.Clip; callsBeforeSnap.Count <= Snaps; last = voice.Clip)
        {
            match.Step();
            if (voice.Clip != last && cadences.Contains(voice.Clip))
                callsBeforeSnap[^1]++;
        }

        Assert.Equal(Enumerable.Repeat(1, Snaps), callsBeforeSnap.Take(Snaps));
    }

    [Theory]
    [InlineData(.4f, .4f)]
    [InlineData(0, .7f)] // switching it off used to store this
    public void Commentary_that_was_switched_off_can_be_heard_again(float storedVolume, float heardVolume)
    {
        using var match = new StagedMatch();
        var options = GUIManager.instance.pauseWindow.optionsScript;
        var source = AudioManager.self.commentary.GetAudioSource();

        options.announcerToggle.Choose(false);
        Assert.Equal(0, source.Volume);
        SavedGameManager.self.gameSettings.AnnouncerVolume = storedVolume;
        options.Init();
        Assert.Equal(0, source.Volume);
        options.announcerToggle.Choose(true);

        Assert.Equal(heardVolume, source.Volume);
    }

    [Theory]
    [InlineData(1, "STRONG", false, true)]
    [InlineData(1, "STRONG", true, true)]
    [InlineData(1, "WEAK", false, false)]
    [InlineData(2, "", false, false)]
    public void A_toss_towards_the_only_tight_end_goes_to_the_strong_side(int tightEnds, string call, bool isMirrored, bool isToStrongSide)
    {
        using var match = new StagedMatch(QuickMatchType.PlayerVsPlayer);
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        commentary.Random = new HighestDraws();
        var play = Plays.self.GetPlayCategory_MidRun(true).First(play => play.playName.Contains(call)
            && new[] { play.GetFormation().IsTELeft(), play.GetFormation().IsTERight() }.Count(isThere => isThere) == tightEnds);
        match.Situation(userHasBall: true, 20);
        match.Play.SetupPlay(play, match.Defense, isMirrored, false, 0);
        match.Play.handOffTarget.SetPosition(Game.Offense.At(Position.TE)[0].trans.Position);
        var said = new List<string>();
        commentary.SegmentQueued += segment => said.Add(segment.Set ?? "");

        commentary.announcer.PlayHandoff(toss: true);

        Assert.Equal(isToStrongSide, said.Exists(static set => set.EndsWith("QB_TOSS_STRONG_SIDE")));
        Assert.NotEqual(isToStrongSide, said.Exists(static set => set.EndsWith("QB_TOSS_LEFT") || set.EndsWith("QB_TOSS_RIGHT")));
    }

    [Theory]
    // user's score, computer's score, user's sacks, user's turnovers, computer's rushing yards, roll
    [InlineData(21, 14, 0, 0, 70, 30, "WINNING_ONE_POSSESSION", "LOSING_ONE_POSSESSION")]
    [InlineData(0, 9, 5, 0, 70, 80, "LOSING_TWO_POSSESSIONS", "WINNING_TWO_POSSESSIONS")]
    [InlineData(0, 9, 5, 0, 70, 10, "GOOD_SACKS", "GAVE_UP_SACKS")]
    [InlineData(7, 7, 0, 2, 70, 40, "POOR_TURNOVERS", "GOOD_TURNOVERS")]
    [InlineData(7, 0, 0, 0, 30, 60, "GOOD_RUN_DEFENSE", "POOR_RUNNING")]
    [InlineData(7, 7, 4, 0, 40, 60, "GOOD_THIRD_DOWNS", "GOOD_THIRD_DOWNS")]
    [InlineData(7, 7, 0, 0, 30, 60, "GOOD_THIRD_DOWNS", "GOOD_THIRD_DOWNS", 600)] // 45 in full quarters
    public void The_reporter_tells_the_first_story_that_holds(
        int userScore, int compScore, int sacks, int turnovers, int rushYards, int roll, string aboutUser, string aboutComp,
        int quarterSeconds = 900)
    {
        var (passYards, userRushYards) = (200 * quarterSeconds / 900, 100 * quarterSeconds / 900);
        var user = new TeamGameStats { score = userScore, sacks = sacks, turnovers = turnovers, passYards = passYards, rushYards = userRushYards };
        var comp = new TeamGameStats { score = compScore, passYards = passYards, rushYards = rushYards };

        Assert.Equal(aboutUser, ReporterAudio.ChooseReport(user, comp, reportingForUserTeam: true, roll, quarterSeconds));
        Assert.Equal(aboutComp, ReporterAudio.ChooseReport(user, comp, reportingForUserTeam: false, roll, quarterSeconds));
    }

    [Fact]
    public void The_halftime_report_introduces_the_club_that_it_is_about()
    {
        using var match = new StagedMatch();
        var commentary = AudioManager.self.commentary;
        commentary.ForceLoadAudioPaths();
        commentary.Random = new HighestDraws();
        MatchSide.User.TeamStats.score = 20;
        var said = new List<AudioSegment>();
        commentary.SegmentQueued += said.Add;

        commentary.reporter.PlayHalftimeReport();

        Assert.Contains(said, static segment => segment.Set?.EndsWith("LOSING_TWO_POSSESSIONS") == true);
        Assert.Contains(said, static segment => segment.Text.Contains(MatchSide.Comp.City) || segment.Text.Contains(MatchSide.Comp.Name));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_quarterback_is_heard_only_while_sound_effects_are_on(bool isOn)
    {
        using var match = new StagedMatch();
        match.Director.soundOn = isOn;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        match.World.Run(1);

        Assert.Equal(isOn, match.Director.ballScript.qbAudioSource.Clip is not null);
    }

    [Fact]
    public void Music_that_is_switched_off_stays_silent()
    {
        using var world = new World();
        SavedGameManager.self.gameSettings.MusicOn = false;
        BackgroundMusicManager.Build();
        world.Step();
        Assert.False(BackgroundMusicManager.instance!.IsPlaying());
    }

    [Fact]
    public void Music_wraps_both_ways_and_moves_on_in_real_time()
    {
        using var world = new World();
        BackgroundMusicManager.Build();
        world.Step();
        var music = BackgroundMusicManager.instance!;
        var first = music.CurrentTrack;

        music.PlayPrev();
        var last = music.CurrentTrack!;
        world.Clock.TimeScale = .65f;
        world.Run(last.Length);
        Assert.NotSame(first, music.CurrentTrack);
        world.Run(.6f);
        Assert.Same(first, music.CurrentTrack);

        music.Stop();
        world.Run(first!.Length + 1);
        Assert.False(music.IsPlaying());

        TitleScreenScript.ApplyMusic(); // back from a match
        Assert.True(music.IsPlaying());
        Assert.NotSame(first, music.CurrentTrack);
    }

    [Fact]
    public void A_track_can_fade_over_its_last_half_minute()
    {
        using var world = new World();
        BackgroundMusicManager.Build();
        world.Step();
        var music = BackgroundMusicManager.instance!;
        var source = music.Get<AudioSource>()!;
        var full = source.Volume;

        world.Run(music.CurrentTrack!.Length - 15);
        music.FadeTrackOut();
        Assert.Equal(full / 2, source.Volume, tolerance: .01f);
        music.PlayNext();
        Assert.Equal(full, source.Volume);
    }

    sealed class HighestDraws() : Rng(0)
    {
        public override int Int(int from, int to) => Math.Max(from, to - 1);
    }

    sealed class MiddleDraws() : Rng(0)
    {
        public override int Int(int from, int to) => (from + to) / 2;
    }

    sealed class LowestDraws() : Rng(0)
    {
        public override int Int(int from, int to) => from;
    }
}
