using SkiaSharp;

namespace ZentrikFootball.Workbench;

sealed class PortraitsPicture : IPictureKind
{
    const int Columns = 11;

    public string Name => "portraits";

    public string Usage => ":SKIN or :coaches: faces of players of a skin tone, or of coaches by age";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var (width, height) = size ?? (1540, 1260);
        var cell = width / Columns;
        var isCoaches = parts is ["coaches"];
        Color[] clubs = [Color.Of(78, 36, 140), Color.Of(12, 92, 76), Color.Of(160, 30, 40), Color.Of(18, 42, 92)];
        return Picture.Draw(width, height, canvas =>
        {
            for (var i = 0; i < height / cell * Columns; i++)
            {
                var sprite = isCoaches
                    ? PortraitManager.self.LoadCoachPortrait(i / Columns % 2 * 4 + 1, i, 30 + i / Columns / 2 % 4 * 10)
                    : PortraitManager.self.LoadPlayerPortrait(parts.Number<int>(0) ?? 1, i);
                var area = SKRect.Create(i % Columns * cell, i / Columns * cell, cell - 4, cell - 4);
                canvas.DrawCell(sprite!.Picture, area, clubs[i % clubs.Length].ToSkia());
            }
        });
    }
}
