using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class MatchCommand : ICommand
{
    sealed record Request(MatchOptions First, int Games, bool ListsPlays, bool ShowsFigures, bool ShowsExtremes, bool ListsCommentary,
        string? SoundFile);

    sealed record Result(string Summary, MatchOptions Options, IReadOnlyList<PlayRecord> Plays, List<string> Faults, List<string> Commentary);

    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    static readonly JsonSerializerOptions brief = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };

    public string Name => "match";

    public string Usage => "--seed N [--games G] [--home T] [--away T] [--quarter SECONDS] [--plays] [--scenery] [--figures] [--extremes] "
        + "[--person OFFENSE[,DEFENSE] [--aimed]] [--two] [--patient] [--draw] [--set OPTION=VALUE]... [--commentary] [--sound FILE.wav]: "
        + "plays matches without a window, one JSON line each; game G has seed N + G - 1";

    public int Run(CommandLine arguments)
    {
        var request = Parse(arguments);
        var results = new List<Result>();
        var games = Partitioner.Create(Enumerable.Range(1, request.Games), EnumerablePartitionerOptions.NoBuffering);
        try
        {
            var played = games.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered)
                .Select(game => PlayMatch(game, request));
            foreach (var result in played)
            {
                results.Add(result);
                if (request.ListsPlays)
                    foreach (var play in result.Plays)
                        Console.WriteLine(PlayLog.ToLine(results.Count, play));
                result.Commentary.ForEach(Console.WriteLine);
                Console.WriteLine(result.Summary);
                result.Faults.ForEach(fault => Console.Error.WriteLine($"Game {results.Count}: {fault}"));
            }
        }
        catch (AggregateException fault) when (fault.InnerException is StalledMatchException stall)
        {
            Console.Error.WriteLine(stall.Message);
            return 1;
        }
        if (request.ShowsFigures)
            Console.Error.WriteLine(MatchFigures.Describe(results.ConvertAll(static result => result.Plays)));
        if (request.ShowsExtremes)
            Console.Error.WriteLine(MatchExtremes.Describe(results.Select(static result => (result.Options, result.Plays))));
        return results.Exists(static result => result.Faults.Count > 0) ? 1 : 0;
    }

    static Result PlayMatch(int game, Request request)
    {
        using var match = new HeadlessMatch(request.First with { Seed = request.First.Seed + (ulong)game - 1 }, world =>
        {
            if (request.SoundFile is { } file)
                world.System<AudioMixer>().RecordTo(file);
        });
        match.World.System<AnimationSystem>().Library.Prepare();
        var transcript = request.ListsCommentary ? new Transcript(AudioManager.self.commentary) : null;
        var audit = new CommentaryAudit(match);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        match.PlayToEnd();
        var milliseconds = watch.ElapsedMilliseconds;
        var bytes = GC.GetAllocatedBytesForCurrentThread() - allocated;
        if (transcript is not null || request.SoundFile is not null)
            LetBroadcastEnd(match.World);
        var summary = JsonSerializer.Serialize(new
        {
            game,
            home = PersistentData.GetHomeTeamIndex(),
            away = PersistentData.GetAwayTeamIndex(),
            playerOne = PersistentData.userIsHome ? "home" : "away",
            homeScore = match.Plays[^1].HomeScore,
            awayScore = match.Plays[^1].AwayScore,
            frames = match.World.Clock.Frame,
            milliseconds,
            bytes,
            options = DescribeOptions(match.Options),
            errors = match.Errors.Count,
            hash = PlayLog.Hash(match.Plays),
        }, brief);
        var commentary = transcript?.Sentences.ConvertAll(said =>
            JsonSerializer.Serialize(
                new { game, play = said.Play, quarter = said.Quarter, clock = said.Clock, voice = said.Voice, text = said.Text }, readable));
        List<string> faults = [.. match.Errors, .. Referee.Check(match.Plays), .. BoxScoreAudit.Check(match.Plays), .. audit.Check(),
            .. transcript is null ? [] : audit.FindUnheard(), .. match.Complaints];
        return new(summary, match.Options, match.Plays, faults, commentary ?? []);
    }

    static void LetBroadcastEnd(World world)
    {
        while (AudioManager.self.commentary.IsPlaying())
            world.Step();
    }

    static Request Parse(CommandLine arguments)
    {
        var soundFile = arguments.Text("--sound");
        var difficulty = arguments.Text("--person") is { } levels ? ParseDifficulty(levels) : (DifficultyRows?)null;
        var hasTwoPeople = arguments.Flag("--two");
        var defaults = new MatchOptions();
        var first = new MatchOptions
        {
            Seed = arguments.Seed(),
            Home = arguments.Team("--home"),
            Away = arguments.Team("--away"),
            QuarterSeconds = arguments.Number("--quarter", 60, 3599) ?? defaults.QuarterSeconds,
            WithScenery = arguments.Flag("--scenery") || soundFile is not null,
            Type = hasTwoPeople ? QuickMatchType.PlayerVsPlayer
                : difficulty is null ? QuickMatchType.AIVsAI : QuickMatchType.PlayerVsAI,
            Difficulty = difficulty ?? defaults.Difficulty,
            AimsPasses = arguments.Flag("--aimed"),
            IsPatient = arguments.Flag("--patient"),
            Settings = ParseSettings(arguments),
            IsDrawn = arguments.Flag("--draw"),
        };
        var request = new Request(
            first,
            Games: arguments.Count("--games") ?? 1,
            ListsPlays: arguments.Flag("--plays"),
            ShowsFigures: arguments.Flag("--figures"),
            ShowsExtremes: arguments.Flag("--extremes"),
            ListsCommentary: arguments.Flag("--commentary"),
            soundFile);
        arguments.End();
        if (first.IsDrawn && (first.Type, first.IsPatient, first.QuarterSeconds) != (defaults.Type, false, defaults.QuarterSeconds))
            throw new UsageException("--draw chooses the people and the quarters itself.");
        if (hasTwoPeople && request.First.AimsPasses)
            throw new UsageException("Two people pass by button.");
        if (request is { ShowsExtremes: true, First: { Home: not null } or { Away: not null } or { AimsPasses: true } or { Settings.Count: > 0 } })
            throw new UsageException("--extremes names films, and those have the clubs of their seed, the usual options and passes by button.");
        if (request is { SoundFile: not null, Games: > 1 })
            throw new UsageException("Only one match can be recorded to a file.");
        return request;
    }

    /// <summary>One level for both rows of the set-up screen, or one for each.</summary>
    public static DifficultyRows ParseDifficulty(string text)
    {
        var levels = Array.ConvertAll(text.Split(','), CommandLine.Parse<int>);
        return levels.Length <= 2 && levels.All(static level => level is >= -5 and <= 10)
            ? new(levels[0], levels[^1])
            : throw new UsageException("A difficulty is one number from -5 to 10, or two with a comma: offense, defense.");
    }

    static Dictionary<string, object> ParseSettings(CommandLine arguments)
    {
        var settings = new Dictionary<string, object>();
        while (arguments.Text("--set") is { } text)
        {
            var (name, value) = text.Split('=') is [var before, var after] ? (before, after) : (text, "");
            var type = (typeof(SGD_GameSettings).GetProperty(name) ?? typeof(SGD_ExhibitionSettings).GetProperty(name))?.PropertyType;
            try
            {
                settings[name] = Convert.ChangeType(value, type ?? throw new FormatException(), CultureInfo.InvariantCulture);
            }
            catch (FormatException)
            {
                throw new UsageException($"--set needs the name of an option and its value, such as ClockSpeed=12, and not \"{text}\".");
            }
        }
        return settings;
    }

    /// <returns>Null for a match with the usual options, whose line says all.</returns>
    static object? DescribeOptions(MatchOptions options) => options is { IsDrawn: false, Settings.Count: 0 } ? null : new
    {
        type = $"{options.Type}",
        offense = options.Difficulty.Offense,
        defense = options.Difficulty.Defense,
        quarter = options.QuarterSeconds,
        aimed = options.AimsPasses,
        patient = options.IsPatient,
        settings = options.Settings,
    };
}
