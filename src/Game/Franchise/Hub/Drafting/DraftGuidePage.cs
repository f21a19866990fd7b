using static ZentrikFootball.TeamStatCategory;

namespace ZentrikFootball;

/// <summary>Advice for the draft: where the team ranks, its weakest starters, and the best prospects left at three positions.</summary>
sealed class DraftGuidePage
{
    const int Pairs = 3;
    const float RanksHeight = 200;

    static readonly (string Title, TeamStatCategory Category, string Unit)[] rankedStats =
    [
        ("PASSING", Pass_Yards, "YDS"), ("RUSHING", Rush_Yards, "YDS"), ("POINTS", Points_Scored, "PTS"),
        ("PASS DEF", Pass_Yards_Allowed, "YDS"), ("RUSH DEF", Rush_Yards_Allowed, "YDS"), ("PTS ALWD", Points_Allowed, "PTS"),
    ];

    readonly CircularStatDisplay[] rings;
    readonly (PlayerDisplaySlot Starter, PlayerDisplaySlot Prospect)[] needs;
    readonly (PlayerDisplaySlot Starter, PlayerDisplaySlot Prospect)[] bestAvailable;

    public DraftGuidePage(Layout page, float top)
    {
        var ranks = page.Panel(Measures.Margin, top + 8, 1504, RanksHeight - 8);
        var pairsTop = top + RanksHeight + Measures.Gap;
        rings = [.. rankedStats.Select((_, i) =>
            new CircularStatDisplay(ranks, i * ranks.Width / rankedStats.Length, 10, ranks.Width / rankedStats.Length, 108))];
        needs = AddPairs(page.Panel(Measures.Margin, pairsTop, 744, Measures.ContentBottom - pairsTop, "Areas of need"));
        bestAvailable = AddPairs(page.Panel(808, pairsTop, 744, Measures.ContentBottom - pairsTop, "Best available"));
    }

    public static string EstimateOf(RosterPlayer prospect) => $"EST OVR: {HubText.Grade(prospect.Roster.estimatedOverall![prospect.Slot])}";

    public static void ShowProspect(PlayerDisplaySlot slot, RosterPlayer prospect) =>
        slot.SetPlayerData(prospect, PortraitPlate.NoClub, prospect.FullName, $"{prospect.Position} | AGE: {prospect.Age}",
            EstimateOf(prospect));

    public void Show(FranchiseLeague league)
    {
        var roster = league.UserRoster;
        foreach (var (ring, (title, category, unit)) in rings.Zip(rankedStats))
            ring.ShowRank(league, title, category, unit);

        List<int> leftOut = [league.UserDepthChart.GetStartingFB()]; // a back in another's place is no need
        foreach (var pair in needs)
        {
            var starter = roster.FindWorstStarter(league.UserDepthChart, leftOut);
            leftOut.Add(starter);
            ShowPair(pair, starter, league.Draft.FindProspects(roster.pos[starter]).FirstOrDefault());
        }

        var bestFirst = TeamAttributes.allPositions.SelectMany(league.Draft.FindProspects)
            .OrderByDescending(static prospect => prospect.Roster.estimatedOverall![prospect.Slot])
            .DistinctBy(static prospect => prospect.Position); // or they would often be three quarterbacks
        foreach (var (pair, prospect) in bestAvailable.Zip(bestFirst))
            ShowPair(pair, roster.FindWorstStarterAtPosition(prospect.Position, league.UserDepthChart), prospect);

        void ShowPair((PlayerDisplaySlot Starter, PlayerDisplaySlot Prospect) pair, int starter, RosterPlayer prospect)
        {
            pair.Starter.Hide();
            pair.Prospect.Hide();
            if (roster.pos[starter] != Position.None)
                pair.Starter.SetPlayerData(new(roster, starter), league.UserTeam);
            if (prospect != default)
                ShowProspect(pair.Prospect, prospect);
        }
    }

    static (PlayerDisplaySlot, PlayerDisplaySlot)[] AddPairs(Layout panel)
    {
        const float Width = 354, Height = 112;
        panel.Caption(12, 66, Width, "Your starter");
        panel.Caption(378, 66, Width, "Prospect");
        var tops = Enumerable.Range(0, Pairs).Select(static i => 82 + i * (Height + 8));
        return [.. tops.Select(top =>
            (new PlayerDisplaySlot(panel, 12, top, Width, Height), new PlayerDisplaySlot(panel, 378, top, Width, Height)))];
    }
}
