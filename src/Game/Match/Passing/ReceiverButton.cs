using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Floats over an eligible receiver and shows what throws to him. It can also be clicked.</summary>
public sealed class ReceiverButton : Component
{
    const float Size = 48;

    /// <summary>Field units above the turf.</summary>
    const float Height = 1.5f;

    public PlayerAI? assignedRec;
    public SceneObject mainGO = null!;

    ScreenLayer layer = null!;
    ControlGlyph glyph = null!;
    Sketch face = null!;
    int index;

    public static ReceiverButton[] BuildAll()
    {
        var screen = Layout.Screen("Receiver Buttons", takesFocus: false);
        return [.. Enumerable.Range(0, ReceiverBindings.Count).Select(i => Build(screen, i))];
    }

    protected override void OnEnabled()
    {
        glyph = ReceiverBindings.GlyphOf(index, Game.Offense.Control.User);
        face.Animate(0);
        Follow();
    }

    protected override void OnLateFrame() => Follow();

    static ReceiverButton Build(Layout screen, int index)
    {
        var area = screen.Area(0, 0, Size, Size, $"receiver {index + 1}");
        area.SceneObject.SetActive(false);
        var button = area.Add<ReceiverButton>();
        button.index = index;
        button.mainGO = area.SceneObject;
        button.layer = screen.SceneObject.InParents<ScreenLayer>()!;
        area.HitArea(0, 0, Size, Size, null, $"throw to {index + 1}").Action = () => Players.ThrowBallTo(index);
        button.face = area.Sketch(0, 0, Size, Size, (painter, rect) =>
        {
            painter.Disc(rect.MidX, rect.MidY, Size * .42f, Color.White);
            painter.Disc(rect.MidX, rect.MidY, Size * .37f, Palette.DarkBlue);
            if (char.IsAsciiDigit(button.glyph.Text[0]))
                painter.Text(button.glyph.Text, rect.MidX, rect.MidY, TextStyle.Key, Color.White, Align.Center);
            else
                button.glyph.Draw(painter, rect.MidX - button.glyph.Width / 2, rect.MidY);
        });
        return button;
    }

    /// <summary>Stays on the screen when the receiver leaves it.</summary>
    void Follow()
    {
        if (assignedRec is null)
            return;
        var pixel = Match.mainCamera.ToScreen(assignedRec.trans.Position + Vector3.UnitY * Height).XY();
        var margin = new Vector2(Size);
        var point = layer.ToLayout(Vector2.Clamp(pixel, margin, Vector2.Max(margin, SceneObject.World.Display.Size - margin)));
        Transform.LocalPosition = new(point, 0);
    }
}
