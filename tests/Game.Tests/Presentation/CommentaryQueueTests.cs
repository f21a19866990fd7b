namespace ZentrikFootball.Tests;

public sealed class CommentaryQueueTests : IDisposable
{
    readonly World world = new();
    readonly CommentaryManager commentary;
    readonly List<(string Clip, double Time)> started = [];

    public CommentaryQueueTests()
    {
        commentary = new SceneObject("commentary").Add<CommentaryManager>();
        commentary.audioSource = commentary.Add<AudioSource>();
        commentary.SegmentStarted += segment =>
        {
            if (segment.AudioClip is { } clip)
                started.Add((clip.Name, Math.Round(world.Clock.RealTime, 1)));
        };
    }

    public void Dispose() => world.Dispose();

    void Add(string name, float seconds, bool beginsSentence = false)
    {
        var samples = new short[(int)(seconds * AudioClip.Rate) * 2];
        Array.Fill(samples, (short)8000);
        commentary.AddSegmentToQueue(new(new AudioClip(name, samples)) { BeginsSentence = beginsSentence });
    }

    [Fact]
    public void Clips_and_pauses_follow_each_other_in_real_time()
    {
        world.Clock.TimeScale = 0;
        Add("a", 1);
        commentary.AddPause();
        Add("b", .5f);
        Add("c", .5f, beginsSentence: true); // after a fifth of a second

        world.Run(2.55f);
        Assert.True(commentary.IsPlaying());
        world.Run(.1f);

        Assert.False(commentary.IsPlaying());
        Assert.Equal([("a", 0), ("b", 1.4), ("c", 1.9)], started);
    }

    [Theory]
    [InlineData("marker", "a b")]
    [InlineData("clear", "a c")]
    [InlineData("stop", "a c")]
    public void Stale_lines_are_dropped(string how, string heard)
    {
        Add("a", 1);
        Add("b", 1);
        Action drop =
            how switch { "marker" => commentary.ClearQueueAfterThis, "clear" => commentary.ClearQueue, _ => commentary.StopCurrentClip };
        drop();
        Add("c", 1);

        world.Run(4);

        Assert.Equal(heard, string.Join(' ', started.Select(start => start.Clip)));
        Assert.Equal(how == "stop" ? 0 : 1, started[1].Time);
    }

    [Theory]
    [InlineData(60, 0, .2537f)] // no whole number of frames
    [InlineData(15, 0, .2537f)]
    [InlineData(60, .4f, .2537f)]
    [InlineData(12, 0, .04f)]
    public void A_long_sentence_has_no_gap_and_loses_nothing(int picturesPerSecond, float stutter, float wordSeconds)
    {
        const int Words = 12;
        var mixer = world.System<AudioMixer>();
        mixer.HasOutputDevice = true;
        for (var i = 0; i < Words; i++)
            Add("word", wordSeconds);

        var sound = new List<float>();
        var picture = new float[AudioClip.Rate / picturesPerSecond * 2];
        for (var i = 0; i < 5 * picturesPerSecond; i++)
        {
            // The device plays on while a picture is drawn; then the frames catch up, but for the longest stutters.
            if (i == picturesPerSecond)
                Play(new float[(int)(stutter * AudioClip.Rate) * 2]);
            Play(picture);
            world.Run(1f / picturesPerSecond);
        }

        var sentence = sound[sound.FindIndex(sample => sample > 0)..(sound.FindLastIndex(sample => sample > 0) + 1)];
        Assert.Equal(Words * wordSeconds, sentence.Count(sample => sample > 0) / 2f / AudioClip.Rate, tolerance: .005f);
        Assert.InRange(sentence.Count(sample => sample == 0) / 2f / AudioClip.Rate, 0, stutter);

        void Play(float[] samples)
        {
            mixer.Mix(samples);
            sound.AddRange(samples);
        }
    }
}
