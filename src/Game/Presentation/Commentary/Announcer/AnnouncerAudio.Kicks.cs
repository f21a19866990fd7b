using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Kicks and returns.
public sealed partial class AnnouncerAudio
{
    const float SquibAngle = 35, KickoffSideFrom = 6;
    const int ShortKickoffYardLine = 21;

    /// <summary>The generic kickoff lines that the opening line of a match can follow.</summary>
    const int FirstOpeningKickClip = 7, LastOpeningKickClip = 8;

    /// <summary>Lines of the "fielded" sets up to the first name the yard line; those from the second name the returner.</summary>
    const int LastFieldedAtClip = 3, FirstReturnerClip = 5;

    /// <summary>The line after a return that tells only where it ended.</summary>
    const int ClipOfTackledAt = 3;

    static SpeechCue Kicker => new(Game.Punter);

    public void PlayKickFieldGoalOrPAT() => SayWhenIdle("FIELD_GOAL_EXTRA_POINT", Kicker);

    public void PlayPuntBall() => SayWhenIdle("PUNTS_BALL", Kicker);

    /// <param name="kickDestination">Where the ball will come down.</param>
    /// <param name="kickAngle">Degrees above the ground.</param>
    public void PlayKickoffKicked(Vector3 kickDestination, float kickAngle)
    {
        var isFirst = !playedFirstKickoff;
        playedFirstKickoff = true;
        if (isFirst)
            commentary.ClearQueue(); // the welcome is over
        if (IsBusy)
            return;
        if (isFirst)
        {
            PlayLine(Set("KICKOFF_GENERIC"), commentary.Random.Between(FirstOpeningKickClip, LastOpeningKickClip));
            if (!Match.onsideKick)
                Say("KICKOFF_START_OF_GAME");
            return;
        }
        Say(Match.onsideKick ? "KICKOFF_GENERIC" : ChooseKickoffSet(kickDestination, kickAngle), Kicker);
    }

    public void PlayPuntOutOfBounds() => SayWhenIdle("PUNT_GOES_OUT_OF_BOUNDS", new(Spot: BallPosition.Z));

    public void PlayPuntGoesIntoEndzone() => SayWhenIdle("PUNT_GOES_INTO_ENDZONE");

    public void PlayKickoffOutOfBounds() => SayWhenIdle("KICKOFF_GOES_OUT_OF_BOUNDS");

    public void PlayOnsideKickSuccessful() => Say("KICKOFF_ONSIDE_REC");

    public void PlayOnsideKickNotSuccessful() => Say("KICKOFF_ONSIDE_NOT_REC");

    public void PlayCommentAfterCameraFlip()
    {
        if (Play.playType == PlayType.Punt)
            PlayPuntFielded();
        else if (Match.onsideKick && Game.IsTurnover)
            PlayOnsideKickNotSuccessful();
        else if (!Match.onsideKick && Play.playType == PlayType.Kickoff)
            PlayKickoffFielded();
    }

    public void PlayPuntFielded() => PlayFielded(Set("PUNT_FIELDED"));

    public void PlayKickoffFielded() => PlayFielded(Set("KICKOFF_FIELDED"));

    public void PlayTackle_AfterKick()
    {
        var yards = FieldObjectsManager.ConvertDistanceToYards(caughtKickAtPos - commentary.tackledAtPos);
        var cue = new SpeechCue(Number: yards, Spot: CarrierDepth);
        if (yards > 0)
            Say("TACKLE_AFTER_KICK", cue);
        else
            PlayLine(Set("TACKLE_AFTER_KICK"), ClipOfTackledAt, cue);
    }

    string ChooseKickoffSet(Vector3 destination, float angle)
    {
        var yardLine = FieldObjectsManager.GetYardLineByFieldLocation(destination.Z);
        if (angle < SquibAngle && Chance(75))
            return "KICKOFF_SQUIB";
        if (yardLine is >= ShortKickoffYardLine or < 0 && Chance(75))
            return yardLine < 0 ? "KICKOFF_END_ZONE" : "KICKOFF_SHORT";
        if (MathF.Abs(destination.X) > KickoffSideFrom && Chance(75))
            return destination.X < 0 ? "KICKOFF_LEFT" : "KICKOFF_RIGHT";
        return "KICKOFF_GENERIC";
    }

    void PlayFielded(AudioPath set)
    {
        if (IsBusy || Game.BallHolderIsNull)
            return;
        var number = commentary.Random.Between(1, set.count);
        if (number > LastFieldedAtClip || FieldObjectsManager.GetYardLineByFieldLocation(CarrierDepth) < 1)
            number = commentary.Random.Between(FirstReturnerClip, set.count);
        PlayLine(set, number, new(BallHolder, Spot: CarrierDepth));
    }
}
