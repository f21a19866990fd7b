using System;

namespace ZentrikFootball;

/// <summary>The players of the week. They are shown once the week is over.</summary>
static class WeeklyAwards
{
    /// <summary>The best of the winner challenge those of the earlier games. Of equal scores the earlier one stays.</summary>
    public static void Consider(FranchiseLeague league, Fixture game)
    {
        var winner = game.IsWonBy(game.Home) ? game.Home : game.Away;
        if (!game.IsWonBy(winner))
            return;
        var stats = game.SummaryOf(winner)!.PlayerStats!;
        Challenge(league.Data.offPlayersOfTheWeek, AwardType.Offensive_Player_Of_The_Week,
            stats.GetOffensiveMVP(PlayerStats.Nobody), stats.GetOffensiveStatScore);
        Challenge(league.Data.defPlayersOfTheWeek, AwardType.Defensive_Player_Of_The_Week,
            stats.GetDefensiveMVP(PlayerStats.Nobody), stats.GetDefensiveStatScore);

        void Challenge(Award?[] holders, AwardType type, int slot, Func<int, float> scoreOf)
        {
            ref var holder = ref holders[game.Week - 1];
            if (scoreOf(slot) <= (holder?.statScore ?? 0))
                return;
            holder = new(type);
            holder.SetAwardData(league.RosterOf(winner), stats, winner, slot, scoreOf(slot), type);
        }
    }
}
