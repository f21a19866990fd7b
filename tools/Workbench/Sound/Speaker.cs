namespace ZentrikFootball.Workbench;

/// <summary>Somebody who is heard in a match, with his microphone.</summary>
/// <param name="Excited">For lines with an exclamation mark.</param>
/// <param name="Speed">Above 1 he talks faster.</param>
/// <param name="Effects">For sox.</param>
/// <param name="Loudness">Mean level in decibels.</param>
/// <param name="Hisses">His "s" and "t" are too sharp.</param>
sealed record Speaker(Voice Calm, Voice Excited, float Speed, string Effects, float Loudness = -17, bool Hisses = false)
{
    /// <summary>A broadcast microphone: no rumble, more presence, little dynamics.</summary>
    const string Booth = "highpass 80 equalizer 3500 1q 2 compand .01,.15 6:-60,-60,-30,-24,-6,-10 -2";

    static readonly Voice
        announcer = new("am_michael", "am_liam"),
        analyst = new("bm_fable"),
        reporter = new("af_heart"),
        quarterback = new(["am_puck"], ["am_puck", "af_heart"]);

    /// <summary>By the folder of their clips.</summary>
    public static readonly Dictionary<string, Speaker> Cast = new()
    {
        ["announceraudio/"] = new(announcer, announcer with { Melody = ["am_liam", "af_heart"] }, 1.1f, Booth),
        ["analystaudio/"] = new(analyst, analyst, 1.1f, Booth, Hisses: true),
        ["reporteraudio/"] = new(reporter, reporter, 1.05f, "highpass 160 " + Booth),
        [QBAudio.rootFolder] = new(
            quarterback, quarterback, 1.1f, "highpass 260 overdrive 14 lowpass 3600 pad 0 .25 reverb 35 50 80", Loudness: -27),
    };

    public Voice VoiceFor(Sentence sentence) => sentence.Clip.Contains('!') ? Excited : Calm;

    public Samples Record(Sentence sentence, SpeechModel model)
    {
        var speech = Speak(sentence, model);
        // Some voices hum before and after they speak, and overdriven silence would begin with a thump.
        speech = speech.Trimmed(.005f, speech.Apply("highpass 200"));
        // Many a clip that leads on to more ends in the middle of a vowel.
        var fadeOut = sentence.After.Length > 0 ? .02f : Samples.ShortFade;
        return speech.WithPeak(.4f).Apply(Effects).Trimmed(.008f, fadeOutSeconds: fadeOut).WithLoudness(Loudness);
    }

    /// <summary>Speaks the whole sentence and cuts the clip out.</summary>
    Samples Speak(Sentence sentence, SpeechModel model)
    {
        var (before, clip, after) = sentence;
        var (sound, starts) = model.Speak(sentence.Phonemes, VoiceFor(sentence), Speed);
        if (Hisses)
            sound = DeEsser.Apply(sound, sentence.Phonemes, starts);

        // Half of the space between two words belongs to each of them. A shouted "t" or "k" has a hum before it.
        var start = before != Sentence.Dots ? sound.QuietestFrame(MiddleOf(before.Length - 1), .03f, .012f)
            : clip is ['t' or 'k', .., '!'] ? sound.QuietestFrame(starts[before.Length], 0, .05f)
            : 0;
        // A sentence is over where its last mark begins. After that some voices click.
        var end = after.Length > 0
            ? sound.QuietestFrame(MiddleOf(before.Length + clip.Length), .02f, .04f)
            : (int)(starts[^2] * sound.Rate);
        return sound.SliceFrames(start, end);

        float MiddleOf(int phoneme) => (starts[phoneme] + starts[phoneme + 1]) / 2;
    }
}
