using SkiaSharp;

namespace ZentrikFootball.Workbench;

sealed class LogoSheetPicture : IPictureKind
{
    const int Columns = 9;
    const int Cell = 170;

    public string Name => "logos";

    public string Usage => "[:TEAM...]: the logos of all clubs on their colours, large and small";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        GameStart.Prepare(World.Current);
        int[] teams = parts.Length > 0
            ? Array.ConvertAll(parts, CommandLine.Parse<int>)
            : [.. Enumerable.Range(0, TeamResourcesManager.GetCountOfTeams())];
        var columns = Math.Min(teams.Length, Columns);
        var scale = parts.Length > 0 ? 2 : 1;
        return Picture.Draw(columns * Cell * scale, (teams.Length + columns - 1) / columns * Cell * scale, canvas =>
        {
            canvas.Scale(scale);
            canvas.Clear(PictureTools.SheetBackground);
            foreach (var (place, team) in teams.Index())
            {
                var cell = SKRect.Create(place % columns * Cell, place / columns * Cell, Cell - 6, Cell - 6);
                var file = TeamResourcesManager.LoadTeamFile(team);
                DrawLogo(canvas, team, "large_logo", SKRect.Create(cell.Left, cell.Top, 124, 124), SKColors.Transparent);
                DrawLogo(canvas, team, "medium_logo", SKRect.Create(cell.Left + 126, cell.Top, 38, 38), SKColors.White);
                DrawLogo(canvas, team, "medium_logo", SKRect.Create(cell.Left + 126, cell.Top + 42, 38, 38),
                    file.GetLogoBackground().ToSkia());
                DrawLogo(canvas, team, "tiny_logo", SKRect.Create(cell.Left + 126, cell.Top + 84, 24, 24),
                    file.GetLogoAlternate().ToSkia());
            }
        });
    }

    static void DrawLogo(SKCanvas canvas, int team, string name, SKRect area, SKColor background) =>
        canvas.DrawCell(TeamResourcesManager.LoadGraphic(team, name), area, background, padding: 2);
}
