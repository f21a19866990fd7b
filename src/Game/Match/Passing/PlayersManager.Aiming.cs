using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// A user's pass up to the start of the throw: receiver buttons, or the pass circle.
public sealed partial class PlayersManager
{
    /// <summary>The value of <see cref="recButtonIndex"/> that throws the ball away.</summary>
    public const int ThrowAwayButton = -1;

    /// <summary>Ticks after the snap before a throw can be requested, so that the snap's own press doesn't count.</summary>
    const int FirstThrowTick = 11;

    /// <summary>A throw has been requested and not yet started.</summary>
    public bool mouseDown;

    public int recButtonIndex = ThrowAwayButton;
    public PassCircle passCircle = null!;

    /// <summary>The throw was requested by a touch or click on the field, so letting go of that makes it a lob.</summary>
    bool mouseToThrow;

    /// <summary>
    /// The receiver's button that a controller has pressed during a fake. Held until the marks appear, it throws, as a key does.
    /// </summary>
    int? earlyButton;

    public SceneObject passCircleGO => passCircle.SceneObject;
    public Transform passCircleTrans => passCircle.Transform;

    static bool IsFaking => Game.IsPlayAction && !PlayerAI.finishPAHandoff;

    static bool IsPlayerOneAiming => Game.IsPass && Game.IsPlayActive && Game.HasHumanControl && Game.IsPlayerOneOnOffense
        && !Game.Offense.Control.IsButtonPassing;

    /// <summary>At the snap. A play-action pass shows them only after the fake.</summary>
    public void PreparePassingAids(Vector2 pointer)
    {
        Game.Offense.Control.PreparePassing();
        if (Game.Offense.Control.IsButtonPassing)
            AssignReceiverButtons();
        else if (Game.IsPlayerOneOnOffense && !Users.IsUsingController(Player.One) && !Devices.IsTouchInUse)
            passCircle.MoveUnder(pointer);
        passCircleTrans.LocalScale = Vector3.One;
        if (!Game.IsPlayAction)
            ShowPassingAids();
    }

    public void ShowPassingAids()
    {
        var usesButtons = Game.Offense.Control.IsButtonPassing;
        passCircleGO.SetActive(!usesButtons);
        foreach (var button in Hud.receiverButtons)
            button.mainGO.SetActive(usesButtons && button.assignedRec is not null);
    }

    public void HidePassingAids()
    {
        passCircleGO.SetActive(false);
        Hud.SetRecieverButtons(false);
    }

    /// <summary>When a play is set up.</summary>
    public void ResetPassing()
    {
        mouseDown = mouseToThrow = ballThrown = throwStarted = convergeOnBall = isPasserOnTheRun = false;
        recTarget = null;
        earlyButton = null;
        HidePassingAids();
        passCircle.MoveTo(new(0, 0, Match.ballOn + ShortPassDepth));
    }

    /// <summary>At the whistle.</summary>
    public void EndPassing()
    {
        HidePassingAids();
        landingSpot.Hide();
        recButtonIndex = ThrowAwayButton;
        foreach (var button in Hud.receiverButtons)
            button.assignedRec = null;
    }

    public void UpdatePlayersForInput(int playTimer)
    {
        controlP1.ReadButtons();
        controlP2.ReadButtons();
        if (!Game.IsPass || !Game.Offense.IsHumanControlled || ballThrown)
            return;
        var passer = Game.Offense.Control;
        if (throwStarted)
        {
            bulletPass &= IsThrowInputHeld(passer);
        }
        else if (!passer.IsButtonPassing)
        {
            if (passCircleGO.ActiveSelf && Users.RightBumperWasPressed(passer.User))
                RequestThrow(byPointer: false);
        }
        else if (playTimer >= FirstThrowTick && (FindEarlyRequest(passer.User) ?? ReceiverBindings.FindRequest(passer.User)) is { } button)
        {
            ThrowBallTo(button);
        }
    }

    int? FindEarlyRequest(Player passer)
    {
        if (IsFaking)
            earlyButton = ReceiverBindings.FindPadPress(passer) ?? earlyButton;
        return earlyButton is { } button && ReceiverBindings.IsShown(button) && ReceiverBindings.IsHeld(button, passer) ? button : null;
    }

    /// <summary>A click on a receiver's button.</summary>
    public void ThrowBallTo(int i)
    {
        recButtonIndex = i;
        RequestThrow(byPointer: false);
    }

    public void UsePassCircleToThrow()
    {
        if (!Game.QBHasBallInPocket || throwStarted || Carrier is not { } passer)
            return;
        if (passCircleGO.ActiveSelf)
        {
            if (!mouseDown || !mouseToThrow) // a click has just placed it, and the mouse may have moved on since
                passCircle.Steer(Game.Offense.Control.User);
            passCircle.Resize(passer);
        }
        // A request made during the fake would start a throw that no clip carries out.
        if (mouseDown && !IsFaking)
            InitThrow();
    }

    public void InputDown(Vector2 inputPosition)
    {
        if (!IsPlayerOneAiming || Match.playTimer < FirstThrowTick || !passCircleGO.ActiveSelf || WidgetHost.Current.IsClickSpent)
            return;
        RequestThrow(byPointer: true);
        if (Devices.IsTouchInUse && Carrier is { } passer)
            passCircle.JumpUnder(inputPosition, passer);
        else
            passCircle.MoveUnder(inputPosition);
    }

    public void InputUp(Vector2 inputPosition)
    {
        if (IsPlayerOneAiming && mouseToThrow && throwStarted)
            bulletPass = false;
    }

    void RequestThrow(bool byPointer)
    {
        mouseDown = true;
        mouseToThrow = byPointer;
    }

    /// <summary>A throw starts as a bullet and becomes a lob when its input is let go before the release.</summary>
    bool IsThrowInputHeld(UserControl passer)
    {
        if (mouseToThrow)
            return MobileControllerManager.instance.HasCurrentTouch; // another finger may be on the stick
        if (!passer.IsButtonPassing)
            return Users.RightBumperIsPressed(passer.User);
        return recButtonIndex == ThrowAwayButton || ReceiverBindings.IsHeld(recButtonIndex, passer.User);
    }

    void InitThrow()
    {
        if (Ball.trans.Position.Z >= Match.ballOn)
            Penalties.CallOnOffense(PenaltyType.IllegalForwardPass, Game.OffensiveQB);
        mouseDown = false;
        bulletPass = throwStarted = true;
        var passer = Game.Offense.Control;
        recTarget = passer.IsButtonPassing && recButtonIndex >= 0 ? Hud.receiverButtons[recButtonIndex].assignedRec : null;
        passDestination = recTarget?.trans.Position ?? passCircle.DrawPoint();
        HidePassingAids();
        passer.Take(UserControl.Nobody);
        NotifyAllOfBallThrown();
    }

    static void AssignReceiverButtons()
    {
        var receivers = Game.Offense.Receivers.Where(static player => player.blockType == BlockType.None)
            .OrderBy(static player => player.trans.Position.X).ToList();
        foreach (var (i, button) in Hud.receiverButtons.Index())
            button.assignedRec = receivers.ElementAtOrDefault(i);
    }
}
