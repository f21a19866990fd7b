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
        var soundFont = new SoundFont(arguments.Operand("A sound font"));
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

    static Samples Render(Score score, SoundFont soundFont) => soundFont.Play(score).WithPeak(.6f)
        .Apply("highpass 32 compand .01,.25 6:-60,-60,-24,-24,0,-10 0").Trimmed(.002f).WithLoudness(-18, ceiling: .9f);
}
