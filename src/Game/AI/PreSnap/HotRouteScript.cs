namespace ZentrikFootball;

/// <summary>Before the snap, lets the user on offense pick a receiver and give him one of seven routes for this play.</summary>
public sealed class HotRouteScript : Component
{
    /// <summary>Indexes into <see cref="hotRoutes"/>, and of the buttons.</summary>
    const int Out = 0, Hitch = 1, In = 2, Corner = 3, Fly = 4, Post = 5, Block = 6;

    /// <summary>Seconds for which the snap is held while the quarterback signals.</summary>
    const float SignalTime = 2;

    /// <summary>Routes as the play library writes them, for a receiver on the left. Buttons keep their direction on the screen, so
    /// on the right a button gives its route's counterpart.</summary>
    static readonly (string Name, int OnRight, short[] Route)[] hotRoutes =
    [
        ("OUT", In, [0, 0, 5, 0, -20, 5, 0]),
        ("HITCH", Hitch, [0, 0, 15, 0, 3, 5, 0]),
        ("IN", Out, [0, 0, 5, 0, 20, 5, 0]),
        ("CORNER", Post, [0, 0, 10, 0, -25, 40, 0]),
        ("FLY", Fly, [0, 0, 99, 0]),
        ("POST", Corner, [0, 0, 10, 0, 25, 40, 0]),
        ("BLOCK", Block, [(short)OffensiveAssignment.BlockNearBallHolder, 1, -4, 0]),
    ];

    static readonly short[] tightEndBlock = [(short)OffensiveAssignment.PassBlockBackpedal, 2, -4, 0];

    public Button[] selectRecBtns = [];

    readonly List<PlayerAI> validRec = [];
    int activeRec;

    readonly StickGuard stick = new();

    public bool selectingHTRec { get; private set; }

    protected override void OnFirstFrame() => HideRecSelectBtns();

    protected override void OnFrame()
    {
        if (!selectingHTRec || !GUIManager.instance.AcceptsMatchInput)
            return;
        PlayerPicker.PlaceOver(selectRecBtns, validRec);
        if (Game.IsPlayerOneOnOffense)
            ReadKeys();
        if (selectingHTRec && Game.Offense.HasUser)
            ManageSelectingHotRouteReceiver(Game.Offense.Control.User);
    }

    public void ToggleRecSelect()
    {
        if (selectingHTRec)
        {
            Game.Offense.PrePlayWindow.CancelAdjustment();
            return;
        }
        GUIManager.instance.ShowCancelOption();
        MatchUIManager.instance.HideOffensiveMobileButtons();
        validRec.Clear();
        validRec.AddRange(Game.Offense.Receivers);
        PlayerPicker.SortLeftToRight(validRec);
        PlayerPicker.Show(selectRecBtns, validRec.Count);
        PlayerPicker.PlaceOver(selectRecBtns, validRec);
        selectingHTRec = true;
    }

    public void HideRecSelectBtns()
    {
        PlayerPicker.Show(selectRecBtns, 0);
        selectingHTRec = false;
    }

    public void ShowRoutesOnRec(int index)
    {
        var window = Game.Offense.PrePlayWindow;
        var receiver = validRec[index];
        window.ShowHotRouteControls(receiver);
        window.hotRouteBlockBtn.SetActive(receiver.playerPosition != Position.WR);
        for (var button = 0; button < hotRoutes.Length; button++)
            window.hotRouteTextBoxes[button].Text = hotRoutes[RouteOf(button, receiver)].Name;
        PlayerPicker.Show(selectRecBtns, 0);
        activeRec = index;
    }

    public void SelectHotRoute(int index)
    {
        HideRecSelectBtns();
        if (Game.Offense.HasUser)
            Game.Offense.PrePlayWindow.ShowOffensiveControls();
        MatchUIManager.instance.ShowOffensiveMobileButtons();
        MatchManager.instance.AllowSnap(SignalTime);
        var receiver = validRec[activeRec];
        Signal(Game.OffensiveQB, receiver);
        // On a run the signal is only a bluff.
        if (Game.IsPass)
            GiveRoute(receiver, RouteOf(index, receiver));
    }

    static int RouteOf(int button, PlayerAI receiver) => receiver.RunsMirrored ? hotRoutes[button].OnRight : button;

    /// <summary>"Audible" 1 to 3 point to the left, 4 to 6 to the right, and 7 is a word to somebody close by.</summary>
    void Signal(PlayerAI quarterback, PlayerAI receiver)
    {
        AudioManager.self.qbAudio.PlayAudible();
        AudioManager.self.commentary.announcer.BeforePlay_HotRouteSelection();
        var random = SceneObject.World.Random;
        quarterback.anim.SetInteger(Parameter.Audible, (receiver.trans.Position.X - quarterback.trans.Position.X) switch
        {
            > 2.5f => random.Between(4, 6),
            < -2.5f => random.Between(1, 3),
            < .5f => 7,
            _ => random.Chance(50) ? 4 : 1,
        });
        PlayersManager.instance.ResetAudible(quarterback.anim);
    }

    static void GiveRoute(PlayerAI receiver, int index)
    {
        // An improvised route is run a little slower.
        short[] route = [.. hotRoutes[index].Route];
        for (var speed = 3; speed < route.Length; speed += 3)
            route[speed]--;
        if (receiver.playerPosition == Position.TE && index == Block)
        {
            route = tightEndBlock;
            receiver.SetTEPassBlock();
        }
        receiver.SetRecPath(route);
    }

    void ReadKeys()
    {
        var keys = SceneObject.World.Devices.Keys;
        var window = GUIManager.instance.prePlayWindow;
        var digit = PlayerPicker.PressedDigit(Block);
        if (window.hotRouteControls.IsActive)
        {
            if (digit >= 0)
                SelectHotRoute(digit);
            else if (keys.WasPressed(Key.Digit7) && window.hotRouteBlockBtn.IsActive)
                SelectHotRoute(Block);
        }
        if (PlayerPicker.IsOffered(selectRecBtns, digit))
            ShowRoutesOnRec(digit);
    }

    void ManageSelectingHotRouteReceiver(Player user)
    {
        // On the keyboard only the digits choose: a direction key may still be held for something else.
        if (Game.Offense.PrePlayWindow.hotRouteControls.IsActive && UserManager.instance.IsControllerAttached(user)
            && PressedRoute(user) is >= 0 and var route)
            SelectHotRoute(route);
        var receiver = PlayerPicker.PressedAction(user);
        if (PlayerPicker.IsOffered(selectRecBtns, receiver))
            ShowRoutesOnRec(receiver);
    }

    int PressedRoute(Player user)
    {
        var input = UserManager.instance;
        return stick.Read(input.LeftStick(user)) switch
        {
            { X: < -.5f } => Out,
            { Y: > .5f } => Hitch,
            { X: > .5f } => In,
            { Y: < -.5f } => Corner,
            _ when input.Action1WasPressed(user) => Fly,
            _ when input.Action2WasPressed(user) => Post,
            _ when input.Action3WasPressed(user) && Game.Offense.PrePlayWindow.hotRouteBlockBtn.IsActive => Block,
            _ => -1,
        };
    }
}
