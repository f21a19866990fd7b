namespace ZentrikFootball.Workbench;

/// <summary>A full stadium: thousands of single voices, and the applause of a sound font.</summary>
sealed class CrowdSounds(Rng random, SpeechModel model, Phonemizer phonemizer, SoundFont soundFont)
{
    const float LoopSeconds = 40;

    /// <summary>Shouting carries from 500 to 1,000 Hz.</summary>
    const string Stands = "highpass 350 equalizer 800 1q 4 lowpass 6000 reverb 70 60 100 100 30";

    static readonly string[] calls =
    [
        "Come on, let's go!", "Yeah!", "Defense! Defense!", "Get him!", "Here we go now!", "Oh, what was that?", "Go, go, go!", "Whoa!",
        "Did you see that last one?", "They have to run the ball more.", "All right!", "Hey!", "Hold that line!", "Over here, two please.",
    ];

    public Samples Ambience()
    {
        var crowd = Samples.Silence(LoopSeconds, channels: 2);
        var voices = Shout(calls.Select(call => phonemizer.Phonemize(call)), speed: 1);
        AddVoices(crowd, voices, count: 5000, () => random.Float(0, LoopSeconds));
        // A note lasts three seconds, in which it swells and dies away. Groups that begin theirs in turn sound even together. Each has a pitch
        // of its own, because the same sound twice a second would throb.
        string[] pitches = ["Bb3", "B3", "C4", "C#4", "D4", "Eb4"];
        var groups = pitches.Select(static (pitch, i) =>
            $"r:{2 + 4 * i} {string.Concat(Enumerable.Repeat($"{pitch}:24 ", 19))}r:{22 - 4 * i}");
        AddApplause(crowd, .5f, [.. groups], bars: 30, fromSecond: 8);

        // The echo of the end must be heard at the start: the second of two rounds has it.
        var twice = crowd.WithPeak(.4f);
        twice = twice with { Data = [.. twice.Data, .. twice.Data] };
        return twice.Apply(Stands).SliceFrames(crowd.Frames, 2 * crowd.Frames).WithLoudness(-33);
    }

    public Samples Cheer()
    {
        var crowd = ShoutTogether(2.5f, "jˈæ!", "jˈA!", "wˈO!");
        AddApplause(crowd, .4f, ["C4:40 r:8"], bars: 3, fromSecond: 0);
        return InTheStands(crowd);
    }

    public Samples Boo() => InTheStands(ShoutTogether(3, "bˈuuuuuu."));

    public Samples Disappointment() => InTheStands(ShoutTogether(1, "ˈO.", "ˈɔ."));

    static Samples InTheStands(Samples crowd) => crowd.WithPeak(.4f).Apply(Stands).Trimmed(.004f).WithLoudness(-21);

    /// <summary>Everybody shouts one of these words at about the same moment.</summary>
    Samples ShoutTogether(float spreadSeconds, params string[] phonemes)
    {
        var crowd = Samples.Silence(8, channels: 2);
        AddVoices(crowd, Shout(phonemes, speed: .5f), count: 700, () => random.Float(0, spreadSeconds) * random.Float(.1f, 1.5f));
        return crowd;
    }

    /// <summary>Each text by everybody.</summary>
    Samples[] Shout(IEnumerable<string> phonemes, float speed) =>
    [
        .. (from text in phonemes from person in model.Voices select (text, person)).AsParallel().AsOrdered().Select(shout =>
        {
            var sound = model.Speak(shout.text, new(shout.person), speed).Sound.Trimmed(.02f);
            return sound.Scaled(1 / sound.Level);
        }),
    ];

    /// <summary>A few stand near the microphone, and most far away.</summary>
    void AddVoices(Samples crowd, Samples[] voices, int count, Func<float> drawTime)
    {
        for (var i = 0; i < count; i++)
        {
            var nearness = .25f + MathF.Pow(random.Float(0, 1), 12);
            crowd.Add(random.Pick(voices), drawTime(), nearness, pan: random.Float(0, 1), speed: random.Float(.85f, 1.2f));
        }
    }

    /// <param name="gain">Above 1 it is louder than the voices.</param>
    /// <param name="groups">What each part of the crowd claps, as in a score; eight sixteenths last a second.</param>
    void AddApplause(Samples crowd, float gain, string[] groups, int bars, int fromSecond)
    {
        var hands = soundFont.Play(new(
        [
            "tempo 120",
            .. groups.Select(static (_, i) => $"instrument hands{i} 0 126 60 100 64"),
            "section applause",
            $"chords {string.Concat(Enumerable.Repeat("C ", bars))}",
            .. groups.Select(static (notes, i) => $"hands{i} {notes}"),
            "play applause",
        ]));
        var start = fromSecond * hands.Rate;
        hands = hands.SliceFrames(start, start + crowd.Frames);
        gain *= crowd.Level / hands.Level;
        for (var i = 0; i < hands.Data.Length; i++)
            crowd.Data[i] += gain * hands.Data[i];
    }
}
