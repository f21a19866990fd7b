using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Between the play call and the snap.
public sealed partial class AnnouncerAudio
{
    const int LongKickYardLine = 31, ShortKickYardLine = 14;
    const int LongYardsToGo = 13, ShortYardsToGo = 3;
    const int NickelBacks = 5;

    /// <summary>The sets for one down, by the distance to go.</summary>
    sealed record DownSets(string Goal, string Long, string Generic, string Short);

    static readonly DownSets[] downSets =
    [
        new("FIRST_DOWN_GOAL", "FIRST_DOWN_GENERIC", "FIRST_DOWN_GENERIC", "FIRST_DOWN_GENERIC"),
        new("SECOND_DOWN_GOAL", "SECOND_DOWN_LONG", "SECOND_DOWN_GENERIC", "SECOND_DOWN_SHORT"),
        new("THIRD_DOWN_GOAL", "THIRD_DOWN_LONG", "THIRD_DOWN_GENERIC", "THIRD_DOWN_SHORT"),
        new("FOURTH_DOWN_GOAL", "FOURTH_DOWN_LONG", "FOURTH_DOWN_GENERIC", "FOURTH_DOWN_SHORT"),
    ];

    /// <summary>By the number of receivers, and of backs, in the formation.</summary>
    static readonly string?[]
        receiverSets = [null, null, "TWO_RECEIVER_SET", "THREE_RECEIVER_SET", "FOUR_RECEIVER_SET", "FIVE_RECEIVER_SET"],
        backSets = [null, "ONE_BACK_SET", "TWO_BACK_SET", "THREE_BACK_SET"];

    /// <summary>The ball has changed hands, and nobody has lined up with it yet.</summary>
    public void ExpectDrive() => isDriveDue = true;

    public void PlayCommentAfterPlaySelection()
    {
        // Told now or never: after a foul before the snap the ball lies elsewhere.
        var isFirstOfDrive = isDriveDue && Game.IsRunOrPass;
        isDriveDue &= !isFirstOfDrive;
        if (IsBusy || !commentary.IsOnAir || commentary.analyst.IsWatchingDrop || Chance(40))
            return;
        var formation = Play.savedOffPlay.GetFormation();
        var roll = Roll();
        if ((ChooseSpecialTeamsSet(formation, roll) ?? ChooseScrimmageSet(formation, roll, isFirstOfDrive)) is not { } set)
            return;
        var playOfDrive = Stats.currentDrivePlays + 1;
        if (set != "X_PLAY_OF_DRIVE" || playOfDrive <= Set("ORDINAL").count)
            Say(set, new(Number: playOfDrive, Spot: Match.ballOn));
    }

    public void BeforePlay_AudibleSelection() => ReplaceQueueWith("AUDIBLE");

    public void BeforePlay_HotRouteSelection() => ReplaceQueueWith("HOT_ROUTE");

    public void BeforePlay_Motion_Generic(PlayerAI player) => Say("MOTION_GENERIC", new(player));

    public void BeforePlay_Motion_Left(PlayerAI player) => Say("MOTION_LEFT", new(player));

    public void BeforePlay_Motion_Right(PlayerAI player) => Say("MOTION_RIGHT", new(player));

    public void BeforePlay_ShiftDefensiveLine() => CommentOnShift("SHIFTING_DEFENSIVE_LINE");

    public void BeforePlay_ShiftLinebackers() => CommentOnShift("SHIFTING_LINEBACKERS");

    public void BeforePlay_ShiftingDB_Back() => CommentOnShift("SHIFTING_DEFENSIVE_BACKS_BACK");

    public void BeforePlay_ShiftingDB_Up() => CommentOnShift("SHIFTING_DEFENSIVE_BACKS_UP");

    static string? ChooseSpecialTeamsSet(FormationPositions formation, int roll)
    {
        var plays = Plays.self;
        if (Game.IsRunningPAT)
            return formation == plays.fieldGoalForm ? "EXTRA_POINT_SELECTION" : "TWO_POINT_CONVERSION_SELECTION";
        if (formation == plays.fieldGoalForm)
            return ChooseFieldGoalSet(roll);
        if (formation == plays.puntForm)
            return "PUNT_SELECTION";
        if (formation == plays.kickoffForm)
            return "KICKOFF_SELECTION";
        return formation == plays.onsideKickForm ? "ONSIDE_KICK_SELECTION" : null;
    }

    static string ChooseFieldGoalSet(int roll) => YardsFromScrimmage(FieldObjectsManager.OFFENSIVE_GOAL_LINE) switch
    {
        >= LongKickYardLine when roll >= 35 => "FIELD_GOAL_SELECTION_LONG",
        <= ShortKickYardLine when roll >= 35 => "FIELD_GOAL_SELECTION_SHORT",
        _ => "FIELD_GOAL_SELECTION_GENERIC",
    };

    string? ChooseScrimmageSet(FormationPositions formation, int roll, bool isFirstOfDrive)
    {
        if (roll < 75 && isFirstOfDrive)
            return "FIRST_PLAY_OF_DRIVE";
        var formationRoll = Roll();
        var defensiveBacks = Play.savedDefPlay.GetFormation().GetDefensiveBacksInFormation();
        return roll switch
        {
            < 10 => "X_PLAY_OF_DRIVE",
            < 40 => ChooseFormationSet(formation, formationRoll),
            < 50 when defensiveBacks >= NickelBacks => defensiveBacks == NickelBacks ? "FIVE_DEFENSIVE_BACKS" : "SIX_DEFENSIVE_BACKS",
            _ => ChooseDownSet(),
        };
    }

    static string ChooseDownSet()
    {
        var sets = downSets[Math.Clamp(Match.down, 1, downSets.Length) - 1];
        if (Gridiron.GoalToGo())
            return sets.Goal;
        return YardsFromScrimmage(Match.firstDown) switch
        {
            >= LongYardsToGo => sets.Long,
            <= ShortYardsToGo => sets.Short,
            _ => sets.Generic,
        };
    }

    static string? ChooseFormationSet(FormationPositions formation, int roll)
    {
        var receivers = formation.GetReceiversInFormation();
        var backs = formation.GetBacksInFormation();
        if (roll < 25 && receivers > 0)
            return receiverSets.ElementAtOrDefault(receivers);
        if (roll < 50 && backs > 0)
            return backSets.ElementAtOrDefault(backs);
        var tightEnds = formation.GetTEsInFormation();
        if (roll >= 80 || tightEnds is 0 or > 2)
            return formation.IsQBUnderCenter() ? "UNDER_CENTER_SET" : "SHOTGUN_SET";
        if (tightEnds == 2)
            return "DOUBLE_TE_SET";
        var isFlipped = PlayerAI.flipVal == -1;
        return formation.IsTELeft() != isFlipped ? "TE_LEFT" : "TE_RIGHT";
    }

    void ReplaceQueueWith(string set)
    {
        commentary.ClearQueue();
        SayAfterPause(set);
    }

    /// <summary>The first shift made in silence uses up the comment for this snap, spoken or not.</summary>
    void CommentOnShift(string set)
    {
        if (IsBusy || playedCommentOnShift)
            return;
        playedCommentOnShift = true;
        if (Chance(30))
            Say(set);
    }
}
