using System;

namespace ZentrikFootball;

/// <summary>One injured player: what he has, when he returns, and how far he has healed.</summary>
sealed class InjuryReportItem
{
    readonly PlayerDisplaySlot player;
    readonly Label injuryName;
    readonly Label recovery;
    readonly Label returnDate;
    readonly Label healedText;
    readonly Image healedBar;

    public InjuryReportItem(Layout cell)
    {
        player = new(cell, 0, 0, cell.Width, cell.Height);
        injuryName = cell.Fact(440, 22, 340, "Injury");
        recovery = cell.Text(800, 36, 260, "", TextStyle.Button);
        returnDate = cell.Text(800, 68, 260, "", TextStyle.Label, color: Palette.LightGray);
        healedText = cell.ValueLine(1100, 38, 330, "Healed");
        healedBar = cell.Bar(1100, 70, 330, 12, Palette.Green);
    }

    public void SetData(RosterPlayer injured, int team, int weeksAfterThis)
    {
        var injury = injured.Roster.injury[injured.Slot]!;
        var returnsThisSeason = injury.weeksRemaining <= weeksAfterThis;
        player.SetPlayerData(injured, team, injured.ShortName, $"{injured.Position} #{injured.Number}", $"AGE: {injured.Age}");
        injuryName.Text = InjuryManager.GetInjuryName(injury.injuryType);
        recovery.Show(returnsThisSeason ? injury.recoveryTimeframe ?? "" : "OUT FOR SEASON",
            returnsThisSeason ? Color.White : Palette.Orange);
        returnDate.Text = returnsThisSeason ? $"RETURN: {injury.weeksRemaining} WEEK(S)" : "";
        healedText.Text = $"{MathF.Round(100 * injury.Healed)}%";
        healedBar.FillAmount = injury.Healed;
    }
}
