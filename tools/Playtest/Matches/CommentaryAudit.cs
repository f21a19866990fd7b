namespace ZentrikFootball.Playtest;

/// <summary>Checks what the voices say of a play, before the snap and after it, against the log of the match.</summary>
public sealed class CommentaryAudit
{
    /// <param name="Sets">How the names of the sets begin.</param>
    sealed record Claim(string Sets, Func<Remark, bool> IsTrue);

    /// <param name="Play">Null after the last one.</param>
    /// <param name="WasTouched">Somebody had his hands on the pass and didn't hold it.</param>
    /// <param name="NamesDefender">The defender of whom the voices speak plays on defense.</param>
    /// <param name="Quarter">In which it was made, with so many seconds left. The next play may come only after the break.</param>
    /// <param name="Lateral">How far to the right the runner, or the place where the ball will come down, is.</param>
    sealed record Remark(
        string Set, string Text, PlayRecord? Play, bool WasTouched, bool NamesDefender, int Quarter, int SecondsLeft, float Lateral)
    {
        public bool IsOnNamedSide => Set.Contains("LEFT") ? Lateral <= 0 : !Set.Contains("RIGHT") || Lateral >= 0;

        /// <summary>Overtime replays the end of the fourth quarter, so only the clock tells them apart.</summary>
        public bool IsFromPeriodOfPlay => Play?.Quarter == Quarter && Play.Clock <= SecondsLeft;

        public bool IsTouchdown => Play!.End == PlayEndType.Touchdown;
        public bool IsFirstDown => IsTouchdown || Play!.GainedTo > LineToGain - Exact;
        public bool IsShortOfLine => !IsTouchdown && Play!.GainedTo < LineToGain + Exact;
        float LineToGain => Play!.Spot + Play.ToGo;
    }

    /// <summary>Yards, for the rounding in the log and on the field.</summary>
    const float Exact = .04f;

    /// <summary>The first that fits a set decides.</summary>
    static readonly Claim[] claims =
    [
        new("COMPLETED_PASS", static said => said.Play!.Caught),
        new("INTERCEPTION", static said => said.Play!.Intercepted),
        new("FUMBLE", static said => said.Play!.Fumble || said.Play.Penalty is not null),
        new("INCOMPLETE_PASS_GENERIC", static said => !said.Play!.Caught && !said.WasTouched),
        new("INCOMPLETE_PASS", static said => !said.Play!.Caught && said.WasTouched),
        new("CONTESTED_PASS", static said => !said.Play!.Caught && said.WasTouched),
        new("DEFLECTED_PASS", static said => !said.Play!.Caught && said.WasTouched),
        new("TACKLE_SAFETY", static said => said.Play!.End == PlayEndType.Safety),
        new("TACKLE_SACK", static said => said.Play!.Sack || said.Play.Penalty is not null),
        new("SACK", static said => said.Play!.Sack),
        new("LOSS_ON_PLAY", static said => said.Play!.Yards <= 0),
        new("LONG_GAIN", static said => said.Play!.Yards >= 13),
        new("TURNOVER_INTERCEPTION", static said => said.Play!.Intercepted && said.NamesDefender),
        new("TURNOVER_FUMBLE", static said => said.Play is { Fumble: true, Turnover: true } && said.NamesDefender),
        new("TOUCHDOWN", static said => said.IsTouchdown || said.Play!.Penalty is not null),
        new("PASS_CAUGHT", static said => said.Play!.Caught),
        new("PLAY_ENDING_ADDITION_FIRST_DOWN", static said => said.IsFirstDown),
        new("PLAY_ENDING_ADDITION_SECOND_DOWN", static said => said.IsShortOfLine && said.Play!.Down == 1),
        new("PLAY_ENDING_ADDITION_THIRD_DOWN", static said => said.IsShortOfLine && said.Play!.Down == 2),
        new("PLAY_ENDING_ADDITION_FOURTH_DOWN", static said => said.IsShortOfLine && said.Play!.Down == 3),
        new("PLAY_ENDING_ADDITION_FAILED_FOURTH", static said => said.IsShortOfLine && said.Play is { Down: 4, Turnover: false }),
        new("PLAY_ENDING_ADDITION_GENERIC_GAIN", static said => said.Play!.Yards >= 0),
        new("PLAY_ENDING_ADDITION_SHORT_GAIN", static said => said.Play!.Yards >= 0),
        new("PLAY_ENDING_ADDITION_GENERIC_LOSS", static said => said.Play!.Yards <= 0),
        new("PLAY_ENDING_ADDITION_SHORT_LOSS", static said => said.Play!.Yards <= 0),
        new("QB_HANDOFF_STRONG", static said => !said.Play!.Call.Contains("WEAK")),
        new("QB_TOSS_STRONG", static said => !said.Play!.Call.Contains("WEAK")),
        new("FIRST_DOWN_GENERIC_", static said => said.IsFirstDown),
        new("WAS_THIRD_AND_SHORT_FIRST_DOWN", static said => said.IsFirstDown && said.Play!.Down == 3),
        new("WAS_THIRD_AND_LONG_FIRST_DOWN", static said => said.IsFirstDown && said.Play!.Down == 3),
        new("COMING_UP_SECOND", static said => said.IsShortOfLine && said.Play!.Down == 1),
        new("COMING_UP_THIRD", static said => said.IsShortOfLine && said.Play!.Down == 2),
        new("FOURTH_DOWN_CONVERSION_FAILED", static said => said.IsShortOfLine && said.Play!.Down == 4),
        new("FOURTH_DOWN_CONVERSION_SUCCESS", static said => said.IsFirstDown && said.Play!.Down == 4),
        new("QB_HANDOFF", static said => said.IsOnNamedSide),
        new("QB_TOSS", static said => said.IsOnNamedSide),
        new("THROW_LOCATION", static said => said.IsOnNamedSide),
    ];

    /// <summary>What is said of the play that comes next.</summary>
    static readonly Claim[] announcements =
    [
        new("FIRST_DOWN_", static said => said.Play!.Down == 1),
        new("SECOND_DOWN_", static said => said.Play!.Down == 2),
        new("THIRD_DOWN_", static said => said.Play!.Down == 3),
        new("FOURTH_DOWN_", static said => said.Play!.Down == 4),
        new("KICKOFF_SELECTION", static said => said.Play!.Type == PlayKind.Kickoff),
        new("PUNT_SELECTION", static said => said.Play!.Type == PlayKind.Punt),
        new("FIELD_GOAL_SELECTION", static said => said.Play!.Type == PlayKind.FieldGoal),
        new("EXTRA_POINT_SELECTION", static said => said.Play!.Type == PlayKind.ExtraPoint),
        new("TWO_POINT_CONVERSION_SELECTION", static said => said.Play!.Type == PlayKind.TwoPoint),
    ];

    /// <summary>How the names of the sets begin whose lines nobody may miss.</summary>
    static readonly string[] musts = ["INJURY", "CALLING_TIMEOUT", "PLAY_ENDING_ADDITION_FAILED_FOURTH"];

    /// <summary>Seconds in which a line is heard, if at all.</summary>
    const float LongestWait = 20;

    readonly HeadlessMatch match;
    readonly List<(AudioSegment Segment, int Play, double Time)> unheard = [];
    readonly NameAudit names = new();
    readonly List<(int Play, Remark Remark)> remarks = [];
    bool wasTouched;
    int playsRuled;

    public CommentaryAudit(HeadlessMatch match)
    {
        this.match = match;
        AudioManager.self.commentary.SegmentQueued += Add;
        AudioManager.self.commentary.SegmentStarted += segment => unheard.RemoveAll(waiting => waiting.Segment == segment);
        MatchManager.instance.PlayRuled += _ => playsRuled++;
        MatchManager.instance.BallStateEvent += state => wasTouched = state != BallState.BeforeSnap && (wasTouched || state == BallState.InAirDeflected);
    }

    /// <returns>One sentence for each false remark.</returns>
    public IEnumerable<string> Check()
    {
        foreach (var (index, said) in remarks)
        {
            var remark = said with { Play = match.Plays.ElementAtOrDefault(index) };
            var wasNeverPlayed = Find(claims, said.Set) is null && !remark.IsFromPeriodOfPlay;
            var claim = Find(claims, said.Set) ?? Find(announcements, said.Set)!;
            if (!wasNeverPlayed && (remark.Play is null || !claim.IsTrue(remark)))
                yield return $"Play {index + 1}: \"{said.Text}\" ({said.Set}) is not true of it.\n  {remark.Play}";
        }
        foreach (var finding in names.Check())
            yield return finding;
    }

    /// <returns>One sentence for each line that was dropped though it matters.</returns>
    public IEnumerable<string> FindUnheard() =>
        from line in unheard
        where line.Time < match.World.Clock.RealTime - LongestWait
        select $"Play {line.Play + 1}: \"{line.Segment.Text}\" ({line.Segment.Set}) was never heard.";

    static Claim? Find(Claim[] claims, string set) => claims.FirstOrDefault(claim => set.StartsWith(claim.Sets));

    void Add(AudioSegment segment)
    {
        var set = segment.Set?.Split('/')[^1];
        if (set is not null && segment.BeginsSentence && Array.Exists(musts, set.StartsWith))
            unheard.Add((segment, playsRuled, match.World.Clock.RealTime));
        if (set is null || (Find(claims, set) ?? Find(announcements, set)) is null)
            return;
        var namesDefender = AudioManager.self.commentary.defPlayerReference is { onOffense: false };
        // Nobody is to get a handoff before the first play after the kickoff.
        var lateral = set.StartsWith("THROW") ? PlayersManager.instance.passDestination.X
            : PlayManager.instance.handOffTarget is { } back ? back.trans.Position.X - MatchManager.instance.ballOnHash
            : 0;
        // A play joins the log when its points are counted, and the next one may have been called by then.
        var play = Find(claims, set) is null ? playsRuled : match.Plays.Count;
        var secondsLeft = MatchManager.instance.SecondsLeft;
        remarks.Add((play, new(set, segment.Text, null, wasTouched, namesDefender, TimeManager.quarter, secondsLeft, lateral)));
    }
}
