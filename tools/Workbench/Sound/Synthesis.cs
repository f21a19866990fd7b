namespace ZentrikFootball.Workbench;

/// <summary>The mono building blocks of the sound effects.</summary>
static class Synthesis
{
    /// <summary>A struck body: a sine that dies away while its pitch sinks to a fraction of itself.</summary>
    public static Samples Ring(float hertz, float decaySeconds, float sinksTo = 1)
    {
        var phase = 0.0;
        return Generate(decaySeconds * 7, time =>
        {
            var envelope = MathF.Exp(-time / decaySeconds);
            phase += Math.Tau * hertz * float.Lerp(sinksTo, 1, envelope) / AudioClip.Rate;
            return (float)Math.Sin(phase) * envelope;
        });
    }

    /// <summary>A burst of noise in a band of frequencies.</summary>
    public static Samples Burst(Rng random, float hertz, float decaySeconds, float sharpness = .8f) =>
        Noise(random, decaySeconds * 7, hertz, sharpness, time => MathF.Exp(-time / decaySeconds));

    /// <param name="sharpness">The filter's Q.</param>
    public static Samples Noise(Rng random, float seconds, float hertz, float sharpness, Func<float, float> envelope)
    {
        // A state-variable band-pass filter.
        var coefficient = 2 * MathF.Sin(MathF.PI * hertz / AudioClip.Rate);
        float low = 0, band = 0;
        return Generate(seconds, time =>
        {
            low += coefficient * band;
            band += coefficient * (random.Float(-1, 1) - low - band / sharpness);
            return band * envelope(time);
        }).WithPeak(1);
    }

    public static Samples Generate(float seconds, Func<float, float> sampleAt)
    {
        var sound = Samples.Silence(seconds);
        for (var i = 0; i < sound.Data.Length; i++)
            sound.Data[i] = sampleAt(i / (float)AudioClip.Rate);
        return sound;
    }
}
