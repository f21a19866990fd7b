namespace ZentrikFootball;

/// <summary>The all-time record of the user's franchise.</summary>
public sealed class FranchiseStatsManager : HubWindow
{
    const float UpperHeight = 380, LowerTop = Top + UpperHeight + Measures.Gap, LowerHeight = Measures.ContentBottom - LowerTop;

    readonly List<(Image Trophy, Label Count)> championships = [];
    TierShares tierShares = null!;
    CircularStatDisplay winPercentage = null!;
    Label[] offenseRecords = [], defenseRecords = [];

    protected override void Build(Layout window)
    {
        AddBanner("Franchise records");
        var titles = window.Panel(Left, Top, HalfWidth, UpperHeight, "Championships");
        foreach (var tier in LeagueSchedule.Tiers)
        {
            var left = 12 + (tier - 1) * 240;
            titles.Caption(left, 286, 240, $"Tier {tier}", Align.Center);
            championships.Add((titles.Picture(left + 20, 64, 200, 200), titles.Text(left, 328, 240, "", TextStyle.Score, Align.Center)));
        }
        var history = window.Panel(RightHalf, Top, HalfWidth, UpperHeight, "All-time record");
        winPercentage = new(history, 12, 64, 280, 200);
        history.Caption(316, 120, 400, "Seasons in each tier");
        tierShares = new(history, 316, 164, 400, step: 48);
        offenseRecords = AddRecords(window, Left, "Best games", "Largest win", "Most total yards", "Most pass yards", "Most rush yards");
        defenseRecords = AddRecords(window, RightHalf, "Best season and defense",
            "Best season", "Fewest total yards allowed", "Fewest pass yards allowed", "Fewest rush yards allowed");
    }

    protected override void Open()
    {
        var (wins, losses) = (Data.allTimeWins, Data.allTimeLosses);
        int[] titles = [Data.tier1Championships, Data.tier2Championships, Data.tier3Championships];
        foreach (var (i, (trophy, count)) in championships.Index())
        {
            trophy.Show(HubArt.Trophy(i + 1));
            trophy.Color = Color.White.WithAlpha(titles[i] > 0 ? 1 : .35f);
            count.Text = $"{titles[i]}";
        }
        tierShares.Show(Data);
        winPercentage.SetValues("", HubText.WinPercentage(wins, losses), $"{wins}-{losses}", HubText.WinRatio(wins, losses));
        Fill(offenseRecords, Data.largestWin, Data.mostTotalYards, Data.mostPassYards, Data.mostRushYards);
        Fill(defenseRecords, $"{Data.bestSeason_Wins}-{Data.bestSeason_Losses}",
            Lowest(Data.lowestTotalYards), Lowest(Data.lowestPassYards), Lowest(Data.lowestRushYards));

        // Before the first game the record holds a placeholder.
        int Lowest(int yards) => wins + losses > 0 ? yards : 0;
    }

    protected override void Leave() => Franchise.ShowStatisticsTab();

    static Label[] AddRecords(Layout window, float x, string heading, params string[] names)
    {
        var panel = window.Panel(x, LowerTop, HalfWidth, LowerHeight, heading);
        return [.. names.Select((name, i) => panel.Tile(12, 56 + i * 64, HalfWidth - 24, 58).ValueLine(20, 29, HalfWidth - 64, name))];
    }

    static void Fill(Label[] labels, params object[] values)
    {
        foreach (var (label, value) in labels.Zip(values))
            label.Text = $"{value}";
    }
}
