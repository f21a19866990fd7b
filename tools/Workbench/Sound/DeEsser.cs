namespace ZentrikFootball.Workbench;

/// <summary>Turns down the sharp consonants of a voice that hisses.</summary>
static class DeEsser
{
    const string Sibilants = "szʃʧʤʒt";

    /// <summary>The loudest that one of them may be, as a fraction of the loudest vowel.</summary>
    const float MaxLevel = .5f;

    /// <summary>Seconds: a sibilant is heard this much longer, at both ends, than the speech model says.</summary>
    const float Overlap = .01f;

    /// <summary>Seconds within which the level changes, so that nothing clicks.</summary>
    const float Transition = .006f;

    /// <summary>Seconds over which a level is measured.</summary>
    const float LevelWindow = .01f;

    /// <param name="sound">A whole sentence, mono.</param>
    /// <param name="starts">The second at which each phoneme begins, and the one at which the last ends.</param>
    public static Samples Apply(Samples sound, string phonemes, float[] starts)
    {
        var loudestVowel = phonemes.Index().Where(phoneme => Phonemizer.Vowels.Contains(phoneme.Item))
            .Max(phoneme => Level(SpanOf(phoneme.Index, overlap: 0)));
        var gains = Enumerable.Repeat(1f, sound.Frames).ToArray();
        foreach (var (i, _) in phonemes.Index().Where(phoneme => Sibilants.Contains(phoneme.Item)))
        {
            var span = SpanOf(i, Overlap);
            var gain = MaxLevel * loudestVowel / Level(span);
            foreach (ref var sample in gains.AsSpan(span))
                sample = MathF.Min(sample, gain);
        }
        var smoothGains = Means(gains, (int)(Transition * sound.Rate));
        return sound with { Data = [.. sound.Data.Zip(smoothGains, (sample, gain) => sample * gain)] };

        Range SpanOf(int phoneme, float overlap)
        {
            var start = Math.Clamp((int)((starts[phoneme] - overlap) * sound.Rate), 0, sound.Frames);
            return start..Math.Clamp((int)((starts[phoneme + 1] + overlap) * sound.Rate), start, sound.Frames);
        }

        float Level(Range span)
        {
            var power = Array.ConvertAll(sound.Data[span], sample => sample * sample);
            return power.Length == 0 ? 0 : MathF.Sqrt(Means(power, (int)(LevelWindow * sound.Rate)).Max());
        }
    }

    /// <summary>The mean round each value. At either end the window is cut short.</summary>
    static float[] Means(float[] values, int window)
    {
        var sums = new double[values.Length + 1];
        for (var i = 0; i < values.Length; i++)
            sums[i + 1] = sums[i] + values[i];
        return [.. Enumerable.Range(0, values.Length).Select(i =>
        {
            var (start, end) = (Math.Max(0, i - window / 2), Math.Min(values.Length, i + window / 2));
            return (float)((sums[end] - sums[start]) / (end - start));
        })];
    }
}
