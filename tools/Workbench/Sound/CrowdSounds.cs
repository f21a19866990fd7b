using static ZentrikFootball.Workbench.Synthesis;

namespace ZentrikFootball.Workbench;

/// <summary>A full stadium: thousands of single voices over a roar of noise, with clapping and the echo of the stands.</summary>
sealed class CrowdSounds(Rng random)
{
    const float LoopSeconds = 40;
    const string Stands = "highpass 220 lowpass 5000 reverb 80 60 100 100 40";

    static readonly string[] calls =
    [
        "Come on, let's go!", "Yeah!", "Defense! Defense!", "Get him!", "Here we go now!", "Oh, what was that?", "Go, go, go!", "Whoa!",
        "Did you see that last one?", "They have to run the ball more.", "All right!", "Hey!", "Hold that line!", "Over here, two please.",
    ];

    public Samples Ambience()
    {
        var crowd = Samples.Silence(LoopSeconds, channels: 2);
        AddVoices(crowd, Speak(calls), count: 5000, () => random.Float(0, LoopSeconds));
        AddRoar(crowd);
        AddClapping(crowd);

        // The echo of the end must be heard at the start: the second of two rounds has it.
        var twice = crowd.WithPeak(.4f);
        twice = twice with { Data = [.. twice.Data, .. twice.Data] };
        var loop = twice.Apply(Stands).SliceFrames(crowd.Frames, 2 * crowd.Frames);
        for (var i = 0; i < loop.Data.Length; i++)
            loop.Data[i] *= Swell(i / (float)loop.Data.Length);
        return loop.WithLoudness(-33);
    }

    /// <summary>Everybody shouts one of these words at about the same moment.</summary>
    public Samples Reaction(params string[] words)
    {
        var crowd = Samples.Silence(5, channels: 2);
        AddVoices(crowd, Speak(words, stretch: 2.2f), count: 700, () => random.Float(0, 1.5f) * random.Float(.1f, 1.5f));
        return crowd.WithPeak(.4f).Apply(Stands).Trimmed(.004f).WithLoudness(-21);
    }

    /// <summary>Whole numbers of waves in the loop, so that it ends as it begins.</summary>
    static float Swell(float phase) =>
        1 + .16f * MathF.Sin(MathF.Tau * 2 * phase) + .1f * MathF.Sin(MathF.Tau * 5 * phase + 1) + .05f * MathF.Sin(MathF.Tau * 11 * phase);

    static Samples[] Speak(string[] texts, float stretch = 1.25f)
    {
        Speaker[] people =
            [new("awb", stretch, 150, ""), new("awb", stretch, 200, ""), new("rms", stretch, 0, ""), new("slt", stretch, 260, "")];
        return [.. from person in people from text in texts select person.Synthesize(text).Sound.Trimmed(.02f).WithPeak(1)];
    }

    void AddVoices(Samples crowd, Samples[] voices, int count, Func<float> drawTime)
    {
        for (var i = 0; i < count; i++)
        {
            var nearness = .25f + MathF.Pow(random.Float(0, 1), 12);
            crowd.Add(random.Pick(voices), drawTime(), nearness, pan: random.Float(0, 1), speed: random.Float(.85f, 1.25f));
        }
    }

    /// <summary>Far voices melt into noise at the resonances of an open mouth.</summary>
    void AddRoar(Samples crowd)
    {
        const float Overlap = 1;
        foreach (var (hertz, gain) in (ReadOnlySpan<(float, float)>)[(420, 1.8f), (760, 2.4f), (1250, 1.5f), (2600, .5f)])
        {
            foreach (var pan in (ReadOnlySpan<float>)[0, 1])
                crowd.Add(Noise(random, LoopSeconds + Overlap, hertz, sharpness: 2, EqualPowerEnds), 0, gain, pan);
        }

        static float EqualPowerEnds(float time) => MathF.Sqrt(Math.Clamp(MathF.Min(time, LoopSeconds + Overlap - time) / Overlap, 0, 1));
    }

    void AddClapping(Samples crowd)
    {
        const int People = 260;
        for (var person = 0; person < People; person++)
        {
            var clap = Burst(random, random.Float(900, 2200), .008f, sharpness: 2);
            var start = random.Float(0, LoopSeconds);
            var interval = random.Float(.22f, .36f);
            var gain = random.Float(.3f, 1.3f);
            var pan = random.Float(0, 1);
            for (var i = random.Int(4, 12); i > 0; i--)
                crowd.Add(clap, start + i * interval, gain, pan);
        }
    }
}
