namespace ZentrikFootball.Workbench;

/// <summary>Every line of the script, every sound effect and the music have their clips.</summary>
sealed class SoundCheck : IContentCheck
{
    const int MinTracks = 4, MinTrackSeconds = 60;

    public IEnumerable<string> Find()
    {
        foreach (var line in SpokenLine.All().Where(line => AudioManager.FindClip(line.Asset) is null))
            yield return $"{line.Asset}: no clip says \"{line.Text}\"; run 'workbench speech'";

        var effects = new GameAudio().Sets.SelectMany(set => Enumerable.Range(1, set.count).Select(set.AssetPath));
        foreach (var asset in effects.Append(StadiumManager.Ambience).Where(asset => AudioManager.FindClip(asset) is null))
            yield return $"{asset}: missing; run 'workbench sounds'";

        var tracks = World.Current.Assets.All<AudioClip>(BackgroundMusicManager.rootFolder);
        if (tracks.Count(track => track.Length >= MinTrackSeconds) < MinTracks)
            yield return $"{BackgroundMusicManager.rootFolder}: fewer than {MinTracks} tracks of a minute; run 'workbench music'";
    }
}
