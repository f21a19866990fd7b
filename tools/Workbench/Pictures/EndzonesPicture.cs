using SkiaSharp;

namespace ZentrikFootball.Workbench;

sealed class EndzonesPicture : IPictureKind
{
    const int Columns = 4, Width = 372, Height = 76;

    public string Name => "endzones";

    public string Usage => ": the end zones of all clubs";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        GameStart.Prepare(World.Current);
        var count = TeamResourcesManager.GetCountOfTeams();
        return Picture.Draw(Columns * Width, count / Columns * Height, canvas =>
        {
            for (var team = 0; team < count; team++)
            {
                var area = SKRect.Create(team % Columns * Width, team / Columns * Height, Width - 4, Height - 8);
                canvas.DrawCell(TeamResourcesManager.LoadTeamGraphic(team, TeamGraphicType.ENDZONE), area);
            }
        });
    }
}
