using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The computer's play calling: situational rules first, then a category by distance and tendency.</summary>
static class PlayCaller
{
    /// <summary>From here on the offense is at the goal line, whatever the distance to go.</summary>
    const float GoalLineSpot = 45;

    /// <summary>The opponent's 20-yard line. Beyond it there is no room for the deepest passes.</summary>
    const float ShortFieldSpot = GOAL_LINE - 20 * ONE_YARD_LENGTH;

    const int BigDeficit = 14;

    /// <summary>The mid runs all go outside, and most are tosses. So often a short one is called instead, which goes inside.</summary>
    const int InsidePercent = 43;

    /// <summary>With at least so far to go, nobody comes out in the formation for the last yard.</summary>
    const float GoalLineFormationLimit = 2 * ONE_YARD_LENGTH;

    /// <summary>Long passes are called most, and on every down by a team that is behind. With so few, it would throw them over and over.</summary>
    const int TooFewLongPasses = 2;

    /// <summary>With fewer seconds left, the next play may be the last of the half.</summary>
    const int LastPlaySeconds = 8;

    /// <summary>For the defense <see cref="Bomb"/> means prevent.</summary>
    enum Depth { Goal, Short, Mid, Long, Bomb }

    /// <summary>By distance to go, in field units: the depth called on a die roll of 0, of 1, and of 2 to 5.</summary>
    static readonly (float Below, Depth[] Calls)[] callSheet =
    [
        (1, [Depth.Short, Depth.Short, Depth.Goal]),
        (2.4f, [Depth.Goal, Depth.Mid, Depth.Short]),
        (4.9f, [Depth.Short, Depth.Long, Depth.Mid]),
        (12, [Depth.Mid, Depth.Bomb, Depth.Long]),
        (float.MaxValue, [Depth.Long, Depth.Bomb, Depth.Bomb]),
    ];

    static int Deficit => -Game.Offense.Lead;
    static bool IsLateInGame => TimeManager.isFourthQuarter && Match.MinutesLeft <= 1;
    static bool IsInRange => Match.ballOn > FIELD_GOAL_RANGE;
    public static bool IsAtGoalLine => Game.IsRunningPAT || Match.ballOn >= GoalLineSpot;
    static bool MustCatchUp => Deficit > BigDeficit || Deficit >= 1 && IsLateInGame;
    static bool GoesForTwo => Deficit is 2 or 9 || IsLateInGame && Deficit is 5 or 12 or 13;
    static bool KicksOnFourthDown => Match.down == DownText.LastDown && Game.IsNotRunningPAT && !(IsLateInGame && Deficit >= 0);
    static bool NeedsOnsideKick => Deficit >= 1 && TimeManager.isFourthQuarter && Match.MinutesLeft == 0;

    static bool KicksAsTimeExpires => Match.SecondsLeft < PlayManager.TIME_TO_KICK_FG && IsInRange
        && (TimeManager.isSecondQuarter || TimeManager.isFourthQuarter && Deficit is >= 0 and <= MatchManager.FieldGoalPoints);

    /// <summary>Only a person calls one play again and again. On "Easy" that goes on working, for beginners.</summary>
    static bool ExpectsFavorite => !Difficulty.AllowsFavorite && !IsAtGoalLine && Play.CallLog.IsFavorite(Game.Offense, Play.savedOffPlay);

    /// <summary>Whether the computer's offense has often met the defense that was called last.</summary>
    static bool KnowsDefense => !Difficulty.AllowsFavoriteDefense && Play.CallLog.IsFavorite(Game.Offense, Play.savedDefPlay);

    public static bool ExpectsSack => KnowsDefense && Play.CallLog.HasSacked(Game.Offense, Play.savedDefPlay);

    static bool IsHailMaryTime => TimeManager.quarter is 2 or 4 && Match.SecondsLeft < LastPlaySeconds && Deficit >= 0 && !IsInRange;

    public static PlayDataOff CallOffense()
    {
        var library = Plays.self;
        if (Game.IsRunningPAT ? !GoesForTwo : KicksAsTimeExpires)
            return library.spc_fieldGoal;
        if (KicksOnFourthDown)
            return IsInRange ? library.spc_fieldGoal : library.spc_puntLeft;

        var calls = Game.Offense.TeamStats;
        var runScore = 10 * calls.conseqRunPlays + calls.totalRunPlays;
        var passScore = 15 * calls.conseqPassPlays + calls.totalPassPlays + 5;
        var isHeld = KnowsDefense && Play.CallLog.HoldsRuns(Game.Offense, Play.savedDefPlay);
        var runs = LeansToRun(passScore > runScore && !isHeld);
        var depth = DrawDepth();
        if (IsHailMaryTime)
            depth = Depth.Bomb;
        else if (MustCatchUp && !IsAtGoalLine || depth == Depth.Bomb && Match.ballOn > ShortFieldSpot)
            depth = Depth.Long;
        else if (runs && depth == Depth.Mid && Dice.Chance(InsidePercent))
            depth = Depth.Short;
        var plays = FindPlays(depth, runs);
        if (plays.Count == 0)
            plays = FindPlays(depth == Depth.Bomb ? Depth.Long : Depth.Mid, runs);
        // Mid passes go nearly as deep. A fake would fool nobody while the team is behind.
        if (depth >= Depth.Long && plays.DistinctBy(static play => play.playName).Count() <= TooFewLongPasses)
            plays.AddRange(FindPlays(Depth.Mid, runs: false).Where(static play => play.playConcept == PlayConcept.Mid_Pass));
        return runs ? PickByName(plays) : Dice.Pick(plays);
    }

    /// <summary>A playbook has the same dive and the same toss for many formations, and little else would be called.</summary>
    static PlayDataOff PickByName(List<PlayDataOff> plays) =>
        Dice.Pick(Dice.Pick(plays.GroupBy(static play => play.playName).ToList()).ToList());

    /// <summary>None in a playbook that has such plays only from the goal-line formation, or no other bombs than Hail Marys.</summary>
    static List<PlayDataOff> FindPlays(Depth depth, bool runs)
    {
        var library = Plays.self;
        var playerOne = Game.IsPlayerOneOnOffense;
        var category = depth switch
        {
            Depth.Goal => library.GetPlayCategory_Goal(playerOne),
            Depth.Short when runs => library.GetPlayCategory_ShortRun(playerOne),
            Depth.Short => library.GetPlayCategory_ShortPass(playerOne),
            Depth.Mid when runs => library.GetPlayCategory_MidRun(playerOne),
            Depth.Mid => library.GetPlayCategory_MidPass(playerOne),
            Depth.Long => library.GetPlayCategory_LongPass(playerOne),
            _ => library.GetPlayCategory_Bomb(playerOne),
        };
        var isFarToGo = !IsAtGoalLine && Match.firstDown - Match.ballOn >= GoalLineFormationLimit;
        return category.FindAll(play => play.playConcept == PlayConcept.Hail_Mary == IsHailMaryTime
            && !(isFarToGo && play.GetFormation().GetBaseFormation() == BaseFormation.Goalline));
    }

    public static PlayDataDef CallDefense()
    {
        var library = Plays.self;
        if (Game.IsRunningPAT && !GoesForTwo && ExpectsKick())
            return library.dspc_fgBlock;
        if (KicksOnFourthDown && ExpectsKick())
            return IsInRange ? library.dspc_fgBlock : library.dspc_puntReturnLeft;

        // It expects more of what the offense has called so far.
        var calls = Game.Offense.TeamStats;
        var runScore = 10 * calls.conseqRunPlays + calls.totalRunPlays;
        var passScore = 10 * calls.conseqPassPlays + calls.totalPassPlays;
        if (Deficit < 0)
            runScore += calls.totalRunPlays + calls.totalPassPlays / 10;
        var runs = LeansToRun(runScore > passScore);
        var playerOne = Game.IsPlayerOneOnDefense;
        if (ExpectsFavorite && Play.CallLog.FindBest(Play.savedOffPlay, Play.savedOffPlay.playType == PlayType.Run
            ? [.. library.GetPlayCategory_DefensiveShortRun(playerOne), .. library.GetPlayCategory_DefensiveMidRun(playerOne)]
            : [.. library.GetPlayCategory_DefensiveMidPass(playerOne), .. library.GetPlayCategory_DefensiveLongPass(playerOne)]) is { } answer)
            return answer;

        return Dice.Pick(DrawDepth() switch
        {
            Depth.Goal => library.GetPlayCategory_DefensiveGoal(playerOne),
            Depth.Short when runs => library.GetPlayCategory_DefensiveShortRun(playerOne),
            Depth.Short => library.GetPlayCategory_DefensiveShortPass(playerOne),
            Depth.Mid when runs => library.GetPlayCategory_DefensiveMidRun(playerOne),
            Depth.Mid => library.GetPlayCategory_DefensiveMidPass(playerOne),
            Depth.Long => library.GetPlayCategory_DefensiveLongPass(playerOne),
            _ => library.GetPlayCategory_DefensivePrevent(playerOne),
        });
    }

    /// <summary>Replaces the computer's call once it sees a kicking formation.</summary>
    /// <param name="play">Unset before the first play when the computer kicks off.</param>
    public static void AnswerKickingGame(ref PlayDataOff play, ref PlayDataDef defPlay)
    {
        var library = Plays.self;
        if (Game.IsPlayerOneOnDefense && library.kickReturnPlays.GetPlays().Contains(defPlay))
            play = NeedsOnsideKick ? library.spc_onsideKick : Dice.Chance(50) ? library.spc_kickoffMid : library.spc_kickoffRight;
        else if (Game.IsPlayerOneOnDefense && Game.IsNotAIvsAI)
            return;
        else if (play.playType == PlayType.FG)
            defPlay = library.dspc_fgBlock;
        else if (play.playType == PlayType.Punt)
            defPlay = library.dspc_puntBlock;
        else if (play.playType == PlayType.Kickoff && Game.IsAIvsAI && NeedsOnsideKick)
            play = library.spc_onsideKick;
        else if (play.playType == PlayType.Kickoff && play != library.spc_onsideKick)
            defPlay = Game.IsAIvsAI || Dice.Chance(50) ? library.dspc_kickRetMid : library.dspc_kickRetRight;
    }

    /// <summary>The computer sees which formation player one sends out; any other offense is assumed to kick.</summary>
    static bool ExpectsKick() => Game.IsPlayerVsPlayer || Game.IsPlayerOneOnDefense
        || Play.savedOffPlay.GetFormation() == Plays.self.puntForm || Play.savedOffPlay.GetFormation() == Plays.self.fieldGoalForm;

    /// <summary>Follows the tendency three times in four.</summary>
    static bool LeansToRun(bool favoursRun) => Dice.Int(0, 4) == 0 ? !favoursRun : favoursRun;

    static Depth DrawDepth()
    {
        var roll = Math.Min(Dice.Int(0, 6), 2);
        // There is no room for a long pass, however badly it is needed.
        if (IsAtGoalLine && (Game.IsRunningPAT || MustCatchUp))
            return Depth.Goal;
        var toGo = IsAtGoalLine ? 0 : Match.firstDown - Match.ballOn;
        return Array.Find(callSheet, row => toGo < row.Below).Calls[roll];
    }
}
