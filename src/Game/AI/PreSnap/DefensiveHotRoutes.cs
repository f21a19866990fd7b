namespace ZentrikFootball;

/// <summary>Before the snap, lets the user on defense pick a defender and change his assignment for this play.</summary>
public sealed class DefensiveHotRoutes : Component
{
    /// <summary>The codes of <see cref="SelectHotRoute"/>.</summary>
    public const int DeepZone = 0, MiddleZone = 1, FlatZone = 2, Blitz = 3, Man = 4, Spy = 5;

    const int Assignments = 7;

    public Button[] playerSelectButtons = [];

    /// <summary>The players on offer, left to right.</summary>
    readonly List<PlayerAI> validPlayers = [];

    readonly StickGuard stick = new();

    /// <summary>The defender whose assignment is being changed.</summary>
    PlayerAI? savedDefender;

    /// <summary>The buttons offer receivers to cover.</summary>
    bool isSelectingManCoverage;

    public bool isSelectingPlayer { get; private set; }

    protected override void OnFirstFrame() => HidePlayerSelectButtons();

    protected override void OnFrame()
    {
        if (!isSelectingPlayer || !GUIManager.instance.AcceptsMatchInput)
            return;
        PlaceButtons();
        if (Game.Defense.IsUser)
            ReadKeys();
        if (isSelectingPlayer && Game.Defense.HasUser)
            ManageSelectingHotRouteReceiver(Game.Defense.Control.User);
    }

    public void ShowAvailablePlayers_DL() => FindPlayersByCategory(Position.DE, Position.DT, Position.NT);

    public void ShowAvailablePlayers_LB() => FindPlayersByCategory(Position.OLB, Position.MLB, Position.ILB);

    public void ShowAvailablePlayers_DB() => FindPlayersByCategory(Position.CB, Position.SS, Position.FS);

    void FindPlayersByCategory(params Position[] positions)
    {
        isSelectingManCoverage = false;
        if (isSelectingPlayer)
            Finish();
        else
            Offer(Game.Defense.At(positions));
    }

    /// <summary>Goes straight to the assignments of the defender whom the user controls.</summary>
    public void SelectActivePlayer()
    {
        var defense = Game.Defense;
        var slot = defense.Control.Index;
        if (!Game.HasHumanControl || !defense.HasUser || slot < 0)
            return;
        isSelectingManCoverage = false;
        Offer([defense.Eleven[slot]]);
        SelectPlayer(0);
    }

    void Offer(IEnumerable<PlayerAI> players)
    {
        Game.Defense.PrePlayWindow.ShowCancelControls();
        validPlayers.Clear();
        validPlayers.AddRange(players);
        PlayerPicker.SortLeftToRight(validPlayers);
        PlayerPicker.Show(playerSelectButtons, validPlayers.Count);
        PlaceButtons();
        isSelectingPlayer = true;
    }

    /// <summary>The other player's hot route may have buttons below the same receivers.</summary>
    void PlaceButtons() => PlayerPicker.PlaceOver(playerSelectButtons, validPlayers, alwaysAbove: Game.IsPlayerVsPlayer);

    /// <summary>Picks the defender to change or, for man coverage, the receiver to cover.</summary>
    public void SelectPlayer(int index)
    {
        if (!isSelectingManCoverage)
        {
            savedDefender = validPlayers[index];
            PlayerPicker.Show(playerSelectButtons, 0);
            Game.Defense.PrePlayWindow.ShowDefensiveHotRouteControls(savedDefender);
        }
        else
        {
            savedDefender!.SetManDefense(validPlayers[index].indexInFormation);
            isSelectingManCoverage = false;
            Finish();
        }
    }

    public void SelectHotRoute(int code)
    {
        if (code == Man)
        {
            isSelectingManCoverage = true;
            Offer(Game.Offense.Receivers);
            return;
        }
        Finish();
        var defender = savedDefender!;
        // Assignments are mirrored along with the offense's play, so the side is picked in the unmirrored one.
        var fromBall = (defender.trans.Position.X - MatchManager.instance.ballOnHash) * PlayerAI.flipVal;
        switch (code)
        {
            case DeepZone or MiddleZone or FlatZone:
                defender.SetZoneDefense(ZoneFor(code, fromBall).GetRoutePoints());
                break;
            case Blitz:
                defender.SetBlitzDefense(GapFor(fromBall).GetRoutePoints());
                break;
            case Spy:
                defender.SetManDefense(Slot.Quarterback);
                break;
        }
    }

    public void HidePlayerSelectButtons()
    {
        isSelectingPlayer = false;
        PlayerPicker.Show(playerSelectButtons, 0);
    }

    void Finish()
    {
        HidePlayerSelectButtons();
        if (Game.Defense.HasUser)
            Game.Defense.PrePlayWindow.ShowDefensiveControls();
    }

    static RouteData ZoneFor(int code, float fromBall)
    {
        var plays = Plays.self;
        var (left, middle, right) = code switch
        {
            DeepZone => (plays.deepZone1of4, plays.deepZone2of3, plays.deepZone4of4),
            MiddleZone => (plays.midZone1of3, plays.midZone2of3, plays.midZone3of3),
            _ => (plays.flatZoneLeft, plays.midZone2of3, plays.flatZoneRight),
        };
        return fromBall > 1 ? right : fromBall > -1 ? middle : left;
    }

    static RouteData GapFor(float fromBall) => fromBall switch
    {
        > 4 => Plays.self.blitzHole10,
        > 3 => Plays.self.blitzHole8,
        > 2 => Plays.self.blitzHole6,
        > 1 => Plays.self.blitzHole4,
        > .5f => Plays.self.blitzHole2,
        > -.5f => Plays.self.blitzHole0,
        > -1 => Plays.self.blitzHole1,
        > -2 => Plays.self.blitzHole3,
        > -3 => Plays.self.blitzHole5,
        > -4 => Plays.self.blitzHole7,
        _ => Plays.self.blitzHole9,
    };

    void ReadKeys()
    {
        var digit = PlayerPicker.PressedDigit(Assignments);
        if (digit >= 0 && GUIManager.instance.prePlayWindow.defensiveHotRouteControls.IsActive)
            SelectHotRoute(digit);
        else if (PlayerPicker.IsOffered(playerSelectButtons, digit))
            SelectPlayer(digit);
    }

    void ManageSelectingHotRouteReceiver(Player user)
    {
        if (Game.Defense.PrePlayWindow.defensiveHotRouteControls.IsActive && PressedAssignment(user) is >= 0 and var code)
            SelectHotRoute(code);
        else if (PlayerPicker.PressedAction(user) is var index && PlayerPicker.IsOffered(playerSelectButtons, index))
            SelectPlayer(index);
    }

    int PressedAssignment(Player user)
    {
        var input = UserManager.instance;
        return stick.Read(input.RightStick(user)) switch
        {
            { Y: > .5f } => DeepZone,
            { X: < -.5f } => MiddleZone,
            { Y: < -.5f } => FlatZone,
            _ when input.Action1WasPressed(user) => Blitz,
            _ when input.Action3WasPressed(user) => Man,
            _ when input.Action4WasPressed(user) => Spy,
            _ => -1,
        };
    }
}
