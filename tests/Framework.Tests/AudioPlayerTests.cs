/*
 * Tests music, one-off sounds and stored volume settings by running a simulated world and
 * comparing what it reports with times worked out by hand. xUnit builds a new instance for every
 * test case, so the world, its temporary data folder and the heard list start out fresh. Clips
 * last one second and world.Run moves the clock on, which fixes the moment at which a track ends.
 * Callbacks append to heard, and the tests compare that list in order.
 */
namespace Vanta.Tests;

public sealed class AudioPlayerTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the folder exists by the time its
    /// path goes into the world's options.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("zentrik-").FullName;
    readonly World world;
    readonly List<string> heard = [];

    public AudioPlayerTests() => world = new(new() { DataFolder = folder });

    public void Dispose()
    {
        // The world keeps its data in this folder, so it is shut down before the folder is
        // deleted.
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Music_follows_the_volumes_fades_into_another_track_and_wraps_round_the_list()
    {
        UserSettingAudio.Load();
        var director = AddDirector("a", "b", "a", "c");
        director.playlist.changeFadeOutDelay = .5f;
        NotificationCenter<string>.AddListener(NotificationIDs.musicFinished, heard.Add);
        world.Step();
        UserSettingAudio.instance.volume = .5f;
        UserSettingAudio.instance.musicVolume = .8f;
        // The two settings multiply: .5 * .8 = .4.
        Assert.Equal(.4f, MusicDirector.audioSource.Volume, 3);

        MusicDirector.Play("c", immediate: false);
        world.Run(.25f);
        // Half of the .5 second fade-out has passed, so .4 has come down to .2.
        Assert.Equal(.2f, MusicDirector.audioSource.Volume, 3);
        world.Run(3.5f);

        // Track c starts when the fade ends at .5 s and finishes at 1.5 s. It is the last entry,
        // so the list wraps to a (until 2.5 s) and b (until 3.5 s). The run stops at 3.75 s,
        // inside the next track. The track that was faded out adds no entry.
        Assert.Equal(["c", "a", "b"], heard);
        Assert.Equal(.4f, MusicDirector.audioSource.Volume, 3);
    }

    [Fact]
    public void An_empty_track_list_is_logged_and_plays_nothing()
    {
        AddDirector();
        world.Run(1);

        Assert.False(MusicDirector.isPlaying);
        // A whole second of frames gives exactly one log line, so the warning is not repeated per
        // frame.
        Assert.Equal(LogLevel.Warning, Assert.Single(world.Log.Lines).Level);
    }

    [Fact]
    public void A_track_repeats_after_its_delay_and_restarts_with_the_focus()
    {
        var music = new SceneObject("music");
        // Kept inactive until the clip, playlist and callback are in place, so that playOnStart
        // finds them.
        music.SetActive(false);
        var source = music.Add<AudioSource>();
        source.Clip = Clip("a");
        var manager = music.Add<MusicManager>();
        manager.playlist = new() { trackList = [new("a", source) { loopDelay = 1.5f }], playOnStart = "a", restartOnAppFocus = true };
        manager.MusicFinishCallback += _ => heard.Add($"{world.Clock.Time:0.0}");
        music.SetActive(true);
        world.Run(.5f);
        world.Display.IsFocused = false;
        world.Display.IsFocused = true;
        world.Run(4);

        // Regaining the focus at .5 s restarts the clip, which then ends at 1.5 s. After the loop
        // delay of 1.5 s it plays again from 3.0 to 4.0 s. The expected numbers are formatted like
        // the reported ones, so a culture with a decimal comma passes too.
        Assert.Equal([$"{1.5:0.0}", $"{4.0:0.0}"], heard);
    }

    [Fact]
    public void Overlapping_one_off_sounds_each_report_their_end_once()
    {
        var pools = ProjectPoolManager.instance.poolController;
        pools.PoolForGroup(nameof(SpawnedSFXPlayer)).ApplyPoolTemplate(new(1, "", SpawnedSFXPlayer.CreateTemplate()));
        foreach (var name in new[] { "a", "b", "c", "d" })
        {
            world.Run(.6f);
            SpawnedSFXPlayer.Play2DAudioClip(Clip(name), OnFinished);
        }
        world.Run(2);

        Assert.Equal(["a", "b", "c", "d"], heard);
        // The clips start at .6, 1.2, 1.8 and 2.4 s. The first ends at 1.6 s, in time for the
        // third, and the second at 2.2 s, in time for the fourth, so two players serve all four.
        Assert.Equal(2, pools.SceneObject.AllInChildren<SpawnedSFXPlayer>(activeOnly: false).Count);

        void OnFinished(string name, SFXPlayer player)
        {
            heard.Add(name);
            // Players are reused for later clips, so the handler takes itself off to keep each end
            // reported once.
            player.sfxFinishCallback -= OnFinished;
        }
    }

    [Fact]
    public void Stored_values_keep_their_types_and_a_damaged_store_gives_the_defaults()
    {
        var store = new SceneObject("store").Add<FileUserData>();
        store.SetInt("volumeMaster", 3);
        store.SetFloat("volumeMusic", .25f);
        store.SetString("name", "Zoë");
        store.Save();
        var read = new SceneObject("read").Add<FileUserData>();
        // volumeMaster was stored as an int, so reading it as a float gives the default of 1 that
        // was passed in, not 3.
        Assert.Equal((3, 1, .25f), (read.GetInt("volumeMaster"), read.GetFloat("volumeMaster", 1), read.GetFloat("volumeMusic")));
        Assert.Equal("Zoë", read.GetString("name"));

        var path = Path.Combine(folder, FileUserData.FileName);
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..^2]);
        // Serves both as the ids to listen for and as the order in which Load must announce them.
        string[] ids = ["volumeChange", "sfxVolumeChange", "musicVolumeChange"];
        foreach (var id in ids)
            NotificationCenter.AddListener(id, () => heard.Add(id));
        UserSettingAudio.Load();

        Assert.Equal(ids, heard);
        // The result is 1 although .25 was saved as the music volume, so nothing of the damaged
        // file is used.
        Assert.Equal(1, UserSettingAudio.computedMusicVolume);
        Assert.Contains("damaged", Assert.Single(world.Log.Lines).Text);
    }

    /// <summary>One second long.</summary>
    static AudioClip Clip(string name) => new(name, new short[2 * AudioClip.Rate]);

    static MusicDirector AddDirector(params string[] tracks)
    {
        var music = new SceneObject("music");
        music.SetActive(false);
        var director = music.Add<MusicDirector>();
        director.playlist.trackList = [.. tracks.Select(name => new MusicTrack(name, Clip(name)))];
        director.playlist.autoPlay = AutoPlayType.Order;
        music.SetActive(true);
        return director;
    }
}
