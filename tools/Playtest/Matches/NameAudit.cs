namespace ZentrikFootball.Playtest;

/// <summary>
/// Checks that the voices call the men and the clubs of the match by their own names, numbers and cities, and count the yards right.
/// </summary>
sealed class NameAudit
{
    /// <param name="Line">Null for a player's name.</param>
    /// <param name="Truth">What may stand in each of the line's slots, as it was on the field when the line was chosen.</param>
    sealed record Word(AudioSegment Segment, ScriptLine? Line, Dictionary<SpeechSlot, Func<AudioSegment, bool>> Truth);

    readonly Dictionary<string, SpeechScript> scripts = [];
    readonly List<Word> sentence = [];
    readonly List<string> findings = [];
    long frame;

    /// <summary>As they stood at the last snap. A line may come when others have taken the field.</summary>
    Func<AudioSegment, bool> isAttacker = static _ => true, isDefender = static _ => true;

    public NameAudit()
    {
        AudioManager.self.commentary.SegmentQueued += Add;
        PlayManager.instance.PlayActiveEvent += isActive =>
        {
            if (isActive)
                (isAttacker, isDefender) = (Names([.. Game.Offense.Eleven]), Names([.. Game.Defense.Eleven]));
        };
    }

    public IEnumerable<string> Check()
    {
        EndSentence();
        return findings;
    }

    void Add(AudioSegment segment)
    {
        if (segment.Voice is not BoothVoice voice || segment.Set?.EndsWith("CONJUNCTIONS") == true)
            return;
        if (sentence.Count > 0 && (World.Current.Clock.Frame != frame || sentence[^1].Segment.Voice != voice))
            EndSentence();
        frame = World.Current.Clock.Frame;
        var line = FindLine(voice, segment);
        var hasSlots = line is { Before.Length: > 0 } or { After.Length: > 0 };
        sentence.Add(new(segment, line, hasSlots ? ReadField(segment.Set!.Split('/')[^1]) : []));
    }

    ScriptLine? FindLine(BoothVoice voice, AudioSegment segment)
    {
        if (segment.Set?.Split('/')[^1] is not { } set || set.StartsWith("team_"))
            return null;
        if (!scripts.TryGetValue(voice.rootFolder, out var script))
            scripts[voice.rootFolder] = script = new(voice.rootFolder);
        var line = script[set].Lines.First(line => line.Text == segment.Text);
        // Only a tackler is told of with this word, and no slot of the script says so.
        return set == "PREPOSITIONS" && line.Text.StartsWith("by") ? line with { After = [SpeechSlot.Defender] } : line;
    }

    Dictionary<SpeechSlot, Func<AudioSegment, bool>> ReadField(string set)
    {
        var players = PlayersManager.instance;
        var (offense, defense) = (Game.Offense, Game.Defense);
        var leader = offense.Lead > 0 ? offense : defense;
        var truth = new Dictionary<SpeechSlot, Func<AudioSegment, bool>>
        {
            [SpeechSlot.Quarterback] = Names(Game.OffensiveQB),
            [SpeechSlot.Carrier] = isAttacker,
            [SpeechSlot.Defender] = set == "PREPOSITIONS" ? Names(players.tackler!) : isDefender,
            [SpeechSlot.Player] = set switch
            {
                "STUD_PLAYER" => leader.Lead == 0 ? static _ => true : Names(leader.Roster),
                "DROPPED_PASS_GENERIC" => isAttacker,
                "COMPLETED_PASS_GENERIC" => Names(players.Carrier!),
                _ when set.StartsWith("QB_") => Names(Game.HandoffTarget),
                _ when set.StartsWith("INTERCEPTION") || set.StartsWith("TACKLE") => isDefender,
                _ => Names(players.Everyone),
            },
            [SpeechSlot.Offense] = Names(offense),
            [SpeechSlot.OffenseCity] = Names(offense),
            [SpeechSlot.Defense] = Names(defense),
            [SpeechSlot.DefenseCity] = Names(defense),
        };
        if (set.Contains("SCORE"))
            truth[SpeechSlot.Team] = truth[SpeechSlot.City] = Names(set.EndsWith("STILL_LOSING") ? leader.Opponent : leader);
        if (set.StartsWith("PLAY_ENDING_ADDITION_GENERIC"))
            truth[SpeechSlot.Number] = SaysYardsGained();
        return truth;
    }

    static Func<AudioSegment, bool> SaysYardsGained()
    {
        var match = MatchManager.instance;
        var yards = MathF.Abs(match.ballOn - match.beforePlay.YardLine) / FieldObjectsManager.ONE_YARD_LENGTH;
        return segment => MathF.Abs(int.Parse(segment.Text.TrimEnd('.')) - yards) <= .51f;
    }

    /// <summary>One of these men, by name or number. A mere position isn't checked.</summary>
    static Func<AudioSegment, bool> Names(params PlayerAI[] men) => Names(men.Select(static man => ((string?)man.lastName, man.number)));

    static Func<AudioSegment, bool> Names(TeamAttributes roster) => Names(roster.lastName.Zip(roster.number.Select(static number => (int)number)));

    static Func<AudioSegment, bool> Names(IEnumerable<(string? LastName, int Number)> men)
    {
        var words = men.SelectMany(static man => new[] { man.LastName, $"{man.Number}", $"Number {man.Number}" })
            .ToHashSet(StringComparer.OrdinalIgnoreCase);
        return segment => words.Contains(segment.Text.TrimEnd('.')) || segment.Set?.Contains("POSITIONS") == true;
    }

    static Func<AudioSegment, bool> Names(MatchSide side)
    {
        var (club, isHome, isOnOffense) = ($"team_{side.TeamIndex}", side.IsHome, side.IsOnOffense);
        return segment => segment.Set!.Split('/')[^1] is var set
            && (set == club || set.StartsWith(isHome ? "HOME" : "AWAY") || set.StartsWith(isOnOffense ? "OFFENSE" : "DEFENSE"));
    }

    void EndSentence()
    {
        for (var i = 0; i < sentence.Count; i++)
        {
            if (sentence[i].Line is not { } line)
                continue;
            var slots = line.Before.Index().Select(slot => (slot.Item, At: i - line.Before.Length + slot.Index))
                .Concat(line.After.Index().Select(slot => (slot.Item, At: i + 1 + slot.Index)));
            foreach (var (slot, at) in slots)
                if (sentence[i].Truth.TryGetValue(slot, out var isTrue) && !isTrue(sentence[at].Segment))
                    findings.Add($"\"{string.Join(' ', sentence.Select(static word => word.Segment.Text))}\" names the wrong {slot}.");
        }
        sentence.Clear();
    }
}
