using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class LineupPicture : IPictureKind
{
    public string Name => "lineup";

    public string Usage => "[:HOME:AWAY:PLAY:STADIUM:WEATHER:TIME:VIEW:QUALITY]: two clubs before the snap";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        Build(parts);
        World.Current.Step();
        var (width, height) = size ?? (1280, 720);
        using var offscreen = new OffscreenRenderer(width, height);
        return offscreen.Capture(World.Current);
    }

    /// <summary>Puts the scene into the current world.</summary>
    public static void Build(string[] parts)
    {
        GameStart.Prepare(World.Current);
        PlayLibrary.Open();
        new LineupRequest(parts).Build();
    }
}
