namespace Engine;

/// <summary>Routes pointer, touch, keyboard and controller input to the widgets of a world. It needs no window.</summary>
public sealed class WidgetHost : IWorldSystem
{
    /// <summary>Real seconds. Presses that follow each other more quickly are all meant for what the first one was meant for.</summary>
    public const double DoublePressInterval = .35;

    readonly List<ScreenLayer> layers = [];
    readonly List<WorldPanel> panels = [];
    readonly HashSet<Gamepad> knownGamepads = [];
    readonly PointerInput pointer;
    readonly FocusNavigator navigator;

    public WidgetHost()
    {
        Focus = new(this);
        Guard = new(Focus);
        pointer = new(this);
        navigator = new(this);
    }

    public static WidgetHost Current => World.Current.System<WidgetHost>();

    public Focus Focus { get; }

    internal PressGuard Guard { get; }

    /// <summary>The interface takes a touch here, so the game must ignore it. Only to be asked while fingers are on the screen.</summary>
    /// <param name="position">Pixels from the lower left corner of the window.</param>
    public bool IsTouchable(Vector2 position) => FindWidgetAt(position);

    /// <param name="position">Pixels from the lower left corner.</param>
    public Widget? FindWidgetAt(Vector2 position) => pointer.FindSolid(position);

    internal static Vector2 WindowSize => World.Current.Display.Size;

    /// <summary>Controllers then move no focus and press nothing.</summary>
    public bool IgnoresControllers { get; set; }

    /// <summary>
    /// While the open window is one player's own, no other controller or keyboard presses anything, and no other mouse works it.
    /// </summary>
    public WindowOwner? WindowOwner { get; set; }

    /// <summary>Whoever works the open window does it with a controller, so hints show its buttons.</summary>
    public bool IsControllerInUse => !IgnoresControllers && WindowOwner is { } owner
        ? !owner.HasKeyboard || owner.Controller is { IsInUse: true }
        : IsControllerActive;

    /// <summary>Keys or a controller are in use, so a focus must be set and shown; mouse and touch need none.</summary>
    public bool IsNavigating => World.Current.Devices.Active == ActiveDevice.Keyboard || IsControllerActive || !ObeysKeyboard;

    /// <summary>This frame's back key closed a drop-down list, so windows must ignore it.</summary>
    public bool ConsumedBack { get; private set; }

    /// <summary>The pointer or finger is over the interface, so the game must ignore it.</summary>
    public bool HasPointer => pointer.IsOnWidget;

    /// <summary>
    /// The last click or tap was the rest of a double one on a button that has gone, such as "Snap". The field must ignore it too.
    /// </summary>
    public bool IsClickSpent => pointer.DoubleClicks.IsSpent;

    /// <summary>A key or controller button has gone to a control in this frame, so nothing else takes it.</summary>
    public bool HasPressedControl { get; internal set; }

    /// <summary>The drop-down whose list is open.</summary>
    public DropDown? OpenList { get; internal set; }

    /// <summary>From back to front.</summary>
    internal IReadOnlyList<ScreenLayer> Layers
    {
        get
        {
            for (var i = 1; i < layers.Count; i++)
                for (var j = i; j > 0 && layers[j - 1].Order > layers[j].Order; j--)
                    (layers[j - 1], layers[j]) = (layers[j], layers[j - 1]);
            return layers;
        }
    }

    bool IsControllerActive => !IgnoresControllers && World.Current.Devices.Active == ActiveDevice.Gamepad;

    /// <summary>The first press of a controller only makes it known.</summary>
    internal bool Obeys(Gamepad gamepad) =>
        !IgnoresControllers && knownGamepads.Contains(gamepad) && (WindowOwner is null || WindowOwner.Value.Controller == gamepad);

    /// <summary>And the mouse that goes with it.</summary>
    internal bool ObeysKeyboard => WindowOwner is not { HasKeyboard: false };

    internal bool ObeysPointerOn(Control control) =>
        WindowOwner is not { HasKeyboard: false, Window: var window } || !control.Transform.IsDescendantOf(window.Transform);

    /// <summary>Whether a key or controller button that is pressed now would press this control, if it is outlined.</summary>
    public bool TakesPress(Control control) => Guard.TakesPress(control);

    /// <summary>
    /// Whether this is part of a window that has only just opened. Keys and controller buttons don't work it yet, since nobody can have
    /// read it: a press that comes so soon was meant for what stood there before.
    /// </summary>
    public bool HasJustOpened(SceneObject part) => Guard.HasJustOpened(part);

    /// <summary>To be called when a whole scene comes into view, whose windows were opened behind a loading screen.</summary>
    public void OnSceneShown() => Guard.OnSceneShown();

    /// <summary>Updates the textures of world-space panels before the 3D scene is drawn.</summary>
    public void DrawPanels()
    {
        foreach (var panel in panels)
            panel.Draw();
    }

    /// <summary>
    /// Presses a button for its key. One key presses one control in a frame, and none that is covered, so that the press
    /// doesn't run on into the window that it opened or uncovered.
    /// </summary>
    public void PressByShortcut(Button button)
    {
        if (HasPressedControl || !ObeysKeyboard || !button.CanTakeInput || !Focus.CanReach(button) || HasJustOpened(button.SceneObject))
            return;
        HasPressedControl = true;
        button.Press();
    }

    void IWorldSystem.BeginFrame()
    {
        HasPressedControl = false;
        Focus.Refresh();
        var pointed = pointer.Hovered;
        pointer.Advance();
        ConsumedBack = OpenList && navigator.IsBackPressed;
        if (ConsumedBack)
            OpenList!.Close();
        navigator.Advance(pointed);
        World.Current.Devices.WantsText = Focus.Current is TextField;
        if (IgnoresControllers)
            knownGamepads.Clear();
        else if (IsControllerActive && World.Current.Devices.LastGamepad is { } gamepad)
            knownGamepads.Add(gamepad);
    }

    internal void Add(WorldPanel panel) => panels.Add(panel);

    internal void Remove(WorldPanel panel) => panels.Remove(panel);

    internal void Add(ScreenLayer layer) => layers.Add(layer);

    internal void Remove(ScreenLayer layer) => layers.Remove(layer);
}
