namespace ZentrikFootball;

// The players whom the two users control.
public sealed partial class PlayersManager
{
    public readonly UserControl controlP1 = new(Player.One), controlP2 = new(Player.Two);

    /// <summary>The users' throw lead options. Passes are led by <see cref="PassLead"/> alone.</summary>
    public float throwAdjustmentP1, throwAdjustmentP2;

    public PlayerAI? userPlayerScript => controlP1.Current;
    public PlayerAI? userPlayerScriptP2 => controlP2.Current;
    public SceneObject? userPlayer => controlP1.Current?.mainGO;
    public SceneObject? userPlayerP2 => controlP2.Current?.mainGO;
    public int userPlayerIndex => controlP1.Index;
    public int userPlayerIndexP2 => controlP2.Index;
    public bool userSprint { get => controlP1.Sprints; set => controlP1.HoldsSprintButton = value; }

    /// <summary>Whether a defending user may switch players, and doesn't pick an assignment, a shift or a strategy.</summary>
    public bool allowPlayerCycle => !Game.Defense.PrePlayWindow.IsAdjusting;

    bool CanCycleDefenders => Game.IsNotKickoff && Game.IsPlayNotOver && allowPlayerCycle && Game.Defense.IsHumanControlled;

    public void ReleaseUserPlayers()
    {
        controlP1.Take(UserControl.Nobody);
        controlP2.Take(UserControl.Nobody);
    }

    public void CycleDefensePlayerRight() => CycleByTouch(1);

    public void CycleDefensePlayerLeft() => CycleByTouch(-1);

    /// <summary>For the on-screen buttons.</summary>
    public void CycleDefender(Player user, int step)
    {
        var defender = Game.Defense.Control;
        if (CanCycleDefenders && defender.User == user && Game.IsPlayInactive)
            defender.Take(DefenderCycle.Step(defender.Index, step));
    }

    /// <summary>During a play a touch picks the player nearest to the ball instead.</summary>
    void CycleByTouch(int step)
    {
        if (Game.IsNotPunt)
            CycleDefender(Player.One, step);
    }

    /// <summary>Lets the defending user pick his player with the controller before the snap.</summary>
    public void SetUserPlayerIndex()
    {
        var defender = Game.Defense.Control;
        if (CanCycleDefenders && DefenderCycle.Read(defender.User, defender.Index) is { } slot)
            defender.Take(slot);
    }
}
