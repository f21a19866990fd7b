using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Turnovers, touchdowns and loose passes.
public sealed partial class AnalystAudio
{
    const int LongPassYards = 20, ShortPassYards = 7, LongRunYards = 18, ShortRunYards = 4, ManyDrops = 3;

    /// <summary>Game seconds: long enough to be sure that nobody catches the ball after all.</summary>
    const float DroppedPassDelay = 2;

    /// <summary>He is about to speak of a dropped pass, which others would talk into.</summary>
    public bool IsWatchingDrop { get; private set; }

    public void PlayInterception() => SayAfterPause(LastPlay.IsTouchdown ? "TOUCHDOWN_INTERCEPTION" : "TURNOVER_INTERCEPTION");

    public void PlayFumble()
    {
        if (LastPlay.IsTouchdown)
            SayAfterPause("TOUCHDOWN_FUMBLE_RECOVERY");
        else if (MatchWeather.IsSnow && Chance(75))
            SayAfterPause("TURNOVER_FUMBLE_IN_SNOW");
        else
            SayAfterPause(MatchWeather.IsRain && Chance(75) ? "TURNOVER_FUMBLE_IN_RAIN" : "TURNOVER_FUMBLE_GENERIC");
    }

    public void PlayTouchdown()
    {
        // A two-point conversion ends as a touchdown does, but is none.
        if (LastPlay.IsTry)
            return;
        var yards = FieldObjectsManager.ConvertDistanceToYards(FieldObjectsManager.OFFENSIVE_GOAL_LINE - LastPlay.LineOfScrimmage);
        SayAfterPause(yards switch
        {
            > LongPassYards when LastPlay.WasThrown => "TOUCHDOWN_LONG_PASS",
            <= ShortPassYards when LastPlay.WasThrown && Chance(65) => "TOUCHDOWN_SHORT_PASS",
            > LongRunYards when LastPlay.IsRun => "TOUCHDOWN_LONG_RUN",
            <= ShortRunYards when LastPlay.IsRun && Chance(65) => "TOUCHDOWN_SHORT_RUN",
            _ when LastPlay.Type == PlayType.Kickoff => "TOUCHDOWN_KICKOFF_RETURNED",
            _ when LastPlay.Type == PlayType.Punt => "TOUCHDOWN_PUNT_RETURNED",
            _ => "TOUCHDOWN_GENERIC",
        });
    }

    public void PlayDroppedPass()
    {
        if (!playedCommentOnPass && !Chance(10) && commentary.offPlayerReference is { } receiver)
            StartRoutine(PlayDroppedPass_Delay(new(Number: receiver.indexOnTeam, UserTeam: receiver.onUserTeam)));
    }

    public void PlayDeflectedPass()
    {
        if (playedCommentOnPass)
            return;
        playedCommentOnPass = true;
        SayAfterPause("DEFLECTED_PASS");
    }

    /// <summary>Nearly half of all incompletions are of this kind, so he lets every other one pass.</summary>
    public void PlayContestedPass()
    {
        if (playedCommentOnPass)
            return;
        playedCommentOnPass = true;
        if (Chance(50))
            SayAfterPause("CONTESTED_PASS");
    }

    /// <param name="receiver">By his roster slot: after the wait another may have his place in the formation.</param>
    IEnumerator PlayDroppedPass_Delay(SpeechCue receiver)
    {
        // Watched all the while: by the end of the wait a play that was saved by a second catch may already be cleaned up.
        var clock = SceneObject.World.Clock;
        var end = clock.Time + DroppedPassDelay;
        IsWatchingDrop = true;
        while (clock.Time < end && Game.BallHolderIsNull)
            yield return null;
        IsWatchingDrop = false;
        if (playedCommentOnPass || Game.BallHolderIsNotNull)
            yield break;
        playedCommentOnPass = true;
        var side = MatchSide.Of(receiver.UserTeam);
        var isHabit = side.TeamStats.droppedPasses >= ManyDrops && side.IsOnOffense; // else the line would name the other club
        if (MatchWeather.IsRain && Chance(75))
            SayAfterPause("DROPPED_PASS_RAIN");
        else
            SayAfterPause(isHabit && Chance(75) ? "DROPPED_PASS_MULTIPLE" : "DROPPED_PASS_GENERIC", receiver);
    }
}
