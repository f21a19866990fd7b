using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Special moves: a carrier's cuts, spin and dive, a defender's jump and his ways out of a block.
public sealed partial class UserControl
{
    /// <summary>A controller's spin and dive need the carrier to be running.</summary>
    const float MovingSpeed = .1f;

    /// <summary>A carrier who faces his own goal more than this has left and right swapped on the screen.</summary>
    const float FacingCamera = -.25f;

    /// <summary>Field units per second at which a blocked man shoves his blocker along. He would stand there frozen otherwise.</summary>
    const float ShoveSpeed = .5f;

    /// <summary>
    /// Game seconds for which a carrier's move waits until he runs. Pressed while he still turns, catches the ball or makes another move,
    /// it would be lost.
    /// </summary>
    const float MovePatience = .5f;

    double nextShedTime;

    (RunnerAction Move, bool IsSwipe, bool NeedsRun, double Expiry) requestedMove;

    bool CanRequestCarrierMove => Current is { } player && Players.Carrier == player && Side.IsHumanControlled && Game.IsPlayActive
        && (Game.IsRun || Game.BallIsThrown || Game.IsCoverageOnBall);

    int Wheel => IsPlayerOne ? Devices.Pointer.RawWheelNotches : 0;

    /// <summary>A swipe: the cuts are named as they look on the screen.</summary>
    public void Swipe(RunnerAction move)
    {
        if (!CanRequestCarrierMove)
            return;
        // He starts it when he moves next: while the camera swings round, left and right are about to change places.
        Request(move, isSwipe: true);
    }

    void Request(RunnerAction move, bool isSwipe = false, bool needsRun = false) =>
        requestedMove = (move, isSwipe, needsRun, World.Current.Clock.Time + MovePatience);

    void RememberPressedMove()
    {
        var current = (RunnerAction)Current!.anim.GetInteger(Parameter.RunnerAction);
        if (WasKeyPressed(Key.Q) || Users.LeftBumperWasPressed(user))
            Request(RunnerAction.CutLeft);
        else if (WasKeyPressed(Key.E) || Users.RightBumperWasPressed(user))
            Request(RunnerAction.CutRight);
        // One turn of the wheel goes on for some frames, and must not ask for the same move again.
        else if (WasKeyPressed(Key.R) || Wheel < 0 && current != RunnerAction.Spin)
            Request(RunnerAction.Spin);
        else if (Wheel > 0 && current != RunnerAction.Dive)
            Request(RunnerAction.Dive);
        else if (Users.Action2WasPressed(user))
            Request(RunnerAction.Spin, needsRun: true);
        else if (Users.Action3WasPressed(user))
            Request(RunnerAction.Dive, needsRun: true);
    }

    void StartRequestedMove(PlayerAI carrier)
    {
        var (move, isSwipe, needsRun, expiry) = requestedMove;
        if (World.Current.Clock.Time >= expiry || !carrier.IsInLocomotion() && !carrier.IsInIdle
            || carrier.anim.GetInteger(Parameter.RunnerAction) != 0 || needsRun && carrier.anim.GetFloat(Parameter.Speed) <= MovingSpeed)
            return;
        var isMirrored = isSwipe && carrier.trans.Forward.Z * Match.cameraScript.cameraDirection < FacingCamera;
        requestedMove = default;
        StartMove(carrier, move switch
        {
            RunnerAction.CutLeft when isMirrored => RunnerAction.CutRight,
            RunnerAction.CutRight when isMirrored => RunnerAction.CutLeft,
            _ => move,
        });
    }

    void ReadDefenderMove(PlayerAI defender, Vector3 input)
    {
        if (defender.IsOnHisFeet && (WasKeyPressed(Key.R) || Users.Action4WasPressed(user)))
        {
            if (defender.isEngagedInBlock)
                defender.DisengageBlock();
            StartMove(defender, RunnerAction.Jump);
        }
        if (!defender.isEngagedInBlock || defender.inBlockWithScript is not { } blocker)
            return;
        var wantsFinesse = Wheel < 0 || WasKeyPressed(Key.Q) || Users.Action3WasPressed(user);
        var wantsPower = Wheel > 0 || WasKeyPressed(Key.E) || Users.Action2WasPressed(user);
        if ((wantsFinesse || wantsPower) && TryShed(defender, blocker, wantsFinesse))
            return;
        if (Vector3.Dot(defender.trans.Forward, input) < 0)
        {
            // It holds player one up for a moment, which would be unfair against player two.
            if (IsPlayerOne && Game.IsNotPlayerVsPlayer)
            {
                defender.StartRoutine(defender.TurnOutOfBlock());
                StartMove(defender, RunnerAction.TurnOut);
            }
            defender.DisengageBlock();
        }
        else
        {
            defender.SetPositionAdditive(input * (ShoveSpeed * World.Current.Clock.Delta));
        }
    }

    /// <summary>A move takes its time, also one that fails. Or hammering the button would beat every blocker at once.</summary>
    bool TryShed(PlayerAI defender, PlayerAI blocker, bool withFinesse)
    {
        var now = World.Current.Clock.Time;
        if (now < nextShedTime)
            return false;
        nextShedTime = now + PlayerAI.ShedSeconds;
        var isLeft = Vector3.Dot(blocker.trans.Right, defender.trans.Position - blocker.trans.Position) < 0;
        var finesse = isLeft ? RunnerAction.SwimRight : RunnerAction.SwimLeft;
        var power = isLeft ? RunnerAction.RipRight : RunnerAction.RipLeft;
        var move = withFinesse ? finesse : power;
        if (!(withFinesse ? defender.DetermineFinesseMove() : defender.DeterminePowerMove()))
        {
            defender.anim.SetInteger(Parameter.HeldMove, (int)move);
            return false;
        }
        StartMove(defender, move);
        defender.anim.SetBool(Parameter.LeftSideOfBlocker, isLeft);
        blocker.anim.SetBool(Parameter.LeftSideOfBlocker, isLeft);
        blocker.StartRoutine(blocker.SetAffectedByMove());
        defender.DisengageBlock();
        return true;
    }

    static void StartMove(PlayerAI player, RunnerAction move)
    {
        var seconds = move switch
        {
            RunnerAction.Spin => PlayerAI.SpinSeconds,
            RunnerAction.Dive => 1.6f,
            RunnerAction.Jump => .9f,
            _ => PlayerAI.CutSeconds,
        };
        player.anim.SetInteger(Parameter.RunnerAction, (int)move);
        player.StartRoutine(player._ResetRunnerAction(seconds, disableColliders: true));
        if (move != RunnerAction.Dive)
            return;
        player.Dive();
        Ball.SetParent(player.leftHandFinger);
    }

    bool WasKeyPressed(Key key) => IsPlayerOne && Devices.Keys.WasPressed(key);
}
