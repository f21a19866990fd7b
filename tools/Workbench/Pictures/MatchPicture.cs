using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>Moments of one play of a computer match, one below the other; many of them like the frames of a film, and drawn fast.</summary>
sealed class MatchPicture : IPictureKind
{
    const int MaxStills = 6, FilmColumns = 4, FilmLength = 12;

    public string Name => "match";

    public string Usage => ":SEED[qSECONDS][p|tDIFFICULTY[w]]:PLAY[:VIEW[:SECOND...]]: a play as 'match --plays' counts them, "
        + "p for one of 'match --person', t for one of 'match --two', with a w behind the difficulty for '--patient', "
        + "SEEDo for one of 'match --draw', "
        + "at real seconds after its snap "
        + "(FROM..TO makes a film); views are coach and behind (the match camera), high, ball, or a slot such as o5 and d9; "
        + "ball@30 stands 30 degrees round from upfield";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        if (parts.Length < 2)
            throw new UsageException("Which match and which play? For example match:1:5, or match:1q900:5 for quarters of 15 minutes.");
        var view = parts.Text(2) ?? "behind";
        var moments = ParseMoments(parts.Length > 3 ? parts[3..] : ["0..5.5"]);
        var isFilm = moments.Length > MaxStills;
        var (width, height) = size ?? (isFilm ? (480, 300) : (960, 540));
        var columns = isFilm ? FilmColumns : 1;
        var rows = (moments.Length + columns - 1) / columns;
        var whole = new Picture(width * columns, height * rows);

        using var match = new HeadlessMatch(ParseMatch(parts[0]));
        var world = match.World;
        world.System<RenderSystem>().Quality = isFilm ? Quality.Low : Quality.Best;
        RunToSnap(match, (int)Number(parts[1]), view);
        var snap = world.Clock.RealTime;
        var screen = world.Display.Size;
        var camera = view is "coach" or "behind" ? null : ReplaceCamera();
        using var offscreen = new OffscreenRenderer(width, height);
        for (var i = 0; i < moments.Length; i++)
        {
            while (world.Clock.RealTime < snap + moments[i])
                match.Play();
            if (camera is not null)
                Aim(camera, view);
            match.Play();
            Blit(offscreen.Capture(world), whole, i % columns * width, (rows - 1 - i / columns) * height);
            world.Display.Size = screen;
        }
        return whole;
    }

    /// <summary>The part of a picture's name that says which play of which match.</summary>
    public static string NamePlay(MatchOptions options, int play)
    {
        if (options.IsDrawn)
            return $"match:{options.Seed}o:{play}";
        var quarter = options.QuarterSeconds == new MatchOptions().QuarterSeconds ? "" : $"q{options.QuarterSeconds}";
        var type = options.Type switch { QuickMatchType.AIVsAI => "", QuickMatchType.PlayerVsPlayer => "t", _ => "p" };
        var people = type == "" ? "" : $"{type}{options.Difficulty.Offense},{options.Difficulty.Defense}{(options.IsPatient ? "w" : "")}";
        return $"match:{options.Seed}{quarter}{people}:{play}";
    }

    static MatchOptions ParseMatch(string text)
    {
        if (text.EndsWith('o'))
            return new() { Seed = (ulong)Number(text.TrimEnd('o')), IsDrawn = true, WithScenery = true };
        var withPeople = text.Split('p', 't');
        var numbers = withPeople[0].Split('q');
        var options = new MatchOptions { Seed = (ulong)Number(numbers[0]), WithScenery = true };
        if (numbers.Length > 1)
            options = options with { QuarterSeconds = (int)Number(numbers[1]) };
        return withPeople.Length > 1
            ? options with
            {
                Type = text.Contains('t') ? QuickMatchType.PlayerVsPlayer : QuickMatchType.PlayerVsAI,
                Difficulty = MatchCommand.ParseDifficulty(withPeople[1].TrimEnd('w')),
                IsPatient = withPeople[1].EndsWith('w'),
            }
            : options;
    }

    static float[] ParseMoments(string[] parts) => parts is [var range] && range.Split("..") is [var from, var to]
        ? [.. Enumerable.Range(0, FilmLength).Select(i => float.Lerp(Number(from), Number(to), i / (FilmLength - 1f)))]
        : [.. parts.Select(Number)];

    static float Number(string text) => CommandLine.Parse<float>(text);

    static void RunToSnap(HeadlessMatch match, int play, string view)
    {
        RunUntil(() => match.Plays.Count >= play - 1);
        if (view == "behind" && Game.IsAIvsAI)
            MatchManager.instance.cameraScript.SetCameraType(CameraType.Normal);
        // Feet, heads and hands of drawn players need time to settle.
        match.World.System<RenderSystem>().IsRendered = true;
        RunUntil(() => Game.IsPlayActive);

        void RunUntil(Func<bool> isThere)
        {
            while (!isThere())
            {
                if (match.IsOver)
                    throw new UsageException($"This match has only {match.Plays.Count} plays.");
                match.Play();
            }
        }
    }

    /// <summary>A person in the match plays by what the match's own camera sees, so that one goes on behind the scenes.</summary>
    static Camera ReplaceCamera()
    {
        MatchManager.instance.mainCamera.TargetDisplay = 1;
        var camera = new SceneObject("film camera").Add<Camera>();
        camera.FieldOfView = 22;
        return camera;
    }

    static void Aim(Camera camera, string view)
    {
        var ball = BallScript.self.trans.Position;
        var words = view.Split('@');
        var (subject, distance, height) = words[0] switch
        {
            "high" => (ball with { Y = 0 }, 17, 17),
            "ball" => (ball with { Y = MathF.Max(ball.Y - .7f, 0) }, 8, 2.6f),
            ['o' or 'd', .. var slot] when int.TryParse(slot, out var index) && index is >= 0 and < Slot.Count =>
                ((view[0] == 'o' ? Game.Offense : Game.Defense).Eleven[index].trans.Position, 5, 1.5f),
            _ => throw new UsageException($"There is no view \"{view}\"."),
        };
        var around = Angles.ToRotation(0, words.Length > 1 ? Number(words[1]) : 110, 0);
        camera.Transform.Position = subject + Vector3.Transform(new(0, height, distance), around);
        camera.Transform.LookAt(subject + Vector3.UnitY * .45f);
    }

    static void Blit(Picture frame, Picture whole, int left, int top)
    {
        for (var row = 0; row < frame.Height; row++)
            Array.Copy(frame.Pixels, row * frame.Width, whole.Pixels, (top + row) * whole.Width + left, frame.Width);
    }
}
