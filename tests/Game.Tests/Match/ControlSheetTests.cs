namespace ZentrikFootball.Tests;

/// <summary>Tries every row of the pages of controls on each device, and sees whether the match does what the row says.</summary>
public sealed class ControlSheetTests : IDisposable
{
    /// <summary>A rating that no roll can beat.</summary>
    const int Overwhelming = 1_000_000;

    readonly Gamepad[] pads = [new("first"), new("second")];
    StagedMatch match = null!;
    HintedInput input = null!;
    MatchSide side;

    public enum Device { Keyboard, KeyboardBesideController, Touch, Controller, SecondController }

    PlayerAI Mine => side.Control.Current!;
    RunnerAction Move => (RunnerAction)Mine.anim.GetInteger(Parameter.RunnerAction);
    PlaybookManager PlayCalling => side.PlayCalling;
    GUI_PrePlayWindow Window => side.PrePlayWindow;
    GUI_TeamStrategy Strategy => side.IsOnOffense ? Window.gui_TeamStrategyOffense : Window.gui_TeamStrategyDefense;

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData(Device.Keyboard, QuickMatchType.PlayerVsAI)]
    [InlineData(Device.Keyboard, QuickMatchType.CoachMode)]
    [InlineData(Device.KeyboardBesideController, QuickMatchType.PlayerVsAI)]
    [InlineData(Device.Touch, QuickMatchType.PlayerVsAI)]
    [InlineData(Device.Touch, QuickMatchType.CoachMode)]
    [InlineData(Device.Controller, QuickMatchType.PlayerVsAI)]
    [InlineData(Device.Controller, QuickMatchType.CoachMode)]
    [InlineData(Device.SecondController, QuickMatchType.PlayerVsPlayer)]
    public void Every_control_does_what_its_page_says(Device device, QuickMatchType type)
    {
        Use(device, type);
        var untrue = new List<string>();
        foreach (var page in ControlSheet.PagesFor(type))
        {
            foreach (var entry in page.Entries)
            {
                var hint = input.HintOf(entry);
                if (hint == "-")
                    continue;
                Begin((ControlPage)Array.FindIndex(ControlSheet.Pages, other => other.Title == page.Title));
                if (!IsTrue(entry.Text, hint))
                    untrue.Add($"{page.Title}: \"{entry.Text}\" with {hint}");
                End();
            }
        }
        Assert.True(untrue.Count == 0, string.Join('\n', untrue));
    }

    [Theory]
    [InlineData(Device.Controller)]
    [InlineData(Device.SecondController)]
    public void A_held_switch_button_lets_the_d_pad_pick_a_defender_on_its_side(Device device)
    {
        Use(device, device == Device.SecondController ? QuickMatchType.PlayerVsPlayer : QuickMatchType.PlayerVsAI);
        Begin(ControlPage.DefenseBeforeSnap);
        float DepthAfter(string button)
        {
            side.Control.Take(5);
            match.World.Run(.1f);
            input.Hold("south");
            side.Control.Take(5);
            input.Press(button);
            input.Hold("south", isDown: false);
            return Mine.trans.Position.Z;
        }

        var linebacker = side.Eleven[5].trans.Position.Z;
        Assert.True(DepthAfter("Up") > linebacker && DepthAfter("Down") < linebacker);
    }

    void Use(Device device, QuickMatchType type)
    {
        side = MatchSide.Of(device == Device.SecondController ? Player.Two : Player.One);
        match = device switch
        {
            Device.SecondController => new(type, controllers: pads),
            Device.Controller or Device.KeyboardBesideController => new(type, controllers: pads[0]),
            _ => new(type),
        };
        match.Penalties.optIntentionalGrounding = false;
        input = device switch
        {
            Device.Keyboard or Device.KeyboardBesideController => new KeyboardInput(match.World),
            Device.Touch => new TouchInput(match.World),
            _ => new ControllerInput(match.World, pads[side.IsUser ? 0 : 1]),
        };
    }

    void Begin(ControlPage page)
    {
        var isOnOffense = page is not (ControlPage.DefenseBeforeSnap or ControlPage.Defense);
        match.Situation(userHasBall: side.IsUser == isOnOffense, 20);
        if (page == ControlPage.PlayCalling)
        {
            PlayCallingScreens.Show();
            match.World.Run(.5f); // else it takes the next tap for half of a double one
            return;
        }
        match.Director.buttonPassing = match.Director.buttonPassingP2 = page != ControlPage.AimedPassing;
        Call(page == ControlPage.Kicking ? Plays.self.spc_fieldGoal : FiveReceivers);
        if (page is ControlPage.OffenseBeforeSnap or ControlPage.DefenseBeforeSnap or ControlPage.Kicking)
            return;

        match.Director.SnapBall(default);
        match.Until(static () => Game.BallHolderIsNotNull);
        if (!isOnOffense)
            return;
        foreach (var rusher in Game.Defense.Eleven)
            rusher.SetPosition(rusher.trans.Position + Vector3.UnitZ * 12);
        // He drops back before he listens.
        match.Until(static () => Game.OffensiveQB.anim.State() == PlayerState.Pocket);
        if (page == ControlPage.Running)
            GiveBall(side, 12);
    }

    void End()
    {
        input.Steer(Vector2.Zero);
        GUIManager.instance.HideMostMenus();
        if (side.PlayCalling.IsShowingAudibles)
            side.PlayCalling.CancelAudible();
        GUIManager.instance.HidePrePlayWindows();
        PlayCallingScreens.Hide();
        if (Game.IsPlayActive)
            match.Director.EndPlay(PlayEndType.Incomplete);
        match.AwaitRuling();
    }

    static PlayDataOff FiveReceivers => Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
        .First(static play => play.playTypeSpecific == PlayTypeSpecific.NormalPass
            && play.GetFormation().GetReceiversInFormation() == ReceiverBindings.Count);

    void Call(PlayDataOff play)
    {
        match.Play.savedOffPlay = play;
        if (Game.Offense.HasUser)
            match.Play.SetPlay(play, flip: false, audible: false, offensivePlay: true);
        if (Game.Defense.HasUser)
            match.Play.SetPlay(match.Defense, flip: false, audible: false, offensivePlay: false);
        match.Players.StopAISnapBallRoutine();
        match.Until(() => Game.AllowSnap && (match.Director.IsFieldInputOpen || Game.IsCoachMode));
        if (!Window.isCollapsed)
            Window.ToggleWindowCollapse();
    }

    /// <summary>With nobody near the carrier.</summary>
    void GiveBall(MatchSide owner, float depth)
    {
        foreach (var player in match.Players.Everyone)
            player.SetPosition(new(player.indexInFormation * 2 - 10, 0, player.onOffense ? 4 : 46));
        owner.Eleven[10].SetPosition(new(0, 0, depth));
        match.Players.SetBallHolder(10, owner.IsUser);
    }

    bool IsTrue(string text, string hint) => text switch
    {
        "Mark a formation; left and right change its set" =>
            MarksAnother(hint, -Vector2.UnitY) && (hint == "Tap" || MarksAnother(hint, Vector2.UnitX)),
        "Open the marked formation" => Does(hint, () => PlayCalling.playSelectWindow.IsActive),
        "Let the game call a play" => Does(hint, () => !PlayCalling.mainWindow.IsActive),
        "Call one of the three plays on show" => CallsEachPlay(),
        "Mirror the plays" => OpensPlays() && Does(hint, () => PlayCalling.playFlipped),
        "Go back to the formations" => OpensPlays() && Does(hint, () => PlayCalling.formationSelectWindow.IsActive),
        "Swap players for the next play" => Does(hint, static () => GUIManager.instance.depthChartWindow.IsVisible()),
        "Snap the ball" or "Kick when the meter is in the green" => Does(hint, static () => Game.IsPlayActive),
        "Hold to see the play on the field" => Does(hint, () =>
            side.IsOnOffense ? PlayArtManager.self.showingOffense : PlayArtManager.self.showingDefense),
        "Open or close the adjustments" => Does(hint, () => !Window.isCollapsed) && Does(hint, () => Window.isCollapsed),
        "Adjustments: give a receiver a hot route" => Adjusts(hint, static () => MatchUIManager.hotRouteScriptSelectingHTRec),
        "Adjustments: call an audible" => Adjusts(hint, () => side.PlayCalling.IsShowingAudibles),
        "Adjustments: pick a team strategy" => Adjusts(hint, () => Strategy.showingOptions),
        "Adjustments: call a timeout" => CallsTimeout(hint),
        "Adjustments: call a hard count, for its sound alone" => CallsOut(hint),
        "Adjustments: run the clock down" => RunsClockDown(hint),
        "Adjustments: change the camera" => ChangesCamera(hint),
        "Adjustments: change a defender's assignment" => Adjusts(hint, () => Window.defensivePlayerPositionSelect.IsActive),
        "Adjustments: shift the line, linebackers or backs" => Adjusts(hint, () => Window.shiftControls.IsActive),
        "Pause, timeouts and options" => Does(hint, static () => GUIManager.instance.pauseWindow.parentPauseWindow.IsActive),
        "Take the next defender" => Takes(4) && Does(hint, () => side.Control.Index == 5),
        "Take the previous defender" => Takes(4) && Does(hint, () => side.Control.Index == 3),
        "Move" => MovesAllWays(),
        "Move him, but stay on your side of the ball" => Takes(9) && MovesAllWays(),
        "Move; run into the ball carrier to tackle him" => Chases(10) && MovesAllWays() && Chases(30) && Tackles(),
        "Hold to sprint while the yellow arc lasts" => Runs() && DoesWhileHeld(hint, () => Mine.IsSprinting),
        "Hold to strafe" => DoesWhileHeld(hint, () => Mine.IsStrafing),
        "Pick a receiver: tap for a lob, hold for a bullet" => ThrowsToEachReceiver(),
        "Throw the ball away" => Throw(hint) > 0 && FieldObjectsManager.instance.IsObjectOutOfBounds(match.Players.passDestination),
        "Put the circle where the ball should land" => Aims(),
        "Throw: tap for a lob, hold for a bullet" => Throw(hint) < ThrowAgain(hint, isTap: true),
        "Juke left" => Runs() && Cuts(hint) < 0,
        "Juke right" => Runs() && Cuts(hint) > 0,
        "Spin" => Runs() && Does(hint, () => Move == RunnerAction.Spin),
        "Dive" => Runs() && Does(hint, () => Mine.isDiving),
        "Switch to the defender nearest the ball" => Chases(30) && SwitchesToNearest(hint),
        "Shed a block with finesse" => ShedsBlock(hint, RunnerAction.SwimLeft, RunnerAction.SwimRight),
        "Shed a block with power" => ShedsBlock(hint, RunnerAction.RipLeft, RunnerAction.RipRight),
        "Jump for the ball" => Does(hint, () => Move == RunnerAction.Jump),
        "Aim left and right, higher and lower; allow for the wind" => AimsKick(),
        _ => throw new ArgumentException($"This test doesn't know what \"{text}\" means."),
    };

    /// <summary>Pressing it brings something about that wasn't so before.</summary>
    bool Does(string hint, Func<bool> effect)
    {
        if (effect())
            return false;
        input.Hold(hint);
        match.World.Run(.1f);
        var happensWhileHeld = effect();
        input.Hold(hint, isDown: false);
        match.World.Run(.1f);
        return happensWhileHeld || effect();
    }

    bool DoesWhileHeld(string hint, Func<bool> effect) => Does(hint, effect) && !effect();

    bool Adjusts(string hint, Func<bool> effect)
    {
        Window.ToggleWindowCollapse();
        match.World.Run(.1f);
        return Does(hint, effect);
    }

    bool MarksAnother(string hint, Vector2 direction)
    {
        var marked = PlayCalling.playsInFormationTxt.Text;
        if (hint == "Tap")
        {
            input.Press(PlayCalling.playbookFormationList[1].formationName.Text);
        }
        else
        {
            input.Steer(direction);
            input.Steer(Vector2.Zero);
        }
        return PlayCalling.playsInFormationTxt.Text != marked;
    }

    /// <summary>Of the formation that is marked.</summary>
    bool OpensPlays()
    {
        PlayCalling.SelectFormation();
        match.World.Run(.1f);
        return true;
    }

    /// <summary>Presses what each card shows.</summary>
    bool CallsEachPlay() => PlayCalling.playGraphicManagers.All(card =>
    {
        var hint = card.playNameText.Get<DeviceHint>()!;
        var entry = new ControlSheet.Entry("", "", hint.Pad!, hint.Keyboard?.Text ?? "", "Tap");
        var isCalled = OpensPlays() && Does(input.HintOf(entry), () => !PlayCalling.mainWindow.IsActive);
        Repeat(ControlPage.PlayCalling);
        return isCalled;
    });

    bool CallsTimeout(string hint)
    {
        var team = side.IsUser ? Team.Player1 : Team.Player2;
        var left = TimeoutManager.CountLeft(team);
        return Adjusts(hint, () => TimeoutManager.CountLeft(team) < left);
    }

    bool ChangesCamera(string hint)
    {
        var camera = match.Director.cameraScript;
        var before = camera.cameraType;
        return Adjusts(hint, () => camera.cameraType != before);
    }

    bool CallsOut(string hint)
    {
        Window.ToggleWindowCollapse();
        match.World.Run(2); // By then he has called the cadence.
        var voice = match.Director.ballScript.qbAudioSource;
        voice.Stop();
        return Does(hint, () => voice.IsPlaying);
    }

    bool RunsClockDown(string hint)
    {
        SavedGameManager.self.gameSettings.AcceleratedClock = false;
        match.Director.SetRunGameClock(true);
        var start = TimeManager.ClockTimer();
        return Adjusts(hint, () => TimeManager.ClockTimer() - start > .9f);
    }

    bool Takes(int slot)
    {
        side.Control.Take(slot);
        return true;
    }

    bool Runs()
    {
        input.Steer(Vector2.UnitY);
        match.World.Run(.5f);
        return true;
    }

    /// <summary>The opponent has the ball, and a linebacker is the user's.</summary>
    bool Chases(float carrierDepth)
    {
        GiveBall(side.Opponent, carrierDepth);
        return Takes(6);
    }

    bool MovesAllWays() => ((Vector2[])[new(0, 1), new(0, -1), new(1, 0), new(-1, 0)]).All(direction =>
    {
        input.Steer(direction);
        match.World.Run(.4f);
        var start = Mine.trans.Position;
        match.World.Run(.3f);
        var moved = Mine.trans.Position - start;
        return Vector2.Dot(new(moved.X, moved.Z), direction) > .1f;
    });

    bool Tackles()
    {
        Mine.SetPosition(new(0, 0, 32));
        input.Steer(-Vector2.UnitY);
        for (var frame = 0; frame < 90 && !Mine.isTackling; frame++)
            match.World.Step();
        return Mine.isTackling;
    }

    bool SwitchesToNearest(string hint)
    {
        side.Eleven[8].SetPosition(new(0, 0, 36));
        return Does(hint, () => side.Control.Index == 8);
    }

    bool ShedsBlock(string hint, params RunnerAction[] moves)
    {
        match.Until(() => side.Eleven.Exists(static player => player.isEngagedInBlock));
        Takes(side.Eleven.FindIndex(static player => player.isEngagedInBlock));
        Mine.blockBreaking = Mine.agility = Overwhelming;
        return Does(hint, () => moves.Contains(Move));
    }

    /// <returns>How far to the right it takes him.</returns>
    float Cuts(string hint)
    {
        var start = Mine.trans.Position.X;
        input.Press(hint);
        match.World.Run(.4f);
        return Mine.trans.Position.X - start;
    }

    /// <summary>Presses what each receiver's icon shows, and taps the last one as well.</summary>
    bool ThrowsToEachReceiver()
    {
        var bullet = 0f;
        for (var index = 0; index < ReceiverBindings.Count; index++)
        {
            bullet = ThrowTo(index);
            if (bullet == 0 || !match.Players.bulletPass)
                return false;
            Repeat(ControlPage.ButtonPassing);
        }
        return bullet < ThrowTo(ReceiverBindings.Count - 1, isTap: true);
    }

    /// <returns>How steeply the ball rises; 0 when it isn't thrown to this receiver.</returns>
    float ThrowTo(int index, bool isTap = false)
    {
        var icons = MatchUIManager.instance.receiverButtons;
        foreach (var (place, icon) in icons.Index())
            icon.assignedRec!.SetPosition(new(4 * place - 8, 0, 26)); // no icon hides another
        match.World.Step();
        var receiver = icons[index].assignedRec;
        var slope = Throw(input.HintOf(index, side.Control.User), isTap);
        return match.Players.passTargetScript == receiver ? slope : 0;
    }

    void Repeat(ControlPage page)
    {
        End();
        Begin(page);
    }

    float ThrowAgain(string hint, bool isTap)
    {
        Repeat(ControlPage.AimedPassing);
        return Throw(hint, isTap);
    }

    /// <returns>How steeply the ball rises; 0 when it isn't thrown.</returns>
    float Throw(string hint, bool isTap = false)
    {
        input.Hold(hint);
        if (isTap)
            input.Hold(hint, isDown: false);
        for (var frame = 0; frame < 120 && Game.BallIsNotThrown; frame++)
            match.World.Step();
        if (!isTap)
            input.Hold(hint, isDown: false);
        match.World.Step();
        var velocity = match.Director.ballScript.rigidbd.Velocity;
        return Game.BallIsThrown ? velocity.Y / (velocity with { Y = 0 }).Length() : 0;
    }

    bool Aims()
    {
        var spot = new Vector3(3, 0, 29);
        var start = match.Players.passCircleTrans.Position;
        input.Aim(spot);
        var moved = match.Players.passCircleTrans.Position - start;
        return Vector3.Dot(Vector3.Normalize(moved), Vector3.Normalize(spot - start)) > .95f;
    }

    bool AimsKick()
    {
        var meter = match.Director.kickScript;
        return Change(Vector2.UnitX, meter.GetKickDirection) > 0 && Change(-Vector2.UnitX, meter.GetKickDirection) < 0
            && Change(Vector2.UnitY, meter.GetKickAngle) > 0 && Change(-Vector2.UnitY, meter.GetKickAngle) < 0;

        float Change(Vector2 direction, Func<float> reading)
        {
            var before = reading();
            input.Steer(direction);
            match.World.Run(.2f);
            return reading() - before;
        }
    }
}
