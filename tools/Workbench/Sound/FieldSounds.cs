using static ZentrikFootball.Workbench.Synthesis;

namespace ZentrikFootball.Workbench;

/// <summary>Pads, ball, feet and whistle, as a microphone at the side of the field hears them.</summary>
sealed class FieldSounds(Rng random, SpeechModel model)
{
    readonly Samples grunt = model.Speak("hˈʌ!", new("am_onyx"), 1.6f).Sound.Trimmed(.05f).WithPeak(1);

    /// <param name="number">1 is the hardest hit and 2 the softest.</param>
    public Samples Tackle(int number)
    {
        var force = number switch { 1 => 1, 2 => .35f, _ => random.Float(.5f, .85f) };
        var sound = Samples.Silence(1.2f);
        AddPads(sound, 0, force);
        sound.Add(Ring(random.Float(85, 115), .05f, sinksTo: .5f), 0, force);
        sound.Add(grunt, .03f, .2f * force, speed: random.Float(.85f, 1.15f));
        var landing = random.Float(.25f, .38f);
        AddThud(sound, landing, .55f * force);
        AddPads(sound, landing + .02f, .25f * force);
        return Finish(sound, peak: .3f + .4f * force);
    }

    public Samples Block()
    {
        var sound = Samples.Silence(.8f);
        AddPads(sound, 0, 1);
        sound.Add(Ring(random.Float(110, 150), .03f, sinksTo: .6f), 0, .5f);
        sound.Add(Burst(random, 3500, .06f), .04f, .06f);
        sound.Add(grunt, .04f, random.Float(0, .16f), speed: random.Float(.8f, 1.2f));
        return Finish(sound, peak: .26f);
    }

    public Samples Catch() => Ball(random.Float(1300, 1900), boom: .45f, peak: .4f);

    public Samples Kick() => Ball(random.Float(600, 800), boom: 1.3f, peak: .65f);

    public Samples Bounce() => Ball(380, boom: .8f, peak: .3f);

    public Samples Steps()
    {
        const int Count = 8;
        const float Stride = .27f;
        var sound = Samples.Silence(Count * Stride + .6f);
        for (var i = 0; i < Count; i++)
        {
            var time = i * Stride + random.Float(0, .02f);
            AddThud(sound, time, random.Float(.7f, 1));
            AddPads(sound, time + .03f, .06f);
        }
        return Finish(sound, peak: .18f);
    }

    public Samples Whistle()
    {
        const float Length = .7f, Hertz = 2900, PeaHertz = 38;
        var tone = Generate(Length, time =>
        {
            var envelope = Math.Clamp(MathF.Min(time / .02f, (Length - time) / .08f), 0, 1);
            var pea = MathF.Sin(MathF.Tau * PeaHertz * time);
            return envelope * (.75f + .25f * pea) * MathF.Sin(MathF.Tau * Hertz * time + 3 * pea);
        });
        return Finish(tone, peak: .3f);
    }

    static Samples Finish(Samples sound, float peak) =>
        sound.WithPeak(.5f).Apply("pad 0 .3 highpass 40 reverb 22 60 70").Trimmed(.004f).WithPeak(peak);

    /// <summary>A slap on leather, and the air inside.</summary>
    Samples Ball(float slapHertz, float boom, float peak)
    {
        var sound = Samples.Silence(.5f);
        sound.Add(Burst(random, slapHertz, .012f), 0, 1);
        sound.Add(Ring(random.Float(170, 200), .03f, sinksTo: .55f), 0, boom);
        sound.Add(Ring(random.Float(780, 860), .035f), 0, .1f * boom);
        return Finish(sound, peak);
    }

    /// <summary>Several plates of hard plastic that meet within a few hundredths of a second.</summary>
    void AddPads(Samples sound, float time, float gain)
    {
        for (var plate = 0; plate < 4; plate++)
        {
            sound.Add(Burst(random, random.Float(1400, 3200), .007f), time, gain);
            sound.Add(Burst(random, random.Float(450, 950), .016f, sharpness: 5), time, .7f * gain);
            time += random.Float(.008f, .035f);
            gain *= random.Float(.4f, .75f);
        }
    }

    void AddThud(Samples sound, float time, float gain)
    {
        sound.Add(Burst(random, random.Float(130, 190), .035f), time, gain);
        sound.Add(Burst(random, 2600, .03f), time, .07f * gain);
    }
}
