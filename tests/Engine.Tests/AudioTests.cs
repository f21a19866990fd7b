namespace Engine.Tests;

public sealed class AudioTests : IDisposable
{
    readonly World world = new();
    readonly AudioSource source;
    readonly AudioMixer mixer;

    public AudioTests()
    {
        source = new SceneObject("speaker").Add<AudioSource>();
        mixer = world.System<AudioMixer>();
    }

    public void Dispose() => world.Dispose();

    /// <summary>A sound that is nothing but one height, so that any gap or cut shows.</summary>
    static AudioClip Flat(int frames, short height) => new("flat", Enumerable.Repeat(height, frames * 2).ToArray());

    [Fact]
    public void Scheduled_clips_follow_each_other_without_gap_or_cut()
    {
        mixer.HasOutputDevice = true;
        source.Clip = Flat(1000, 10_000);
        source.PlayAt(500 / (double)AudioClip.Rate);
        source.Clip = Flat(700, 20_000);
        Assert.True(source.IsPlaying);
        var heard = new float[3000 * 2];
        mixer.Mix(heard.AsSpan(0, 1200));
        source.PlayAt(1300 / (double)AudioClip.Rate); // a little early, as frames go
        mixer.Mix(heard.AsSpan(1200));

        var heights = heard.Where((_, i) => i % 2 == 0).Select(value => (int)MathF.Round(value * short.MaxValue)).ToArray();
        Assert.All(heights[..500], height => Assert.Equal(0, height));
        Assert.All(heights[500..1500], height => Assert.Equal(10_000, height));
        Assert.All(heights[1500..2200], height => Assert.Equal(20_000, height));
        Assert.All(heights[2200..], height => Assert.Equal(0, height));
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_sound_that_is_paused_or_stopped_does_not_click()
    {
        mixer.HasOutputDevice = true;
        source.Clip = Flat(AudioClip.Rate, 10_000);
        source.Play();
        var heard = new List<float>();
        foreach (var action in new Action[] { source.Pause, source.Resume, () => source.Stop() })
        {
            Listen(frames: 1000);
            action();
            Listen(frames: 100);
        }
        Listen(frames: 2000);
        Assert.All(heard.Zip(heard.Skip(1)), static pair => Assert.Equal(pair.First, pair.Second, .01f));
        Assert.Equal(0, heard[^1]);

        void Listen(int frames)
        {
            var stereo = new float[frames * 2];
            mixer.Mix(stereo);
            heard.AddRange(stereo.Where(static (_, i) => i % 2 == 0));
        }
    }

    [Fact]
    public void What_began_without_a_loudspeaker_is_heard_once_there_is_one()
    {
        source.Clip = Flat(AudioClip.Rate, 10_000);
        source.Loop = true;
        source.Play();
        world.Run(.5f);

        mixer.HasOutputDevice = true;
        var heard = new float[AudioClip.Rate * 2];
        mixer.Mix(heard);
        Assert.All(heard, value => Assert.Equal(10_000, value * short.MaxValue, .1f));
    }

    [Fact]
    public async Task Without_a_loudspeaker_sound_passes_with_the_frames()
    {
        var path = Path.GetTempFileName();
        mixer.RecordTo(path);
        source.Clip = Flat(AudioClip.Rate / 2, 8000);
        source.Play();
        world.Run(.25f);
        source.Pause();
        Assert.False(source.IsPlaying);
        world.Run(1);
        source.Resume();
        world.Run(.2f);
        Assert.True(source.IsPlaying);
        world.Run(.1f);
        Assert.False(source.IsPlaying);
        world.Dispose();

        var wav = Path.ChangeExtension(path, ".wav");
        File.Move(path, wav, overwrite: true);
        using var reader = new World();
        var heard = AudioClip.Load(wav)!;
        Assert.Equal(1.55f, heard.Length, .01f);
        var samples = await heard.Open();
        Assert.InRange(samples[5000], 7990, 8000);

        reader.Enter();
        File.WriteAllBytes(wav, File.ReadAllBytes(wav)[..30]);
        Assert.Null(AudioClip.Load(wav));
        Assert.Single(reader.Log.Lines, line => line.Level == LogLevel.Error);
        File.Delete(wav);
    }

    [Fact]
    public async Task A_sound_recorded_at_another_rate_keeps_its_speed()
    {
        const int Rate = 24_000; // like the voices
        var path = Path.ChangeExtension(Path.GetTempFileName(), ".wav");
        using (var file = new BinaryWriter(File.Create(path)))
        {
            file.Write([.. "RIFF\0\0\0\0WAVEfmt "u8, 16, 0, 0, 0, 1, 0, 1, 0]); // 16 bits, mono
            file.Write(Rate);
            file.Write(Rate * sizeof(short));
            file.Write([sizeof(short), 0, 16, 0, .. "data"u8]);
            file.Write(Rate * sizeof(short));
            for (short height = 0; height < Rate; height++)
                file.Write(height);
        }

        var clip = AudioClip.Load(path)!;
        Assert.Equal(1, clip.Length, .001f);
        var samples = await clip.Open();
        Assert.InRange(samples[AudioClip.Rate], 11_990, 12_010); // stereo, so this is after half a second
        File.Delete(path);
    }
}
