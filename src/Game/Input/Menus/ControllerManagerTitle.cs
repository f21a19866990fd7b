namespace ZentrikFootball;

/// <summary>Knows which control of each title menu is focused first.</summary>
public sealed class ControllerManagerTitle : Component
{
    public Button fs_confirmExit = null!;
    public Button fs_mainMenu_play = null!;
    public Button fs_mainMenu_customize = null!;
    public Button fs_mainMenu_options = null!;
    public Button fs_quickMatchTypes = null!;
}
