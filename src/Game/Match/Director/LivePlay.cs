using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// One frame of a play between snap and whistle: steps the 22 players and lets the officials watch. Bodies move on in every frame, and
/// what is counted or decided waits for its tick.
/// </summary>
static class LivePlay
{
    const int DropBackCallTick = 5, TutorialTick = 20, BlitzCallTick = 50, PocketCallTick = 275;
    const int BlockZoneInterval = 15;

    /// <summary>Field units from the ball: from tackle to tackle, and further back than any drop.</summary>
    const float PocketHalfWidth = 2.5f, PocketDepth = 5;

    public static void Step()
    {
        var start = Match.playTimer + 1;
        Match.playTimer += GameTick.Advance(ref Match.playTicks);
        for (var tick = start; tick <= Match.playTimer; tick++)
            Narrate(tick);
        Players.CheckForHandOffInit();
        if (Game.Offense.IsHumanControlled)
            Players.UsePassCircleToThrow();
        ReleasePassAtEndOfThrow();
        BallRules.WatchBall();
        DetectRollout();
        DetectScramble();
        for (var tick = start; tick <= Match.playTimer; tick++)
            if (tick % MatchManager.aiActionInterval == 0)
                RunDecisions();
        MovePlayers();
        for (var tick = start; tick <= Match.playTimer; tick++)
        {
            if (tick % BlockZoneInterval == 0 && Players.Carrier is { } carrier)
                CheckBlockZones(carrier.trans.Position);
            Penalties.WatchLivePlay(tick);
        }
        BallRules.DecideEndOfPlay();
    }

    static void Narrate(int tick)
    {
        if (tick == TutorialTick && Game.HasHumanControl && Game.IsPlayerOneOnOffense)
        {
            if (Game.IsPass && !Game.IsPlayAction) // after a fake the tip comes with the marks
                MobileTutorialManager.instance.ShowPassingInstructions();
            else if (Game.IsRun)
                MobileTutorialManager.instance.ShowRunningInstructions();
        }
        if (tick == DropBackCallTick && Game.IsPass)
            Announcer.PlayQBDroppingBack();
        if (tick == BlitzCallTick && Game.IsPass)
            Players.CheckForBlitzers();
        if (tick == PocketCallTick && IsQuarterbackCarrying && Ball.trans.Position.Z < Match.ballOn)
            Announcer.PlayQBInPocket();
    }

    static bool IsQuarterbackCarrying => Players.Carrier is { indexInFormation: Slot.Quarterback };

    static void ReleasePassAtEndOfThrow()
    {
        if (Game.IsPass && Players.throwStarted && Game.BallIsNotThrown && Players.Carrier is { anim: var animator }
            && animator.State() == PlayerState.ThrowEnd && animator.GetInteger(Parameter.TackleType) == 0)
            Players.ExecuteThrow();
    }

    /// <summary>A passer who sprints out of his pocket is chased like a runner, though he may still throw.</summary>
    static void DetectRollout()
    {
        if (Players.isPasserOnTheRun || !Game.QBHasBallInPocket || Players.Carrier is not { IsQB: true, IsSprinting: true } passer)
            return;
        var offset = passer.trans.Position - new Vector3(Match.ballOnHash, 0, Match.ballOn);
        if (MathF.Abs(offset.X) < PocketHalfWidth && offset.Z > -PocketDepth)
            return;
        Players.isPasserOnTheRun = true;
        foreach (var defender in Game.Defense.Eleven)
            defender.ResetSpeed();
    }

    /// <summary>A passer who crosses the line of scrimmage becomes a runner, unless he is about to throw.</summary>
    static void DetectScramble()
    {
        if (!Game.QBHasBallInPocket || Players.throwStarted || !IsQuarterbackCarrying || Ball.trans.Position.Z <= Match.ballOn)
            return;
        var quarterback = Players.Carrier!;
        Players.HidePassingAids();
        Players.convergeOnBall = true;
        foreach (var defender in Game.Defense.Eleven)
            defender.DetectHandoff();
        Announcer.PlayQBScrambling();
        quarterback.anim.SetBool(Parameter.HasBall, true);
        quarterback.anim.SetInteger(Parameter.Stance, 0);
        quarterback.anim.SetBool(Parameter.AllowPivot, true);
        Players.EnableAllBlockers(Game.Offense.Eleven);
    }

    static void RunDecisions()
    {
        var offense = Game.Offense;
        var attackers = offense.Eleven;
        var defenders = offense.Opponent.Eleven;
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            if (offense.Control.IsSteering(attackers[slot]))
                attackers[slot].RunSteered();
            else
                DecideOnOffense(attackers[slot]);
            if (offense.Opponent.Control.IsSteering(defenders[slot]))
                defenders[slot].RunSteered();
            else
                defenders[slot].RunDefense();
        }
    }

    static void DecideOnOffense(PlayerAI player)
    {
        if (Players.Carrier == player && !IsHandoffPending(player))
            player.RunOffenseBH();
        else
            player.RunOffense();
    }

    static bool IsHandoffPending(PlayerAI carrier) => Game.FumbleDidNotOccured
        && (Game.IsRun && carrier.indexInFormation == Slot.Quarterback || Game.IsPlayAction && !PlayerAI.finishPAHandoff);

    static void MovePlayers()
    {
        var players = Players;
        foreach (var player in players.Everyone)
            if (!players.controlP1.IsSteering(player) && !players.controlP2.IsSteering(player))
                player.MovementManagement();
    }

    static void CheckBlockZones(Vector3 carrier)
    {
        foreach (var player in Players.Everyone)
            player.CheckBlockZone(carrier.X, carrier.Y, carrier.Z);
    }
}
