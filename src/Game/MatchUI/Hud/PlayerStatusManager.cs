namespace ZentrikFootball;

/// <summary>The marker of one player: rings on the turf under him, and a name plate on the screen.</summary>
public sealed class PlayerStatusManager : Component
{
    const float PanelSize = 128;
    const float RingDiameter = .9f;

    public SceneObject mainGO = null!, fatigueGO = null!, sprintGO = null!;
    public Image mainCircle = null!, fatigueCircle = null!, sprintCircle = null!;
    public Transform trans = null!;
    public NamePlate namePlate = null!;

    /// <summary>Whom the marker follows.</summary>
    public PlayerAI? Player { get; set; }

    public static PlayerStatusManager Build(Layout screen, string name)
    {
        var status = screen.Section(name).Add<PlayerStatusManager>();
        var panel = new Layout((Box)SceneObject.With<Box>(name + " rings").Transform);
        panel.Box.Size = new(PanelSize);
        panel.Box.LocalScale = new(RingDiameter / PanelSize);
        status.mainGO = panel.Hidden();
        status.trans = panel.Box;
        panel.Add<WorldPanel>().PixelsPerUnit = 1.5f;
        panel.Sketch(0, 0, PanelSize, PanelSize, static (painter, area) => painter.Ring(area, 1, Color.White, 4), "outline");
        status.mainCircle = AddRing(panel, 4, Color.White);

        // Both arcs grow upwards from the bottom of the circle: fatigue on the left, sprint on the right.
        const float ArcStart = 198;
        status.fatigueCircle = AddRing(panel, 20, Color.White);
        status.fatigueCircle.Box.LocalEulerAngles = new(0, 0, -ArcStart);
        status.fatigueGO = status.fatigueCircle.SceneObject;
        status.sprintCircle = AddRing(panel, 20, Palette.Yellow);
        status.sprintCircle.Box.LocalEulerAngles = new(0, 0, ArcStart);
        status.sprintCircle.Box.LocalScale = new(-1, 1, 1);
        status.sprintGO = status.sprintCircle.SceneObject;

        status.namePlate = NamePlate.Build(new((Box)status.Transform), Palette.DarkBlue);
        return status;
    }

    protected override void OnLateFrame()
    {
        var isShown = mainGO.IsActive && Player && Player.SceneObject.IsActive;
        namePlate.SceneObject.SetActive(isShown);
        if (!isShown)
            return;
        // Physics steps are rarer than frames, so the rings would trail the player without this.
        MatchUIManager.UpdatePlayerNameAndStatus(Player!, this);
        namePlate.Follow(Player!, trans.Position - trans.Up * (RingDiameter / 2));
    }

    static Image AddRing(Layout panel, float inset, Color color)
    {
        var ring = panel.Fill(inset, inset, PanelSize - 2 * inset, PanelSize - 2 * inset, color);
        ring.Fill = FillMode.Ring;
        return ring;
    }
}
