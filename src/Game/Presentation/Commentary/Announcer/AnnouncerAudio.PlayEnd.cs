using System;
using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Tackles, incompletions and the line after the whistle.
public sealed partial class AnnouncerAudio
{
    /// <summary>A ball carrier behind this depth is in his own end zone.</summary>
    const float SafetyDepth = -.5f;

    const int LongRunYards = 13, ShortRunYards = 2, ManySacks = 5;

    const int ClipOfWithTheBallAt = 3;

    const string DeflectedSet = "INCOMPLETE_PASS_DEFLECTED", ContestedSet = "INCOMPLETE_PASS_CONTESTED";

    /// <summary>A tipped ball may still be caught.</summary>
    static readonly Wait deflectedPassDelay = Wait.Seconds(.5f);

    /// <summary>The set for a pass that was touched and not caught. It waits until the ball can't be caught any more.</summary>
    string? loosePassSet;

    static readonly string[] comingDownSets =
    [
        "PLAY_ENDING_ADDITION_FIRST_DOWN", "PLAY_ENDING_ADDITION_SECOND_DOWN",
        "PLAY_ENDING_ADDITION_THIRD_DOWN", "PLAY_ENDING_ADDITION_FOURTH_DOWN",
    ];

    static float CarrierDepth => BallHolder is { } carrier ? carrier.Transform.Position.Z : Match.ballOn;

    public void PlayTackled()
    {
        if (IsBusy || Game.BallHolderIsNull)
            return;
        var yards = YardsFromScrimmage(CarrierDepth);
        if (Game.IsPuntOrKickoff && Game.IsTurnover)
            PlayTackle_AfterKick();
        else if (Game.IsPuntOrKickoff || Game.IsTurnover) // his own side's onside kick is no return
            PlayTackle_Generic();
        else if (CarrierDepth < SafetyDepth)
            return; // whether it is a safety is ruled when the ball has come to rest
        // Near the line he may still fall beyond it, and has run.
        else if (Game.IsPass && yards < -MatchManager.LongestFallYards && !Players.ballThrown && Game.FumbleDidNotOccured)
            PlaySack(yards);
        else if (Chance(60))
            PlayOrdinaryTackle(yards);
    }

    public void PlayTackle_Safety() => Say("TACKLE_SAFETY");

    public void PlayTackle_Sack(int yards) => Say("TACKLE_SACK", SackCue(yards));

    public void PlayTackle_MultipleSacks(int yards) => Say("TACKLE_MULTIPLE_SACKS", SackCue(yards));

    public void PlayTackle_Generic() => PlayTackle("TACKLE_GENERIC");

    public void PlayTackle_ShortRun() => PlayTackle("TACKLE_SHORT_GAIN_RUN");

    public void PlayTackle_LongRun() => PlayTackle("TACKLE_LONG_GAIN_RUN");

    public void PlayRanOutOfBounds()
    {
        if (IsBusy)
            return;
        Say("RUNNING_OUT_OF_BOUNDS");
        if (Chance(60))
            PlayCarrierSpot();
    }

    public void PlayQBSlide() => SayWhenIdle("QB_SLIDE");

    public void PlayIncompletePass()
    {
        CommentOnLoosePass();
        if (playedCommentOnPass)
            return;
        playedCommentOnPass = true;
        Say("INCOMPLETE_PASS_GENERIC");
    }

    public void PlayDeflectedPass() => WatchLoosePass(DeflectedSet);

    /// <summary>A receiver had his hands on it, but a defender was on him.</summary>
    public void PlayContestedPass() => WatchLoosePass(ContestedSet);

    public void PlayDroppedPass() => WatchLoosePass("INCOMPLETE_PASS_DROPPED");

    public void PlayFailedFourthDown() => Say("PLAY_ENDING_ADDITION_FAILED_FOURTH_4TH_DOWN");

    /// <summary>Tells who has come out of the pile with the ball.</summary>
    public void PlayFumbleRecovered() => PlayLine(Set("FIRST_PLAY_OF_DRIVE"), ClipOfWithTheBallAt, new(Spot: LastPlay.Spot));

    /// <summary>The gain or the coming down, once the play has been ruled on.</summary>
    public void AddPlayEndingAddition()
    {
        if (LastPlay is { IsSafety: true, End: PlayEndType.Tackle })
            PlayTackle_Safety();
        if (!LastPlay.IsRunOrPass || LastPlay.IsSafety || LastPlay.IsTry || Chance(25))
            return;
        var down = commentary.GotFirstDownOnPlay() ? 1 : LastPlay.Down + 1;
        var gain = commentary.GetYardsGained();
        var yards = (int)MathF.Round(gain);
        if (yards != 0 && Chance(50))
            PlayGainOrLoss(gain, Math.Abs(yards));
        else if (down >= 1 && down <= comingDownSets.Length && !CommentaryManager.IsHalfOver)
            Say(comingDownSets[down - 1]);
    }

    void PlayGainOrLoss(float gain, int yards)
    {
        var saysYards = gain is < -3 or > 3.5f || Chance(40);
        if (gain < 0)
            Say(saysYards ? "PLAY_ENDING_ADDITION_GENERIC_LOSS" : "PLAY_ENDING_ADDITION_SHORT_LOSS", new(Number: yards));
        else
            Say(saysYards ? "PLAY_ENDING_ADDITION_GENERIC_GAIN" : "PLAY_ENDING_ADDITION_SHORT_GAIN", new(Number: yards));
    }

    void PlaySack(int yards)
    {
        var sacks = Game.Defense.TeamStats.sacks + 1; // this one is booked with the ruling
        if (sacks < ManySacks)
            PlayTackle_Sack(yards);
        else
            PlayTackle_MultipleSacks(yards);
    }

    SpeechCue SackCue(int yards) => new(commentary.defPlayerReference, Math.Abs(yards), CarrierDepth);

    /// <summary>Runs of middling length are left to the line after the whistle.</summary>
    void PlayOrdinaryTackle(int yards)
    {
        if (yards < 0 && Chance(30) || Play.playType != PlayType.Run)
            PlayTackle_Generic();
        else if (yards >= LongRunYards)
            PlayTackle_LongRun();
        else if (yards <= ShortRunYards)
            PlayTackle_ShortRun();
    }

    void PlayTackle(string set)
    {
        Say(set);
        AddYardlineOrDefender();
    }

    void AddYardlineOrDefender()
    {
        if (!Chance(60))
            return;
        if (Chance(50))
            PlayCarrierSpot();
        else
            PlayByPlayer(Players.tackler);
    }

    void PlayCarrierSpot()
    {
        if (Game.BallHolderIsNull)
            return;
        PlayRandomYardlinePhrase();
        PlayNumber_Yardline(CarrierDepth);
    }

    void WatchLoosePass(string set)
    {
        if (loosePassSet is not null)
            return;
        loosePassSet = set;
        StartRoutine(CommentOnLoosePassLater());
    }

    IEnumerator CommentOnLoosePassLater()
    {
        yield return deflectedPassDelay;
        CommentOnLoosePass();
    }

    void CommentOnLoosePass()
    {
        if (playedCommentOnPass || loosePassSet is null || Game.BallHolderIsNotNull)
            return;
        playedCommentOnPass = true;
        Say(loosePassSet);
        if (loosePassSet == DeflectedSet)
            commentary.analyst.PlayDeflectedPass();
        else if (loosePassSet == ContestedSet)
            commentary.analyst.PlayContestedPass();
    }
}
