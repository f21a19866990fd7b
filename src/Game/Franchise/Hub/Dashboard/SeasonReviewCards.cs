namespace ZentrikFootball;

/// <summary>
/// How the season ended: for the user, for the three champions, and for the four teams that played for a place in a tier.
/// </summary>
sealed class SeasonReviewCards
{
    readonly Label summaryTitle;
    readonly Label summary;
    readonly Image nextTier;
    readonly TeamChampionSlot[] champions;
    readonly TeamPromotionSlot[] promotions;

    public SeasonReviewCards(Layout column, FranchiseManager franchise)
    {
        var summaryCard =
            column.Card(0, 0, column.Width, 176, "Season summary", franchise.Show<FranchiseStandingsManager>, out summaryTitle);
        summary = summaryCard.Paragraph(38, 54, 440, 116, "", TextStyle.Label);
        summaryCard.Caption(column.Width - 270, 108, 120, "Next season", Align.Right);
        nextTier = summaryCard.Picture(column.Width - 140, 56, 104, 104);
        var championsCard = column.Card(0, 192, column.Width, 252, "Champions", franchise.Show<FranchiseScheduleManager>, out _);
        champions = [.. LeagueSchedule.Tiers.Select(tier => new TeamChampionSlot(championsCard.Tile(12 + (tier - 1) * 243, 56, 234, 184)))];
        var promotionsCard = column.Panel(0, 460, column.Width, 200, "Promotion and relegation");
        promotions = [.. Enumerable.Range(0, 4).Select(i =>
            new TeamPromotionSlot(promotionsCard.Tile(12 + i % 2 * 366, 56 + i / 2 * 70, 354, 62)))];
    }

    public void Show(FranchiseLeague league)
    {
        var year = league.Calendar.SeasonYear;
        var playoffs = league.Playoffs;
        summaryTitle.Text = $"{year} SEASON SUMMARY";
        summary.Text = MatchupCard.GetSeasonEndSummaryText(league).Replace("\n\n", "\n").Replace("\n ", "\n");
        foreach (var tier in LeagueSchedule.Tiers)
            champions[tier - 1].Show(playoffs.ChampionOf(tier), tier, year);
        nextTier.Show(HubArt.TierLogo(league.Data.currentTier));
        foreach (var (row, tier) in LeagueSchedule.Tiers[1..].Index())
        {
            var swap = playoffs.IsChampionPromoted(tier) ? 1 : 0;
            ShowMove(promotions[2 * row], playoffs.ChampionOf(tier), from: tier, to: tier - swap);
            ShowMove(promotions[2 * row + 1], playoffs.DefenderAgainst(tier), from: tier - 1, to: tier - 1 + swap);
        }

        void ShowMove(TeamPromotionSlot slot, int team, int from, int to)
        {
            slot.Show(team, from, to);
            if (team == league.UserTeam)
                nextTier.Show(HubArt.TierLogo(to));
        }
    }
}
