using ZentrikFootball;

namespace ControllerSupport;

/// <summary>
/// Turns controllers and the keyboard into up to two numbered players. A controller joins with its first input, provided that the
/// options allow controllers. The keyboard answers for player one while he has no controller.
/// </summary>
public sealed partial class UserManager : SingletonBehaviour<UserManager>
{
    public const int maxUsers = 2;

    static readonly FirstCopy<UserManager> firstCopy = new();

    readonly List<User> controllerUsers = new(maxUsers);
    User? keyboardUser;

    /// <summary>Whose controller was pulled out last. In the menus, where one person may be alone, it is player one's.</summary>
    Player lastToLeave;

    /// <summary>The controller users, in the order in which they joined.</summary>
    public static IReadOnlyList<User> users => instance.controllerUsers;

    public User? GetUser(Player userIndex)
    {
        var user = FindControllerUser(userIndex);
        return user is null && userIndex == Player.One ? keyboardUser : user;
    }

    public bool UserIsAttached(Player userIndex) => ActionsOf(userIndex)?.Device is { IsAttached: true };

    public bool IsControllerAttached(Player userIndex) => FindControllerUser(userIndex) is not null;

    public Gamepad? GetController(Player userIndex) => FindControllerUser(userIndex)?.Actions?.Device;

    /// <summary>Whether the player used his controller last. Player two has nothing else; player one also has mouse and keyboard.</summary>
    public bool IsUsingController(Player userIndex) =>
        userIndex == Player.Two || GetController(userIndex) is { IsInUse: true };

    /// <summary>
    /// Whoever remains becomes player one, unless two people have already shared out the clubs. The keyboard user is never removed.
    /// </summary>
    public void RemoveUser(User? user)
    {
        if (user is null || !controllerUsers.Remove(user))
            return;
        user.Actions = null;
        user.SceneObject.Destroy();
        if (!ControllerManagerGame.self && ControllerManagerTitle.self is not { main.IsForTwo: true })
            NumberByJoining();
    }

    /// <summary>A single user stays player one.</summary>
    public void SwapUsersRealIndex()
    {
        if (controllerUsers is [var first, var second])
            (first.realUserIndex, second.realUserIndex) = (second.realUserIndex, first.realUserIndex);
    }

    /// <summary>Undoes the choice of sides of a two-player match.</summary>
    public void NumberByJoining()
    {
        lastToLeave = Player.One;
        for (var i = 0; i < controllerUsers.Count; i++)
            controllerUsers[i].AssignController((Player)i);
    }

    /// <summary>Whoever is alone may take any controller: the one that was used last now answers for player one.</summary>
    public void FollowLastController()
    {
        var device = SceneObject.World.Devices.LastGamepad;
        if (device is not { IsInUse: true } || FindUserOf(device) is not { realUserIndex: Player.Two } user)
            return;
        FindControllerUser(Player.One)?.AssignController(Player.Two);
        user.AssignController(Player.One);
    }

    /// <summary>Gives a joining user the index that is still free. When both are, he is the one who left last.</summary>
    public User SetRealIndex(User user)
    {
        var isOneTaken = controllerUsers is [{ realUserIndex: Player.One }];
        user.AssignController(controllerUsers.Count == 0 ? lastToLeave : isOneTaken ? Player.Two : Player.One);
        return user;
    }

    protected override void OnCreated()
    {
        if (firstCopy.Claim(this))
            keyboardUser = CreateUser(UserActions.CreateWithKeyboardBindings());
    }

    protected override void OnEnabled()
    {
        var devices = SceneObject.World.Devices;
        devices.Detached += OnDeviceDetached;
        devices.FindMoment = device => MatchMoment.Of(PlayerOf(device));
    }

    protected override void OnDisabled() => SceneObject.World.Devices.Detached -= OnDeviceDetached;

    protected override void OnFrame() =>
        WidgetHost.Current.IgnoresControllers = SavedGameManager.self.gameSettings.ignoreControllers;

    /// <summary>At the end of the frame, so that the press with which a controller joins does nothing else.</summary>
    protected override void OnLateFrame()
    {
        if (WidgetHost.Current.IgnoresControllers || controllerUsers.Count >= maxUsers)
            return;
        var devices = SceneObject.World.Devices;
        if (devices is { Active: ActiveDevice.Gamepad, LastGamepad: { IsAttached: true } device } && FindUserOf(device) is null)
            Join(device);
    }

    void Join(Gamepad device)
    {
        var actions = UserActions.CreateWithJoystickBindings();
        actions.Device = device;
        controllerUsers.Add(SetRealIndex(CreateUser(actions)));

        // Beside a player with the keyboard there is no side to choose.
        if (SceneManager.activeSceneName is SceneNames.Title or SceneNames.UniformEditor || Game.IsNotPlayerVsPlayer
            || controllerUsers.Count < maxUsers)
            return;
        if (SceneObject.World.Scenes.FindFirst<ControllerAssignmentManager>() is { } assignment)
            assignment.ShowWindow();
    }

    User CreateUser(UserActions actions)
    {
        var user = new SceneObject("User", Transform).Add<User>();
        user.Actions = actions;
        return user;
    }

    void OnDeviceDetached(Gamepad device)
    {
        if (FindUserOf(device) is not { } user)
            return;
        lastToLeave = user.realUserIndex;
        RemoveUser(user);
    }

    // These two run many times a frame, hence loops instead of closures.
    User? FindControllerUser(Player userIndex)
    {
        foreach (var user in controllerUsers)
            if (user.realUserIndex == userIndex)
                return user;
        return null;
    }

    /// <summary>The keyboard is player one's, and so is a controller that has not joined yet.</summary>
    Player PlayerOf(Gamepad? device) => device is not null && FindUserOf(device) is { } user ? user.realUserIndex : Player.One;

    User? FindUserOf(Gamepad device)
    {
        foreach (var user in controllerUsers)
            if (user.Actions?.Device == device)
                return user;
        return null;
    }
}
