using System;

namespace ZentrikFootball;

/// <summary>An entry of a tab's menu: icon, name, what is behind it, and what waits there for the user.</summary>
public sealed class MenuTile
{
    const float TextLeft = 128;

    readonly Label alert;

    public MenuTile(Layout parent, float x, float y, float width, float height, Icon icon, string name, string line, Action open)
    {
        var tile = parent.ButtonTile(x, y, width, height, name, open);
        var textWidth = width - TextLeft - 48;
        tile.IconPlate(20, height / 2, icon, Color.White);
        tile.Text(TextLeft, height / 2 - 16, textWidth, name, TextStyle.Heading);
        tile.Text(TextLeft, height / 2 + 18, textWidth, line, TextStyle.Cell, color: Palette.LightGray);
        tile.Symbol(width - 44, height / 2 - 12, 24, Icon.Right, Palette.LightGray);
        alert = tile.Text(TextLeft, height / 2 + 48, textWidth, "", TextStyle.Label, color: Palette.Orange);
        Button = tile.AsButton();
        Button.TakesPressesAtOnce = true;
    }

    public Button Button { get; }

    /// <summary>Such as "3 unsigned"; nothing for a count of 0.</summary>
    public void ShowAlert(int count, string what) => ShowAlert(count > 0 ? $"{count} {what}" : "");

    public void ShowAlert(string text) => alert.Text = text;
}
