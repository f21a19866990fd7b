using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// A free camera for framing screenshots. C switches the controls on; then H hides the interface, P freezes the game and F takes the
/// camera from the broadcast, to be flown with I J K L U O and turned with T Y N M.
/// </summary>
public sealed class DebugCameraMovement : Component
{
    const int MessageFrames = 120;

    /// <summary>Units and degrees per frame, so that both work while the game is frozen.</summary>
    const float MoveSpeed = .1f, RotationSpeed = .8f;

    readonly List<ScreenLayer> hiddenLayers = [];

    public bool areDebugControlsOn { get; private set; }

    static CameraMovement NormalCamera => Match.cameraScript;

    Clock Clock => SceneObject.World.Clock;

    protected override void OnFrame()
    {
        if (Devices.WantsText)
            return;

        // Escape is what a player tries who has hidden the interface by accident.
        if (Devices.Keys.WasPressed(Key.C) || areDebugControlsOn && Devices.Keys.WasPressed(Key.Escape))
            ToggleControls();
        if (!areDebugControlsOn)
            return;
        if (!NormalCamera.Enabled)
            Fly(NormalCamera.Transform);
        if (Devices.Keys.WasPressed(Key.H))
            ShowInterface(hiddenLayers.Count > 0);
        else if (Devices.Keys.WasPressed(Key.P))
            TogglePause();
        else if (Devices.Keys.WasPressed(Key.F))
            ToggleNormalCamera();
    }

    static float Axis(Key negative, Key positive) => (Devices.Keys.IsHeld(positive) ? 1 : 0) - (Devices.Keys.IsHeld(negative) ? 1 : 0);

    static void Fly(Transform camera)
    {
        var direction = camera.Right * Axis(Key.J, Key.L) + camera.Up * Axis(Key.O, Key.U) + camera.Forward * Axis(Key.K, Key.I);
        camera.Position += direction * MoveSpeed;
        var turn = new Vector3(Axis(Key.M, Key.N), Axis(Key.T, Key.Y), 0) * RotationSpeed;
        if (turn != Vector3.Zero)
            camera.EulerAngles = camera.EulerAngles with { Z = 0 } + turn;
    }

    void ToggleControls()
    {
        areDebugControlsOn = !areDebugControlsOn;
        if (areDebugControlsOn)
        {
            ShowMessageScript.self.ShowMessage("DEBUG KEYS ON: C ENDS THEM", MessageFrames);
            return;
        }
        ShowInterface(true);
        NormalCamera.Enabled = true;
        if (!Game.HasScreenOverlay) // a pause menu holds the time itself
            GUIManager.ResumeTime();
    }

    void TogglePause()
    {
        if (Clock.TimeScale == 0)
            GUIManager.ResumeTime();
        else
            GUIManager.StopTime();
    }

    static void ToggleNormalCamera()
    {
        NormalCamera.EndCameraFlip();
        NormalCamera.Enabled = !NormalCamera.Enabled;
    }

    void ShowInterface(bool show)
    {
        if (!show)
            hiddenLayers.AddRange(SceneObject.World.Scenes.FindAll<ScreenLayer>().Where(layer => layer.Enabled));
        foreach (var layer in hiddenLayers)
            layer.Enabled = show;
        if (show)
            hiddenLayers.Clear();
    }
}
