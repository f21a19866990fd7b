using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// How the game stands after a score and at the start of a drive.
public sealed partial class AnalystAudio
{
    const int OnePossession = 8;
    const int LateInGameSeconds = 180;

    static bool IsLateInGame => TimeManager.isFourthQuarter && Match.gameLength - TimeManager.ClockTimer() < LateInGameSeconds;

    /// <param name="score">A <see cref="ScoreCode"/>. The offense has scored, and the points are on the board.</param>
    public void PlayScoreUpdate(int score)
    {
        var isStart = !playedFirstScoreUpdate && !IsLateInGame;
        playedFirstScoreUpdate = true;
        if (score == ScoreCode.Safety)
            return;
        commentary.AddPause();
        if (isStart)
            Say(ScoreCode.IsTouchdown(score) ? "SCORE_UPDATE_FIRST_SCORE_TOUCHDOWN" : "SCORE_UPDATE_FIRST_SCORE_FG");
        else
            SayIfAny(ChooseLeadSet(OffenseLead, ScoreCode.Points(score)));
    }

    /// <summary>The sides are already switched.</summary>
    public void PlayChangeOfPossession() => SayIfAny(OffenseLead switch
    {
        _ when CommentaryManager.IsHalfOver => null,
        _ when Game.IsTurnover && Game.IsRunOrPass && Chance(75) => "AFTER_TURNOVER",
        > OnePossession => "OFFENSE_WINNING_BY_TWO_POSSESIONS",
        > 0 => "OFFENSE_WINNING_BY_ONE_POSSESION",
        < -OnePossession => "OFFENSE_LOSING_BY_TWO_POSSESIONS",
        < 0 => "OFFENSE_LOSING_BY_ONE_POSSESION",
        _ => null,
    });

    static string? ChooseLeadSet(int lead, int pointsScored) => lead switch
    {
        0 => null,
        < -OnePossession => "SCORE_UPDATE_STILL_LOSING_TWO_POSSESSION_GAME",
        < 0 => "SCORE_UPDATE_STILL_LOSING_ONE_POSSESSION_GAME",
        > OnePossession => "SCORE_UPDATE_STILL_WINNING_TWO_POSSESSION_GAME",
        _ when lead > pointsScored => "SCORE_UPDATE_STILL_WINNING_ONE_POSSESSION_GAME",
        _ => IsLateInGame ? "SCORE_UPDATE_TAKES_LEAD_WITH_1-3_MINUTES_TO_PLAY" : "SCORE_UPDATE_TAKES_LEAD_QUARTERS_1-3",
    };
}
