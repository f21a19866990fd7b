namespace ZentrikFootball.Workbench;

sealed class PlayLibraryBenchmark : IBenchmark
{
    public string Name => "play-library";

    public string Budget => "under 100 ms, the first time included";

    public Action Prepare() => static () =>
    {
        using var world = new World();
        PlayLibrary.Open();
    };
}
