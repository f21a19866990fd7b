namespace ZentrikFootball;

/// <summary>A player's name on the screen, with a tail that points at him.</summary>
public sealed class NamePlate : Component
{
    const float Height = 26;
    const float Padding = 12;

    public Image plate = null!;
    public Label nameText = null!;
    public FieldMarker marker = null!;

    /// <summary>Tells two people's players apart.</summary>
    public static Color ColorOf(MatchSide side) => side.IsUser ? Palette.BrightBlue : Palette.Danger;

    public void SetColor(Color color)
    {
        plate.Color = marker.TailColor = color;
        nameText.Color = Palette.On(color);
    }

    /// <summary>It starts hidden.</summary>
    public static NamePlate Build(Layout screen, Color color)
    {
        var plate = screen.Slant(0, 0, 100, Height, color);
        var area = plate.Inside();
        area.Hidden();
        var name = area.Add<NamePlate>();
        name.plate = plate;
        name.marker = FieldMarker.AddTo(area, color);
        name.nameText = area.Add<Label>();
        name.nameText.Style = TextStyle.Caption;
        name.nameText.Align = Align.Center;
        name.SetColor(color);
        return name;
    }

    /// <summary>
    /// Stands on the side of the player that faces away from his opponents, so that it hides none of them. The camera looks from behind
    /// the team with the ball.
    /// </summary>
    /// <param name="below">Where the plate hangs when it is below him.</param>
    public void Follow(PlayerAI player, Vector3 below)
    {
        nameText.Text = player.playerName;
        plate.Box.Width = nameText.NaturalWidth + 2 * Padding;
        var hasPossession = player.Side.IsOnOffense != Game.IsTurnover;
        if (!hasPossession || !marker.PlaceBelow(player, below))
            marker.PlaceAbove(player);
    }
}
