using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Penalties, timeouts, quarters, and the opening and closing of the broadcast.
public sealed partial class AnnouncerAudio
{
    public const string JokeResponses = "JOKE_RESPONSES";

    const string TiedSet = "END_OF_QUARTER_SCORE_TIED";

    const float PauseBeforeFinalScore = .2f;

    static readonly string[] endOfQuarterSets = ["END_OF_1ST_QUARTER", "END_OF_2ND_QUARTER", "END_OF_3RD_QUARTER"];

    static bool IsPenaltyOnOffense => Penalties.GetPenaltyOnPlay().GetOffenseOrDefense() == "Offense";
    static int UserLead => MatchSide.User.Lead;

    public void PlayFlagThrown() => Say("FLAG_THROWN");

    /// <summary>Its first two lines bring news. The others speak of a flag that was called when it fell.</summary>
    public void PlayFlagAfterPlay()
    {
        var first = Penalties.GetPenaltyOnPlay().time == PenaltyTime.DuringPlay ? 3 : 1;
        PlayLine(Set("AFTER_PLAY"), commentary.Random.Between(first, first + 1));
    }

    public void PlayEndAddition_Penalty() => Say("PLAY_ENDING_ADDITION_PENALTY");

    public void PlayAcceptPenalty() => Say("ACCEPTING_PENALTY");

    public void PlayDeclinePenalty() => Say("DECLINING_PENALTY");

    /// <param name="timeOutsLeft">After this one.</param>
    public void PlayCallingTimeout(bool userTeam, int timeOutsLeft)
    {
        var set = timeOutsLeft switch
        {
            2 => Chance(75) ? "CALLING_TIMEOUT_1ST" : "CALLING_TIMEOUT_GENERIC",
            1 => Chance(75) ? "CALLING_TIMEOUT_2ND" : "CALLING_TIMEOUT_GENERIC",
            _ => "CALLING_TIMEOUT_3RD",
        };
        commentary.DropWaitingRemark();
        Say(set, new(UserTeam: userTeam));
    }

    public void PlayEndOfQuarter()
    {
        commentary.DropWaitingRemark();
        if (TimeManager.quarter <= endOfQuarterSets.Length)
            Say(endOfQuarterSets[TimeManager.quarter - 1]);
        commentary.AddPause();
        if (UserLead == 0 && StatsOf(userTeam: true).score == 0)
            Say("END_OF_QUARTER_SCORE_ZERO");
        else
            PlayScoreLine(UserLead == 0 ? TiedSet : "END_OF_QUARTER_SCORE_ONE_TEAM_WINNING", UserLead > 0);
        commentary.ClearQueueAfterThis();
    }

    public void PlayPlayerOfGameIntro() => Say("END_OF_4TH_QUARTER");

    public void PlayEndOfGame()
    {
        SayAfterPause("END_GAME_OUTRO");
        commentary.AddPause();
        PlayFinalScore_Generic();
        SayAfterPause("END_GAME_FINAL_REMARKS");
        commentary.ClearQueueAfterThis();
    }

    public void PlayFinalScore_Generic()
    {
        Say("END_GAME_GENERIC_SCORE", new(UserTeam: UserLead > 0));
        commentary.AddPause(PauseBeforeFinalScore);
        PlayScore();
    }

    public void PlayInjuredPlayer()
    {
        commentary.DropWaitingRemark();
        SayAfterPause("INJURY");
    }

    /// <summary>Leaves the length of the line with the advert break, which waits for it.</summary>
    public void PlayBeforeCommercial()
    {
        commentary.StopCurrentClip();
        var set = Set("BEFORE_COMMERCIAL");
        var number = commentary.Random.Between(1, set.count);
        PlayLine(set, number);
        if (AudioManager.GetAudioClip(set, number) is { } clip)
            ADManager.beforeAdAnnouncerClipLength = clip.Length;
    }

    public void PlayAfterCommercial() => Interrupt("AFTER_COMMERCIAL");

    public void PlayCalldownToReporter() => Say("CALLDOWN_TO_REPORTER");

    public void PlayResponseToReporter() => Say("RESPONSE_TO_REPORTER");

    public void PlayPregameGeneric() => PlayRandomClip(stadiumLocation ?? Set("GENERIC_INTRODUCTION"));

    public void PlayAnnouncerIntroduction() => Say("ANNOUNCER_INTRODUCTIONS");

    public void PlayPregameResponseToAnalyst() => Say("RESPONSE_TO_ANALYST");

    public void PlayPregameFinalRemarksGeneric() => Say("FINAL_REMARKS_GENERIC");

    public void PlayPregameFinalRemarksSnowRain() => Say("FINAL_REMARKS_SNOW_OR_RAIN");

    public void PlayPregameFinalRemarksCloseMatchup() => Say("FINAL_REMARKS_CLOSE_MATCHUP");

    public void PlayPregameFinalRemarksStarPlayer() => Say("FINAL_REMARKS_STAR_PLAYER");

    public void PlayPregameFinalRemarksSeasonGame() => PlayLine(Set("FINAL_REMARKS_SEASON_GAME"), PersistentData.seasonWeek);

    public void PlayPregameFinalRemarksPlayoffs() => Say("FINAL_REMARKS_PLAYOFFS");

    public void PlayPregameFinalRemarksChampionship() => Say("FINAL_REMARKS_CHAMPIONSHIP");

    public void PlayJoke_RainDrop() => AnswerJoke(1);

    public void PlayJoke_IGotIt() => AnswerJoke(2);

    public void PlayJoke_OldCar() => AnswerJoke(3);

    public void PlayJoke_SackedFrozen() => AnswerJoke(4);

    public void PlayJoke_BadJoke() => AnswerJoke(5);

    void AnswerJoke(int number)
    {
        commentary.AddPause();
        PlayLine(Set(JokeResponses), number);
    }
}
