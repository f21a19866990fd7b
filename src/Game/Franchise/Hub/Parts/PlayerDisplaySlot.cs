using System;

namespace ZentrikFootball;

/// <summary>A small card of one person: a portrait, and a caption, a name and two lines beside it.</summary>
public sealed class PlayerDisplaySlot
{
    readonly Layout tile;
    readonly Label[] lines;

    /// <param name="hasCaption">Without a caption the three other lines share the height.</param>
    public PlayerDisplaySlot(Layout parent, float x, float y, float width, float height, bool hasCaption = false)
    {
        tile = parent.Tile(x, y, width, height);
        var portraitWidth = MathF.Min(height, width * .34f);
        var left = portraitWidth + 14;
        var count = hasCaption ? 4 : 3;
        var step = MathF.Min(32, (height - 8) / count);
        var first = height / 2 - step * (count - 1) / 2 + (hasCaption ? step : 0);
        var textWidth = width - left - 8;
        Portrait = new(tile, 0, 0, portraitWidth, height);
        Caption = tile.Text(left, first - step, textWidth, "", TextStyle.Caption, color: Palette.BrightBlue);
        lines =
        [
            tile.Text(left, first, textWidth, "", TextStyle.Subheading),
            tile.Text(left, first + step, textWidth, "", TextStyle.Caption, color: Palette.LightGray),
            tile.Text(left, first + 2 * step, textWidth, "", TextStyle.Label),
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
