using System;

namespace ZentrikFootball;

/// <summary>The best passer, rusher and receiver, side by side.</summary>
sealed class LeaderCards
{
    static readonly string[] titles = ["PASSING LEADER", "RUSHING LEADER", "RECEIVING LEADER"];

    readonly PlayerDisplaySlot[] cards;
    readonly SceneObject emptyNote;

    public LeaderCards(Layout panel)
    {
        cards = [.. titles.Select((_, i) => new PlayerDisplaySlot(panel, 12 + i * 243, 56, 234, panel.Height - 68))];
        emptyNote = new EmptyNote(Icon.Chart, "No game has been played yet").Build(panel.Area(0, 56, panel.Width, panel.Height - 56));
    }

    /// <param name="leaders">In passing, rushing and receiving; none before the first game.</param>
    public void Show(FranchiseLeague league, (int Team, int Slot)?[] leaders)
    {
        emptyNote.SetActive(Array.TrueForAll(leaders, static leader => leader is null));
        foreach (var card in cards)
            card.Hide();
        foreach (var (i, leader) in leaders.Index())
            if (leader is var (team, slot))
                ShowLeader(i, league, team, slot);
    }

    void ShowLeader(int place, FranchiseLeague league, int team, int slot)
    {
        var stats = league.PlayerStatsOf(team);
        var player = new RosterPlayer(league.RosterOf(team), slot);
        int[] yards = [stats.qbPassYards[slot], stats.rushYards[slot], stats.recYards[slot]];
        var touchdowns = place == 0 ? stats.qbTds[slot] : stats.tds[slot];
        if (player.Position != Position.None && yards[place] > 0)
            cards[place].SetPlayerData(player, team, player.ShortName, titles[place], $"{yards[place]} YDS  |  {touchdowns} TDS");
    }
}
