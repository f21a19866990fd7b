namespace ZentrikFootball.Playtest;

public sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("zentrik-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
