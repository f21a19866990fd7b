namespace ZentrikFootball;

/// <summary>Where the year stands: the regular season, three playoff weeks, and then one week that is the offseason.</summary>
public sealed class SeasonCalendar(SGD_FranchiseData data)
{
    public const int baseYear = 2019;
    public const int PlayoffRounds = 3;

    public int Week => data.currentWeek;

    /// <summary>1 to 3 in the playoffs, 0 before them and 4 after them.</summary>
    public int PlayoffRound => Math.Max(0, Week - data.weeksInSeason);

    /// <summary>The year of the season being played or, in the offseason, of the one just finished.</summary>
    public int SeasonYear => FinancialYear - (IsSeasonOver() ? 1 : 0);

    /// <summary>Counted from 1.</summary>
    public int Season => SeasonYear - baseYear + 1;

    /// <summary>The books are closed with the last game, so the offseason belongs to the next year.</summary>
    public int FinancialYear => baseYear + data.seasonNumber;

    public bool InRegularSeason() => PlayoffRound == 0;

    public bool IsFirstRoundOfPlayoffs() => PlayoffRound == 1;

    public bool IsSecondRoundOfPlayoffs() => PlayoffRound == 2;

    public bool IsThirdRoundOfPlayoffs() => PlayoffRound == PlayoffRounds;

    public bool IsSeasonOver() => PlayoffRound > PlayoffRounds;

    public void SetCurrentWeek(int weekNum)
    {
        data.currentWeek = weekNum;
        PersistentData.seasonWeek = weekNum;
    }
}
