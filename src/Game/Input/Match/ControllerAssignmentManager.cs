using System.Collections;

namespace ZentrikFootball;

/// <summary>In a two-player match, lets each controller move under the team that it will play.</summary>
public sealed class ControllerAssignmentManager : Component
{
    const int Left = 0, Middle = 1, Right = 2;

    static readonly WorldSlot<ControllerAssignmentManager> current = new();

    readonly StickRepeater[] sticks = [new(), new()];

    /// <summary>Where each player's icon stands.</summary>
    readonly int[] places = [Middle, Middle];

    public SceneObject mainWindow = null!;

    /// <summary>The icon at the left, in the middle and at the right.</summary>
    [Length(3)] public SceneObject[] controller1 = [], controller2 = [];

    public Image p1TeamBG_Img = null!, p1TeamLogo_Img = null!, p2TeamBG_Img = null!, p2TeamLogo_Img = null!;
    public Label status_Txt = null!;

    public static ControllerAssignmentManager instance => current.Value!;

    public bool IsVisible() => mainWindow.IsActive;

    public void ShowWindow()
    {
        if (IsVisible())
            return;
        GUIManager.instance.HideAllMenus();
        GUIManager.instance.pauseWindow.ShowPauseWindowFor(GUIManager.instance.menuPlayer);
        StartRoutine(Open());
    }

    public void HideWindow() => mainWindow.SetActive(false);

    /// <summary>Leaves the controllers as they are and goes back to the pause menu.</summary>
    public void Cancel()
    {
        HideWindow();
        GUIManager.instance.pauseWindow.ShowPauseWindow();
    }

    public void ValidateControllerSetup()
    {
        if (places.Contains(Middle))
        {
            status_Txt.Text = "EACH TEAM MUST HAVE A PLAYER ASSIGNED";
            return;
        }
        if (places[(int)Player.One] != Left)
            UserManager.instance.SwapUsersRealIndex();
        Cancel();
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnFrame()
    {
        if (!IsVisible())
            return;
        Move(Player.One);
        Move(Player.Two);
        if (WidgetHost.Current.HasJustOpened(mainWindow))
            return;
        var users = UserManager.instance;
        if (users.Action1WasPressed(Player.One) || users.Action1WasPressed(Player.Two))
            ValidateControllerSetup();
        else if (users.Action2WasPressed(Player.One) || users.Action2WasPressed(Player.Two))
            Cancel();
    }

    /// <summary>Waits until the press that made the controller join is over.</summary>
    IEnumerator Open()
    {
        yield return Wait.Frames(2);
        WidgetHost.Current.Focus.Clear();
        mainWindow.SetActive(true);
        MatchSide.User.Show(p1TeamLogo_Img, p1TeamBG_Img);
        MatchSide.Comp.Show(p2TeamLogo_Img, p2TeamBG_Img);
        Place(Player.One, Middle);
        Place(Player.Two, Middle);
        status_Txt.Text = "";
    }

    /// <summary>Two icons never stand under the same team.</summary>
    void Move(Player player)
    {
        var index = (int)player;
        var step = sticks[index].ReadStep(player) switch
        {
            Direction.Left => -1,
            Direction.Right => 1,
            _ => 0,
        };
        var target = Math.Clamp(places[index] + step, Left, Right);
        if (target == Middle || target != places[1 - index])
            Place(player, target);
    }

    void Place(Player player, int place)
    {
        places[(int)player] = place;
        (player == Player.One ? controller1 : controller2).ShowOnly(place);
    }
}
