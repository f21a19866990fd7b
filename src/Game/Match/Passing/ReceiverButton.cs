using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Floats over an eligible receiver and shows what throws to him. Player one can also click it.</summary>
public sealed class ReceiverButton : Component
{
    /// <summary>The disc is smaller than what can be clicked, so that it hides less of the defenders behind it.</summary>
    const float Size = 48, DiscSize = 40;

    /// <summary>How far from its middle a touch may come down. It moves with its receiver, and is easily missed by a little.</summary>
    const float Reach = 48;

    public PlayerAI? assignedRec;
    public SceneObject mainGO = null!;

    ScreenLayer layer = null!;
    ControlGlyph glyph = null!;
    Sketch face = null!;
    Button hitArea = null!;
    FieldMarker marker = null!;
    int index;
    long? finger;

    /// <summary>The finger or mouse button that came down on it is still held.</summary>
    public bool IsTouched => finger is not null && Devices.Touches.Any(touch => touch.Finger == finger);

    public static ReceiverButton[] BuildAll()
    {
        var screen = Layout.Screen("Receiver Buttons", takesFocus: false);
        return [.. Enumerable.Range(0, ReceiverBindings.Count).Select(i => Build(screen, i))];
    }

    /// <summary>For a click that ends on the passing tip, which covers the buttons.</summary>
    public static void ThrowToClicked()
    {
        foreach (var touch in Devices.Touches)
            if (touch.Phase == TouchPhase.Ended && Hud.receiverButtons.FirstOrDefault(button => button.mainGO.IsActive
                && button.IsNearestTo(button.layer.ToLayout(touch.Position))) is { } clicked)
                Players.ThrowBallTo(clicked.index);
    }

    protected override void OnEnabled()
    {
        hitArea.SceneObject.SetActive(Game.IsPlayerOneOnOffense);
        finger = null;
        ShowGlyph();
        Follow();
    }

    /// <summary>Any finger counts, from the moment it comes down: another may be on the stick, and holding throws a bullet.</summary>
    protected override void OnFrame()
    {
        foreach (var touch in Devices.Touches)
            if (touch.Phase == TouchPhase.Began && Gui.AcceptsMatchInput && !OnScreenControl.IsAnyAt(touch.Position)
                && IsNearestTo(layer.ToLayout(touch.Position)))
                finger = touch.Finger;
    }

    protected override void OnLateFrame()
    {
        ShowGlyph();
        Follow();
    }

    static ReceiverButton Build(Layout screen, int index)
    {
        var area = screen.Area(0, 0, DiscSize, DiscSize, $"receiver {index + 1}");
        area.SceneObject.SetActive(false);
        var button = area.Add<ReceiverButton>();
        button.index = index;
        button.mainGO = area.SceneObject;
        button.layer = screen.SceneObject.InParents<ScreenLayer>()!;
        const float Overhang = (Size - DiscSize) / 2;
        button.hitArea = area.HitArea(-Overhang, -Overhang, Size, Size, () => Players.ThrowBallTo(index), $"throw to {index + 1}");
        button.hitArea.Look = ButtonLook.Invisible;
        button.face = area.Sketch(0, 0, DiscSize, DiscSize, (painter, rect) =>
        {
            painter.Oval(rect, Color.White);
            painter.Ring(rect, 1, Palette.DarkBlue, 2);
            if (char.IsAsciiDigit(button.glyph.Text[0]))
                painter.Text(button.glyph.Text, rect.MidX, rect.MidY, TextStyle.Heading, Palette.DarkBlue, Align.Center);
            else
                button.glyph.Draw(painter, rect.MidX - button.glyph.Width / 2, rect.MidY);
        });
        button.marker = FieldMarker.AddTo(area, Color.White, isRound: true);
        return button;
    }

    /// <summary>Receivers run close past each other, so a touch can be in reach of several buttons.</summary>
    bool IsNearestTo(Vector2 point)
    {
        var distance = DistanceTo(point);
        return distance <= Reach && Hud.receiverButtons.All(other => !other.mainGO.IsActive || other.DistanceTo(point) >= distance);
    }

    float DistanceTo(Vector2 point) => Vector2.Distance(point, Transform.Position.XY());

    /// <summary>The passer may change between keyboard and controller.</summary>
    void ShowGlyph()
    {
        var current = ReceiverBindings.GlyphOf(index, Game.Offense.Control.User);
        if (current == glyph)
            return;
        glyph = current;
        face.Animate(0);
    }

    /// <summary>Stays on the screen when the receiver leaves it.</summary>
    void Follow()
    {
        if (assignedRec is not null)
            marker.PlaceAbove(assignedRec);
    }
}
