using System;

namespace ZentrikFootball;

/// <summary>The sideline reporter: one report on bad weather in the first half, and one on a team early in the second.</summary>
public sealed class ReporterAudio() : CommentaryVoice("reporteraudio/")
{
    /// <summary>The stories judge yards by quarters of this length.</summary>
    const int FullQuarterSeconds = 900;

    /// <summary>Something worth reporting about a team, with the set for that team and the set for its opponent.</summary>
    /// <param name="Holds">
    /// Judges the statistics of the team and of its opponent. The last number turns their yards into those of full quarters.
    /// </param>
    sealed record Story(Func<TeamGameStats, TeamGameStats, float, bool> Holds, string OwnSet, string? OpponentSet);

    static readonly Story
        narrowLead = new((team, other, _) => team.score - other.score is >= 1 and <= 8, "WINNING_ONE_POSSESSION", "LOSING_ONE_POSSESSION"),
        clearLead = new((team, other, _) => team.score - other.score >= 9, "WINNING_TWO_POSSESSIONS", "LOSING_TWO_POSSESSIONS"),
        turnovers = new((team, other, _) => team.turnovers > other.turnovers, "POOR_TURNOVERS", "GOOD_TURNOVERS"),
        sacks = new((team, _, _) => team.sacks >= 5, "GOOD_SACKS", "GAVE_UP_SACKS"),
        passHigh = new((team, _, scale) => team.passYards * scale > 250, "GOOD_PASSING", "POOR_PASS_DEFENSE"),
        passLow = new((team, _, scale) => team.passYards * scale < 100, "POOR_PASSING", "GOOD_PASS_DEFENSE"),
        rushHigh = new((team, _, scale) => team.rushYards * scale > 100, "GOOD_RUNNING", "POOR_RUN_DEFENSE"),
        rushLow = new((team, _, scale) => team.rushYards * scale < 40, "POOR_RUNNING", "GOOD_RUN_DEFENSE"),
        thirdDowns = new((team, _, _) => team.thirdDownSuc > .75f * team.thirdDownAtt, "GOOD_THIRD_DOWNS", null);

    /// <summary>The first story that holds is told. Each order takes a quarter of the rolls, and one stands here twice.</summary>
    static readonly Story[][] orders =
    [
        [sacks, passHigh, passLow, rushHigh, rushLow, thirdDowns, turnovers, narrowLead, clearLead],
        [narrowLead, clearLead, turnovers, thirdDowns, rushLow, rushHigh, passLow, passHigh, sacks],
        [rushLow, rushHigh, passLow, passHigh, sacks, thirdDowns, turnovers, narrowLead, clearLead],
        [narrowLead, clearLead, turnovers, thirdDowns, rushLow, rushHigh, passLow, passHigh, sacks],
    ];

    public bool playedHalftimeReport, playedWeatherReport;

    (AudioPath City, AudioPath Name) homeIntro, awayIntro;

    public override void LoadTeamAudio()
    {
        homeIntro = LoadIntro(home: true);
        awayIntro = LoadIntro(home: false);
        playedHalftimeReport = playedWeatherReport = false;
    }

    public void PlayWeatherReport()
    {
        playedWeatherReport = true;
        if (MatchWeather.IsRain)
            Say("RAIN");
        else if (MatchWeather.IsSnow)
            Say("SNOW");
        else if (MatchWeather.IsStrongWind)
            Say("WIND");
    }

    public void PlayHalftimeReport()
    {
        playedHalftimeReport = true;
        var aboutUserTeam = Chance(50);
        Say("INTRO");
        commentary.AddPause();
        PlayHalftimeIntro(IsHome(aboutUserTeam) ? homeIntro : awayIntro);
        commentary.AddPause();
        PlayReportOnStat(aboutUserTeam);
        commentary.AddPause();
        Say("OUTRO");
    }

    public void PlayReportOnStat(bool reportingForUserTeam) =>
        Say(ChooseReport(
            StatsOf(userTeam: true), StatsOf(userTeam: false), reportingForUserTeam, Roll(), MatchManager.instance.gameLength));

    /// <summary>Never chosen by <see cref="PlayReportOnStat"/>.</summary>
    public void PlayReport_PoorThirdDownConversion() => Say("POOR_THIRD_DOWN");

    /// <summary>The name of the set to report from.</summary>
    /// <param name="roll">0 to 99. The upper half tests the computer's team first.</param>
    internal static string ChooseReport(
        TeamGameStats user, TeamGameStats comp, bool reportingForUserTeam, int roll, int quarterSeconds = FullQuarterSeconds)
    {
        bool[] teams = [roll < 50, roll >= 50];
        var yardScale = (float)FullQuarterSeconds / quarterSeconds;
        foreach (var story in orders[roll / 25])
        {
            foreach (var userTeam in teams)
            {
                var set = userTeam == reportingForUserTeam ? story.OwnSet : story.OpponentSet;
                if (set is not null && story.Holds(userTeam ? user : comp, userTeam ? comp : user, yardScale))
                    return set;
            }
        }
        return thirdDowns.OwnSet;
    }

    void PlayHalftimeIntro((AudioPath City, AudioPath Name) intro)
    {
        if (isLoaded)
            PlayRandomClip(Chance(50) ? intro.Name : intro.City);
    }

    (AudioPath City, AudioPath Name) LoadIntro(bool home)
    {
        var generic = Set(home ? "HOME" : "AWAY");
        var city = Script?.ForTeam("HALFTIME_INTRO_TEAM_CITIES/team_$team", SideAt(home)) ?? generic;
        return (city, Script?.ForTeam("HALFTIME_INTRO_TEAM_NAMES/team_$team", SideAt(home)) ?? city);
    }
}
