using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// After an ordinary play, once it has been ruled on.
public sealed partial class AnalystAudio
{
    const int LongGainYards = 13, ManySacks = 5;

    /// <summary>No carrier can break more in a play.</summary>
    const int ManyBrokenTackles = 2;

    /// <summary>Ticks since the snap after which a sack is the quarterback's own fault.</summary>
    const int HeldTooLongTicks = 300;

    const float OwnTerritoryDepth = 30 * Field.Yard;

    /// <summary>The offense's points less the defense's.</summary>
    static int OffenseLead => Game.Offense.Lead;

    public void PlayCommentOnPlay_BallHolder()
    {
        if (Game.BallHolderIsNull || !LastPlay.IsRunOrPass || Chance(20) || LastPlay.IsSafety)
            return;
        commentary.AddPause();
        if (LastPlay.Down is 1 or 4 && commentary.GotFirstDownOnPlay() && Chance(60))
        {
            PlayCommentOnPlay_DownAndDist();
            return;
        }
        if (LastPlay.IsRun && !commentary.setRunType) // he never got past the line
            commentary.SetRunType();
        var gain = commentary.GetYardsGained();
        if (gain < 0)
            SayIfAny(ChooseLossSet());
        else if (gain > LongGainYards)
            SayIfAny(ChooseLongGainSet());
        else if (LastPlay.WasThrown)
            SayIfAny(ChooseCatchSet(chance: 80));
        else
            PlayCommentOnPlay_DownAndDist();
        commentary.ClearQueueAfterThis();
    }

    public void PlayCommentOnPlay_DownAndDist()
    {
        if (!LastPlay.IsRunOrPass || Chance(20) || LastPlay.IsTry || LastPlay.IsSafety || IsWatchingDrop)
            return;
        commentary.AddPause();
        SayIfAny(commentary.GotFirstDownOnPlay() ? ChooseFirstDownSet() : ChooseShortOfMarkerSet());
        commentary.ClearQueueAfterThis();
    }

    /// <summary>These lines praise the tackler, whom a carrier who went out of bounds or slid didn't have.</summary>
    string? ChooseLossSet() => commentary.playDirection switch
    {
        _ when LastPlay.End != PlayEndType.Tackle => null,
        PlayDirection.InsideRun when LastPlay.IsRun => "LOSS_ON_PLAY_INSIDE_RUN",
        PlayDirection.OutsideRun when LastPlay.IsRun => "LOSS_ON_PLAY_OUTSIDE_RUN",
        PlayDirection.WRScreen when LastPlay.WasThrown => "LOSS_ON_PLAY_WR_SCREEN_PASS",
        PlayDirection.InsideScreen when LastPlay.WasThrown => "LOSS_ON_PLAY_SCREEN",
        _ when commentary.defenseBlitzed => "LOSS_ON_PLAY_DEFENSE_BLITZ",
        _ when commentary.sacked => ChooseSackSet(),
        _ => null,
    };

    string ChooseSackSet()
    {
        if (Match.playTimer > HeldTooLongTicks)
            return "SACK_HELD_BALL_TOO_LONG";
        return Game.Defense.TeamStats.sacks >= ManySacks && Chance(75) ? "SACKS_MULTIPLE" : "SACK_GENERIC";
    }

    string? ChooseLongGainSet() => commentary.playDirection switch
    {
        _ when Match.brokenTackles >= ManyBrokenTackles => "MULTIPLE_BROKEN_TACKLES_ON_PLAY",
        PlayDirection.InsideRun when LastPlay.IsRun => "LONG_GAIN_INSIDE_RUN",
        PlayDirection.OutsideRun when LastPlay.IsRun => "LONG_GAIN_OUTSIDE_RUN",
        PlayDirection.WRScreen or PlayDirection.InsideScreen when LastPlay.WasThrown => "LONG_GAIN_SCREEN",
        _ when LastPlay.WasThrown => ChooseCatchSet(chance: 70) ?? "LONG_GAIN_PASS",
        _ => null,
    };

    /// <param name="chance">Percent for a catch in traffic or wide open; a bullet pass gets ten less.</param>
    string? ChooseCatchSet(int chance)
    {
        if (commentary.passCaughtInTraffic && Chance(chance))
            return "PASS_CAUGHT_IN_TRAFFIC";
        if (commentary.passCaughtWideOpen && Chance(chance))
            return "PASS_CAUGHT_WIDE_OPEN";
        return Players.bulletPass && Chance(chance - 10) ? "PASS_CAUGHT_BULLET_PASS" : null;
    }

    string? ChooseFirstDownSet() => LastPlay.Down switch
    {
        4 => "FOURTH_DOWN_CONVERSION_SUCCESS",
        1 when Chance(80) => "WAS_FIRST_DOWN_FIRST_DOWN",
        3 when LastPlay.YardsToGo < 4 && Chance(80) => "WAS_THIRD_AND_SHORT_FIRST_DOWN",
        3 when LastPlay.YardsToGo > 12 && Chance(80) => "WAS_THIRD_AND_LONG_FIRST_DOWN",
        _ when LastPlay.IsCompletion => "FIRST_DOWN_GENERIC_PASS",
        _ => LastPlay.WasThrown ? null : "FIRST_DOWN_GENERIC_RUN",
    };

    string? ChooseShortOfMarkerSet()
    {
        var gain = commentary.GetYardsGained();
        var toGo = LastPlay.YardsToGo - gain;
        var wasMissed = LastPlay.WasThrown && LastPlay.End == PlayEndType.Incomplete && !playedCommentOnPass; // not dropped or tipped
        var missedPassYards = wasMissed ? Players.passDistanceInYards : 0;
        return LastPlay.Down switch
        {
            1 or 2 when CommentaryManager.IsHalfOver => null,
            1 when toGo < 5 && gain >= LastPlay.YardsToGo / 2 => "COMING_UP_SECOND_AND_SHORT",
            1 when toGo > 10.5f => "COMING_UP_SECOND_AND_LONG",
            2 when missedPassYards > 20 && LastPlay.YardsToGo < 5 => "WAS_SECOND_AND_SHORT_INCOMPLETE_DEEP",
            2 when toGo < 5 => "COMING_UP_THIRD_AND_SHORT",
            2 when toGo > 13 => IsProtectingLead ? "COMING_UP_THIRD_AND_LONG_DEEP_IN_OWN_TERRITORY" : "COMING_UP_THIRD_AND_LONG",
            3 when LastPlay.IsRun && gain < 5 => "WAS_THIRD_AND_LONG_SHORT_GAIN_RUN",
            3 when LastPlay.IsCompletion && gain < 5 => "WAS_THIRD_AND_LONG_SHORT_GAIN_PASS",
            3 when missedPassYards > 15 => "WAS_THIRD_AND_LONG_INCOMPLETE_DEEP",
            3 when gain < 0 => "WAS_THIRD_DOWN_LOSS_ON_PLAY",
            4 => "FOURTH_DOWN_CONVERSION_FAILED",
            _ => null,
        };
    }

    static bool IsProtectingLead => LastPlay.Spot <= OwnTerritoryDepth && !TimeManager.isFourthQuarter && OffenseLead > 0;
}
