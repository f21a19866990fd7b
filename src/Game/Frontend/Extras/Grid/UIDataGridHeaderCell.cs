using System;

namespace ZentrikFootball;

/// <summary>The header of one column of the grid; a click sorts by it.</summary>
public sealed class UIDataGridHeaderCell
{
    readonly Image overlay;

    public UIDataGridHeaderCell(Layout place, string text, PlayerAttribute column, Action sort)
    {
        var button = place.HitArea(0, 0, place.Width, place.Height, sort, text);
        button.TakesFocus = false;
        var content = button.Inside();
        overlay = content.Fill(0, place.Height - 4, place.Width, 4, Palette.BrightBlue);
        column.AddCell(content, TextStyle.Caption, text);
        SetOverlayActive(false);
    }

    public void SetOverlayActive(bool isActive) => overlay.Enabled = isActive;
}
