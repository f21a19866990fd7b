using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class LineupPicture : IPictureKind
{
    public string Name => "lineup";

    public string Usage => "[:HOME:AWAY:PLAY:STADIUM:WEATHER:TIME[:VIEW]]: two clubs before the snap";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var world = World.Current;
        world.Assets.AddSource(new ClubArt(world.Assets));
        PlayLibrary.Open();
        var request = new LineupRequest(parts);
        request.Build();
        var (width, height) = size ?? (1280, 720);
        using var photographer = new Photographer(width, height);
        world.Step();
        return photographer.Take(world);
    }
}
