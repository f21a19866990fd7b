namespace ZentrikFootball.Workbench;

sealed class PlayCardPicture : IPictureKind
{
    public string Name => "play-card";

    public string Usage => "SET:INDEX[:flipped]: the diagram of a play, for example play-card:iFormPlays_Normal:0";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        if (parts.Length < 2 || !int.TryParse(parts[1], out var index))
            throw new UsageException("A play set and a play's place in it are needed.");
        var library = PlayLibrary.Open();
        if (typeof(Plays).GetField(parts[0])?.GetValue(library) is not FormationData set)
            throw new UsageException($"There is no play set \"{parts[0]}\".");
        var play = set.GetPlay(index) ?? throw new UsageException($"{parts[0]} has only {set.GetNumberOfPlaysInFormation()} plays.");
        var (width, height) = size ?? (580, 380);
        return Picture.Draw(
            width, height, canvas => PlayDiagram.Draw(canvas, new(0, 0, width, height), set, play, parts.Contains("flipped")));
    }
}
