namespace ZentrikFootball;

/// <summary>One line of plain standings. The lines place themselves by rank, in two columns.</summary>
public sealed class StandingSlot
{
    const int LinesInColumn = 16;
    const float SecondColumn = 480, Left = 10, Top = 50, spacing = 35, Width = 460;

    static readonly Color userColor = Color.Of(14, 170, 255);

    readonly FranchiseLeague league;
    readonly Layout line;
    readonly Label teamName;
    readonly Label wins;
    readonly Label loses;
    readonly Label margin;
    string team = "";

    public StandingSlot(FranchiseLeague league, Layout parent)
    {
        this.league = league;
        line = parent.Area(Left, Top, Width, spacing, "standing");
        teamName = line.Text(0, spacing / 2, 270, "");
        wins = line.Text(270, spacing / 2, 50, "", align: Align.Right);
        loses = line.Text(320, spacing / 2, 50, "", align: Align.Right);
        margin = line.Text(370, spacing / 2, 80, "", align: Align.Right);
    }

    /// <summary>After <see cref="SetTeamText"/>.</summary>
    /// <param name="rank">Counted from 0.</param>
    public void SetSlot(int rank)
    {
        var isInSecond = rank >= LinesInColumn;
        line.Box.SetRect(
            isInSecond ? Left + SecondColumn : Left, Top + (isInSecond ? rank - LinesInColumn : rank) * spacing, Width, spacing);
        teamName.Text = $"{rank + 1}. {team}";
    }

    public void SetTeamText(int teamIndex)
    {
        team = HubText.City(teamIndex);
        foreach (var label in new[] { teamName, wins, loses, margin })
            label.Color = teamIndex == league.UserTeam ? userColor : Color.White;
    }

    public void SetValues(int w, int l, int plusMinus)
    {
        wins.Text = $"{w}";
        loses.Text = $"{l}";
        margin.Text = plusMinus < 0 ? $"{plusMinus}" : $"+{plusMinus}";
    }
}
