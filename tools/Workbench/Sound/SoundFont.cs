namespace ZentrikFootball.Workbench;

/// <summary>The recorded instruments that play a score.</summary>
sealed class SoundFont(string path)
{
    // Without it, fluidsynth would play another one.
    readonly string path = File.Exists(path) ? path : throw new FileNotFoundException($"There is no sound font \"{path}\".");

    public Samples Play(Score score)
    {
        using var midi = new TemporaryFile("mid");
        using var wav = new TemporaryFile("wav");
        MidiFile.Write(score, midi.Path);
        ExternalProgram.Run("fluidsynth",
            ["-ni", "-g", "0.25", "-o", "synth.reverb.room-size=0.7", "-r", $"{AudioClip.Rate}", "-F", wav.Path, path, midi.Path]);
        return Samples.Read(wav.Path, 2, AudioClip.Rate);
    }
}
