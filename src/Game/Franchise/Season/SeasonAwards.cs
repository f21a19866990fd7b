using System;

namespace ZentrikFootball;

/// <summary>Chooses the ten awards of a regular season.</summary>
sealed class SeasonAwards(FranchiseLeague league)
{
    readonly SGD_FranchiseData data = league.Data;

    public static void SetYearAwards(FranchiseLeague league)
    {
        var awards = new SeasonAwards(league);
        awards.ChooseMainAwards();
        awards.ChoosePositionAwards();
    }

    /// <summary>A team takes at most one of the three: the best player of all comes first, then the attacker, then the defender.</summary>
    void ChooseMainAwards()
    {
        var teams = league.Teams.ToList();
        data.mvp = Choose(AwardType.League_MVP, teams,
            static (stats, _) => stats.GetOverallMVP(PlayerStats.Nobody), static stats => stats.GetTotalStatScore);
        teams.Remove(data.mvp.teamIndex);
        data.offPlayerOfTheYear = Choose(AwardType.Offensive_Player_Of_The_Year, teams,
            static (stats, _) => stats.GetOffensiveMVP(PlayerStats.Nobody), static stats => stats.GetOffensiveStatScore);
        teams.Remove(data.offPlayerOfTheYear.teamIndex);
        data.defPlayerOfTheYear = Choose(AwardType.Defensive_Player_Of_The_Year, teams,
            static (stats, _) => stats.GetDefensiveMVP(PlayerStats.Nobody), static stats => stats.GetDefensiveStatScore);
    }

    void ChoosePositionAwards()
    {
        data.rookieOfTheYear = Choose(AwardType.Rookie_Of_The_Year, league.Teams, FindRookie, static stats => stats.GetTotalStatScore);
        data.quarterbackOfTheYear = ChooseAttacker(AwardType.Quarterback_Of_The_Year, Position.QB);
        data.runningBackOfTheYear = ChooseAttacker(AwardType.Running_Back_Of_The_Year, Position.RB);
        data.receiverOfTheYear = ChooseAttacker(AwardType.Receiver_Of_The_Year, Position.WR);
        data.defensiveLinemanOfTheYear = ChooseDefender(AwardType.Defensive_Lineman_Of_The_Year, Position.DL);
        data.linebackerOfTheYear = ChooseDefender(AwardType.Linebacker_Of_The_Year, Position.LB);
        data.defensiveBackOfTheYear = ChooseDefender(AwardType.Defensive_Back_Of_The_Year, Position.DB);
    }

    Award ChooseAttacker(AwardType type, Position position) => Choose(type, league.Teams,
        (stats, roster) => stats.GetMVPByPosition(position, roster, PlayerStats.Nobody), static stats => stats.GetOffensiveStatScore);

    Award ChooseDefender(AwardType type, Position position) => Choose(type, league.Teams,
        (stats, roster) => stats.GetMVPByPosition(position, roster, PlayerStats.Nobody), static stats => stats.GetDefensiveStatScore);

    /// <summary>A team without rookies names slot 0, whoever that is.</summary>
    static int FindRookie(PlayerStats stats, TeamAttributes roster) =>
        stats.GetRookieMVP(roster, PlayerStats.Nobody) is var rookie && roster.yearsPro[rookie] < 1 ? rookie : PlayerStats.Nobody;

    /// <summary>Each team sends its best player. Of equal scores the first team's wins; without a score nobody does.</summary>
    Award Choose(AwardType type, IEnumerable<int> teams,
        Func<PlayerStats, TeamAttributes, int> findBest, Func<PlayerStats, Func<int, float>> scoring)
    {
        var award = new Award(type);
        foreach (var team in teams)
        {
            var (stats, roster) = (league.PlayerStatsOf(team), league.RosterOf(team));
            var slot = findBest(stats, roster);
            if (slot != PlayerStats.Nobody && scoring(stats)(slot) is var score && score > award.statScore)
                award.SetAwardData(roster, stats, team, slot, score, type);
        }
        return award;
    }
}
