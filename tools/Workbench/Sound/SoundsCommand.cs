namespace ZentrikFootball.Workbench;

sealed class SoundsCommand : ICommand
{
    const int VorbisQuality = 3;

    public string Name => "sounds";

    public string Usage => "CONTENT VOICES SOUNDFONT.sf2: makes the sound effects and the crowd anew "
        + "(needs espeak-ng, fluidsynth, sox and the speech model; see docs/broadcast.md)";

    public int Run(CommandLine arguments)
    {
        var content = arguments.Operand("The content folder");
        var voices = arguments.Operand("The folder with the speech model");
        var soundFont = new SoundFont(arguments.Operand("A sound font"));
        arguments.End();

        using var world = new World();
        using var model = new SpeechModel(voices);
        var field = new FieldSounds(world.Random, model);
        // The crowd has a generator of its own, so that a change to it doesn't change the field.
        var crowd = new CrowdSounds(world.EffectsRandom, model, new(Lexicon.Load(content, voices), Lexicon.Guess), soundFont);
        foreach (var set in new GameAudio().Sets)
        {
            for (var number = 1; number <= set.count; number++)
                Write(set.AssetPath(number), Make(set.path[GameAudio.rootFolder.Length..], number, field, crowd));
        }
        Write(StadiumManager.Ambience, crowd.Ambience());
        return 0;

        void Write(string asset, Samples sound) => sound.WriteOgg(Path.Combine(content, asset.ToLowerInvariant() + ".ogg"), VorbisQuality);
    }

    static Samples Make(string set, int number, FieldSounds field, CrowdSounds crowd) => set switch
    {
        "BALL_CAUGHT" => field.Catch(),
        "BALL_HITGROUND" => field.Bounce(),
        "BALL_KICKED" => field.Kick(),
        "BLOCK" => field.Block(),
        "RUN_WITH_BALL" => field.Steps(),
        "TACKLE" => field.Tackle(number),
        "WHISTLE" => field.Whistle(),
        "CROWD_BOO" => crowd.Boo(),
        "CROWD_CHEER" => crowd.Cheer(),
        "CROWD_DISAPPOINTED" => crowd.Disappointment(),
        _ => throw new InvalidOperationException($"Nothing makes the sounds of {set}."),
    };
}
