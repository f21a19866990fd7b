using System.Text;

namespace ZentrikFootball.Playtest;

/// <summary>The scene "Game" in a world of its own, stepped without a window, with a log of its plays.</summary>
public sealed class HeadlessMatch : IDisposable
{
    const int LongestPlay = 60 * Clock.FramesPerSecond, LongestBreak = 120 * Clock.FramesPerSecond;

    /// <summary>Enough for the stadium to load, so that the kickoff falls on the same frame with and without it.</summary>
    const int LoadingFrames = 30;

    readonly PlayRecorder recorder;
    readonly ScriptedPlayer[] people;
    long lastChange;
    bool wasLive;

    public HeadlessMatch(MatchOptions options, Action<World>? prepare = null)
    {
        if (options.IsDrawn)
            options = OptionDraw.Draw(options);
        Options = options;
        World = new(new() { Seed = options.Seed });
        World.Log.Written += line =>
        {
            if (line.Level == LogLevel.Error)
                Errors.Add(line.Text);
        };
        GameStart.Prepare(World);
        GameStart.DefineMatch(World, options.WithScenery);
        SetUp(options);
        prepare?.Invoke(World);
        people = options.Type switch
        {
            QuickMatchType.AIVsAI => [],
            QuickMatchType.PlayerVsPlayer => [Join(MatchSide.User), Join(MatchSide.Comp)],
            _ => [new KeyboardPlayer(World, options.IsPatient)],
        };
        World.Scenes.Load(SceneNames.Game);
        MatchManager.instance.gameLength = options.QuarterSeconds;
        recorder = new();
        for (var frame = 0; frame < LoadingFrames; frame++)
            World.Step();
        if (Errors.Count > 0)
            throw new StalledMatchException($"Seed {options.Seed}: the match doesn't start.\n{string.Join('\n', Errors)}");
        if (Game.IsAIvsAI)
            GUIManager.instance.matchupWindow.StartAIVsAIGame();
    }

    public MatchOptions Options { get; }
    public World World { get; }
    public List<string> Errors { get; } = [];

    /// <summary>What a player would object to, though the log is sound.</summary>
    public IEnumerable<string> Complaints => recorder.Complaints.Concat(people.SelectMany(static person => person.Complaints));

    public IReadOnlyList<PlayRecord> Plays => recorder.Plays;
    public bool IsOver => Game.GameIsOver;

    /// <exception cref="StalledMatchException">A play, or the break between two, doesn't end.</exception>
    public void Step()
    {
        World.Step();
        recorder.Update();
        var frame = World.Clock.Frame;
        if (wasLive != Game.IsPlayActive)
            lastChange = frame;
        wasLive = Game.IsPlayActive;
        if (frame - lastChange > (wasLive ? LongestPlay : LongestBreak))
            throw new StalledMatchException(DescribeField());
    }

    /// <summary>A step in which scripted players act for the people of the match.</summary>
    public void Play()
    {
        foreach (var person in people)
            person.Act();
        Step();
    }

    public void PlayToEnd()
    {
        while (!IsOver)
            Play();
    }

    public void Dispose() => World.Dispose();

    static void SetUp(MatchOptions options)
    {
        const int Clubs = TeamAssetManager.NUMBER_OF_BASE_TEAMS;
        var random = new Rng(~options.Seed);
        var home = options.Home ?? ((options.Away ?? 0) + random.Int(options.Away is null ? 0 : 1, Clubs)) % Clubs;
        var away = options.Away ?? (home + random.Int(1, Clubs)) % Clubs;
        var settings = SavedGameManager.self.gameSettings;
        var exhibition = SavedGameManager.self.exhibitionSettings;
        settings.TutorialEnabled = false;
        settings.ButtonPassingP1 = !options.AimsPasses;
        foreach (var (name, value) in options.Settings)
            Change(name, value);
        PersistentData.userIsHome = options.Type is QuickMatchType.PlayerVsAI or QuickMatchType.CoachMode
            ? options.PersonIsHome
            : random.Chance(50);
        PersistentData.userTeamIndex = PersistentData.userIsHome ? home : away;
        PersistentData.compTeamIndex = PersistentData.userIsHome ? away : home;
        PersistentData.quickMatchType = options.Type;
        (PersistentData.offDifficulty, PersistentData.defDifficulty) = options.Difficulty;
        (PersistentData.weather, PersistentData.windType) = (exhibition.WeatherTypeIndex, exhibition.WindIndex);
        PersistentData.injuriesOn = settings.UseInjuries;
        PersistentData.playerFatigueOn = settings.UseFatigue;

        void Change(string name, object value)
        {
            SavedGameData record = typeof(SGD_GameSettings).GetProperty(name) is null ? exhibition : settings;
            record.GetType().GetProperty(name)!.SetValue(record, value);
        }
    }

    /// <summary>The first to join is player one.</summary>
    ControllerPlayer Join(MatchSide side)
    {
        var controller = new Gamepad($"{side}");
        World.Join(controller);
        return new(World, side, controller, Options.IsPatient);
    }

    string DescribeField()
    {
        var match = MatchManager.instance;
        var play = PlayManager.instance;
        var text = new StringBuilder();
        text.AppendLine($"Seed {Options.Seed}: {(wasLive ? "" : "the break before ")}play {Plays.Count + 1} doesn't end.");
        text.AppendLine($"{play.savedOffPlay?.playName} against {play.savedDefPlay?.playName} from {match.ballOn:0.0}, "
            + $"quarter {TimeManager.quarter}, {match.SecondsLeft} s; ball {match.ballState} at {match.ballScript.trans.Position:0.0}, "
            + $"turnover {match.turnover}, snap allowed {match.allowSnap}, ruling {match.IsRulingOnPlay}");
        text.AppendLine($"On the screen: {string.Join(" | ", new ScreenReader(World).ReadTexts().Select(static shown => shown.Text))}");
        foreach (var player in Game.Offense.Eleven.Concat(Game.Defense.Eleven).Where(static player => player.mainGO.IsActive))
            text.AppendLine($"{(player.onOffense ? "offense" : "defense")} {player.indexInFormation,2} {player.playerPosition,-2} "
                + $"at {player.trans.Position:0.0} for {player.target:0.0}: {player.anim.State().Name}"
                + $"{(player.isEngagedInBlock ? ", in a block" : "")}{(Game.IsBallHolder(player.mainGO) ? ", has the ball" : "")}");
        return text.AppendJoin('\n', Errors).ToString();
    }
}
