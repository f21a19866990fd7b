namespace ZentrikFootball;

/// <summary>A ring with a figure inside, its title above and a value below.</summary>
public sealed class CircularStatDisplay
{
    readonly Image ring;
    readonly Label title;
    readonly Label figure;
    readonly Label value;

    /// <param name="y">The top of the title; the display is 64 higher than its ring.</param>
    public CircularStatDisplay(Layout parent, float x, float y, float width, float ringSize)
    {
        title = parent.Caption(x, y + 12, width, "", Align.Center);
        ring = parent.Ring(x + (width - ringSize) / 2, y + 30, ringSize);
        var style = ringSize switch { >= 280 => TextStyle.Hero, >= 150 => TextStyle.Title, _ => TextStyle.Heading };
        figure = parent.Text(x, y + 30 + ringSize / 2, width, "", style, Align.Center);
        value = parent.Text(x, y + ringSize + 50, width, "", TextStyle.Label, Align.Center);
    }

    /// <summary>The user's place in the league by one of his statistics a game.</summary>
    public void ShowRank(FranchiseLeague league, string name, TeamStatCategory category, string unit)
    {
        var rank = league.Standings.GetTeamRankInCategory(league.UserTeam, category);
        var total = league.SeasonOf(league.UserTeam).GetCategoryValue(category);
        var hasRank = rank >= 0;
        SetValues(name, hasRank ? $"#{rank + 1}" : "-", $"{total} {unit}", hasRank ? 1 - rank / (float)league.Data.teamsInFranchise : 0);
    }

    public void SetValues(string name, string inside, string below, float fillAmount)
    {
        title.Text = name;
        figure.Text = inside;
        value.Text = below;
        ring.FillAmount = fillAmount;
    }
}
