namespace ZentrikFootball;

public sealed partial class BackgroundMusicManager : SingletonBehaviour<BackgroundMusicManager>
{
    public Label? guiTitleText;
    public void SetVolume(float volume) { }
    public void StartWithFirst() { }
    public bool IsPlaying() => false;
    public void SetTrackTitleOnGUI() { }
    public void Stop() { }
}
