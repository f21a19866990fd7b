using System;

namespace ZentrikFootball;

// The sequences in which the voices take turns.
public sealed partial class CommentaryManager
{
    const int CloseRatingGap = 2, LopsidedRatingGap = 13, StrongRating = 86;

    static MatchStage Stage => Game.IsSeasonMode ? PersistentData.matchStage : MatchStage.RegularSeason;
    static int RatingGap => Math.Abs(PersistentData.userTeamRatings[0] - PersistentData.compTeamRatings[0]);
    static bool IsTopMatchup => RatingGap <= CloseRatingGap && PersistentData.userTeamRatings[0] >= StrongRating;

    public void PlayPregameIntro()
    {
        IsOnAir = true;
        announcer.PlayPregameGeneric();
        announcer.PlayAnnouncerIntroduction();
        PlayPreview();
        AddPause();
        announcer.PlayPregameResponseToAnalyst();
        AddPause();
        PlayFinalRemarks();
        ClearQueueAfterThis();
    }

    public void PlayHalftimeReportSequence()
    {
        if (!reporter.playedHalftimeReport)
            PlayFromSideline(reporter.PlayHalftimeReport);
    }

    public void PlayWeatherReportSequence()
    {
        if (!MatchWeather.IsRain && !MatchWeather.IsSnow && !MatchWeather.IsStrongWind)
            reporter.playedWeatherReport = true;
        if (!reporter.playedWeatherReport && !IsHalfOver)
            PlayFromSideline(reporter.PlayWeatherReport);
    }

    /// <summary>Ends without a clear-queue marker, which would drop the final score that the announcer adds next.</summary>
    public void PlayPlayerOfGame(bool onUserTeam, int indexOnTeam)
    {
        ClearQueue();
        announcer.PlayPlayerOfGameIntro();
        AddPause();
        analyst.PlayPlayerOfGameSelection(onUserTeam, indexOnTeam);
        AddPause();
        analyst.PlayPlayerOfGameOutro();
    }

    void PlayPreview()
    {
        if (Stage == MatchStage.Championship)
            analyst.PlayPregameChampionship();
        else if (Stage == MatchStage.Playoffs)
            analyst.PlayPregamePlayoffs();
        else if (MatchWeather.IsRain && Random.Chance(75))
            analyst.PlayPregameRain();
        else if (MatchWeather.IsSnow && Random.Chance(75))
            analyst.PlayPregameSnow();
        else if (IsTopMatchup && Random.Chance(75))
            analyst.PlayPregameCloseMatchup();
        else if (RatingGap >= LopsidedRatingGap && Random.Chance(75))
            analyst.PlayPregameLopsidedMatchup();
        else
            analyst.PlayPregameGeneric();
    }

    void PlayFinalRemarks()
    {
        if (Stage == MatchStage.Championship)
            announcer.PlayPregameFinalRemarksChampionship();
        else if (Stage == MatchStage.Playoffs)
            announcer.PlayPregameFinalRemarksPlayoffs();
        else if ((MatchWeather.IsRain || MatchWeather.IsSnow) && Random.Chance(75))
            announcer.PlayPregameFinalRemarksSnowRain();
        else if (IsTopMatchup && Random.Chance(50))
            announcer.PlayPregameFinalRemarksCloseMatchup();
        else
            announcer.PlayPregameFinalRemarksGeneric();
    }

    void PlayFromSideline(Action report)
    {
        announcer.PlayCalldownToReporter();
        AddPause();
        report();
        AddPause();
        announcer.PlayResponseToReporter();
        ClearQueueAfterThis();
    }
}
