using System;

namespace ZentrikFootball;

/// <summary>
/// A card of one person: a portrait, and a caption, a name and two lines. They stand beside the portrait, or below it on a card that
/// is higher than it is wide.
/// </summary>
public sealed class PlayerDisplaySlot
{
    /// <summary>From this height on a card has larger type.</summary>
    const float LargeHeight = 200;
    const float UprightLineStep = 27;

    readonly Layout tile;
    readonly Label[] lines;

    /// <param name="hasCaption">Without a caption the three other lines share the height.</param>
    public PlayerDisplaySlot(Layout parent, float x, float y, float width, float height, bool hasCaption = false)
    {
        tile = parent.Tile(x, y, width, height);
        var count = hasCaption ? 4 : 3;
        var isUpright = height > width;
        var isLarge = !isUpright && height >= LargeHeight;
        var portraitWidth = isUpright ? width : MathF.Min(height, width * .34f);
        var portraitHeight = isUpright ? height - count * UprightLineStep - 12 : height;
        Portrait = new(tile, 0, 0, portraitWidth, portraitHeight);

        var left = isUpright ? 12 : portraitWidth + (isLarge ? 24 : 14);
        var top = isUpright ? portraitHeight : 0;
        var text = tile.Area(left, top, width - left - 8, height - top);
        var step = isUpright ? UprightLineStep : MathF.Min(isLarge ? 44 : 32, (height - 8) / count);
        var first = text.Height / 2 - step * (count - 1) / 2 + (hasCaption ? step : 0);
        var small = isLarge ? TextStyle.Label : TextStyle.Caption;
        Caption = text.Text(0, first - step, text.Width, "", small, color: Palette.BrightBlue);
        lines =
        [
            text.Text(0, first, text.Width, "", isLarge ? TextStyle.Title : TextStyle.Subheading),
            text.Text(0, first + step, text.Width, "", small, color: Palette.LightGray),
            text.Text(0, first + 2 * step, text.Width, "", isLarge ? TextStyle.Button : TextStyle.Label),
        ];
    }

    public PortraitPlate Portrait { get; }

    public Label Caption { get; }

    public void SetPlayerData(RosterPlayer player, int team) =>
        SetPlayerData(player, team, player.FullName, $"{player.Position} | #{player.Number} | AGE: {player.Age}", $"OVR: {player.Grade}");

    public void SetPlayerData(RosterPlayer player, int team, string top, string middle, string bottom)
    {
        Portrait.Show(player, team);
        SetLines(top, middle, bottom);
    }

    public void SetCoachData(CoachData coach, int team)
    {
        Portrait.Show(coach, team);
        SetLines(coach.FullName, HubText.Of(coach.CoachPosition),
            $"OVR: {HubText.Grade(CoachData.GetOverall(coach, coach.CoachPosition))}");
    }

    /// <summary>Also shows the card.</summary>
    public void SetLines(string top, string middle, string bottom)
    {
        tile.SceneObject.SetActive(true);
        lines[0].Text = top;
        lines[1].Text = middle;
        lines[2].Text = bottom;
    }

    public void Hide() => tile.SceneObject.SetActive(false);
}
