using System;

namespace ZentrikFootball;

/// <summary>Chooses the ten awards of a regular season. Team after team challenges the holders with its best players.</summary>
sealed class SeasonAwards(FranchiseLeague league, int team)
{
    readonly SGD_FranchiseData data = league.Data;
    readonly TeamAttributes roster = league.RosterOf(team);
    readonly PlayerStats stats = league.PlayerStatsOf(team);

    public static void SetYearAwards(FranchiseLeague league)
    {
        var data = league.Data;
        data.mvp = new(AwardType.League_MVP);
        data.offPlayerOfTheYear = new(AwardType.Offensive_Player_Of_The_Year);
        data.defPlayerOfTheYear = new(AwardType.Defensive_Player_Of_The_Year);
        data.rookieOfTheYear = new(AwardType.Rookie_Of_The_Year);
        data.quarterbackOfTheYear = new(AwardType.Quarterback_Of_The_Year);
        data.runningBackOfTheYear = new(AwardType.Running_Back_Of_The_Year);
        data.receiverOfTheYear = new(AwardType.Receiver_Of_The_Year);
        data.defensiveLinemanOfTheYear = new(AwardType.Defensive_Lineman_Of_The_Year);
        data.linebackerOfTheYear = new(AwardType.Linebacker_Of_The_Year);
        data.defensiveBackOfTheYear = new(AwardType.Defensive_Back_Of_The_Year);
        foreach (var team in league.Teams)
        {
            var challenger = new SeasonAwards(league, team);
            challenger.ChallengeMainAwards();
            challenger.ChallengePositionAwards();
        }
    }

    /// <summary>A team takes at most one of the three. A displaced MVP moves down, whoever held that award.</summary>
    void ChallengeMainAwards()
    {
        var mvp = data.mvp!;
        var best = stats.GetOverallMVP(PlayerStats.Nobody);
        if (stats.GetTotalStatScore(best) > mvp.statScore)
        {
            var runnerUp = mvp.IsOffensivePlayer() ? data.offPlayerOfTheYear! : data.defPlayerOfTheYear!;
            runnerUp.CopyAwardData(mvp, runnerUp.awardType);
            Challenge(mvp, best, stats.GetTotalStatScore);
        }
        else if (!Challenge(data.offPlayerOfTheYear!, stats.GetOffensiveMVP(best), stats.GetOffensiveStatScore))
        {
            Challenge(data.defPlayerOfTheYear!, stats.GetDefensiveMVP(best), stats.GetDefensiveStatScore);
        }
    }

    void ChallengePositionAwards()
    {
        // A team without rookies answers with slot 0, whoever that is.
        var rookie = stats.GetRookieMVP(roster, PlayerStats.Nobody);
        if (roster.yearsPro[rookie] < 1)
            Challenge(data.rookieOfTheYear!, rookie, stats.GetTotalStatScore);
        Challenge(data.quarterbackOfTheYear!, BestAt(Position.QB), stats.GetOffensiveStatScore);
        Challenge(data.runningBackOfTheYear!, BestAt(Position.RB), stats.GetOffensiveStatScore);
        Challenge(data.receiverOfTheYear!, BestAt(Position.WR), stats.GetOffensiveStatScore);
        Challenge(data.defensiveLinemanOfTheYear!, BestAt(Position.DL), stats.GetDefensiveStatScore);
        Challenge(data.linebackerOfTheYear!, BestAt(Position.LB), stats.GetDefensiveStatScore);
        Challenge(data.defensiveBackOfTheYear!, BestAt(Position.DB), stats.GetDefensiveStatScore);
    }

    int BestAt(Position position) => stats.GetMVPByPosition(position, roster, PlayerStats.Nobody);

    /// <returns>Whether the player took the award.</returns>
    bool Challenge(Award award, int slot, Func<int, float> scoreOf)
    {
        if (scoreOf(slot) <= award.statScore)
            return false;
        award.SetAwardData(roster, stats, team, slot, scoreOf(slot), award.awardType);
        return true;
    }
}
