using System;
using static ZentrikFootball.TeamStatCategory;

namespace ZentrikFootball;

/// <summary>Four cards about the franchise and its season, each the way to the full figures.</summary>
public sealed class StatisticsTabManager : HubTab
{
    static readonly (string Title, TeamStatCategory Category)[] rankedStats =
    [
        ("OFFENSE", Total_Yards), ("DEFENSE", Total_Yards_Allowed), ("PASSING", Pass_Yards), ("RUSHING", Rush_Yards),
        ("PASS DEF", Pass_Yards_Allowed), ("RUSH DEF", Rush_Yards_Allowed),
    ];

    public Label totalYardsRecord_Txt = null!, passYardsRecord_Txt = null!, rushYardsRecord_Txt = null!;

    Label ranksNote = null!;
    TierShares tierShares = null!;
    CircularStatDisplay winPercentage = null!;
    CircularStatDisplay[] teamStatItems = [];
    LeaderCards leagueLeaders = null!, teamLeaders = null!;

    protected override void BuildCards(Layout window)
    {
        var franchise = AddCard(window, Left, TabTop, "Franchise records", Franchise.Show<FranchiseStatsManager>);
        winPercentage = new(franchise, 12, 72, 220, 150);
        franchise.Caption(256, 72, 460, "Seasons in each tier");
        tierShares = new(franchise, 256, 106, 460, step: 36);
        totalYardsRecord_Txt = franchise.Fact(256, 224, 150, "Best game: yards");
        passYardsRecord_Txt = franchise.Fact(416, 224, 150, "Passing");
        rushYardsRecord_Txt = franchise.Fact(576, 224, 150, "Rushing");
        var ranks = AddCard(window, RightHalf, TabTop, "Team statistics", Franchise.Show<TeamStatsManager>);
        teamStatItems = [.. rankedStats.Select((_, i) => new CircularStatDisplay(ranks, 12 + i * 120, 76, 120, 104))];
        ranksNote = ranks.Text(0, 282, ranks.Width, "", TextStyle.Cell, Align.Center, Palette.LightGray);
        leagueLeaders = new(AddCard(window, Left, LowerHalf, "League leaders", Franchise.Show<LeagueLeaders>));
        teamLeaders = new(AddCard(window, RightHalf, LowerHalf, "Team leaders", Franchise.ShowPlayerStatsWindow));
    }

    protected override void SetAllCards()
    {
        var (wins, losses) = (Data.allTimeWins, Data.allTimeLosses);
        tierShares.Show(Data);
        winPercentage.SetValues("WIN %", HubText.WinPercentage(wins, losses), $"W{wins} - L{losses}", HubText.WinRatio(wins, losses));
        totalYardsRecord_Txt.Text = $"{Data.mostTotalYards}";
        passYardsRecord_Txt.Text = $"{Data.mostPassYards}";
        rushYardsRecord_Txt.Text = $"{Data.mostRushYards}";
        foreach (var (ring, (title, category)) in teamStatItems.Zip(rankedStats))
            ring.ShowRank(League, title, category, "YDS");

        var own = League.PlayerStatsOf(League.UserTeam);
        int[] ownLeaders = [own.GetPlayerWithMost_PassYards(), own.GetPlayerWithMost_RushYards(), own.GetPlayerWithMost_ReceivingYards()];
        LeaderCategory[] yards = [LeaderCategory.PassYards, LeaderCategory.RushYards, LeaderCategory.ReceivingYards];
        var hasPlayed = League.SeasonOf(League.UserTeam).Games > 0;
        ranksNote.Text = hasPlayed ? "Your place among all clubs of the league, per game" : "You have a place after your first game";
        leagueLeaders.Show(League, Array.ConvertAll(yards,
            category => category.FindTop(League, 1) is [var top] ? (top.Team, top.Slot) : ((int, int)?)null));
        teamLeaders.Show(League, hasPlayed ? [.. ownLeaders.Select(slot => (League.UserTeam, slot))] : []);
    }

    Layout AddCard(Layout window, float x, float y, string name, Action open)
    {
        var card = window.Card(x, y, HalfWidth, HalfHeight, name, open, out _);
        RememberWhenOpened(card.AsButton());
        return card;
    }
}
