namespace ZentrikFootball.Workbench;

sealed class SoundsCommand : ICommand
{
    const int VorbisQuality = 3;

    public string Name => "sounds";

    public string Usage => "CONTENT: makes the sound effects and the crowd anew (needs flite and sox)";

    public int Run(CommandLine arguments)
    {
        var content = arguments.Operand("The content folder");
        arguments.End();

        using var world = new World();
        var field = new FieldSounds(world.Random);
        var crowd = new CrowdSounds(world.Random);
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
        "CROWD_BOO" => crowd.Reaction("Boo"),
        "CROWD_CHEER" => crowd.Reaction("Yeah", "Yay", "Whoa"),
        "CROWD_DISAPPOINTED" => crowd.Reaction("Oh", "Awe"),
        _ => throw new InvalidOperationException($"Nothing makes the sounds of {set}."),
    };
}
