using System;
using static ZentrikFootball.FacilityItem;

namespace ZentrikFootball;

/// <summary>The morale of the user's team, from 0 to 1.</summary>
public sealed class TeamMorale(FranchiseLeague league)
{
    const float Percent = .01f;

    /// <summary>So much that one such coach keeps the morale at its top.</summary>
    const float LockerRoomHeroBonus = 3;

    static readonly FacilityItem[] basicChanges =
    [
        GENERAL_SEATING, LUXURY_BOXES, VENDOR_AREAS, RESTROOMS, WEIGHT_ROOM, AEROBIC_ROOM,
        PRACTICE_FIELDS, FILM_ROOM, TRAINERS_ROOM, BUSES, PLANES, HOTELS,
    ];

    SGD_FranchiseData Data => league.Data;

    public float GetTeamMorale_Float() => Data.teamMoraleValue;

    public int GetTeamMorale_Int() => (int)MathF.Round(Data.teamMoraleValue * 100);

    public void IncreaseTeamMorale(float increaseAmt) => Data.teamMoraleValue = Math.Clamp(Data.teamMoraleValue + increaseAmt, 0, 1);

    public void Apply(MoraleEvent what) => IncreaseTeamMorale((int)what / 100f);

    /// <summary>The weekly change. It rests once the user's team is out of the playoffs.</summary>
    public void UpdateTeamMorale()
    {
        if (!league.Calendar.InRegularSeason() && Data.seasonOverForUser)
            return;
        var opponent = league.SeasonOf(FindLatestOpponent());
        var opponentWinRate = opponent.wins / (float)Math.Max(1, opponent.wins + opponent.losses);
        var change = GetWeeklyChange(league.SeasonOf(league.UserTeam).streak, opponentWinRate, league.Practice.Intensity);
        IncreaseTeamMorale(change + LockerRoomHeroBonus * league.Staff.CountWithBadge(CoachBadgeName.Locker_Room_Hero));
    }

    /// <summary>Light practice cheers and hard practice wears, but only half as much when it works against the streak.</summary>
    public static float GetWeeklyChange(int streak, float opponentWinRate, int practiceIntensity)
    {
        var result = streak >= 1 ? .01f + .02f * opponentWinRate : -.01f - .02f * (1 - opponentWinRate);
        var practice = (PracticePlan.NormalIntensity - practiceIntensity) * Percent;
        if (streak * practice < 0)
            practice /= 2;
        return .005f * streak + result + practice;
    }

    /// <summary>Basic facilities count for or against the club; luxuries only for it.</summary>
    public void CalculateBeginningOfSeasonMorale()
    {
        var basics = basicChanges.Sum(StepsAboveOkay) / (float)basicChanges.Length * 3.5f;
        var luxuries = SGD_FranchiseData.Luxuries.Sum(item => Math.Max(0, StepsAboveOkay(item)));
        IncreaseTeamMorale((basics + luxuries) * Percent);

        int StepsAboveOkay(FacilityItem item) => league.Facilities.ConditionOf(item) - FacilityConditions.OKAY;
    }

    /// <summary>A team that waits for its relegation game has had no opponent since the regular season.</summary>
    int FindLatestOpponent()
    {
        for (var week = Data.currentWeek; ; week--)
            if (league.Schedule.FindFixture(league.UserTeam, week) is { } fixture)
                return fixture.OpponentOf(league.UserTeam);
    }
}
