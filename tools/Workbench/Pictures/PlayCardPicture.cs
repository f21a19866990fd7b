namespace ZentrikFootball.Workbench;

sealed class PlayCardPicture : IPictureKind
{
    public string Name => "play-card";

    public string Usage => ":SET:INDEX[:flipped]: the diagram of a play, for example play-card:iFormPlays_Normal:0";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var index = parts.Number<int>(1) ?? throw new UsageException("A play set and a play's index in it are needed.");
        PlayLibrary.Open();
        var set = PlayLibrary.FindSet(parts[0]);
        var play = set.GetPlay(index) ?? throw new UsageException($"{parts[0]} has only {set.GetNumberOfPlaysInFormation()} plays.");
        var (width, height) = size ?? (580, 380);
        return Picture.Draw(
            width, height, canvas => PlayDiagram.Draw(canvas, new(0, 0, width, height), set, play, parts.Contains("flipped")));
    }
}
