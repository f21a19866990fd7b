using System;

namespace ZentrikFootball;

/// <summary>Turns, tilts, zooms and moves the uniform editor's model, and closes its dialogs, by keys, mouse or controller.</summary>
public sealed class UniformEditorControllerManager : Component
{
    // Units or degrees a second.
    const float MoveSpeed = 1, ZoomSpeed = 5, RotateHorizontalSpeed = 500, RotateVerticalSpeed = 200;

    /// <summary>Units that a notch of the wheel brings the camera nearer.</summary>
    const float ZoomPerNotch = .35f;

    /// <summary>Vertical degrees over the height of the layout.</summary>
    const float FieldOfView = 28;

    const float MinDepth = .5f, MaxDepth = 4, MaxTilt = 80, MaxLift = .5f;
    const float StickThreshold = .5f, DegreesPerDraggedPixel = .5f;

    static readonly WorldSlot<UniformEditorControllerManager> current = new();

    public UniformEditor uniformEditorScript = null!;
    public Control defaultSelectLeft = null!, defaultSelectRight = null!, exitButton = null!;

    public Transform model = null!, cameraHolder = null!;

    float tilt;

    /// <summary>Null outside the uniform editor's scene.</summary>
    public static UniformEditorControllerManager self => current.Value is { } manager && manager ? manager : null!;

    static UserManager Users => UserManager.instance;

    float Delta => SceneObject.World.Clock.Delta;
    Transform CameraTransform => uniformEditorScript.cam.Transform;

    public void SelectDefaultLeft() => WidgetHost.Current.Focus.StartAt(defaultSelectLeft);

    public void SelectDefaultRight() => WidgetHost.Current.Focus.StartAt(defaultSelectRight);

    public void SelectExitButton() => WidgetHost.Current.Focus.StartAt(exitButton);

    /// <summary>Closes the innermost open dialog; with none open, leaves the editor.</summary>
    public void GoBack()
    {
        var editor = uniformEditorScript;
        if (editor.messageBox.IsActive)
            editor.HideMessageBox();
        else if (editor.confirmExit.IsShown)
            editor.HideConfirmExitWindow();
        else if (editor.confirmDrop.IsShown)
            editor.confirmDrop.Hide();
        else if (editor.confirmOverride.IsShown)
            editor.HideOverrideConfirmation();
        else if (editor.keyboard.IsShown)
            editor.keyboard.Cancel();
        else if (editor.saveUniformWindow.IsActive)
            editor.HideUniformSaveWindow();
        else if (editor.deleteUniform.IsShown)
            editor.HideUniformDeleteWindow();
        else if (editor.IsColorSelectorActive())
            editor.CloseColorSelector();
        else
            editor.Leave();
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnFirstFrame() => SelectDefaultLeft();

    protected override void OnFrame()
    {
        Users.FollowLastController();
        if (LoadingScreenManager.self.background.Enabled)
            return;
        var isBackPressed = SceneObject.World.Devices.Keys.WasPressed(Key.Escape) || Users.Action2WasPressed(Player.One);
        if (isBackPressed && !WidgetHost.Current.ConsumedBack)
            GoBack();
        ReadController();
        if (!uniformEditorScript.saveUniformWindow.IsActive && !SceneObject.World.Devices.WantsText)
            ReadKeyboard();
        ReadMouse();
    }

    protected override void OnLateFrame() => FitIntoWindow();

    /// <summary>A window that is taller than the layout shows more above and below the model, which stays between the panels.</summary>
    void FitIntoWindow()
    {
        var window = SceneObject.World.Display.Size;
        var layoutHeight = Measures.Height * Measures.ScaleIn(window);
        var slope = window.Y / layoutHeight * MathF.Tan(float.DegreesToRadians(FieldOfView / 2));
        uniformEditorScript.cam.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(slope));
    }

    /// <summary>The arrow keys are left to the focus.</summary>
    void ReadKeyboard()
    {
        var keys = SceneObject.World.Devices.Keys;
        Turn(-Axis(Key.A, Key.D) * RotateHorizontalSpeed * Delta);
        Tilt(Axis(Key.S, Key.W));
        Lift(keys.IsHeld(Key.E) ? 1 : keys.IsHeld(Key.Q) ? -1 : 0);
        if (uniformEditorScript.IsDialogOpen)
            return;
        if (keys.WasPressed(Key.Space))
            uniformEditorScript.ApplyJersey();
        if (keys.WasPressed(Key.H))
            uniformEditorScript.playerHidden = !uniformEditorScript.playerHidden;
        if (keys.WasPressed(Key.R))
            uniformEditorScript.Reload();

        int Axis(Key negative, Key positive) => (keys.IsHeld(positive) ? 1 : 0) - (keys.IsHeld(negative) ? 1 : 0);
    }

    void ReadMouse()
    {
        if (WidgetHost.Current.HasPointer)
            return;
        var pointer = SceneObject.World.Devices.Pointer;
        Zoom(pointer.Wheel * ZoomPerNotch);
        if (SceneObject.World.Devices.Touches is [var drag, ..])
            Turn(-drag.Delta.X * DegreesPerDraggedPixel);
    }

    void ReadController()
    {
        var stick = Users.RightStick(Player.One);
        Turn(-MenuInput.StepOf(stick.X, StickThreshold) * RotateHorizontalSpeed * Delta);
        Tilt(MenuInput.StepOf(stick.Y, StickThreshold));
        if (!uniformEditorScript.IsDialogOpen)
            ReadCommands();

        var trigger = Users.RightTriggerIsPressed(Player.One) ? 1 : Users.LeftTriggerIsPressed(Player.One) ? -1 : 0;
        if (Users.Action4IsPressed(Player.One))
            Lift(trigger);
        else
            Zoom(trigger * ZoomSpeed * Delta);
    }

    void ReadCommands()
    {
        if (Users.Action3WasPressed(Player.One))
            uniformEditorScript.ApplyJersey();
        if (Users.LeftBumperWasPressed(Player.One))
            SelectDefaultLeft();
        else if (Users.RightBumperWasPressed(Player.One))
            SelectDefaultRight();
    }

    /// <summary>Positive is clockwise.</summary>
    void Turn(float degrees)
    {
        if (degrees != 0)
            model.LocalEulerAngles = new(0, model.LocalEulerAngles.Y + degrees, 0);
    }

    void Tilt(int direction)
    {
        tilt = Math.Clamp(tilt + direction * RotateVerticalSpeed * Delta, -MaxTilt, MaxTilt);
        cameraHolder.LocalEulerAngles = new(tilt, 0, 0);
    }

    /// <param name="distance">Positive towards the model.</param>
    void Zoom(float distance)
    {
        var place = CameraTransform.LocalPosition;
        CameraTransform.LocalPosition = place with { Z = Math.Clamp(place.Z - distance, MinDepth, MaxDepth) };
    }

    void Lift(int direction) =>
        model.LocalPosition = new(0, Math.Clamp(model.LocalPosition.Y + direction * MoveSpeed * Delta, -MaxLift, MaxLift), 0);
}
