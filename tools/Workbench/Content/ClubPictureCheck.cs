namespace ZentrikFootball.Workbench;

sealed class ClubPictureCheck : IContentCheck
{
    static readonly (string Name, int Width, int Height)[] pictures =
        [("endzone", 1488, 272), ("midfield", 512, 512), ("crowd", 0, 0), ("fan1", 0, 0), ("fan2", 0, 0), ("cheerleader", 0, 0)];

    static readonly (string Name, int Size)[] logos = [("large_logo", 1024), ("small_logo", 512), ("medium_logo", 256), ("tiny_logo", 64)];

    public IEnumerable<string> Find()
    {
        for (var team = 0; team < TeamResourcesManager.GetCountOfTeams(); team++)
        {
            // Missing ones are told by the log.
            foreach (var (name, width, height) in pictures)
                if (TeamResourcesManager.LoadGraphic(team, name) is { } picture && width > 0
                    && (picture.Width, picture.Height) != (width, height))
                    yield return $"teams/team_{team}/{name}: {picture.Width} x {picture.Height} instead of {width} x {height}";
            foreach (var (name, size) in logos)
                if (TeamResourcesManager.LoadSprite(team, name) is { } logo && (logo.Picture.Width, logo.Picture.Height) != (size, size))
                    yield return $"teams/team_{team}/{name}: {logo.Picture.Width} x {logo.Picture.Height} instead of {size} x {size}";
        }
    }
}
