using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// What the voices know about the current play while it is live. What it came to is in the match's LastPlay.
public sealed partial class CommentaryManager
{
    const float InsideRunWidth = 2, TrafficRadius = 3, OpenRadius = 5;
    const int DefendersInTraffic = 3, BlitzersForCall = 6;

    /// <summary>The players whom the comments name. They keep their last value across the snap.</summary>
    public PlayerAI? offPlayerReference, defPlayerReference;

    public PlayDirection playDirection;
    public bool passCaughtInTraffic, passCaughtWideOpen;

    /// <summary>No down and no drive follows the play just ended. A tied match goes on where it was.</summary>
    public static bool IsHalfOver =>
        Match.SecondsLeft <= 0 && (TimeManager.isSecondQuarter || TimeManager.isFourthQuarter && Game.Offense.Lead != 0);

    public bool setRunType => playDirection is PlayDirection.InsideRun or PlayDirection.OutsideRun;

    public bool defenseBlitzed => Game.Defense.Eleven.Count(static defender => defender.defType == DefenseType.Blitz) >= BlitzersForCall;

    public bool sacked => LastPlay.IsSack;

    /// <summary>The depth at which the ball carrier was brought down.</summary>
    public float tackledAtPos => Match.tempBallPos;

    static PlayerAI? BallHolder => Players.ballHolderScript;

    // While the handoff is called nobody holds the ball, so the questions about it judge the play's runner.
    static PlayerAI? Runner => Play.handOffTarget;
    static float RunnerOffset => Runner is { } runner ? runner.Transform.Position.X - Match.ballOnHash : 0;

    /// <summary>Called at every snap.</summary>
    public void ResetCommentVariables()
    {
        announcer.ResetCommentVariables();
        analyst.ResetCommentVariables();
        passCaughtInTraffic = passCaughtWideOpen = false;
        playDirection = PlayDirection.None;
    }

    public void SetRunType() => playDirection = IsHandoffInside() ? PlayDirection.InsideRun : PlayDirection.OutsideRun;

    public void SetPassType(PlayerAI? intendedReceiver)
    {
        if (Players.passDestination.Z >= Match.ballOn)
            return;
        var isWide = intendedReceiver is { playerPosition: Position.WR or Position.SLT };
        playDirection = isWide ? PlayDirection.WRScreen : PlayDirection.InsideScreen;
    }

    public void DetermineReceiverOpenness()
    {
        if (BallHolder is not { } receiver)
            return;
        var close = 0;
        var nearest = float.MaxValue;
        foreach (var defender in Game.Defense.Eleven)
        {
            var distance = Vector3.Distance(defender.Transform.Position, receiver.Transform.Position);
            nearest = MathF.Min(nearest, distance);
            if (distance <= TrafficRadius)
                close++;
        }
        passCaughtWideOpen |= nearest > OpenRadius;
        passCaughtInTraffic |= close >= DefendersInTraffic;
    }

    /// <summary>1 while the ball carrier is beyond the line of scrimmage, else -1; 0 after a turnover or without a carrier.</summary>
    public int DetermineGainOrLoss()
    {
        if (Game.IsTurnover || BallHolder is not { } carrier)
            return 0;
        return carrier.Transform.Position.Z > Match.ballOn ? 1 : -1;
    }

    public float GetYardsGained() => LastPlay.Yards;

    public bool GotFirstDownOnPlay() => LastPlay.IsFirstDown;

    public bool IsRunnerABack() => Runner is { playerPosition: Position.RB or Position.FB };

    public bool IsHandoffToRightSide() => RunnerOffset > 0;

    public bool IsHandoffToLeftSide() => RunnerOffset < 0;

    public bool IsHandoffToStrongSide() => RunnerOffset * StrongSide() > 0 && !IsCalled("WEAK");

    public bool IsHandoffToWeakSide() => RunnerOffset * StrongSide() < 0 && !IsCalled("STRONG");

    /// <summary>Where he takes the ball he is always near the middle, so it also counts where the play sends him.</summary>
    public bool IsHandoffInside() => Play.runnerHoleOffset == 0 && MathF.Abs(RunnerOffset) < InsideRunWidth;

    /// <summary>In some sets the names of the plays go by the receivers instead of the tight end.</summary>
    static bool IsCalled(string side) => Play.savedOffPlay.playName.Contains(side);

    /// <summary>1 with a tight end on the right only, -1 with one on the left only, else 0; as they stand, mirrored or not.</summary>
    static int StrongSide()
    {
        var formation = Play.savedOffPlay.GetFormation();
        var side = (formation.IsTERight() ? 1 : 0) - (formation.IsTELeft() ? 1 : 0);
        return side * PlayerAI.flipVal;
    }
}
