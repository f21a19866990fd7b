namespace ZentrikFootball;

/// <summary>
/// What the depth chart and the player statistics share: a list of players with a card, in a match or in the franchise hub.
/// </summary>
public abstract class PlayerListWindow : Component
{
    public const int Lines = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER;

    /// <summary>By <see cref="Player"/>.</summary>
    readonly StickRepeater[] sticks = [new(MenuInput.StickThreshold), new(MenuInput.StickThreshold)];

    public SceneObject mainWindow = null!;

    /// <summary>The hints and the back button. In the hub the title screen's own bar takes their place.</summary>
    public SceneObject controllerIconHelp = null!;

    public PlayerCard card = null!;
    public ScrollBar scrollbar = null!;
    [Length(Lines)] public Button[] selectors = [];

    bool wasVisible;

    public bool inTitleScreen { get; private set; }

    /// <summary>The line under the cursor.</summary>
    public int selectedLineIndex { get; private set; }

    public int playersInList { get; protected set; }

    protected static FranchiseManager franchise => FranchiseManager.self;

    protected Player MenuPlayer => inTitleScreen ? Player.One : GUIManager.instance.menuPlayer;

    /// <summary>Whose devices work the window.</summary>
    protected virtual Player[] Readers => [MenuPlayer];

    /// <summary>The part of the scroll range that the right stick moves in a frame.</summary>
    protected abstract float ScrollStep { get; }

    public virtual void Init()
    {
        inTitleScreen = !ControllerManagerGame.self;
        controllerIconHelp.SetActive(!inTitleScreen);
    }

    public bool IsVisible() => mainWindow.IsActive;

    /// <summary>The focus has come to a line.</summary>
    public void HighlightLine(int line)
    {
        selectedLineIndex = line;
        ShowOnCard(line);
    }

    protected override void OnFrame()
    {
        if (!wasVisible || !IsVisible())
            return;
        foreach (var player in Readers)
        {
            var step = sticks[(int)player].ReadStep(player);
            if (step is Direction.Up or Direction.Down)
                MoveCursorTo(selectedLineIndex + (step == Direction.Up ? -1 : 1));
            if (MenuInput.StepOf(UserManager.instance.RightStickY(player)) is not 0 and var scroll)
                scrollbar.Value += scroll * ScrollStep;
            ReadInput(player, step);
        }
    }

    /// <summary>The press that opened the window must not also act in it.</summary>
    protected override void OnLateFrame() => wasVisible = IsVisible();

    protected abstract void ReadInput(Player player, Direction? step);

    protected abstract void ShowOnCard(int line);

    /// <summary>Shows the first so many lines.</summary>
    /// <param name="keepsPlace">The cursor stays near where it was; else it goes to the top.</param>
    protected void ShowLines(int count, bool keepsPlace = false)
    {
        playersInList = count;
        for (var line = 0; line < Lines; line++)
            selectors[line].SceneObject.SetActive(line < count);
        if (!keepsPlace)
            scrollbar.Value = 1;
        MoveCursorTo(keepsPlace ? Math.Min(selectedLineIndex, count - 1) : 0);
    }

    void MoveCursorTo(int line)
    {
        if (line < 0 || line >= playersInList)
            return;
        WidgetHost.Current.Focus.Select(selectors[line]);
        HighlightLine(line);
    }
}
