namespace ZentrikFootball;

/// <summary>The best passer, rusher and receiver, one below the other.</summary>
sealed class LeaderCards
{
    static readonly string[] Titles = ["PASSING LEADER", "RUSHING LEADER", "RECEIVING LEADER"];

    readonly PlayerDisplaySlot[] cards;
    readonly Label emptyText;

    public LeaderCards(Layout panel)
    {
        cards = [.. Titles.Select((_, i) => new PlayerDisplaySlot(panel, 12, 54 + i * 87, panel.Width - 24, 82))];
        emptyText = panel.Text(0, panel.Height / 2 + 16, panel.Width, "No game has been played yet.", TextStyle.Body, Align.Center,
            Palette.LightGray);
    }

    /// <param name="leaders">In passing, rushing and receiving; none before the first game.</param>
    public void Show(FranchiseLeague league, (int Team, int Slot)[] leaders)
    {
        emptyText.SceneObject.SetActive(leaders.Length == 0);
        foreach (var card in cards)
            card.Hide();
        foreach (var (i, (team, slot)) in leaders.Index())
        {
            var stats = league.PlayerStatsOf(team);
            var player = new RosterPlayer(league.RosterOf(team), slot);
            int[] yards = [stats.qbPassYards[slot], stats.rushYards[slot], stats.recYards[slot]];
            var touchdowns = i == 0 ? stats.qbTds[slot] : stats.tds[slot];
            if (player.Position != Position.None)
                cards[i].SetPlayerData(player, team, player.ShortName, Titles[i], $"{yards[i]} YDS  |  {touchdowns} TDS");
        }
    }
}
