namespace ZentrikFootball.Workbench;

sealed class MusicCommand : ICommand
{
    const string Band = "band.txt";
    const int VorbisQuality = 3;

    public string Name => "music";

    public string Usage => "CONTENT SOUNDFONT.sf2: renders content/scores with the Fluid R3 sound font (needs fluidsynth and sox)";

    public int Run(CommandLine arguments)
    {
        var content = arguments.Operand("The content folder");
        var soundFont = arguments.Operand("A sound font");
        arguments.End();

        var scores = Path.Combine(content, "scores");
        foreach (var file in Directory.GetFiles(scores).Where(file => Path.GetFileName(file) != Band).Order())
        {
            var title = Path.GetFileNameWithoutExtension(file);
            var track = Render(new(File.ReadLines(Path.Combine(scores, Band)).Concat(File.ReadLines(file))), soundFont);
            track.WriteOgg(Path.Combine(content, BackgroundMusicManager.rootFolder, title + ".ogg"), VorbisQuality);
            Console.WriteLine($"{title}: {track.Frames / track.Rate} s");
        }
        return 0;
    }

    static Samples Render(Score score, string soundFont)
    {
        using var midi = new TemporaryFile("mid");
        using var wav = new TemporaryFile("wav");
        MidiFile.Write(score, midi.Path);
        ExternalProgram.Run("fluidsynth",
            ["-ni", "-g", "0.25", "-o", "synth.reverb.room-size=0.7", "-r", $"{AudioClip.Rate}", "-F", wav.Path, soundFont, midi.Path]);
        return Samples.Read(wav.Path, 2, AudioClip.Rate).WithPeak(.6f)
            .Apply("highpass 32 compand .01,.25 6:-60,-60,-24,-24,0,-10 0").Trimmed(.002f).WithLoudness(-18, ceiling: .9f);
    }
}
