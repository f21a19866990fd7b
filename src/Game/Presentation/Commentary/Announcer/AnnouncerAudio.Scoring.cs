using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Touchdowns, tries, field goals and the score that follows.
public sealed partial class AnnouncerAudio
{
    /// <summary>Distances from the middle at which a kick is close to a post, inside and outside.</summary>
    const float NearlyMissedFrom = 1.25f, NearlyMadeUpTo = 1.9f;

    static Vector3 BallPosition => Ball.Transform.Position;
    static bool WasCaughtInEndzone => Game.IsPass && Players.ballThrown && IsThrowToEndzone && !Game.IsTurnover;
    static SpeechCue KickDistance => new(Number: FieldObjectsManager.FieldGoalYards);

    public void PlayTouchdown()
    {
        var roll = Roll();
        if (BallHolder is { isDiving: true })
            Interrupt(roll < 80 ? "TOUCHDOWN_DIVING" : "TOUCHDOWN_RUNNING");
        else if (WasCaughtInEndzone)
            Interrupt("TOUCHDOWN_PASSING");
        else
            Interrupt(roll < 50 ? "TOUCHDOWN_RUNNING" : "TOUCHDOWN_GENERIC");
    }

    public void PlayMadeTwoPoint() => Say(WasCaughtInEndzone ? "MADE_TWO_POINT_CONVERSION_PASSING" : "MADE_TWO_POINT_CONVERSION_RUNNING");

    public void PlayFailedTwoPoint() => Say("PLAY_ENDING_ADDITION_FAILED_2_POINT");

    public void PlayMadeFieldGoal()
    {
        if (Game.IsRunningPAT)
            Say("MADE_EXTRA_POINT");
        else
            Say(MathF.Abs(BallPosition.X) > NearlyMissedFrom && Chance(70) ? "MADE_FG_NEARLY_MISS" : "MADE_FG_GENERIC", KickDistance);
    }

    public void PlayMissedFieldGoal()
    {
        if (BallPosition.Y < Field.CrossbarHeight)
            Say("MISSED_FG_SHORT");
        else if (MathF.Abs(BallPosition.X) < NearlyMadeUpTo)
            Say("MISSED_FG_WIDE_NEARLY_MADE");
        else
            Say(Chance(50) ? "MISSED_FG_WIDE" : "MISSED_FG_GENERIC");
    }

    /// <param name="score">A <see cref="ScoreCode"/>. The points are already on the board.</param>
    public void PlayScoreUpdate(bool defenseScored, int score)
    {
        commentary.AddPause();
        var userScored = IsUserTeam(offense: !defenseScored);
        var lead = new MatchSide(userScored).Lead;
        if (!playedFirstScoreUpdate)
            PlayScoreLine("SCORE_UPDATE_FIRST_SCORE", userScored);
        else if (lead > ScoreCode.Points(score))
            PlayScoreLine("SCORE_UPDATE_EXTENDS_LEAD", userScored);
        else if (lead == 0)
            PlayScoreLine(TiedSet, userScored);
        else
            PlayScoreLine(lead > 0 ? "SCORE_UPDATE_TAKES_LEAD" : "SCORE_UPDATE_STILL_LOSING", userScored);
        playedFirstScoreUpdate = true;
    }

    void PlayScoreLine(string set, bool userTeam)
    {
        Say(set, new(UserTeam: userTeam));
        PlayScore();
    }
}
