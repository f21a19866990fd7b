using SkiaSharp;

namespace Engine;

/// <summary>Reads the interface as a player sees it, for scripts and tests that work it through the input devices.</summary>
public sealed class ScreenReader(World world)
{
    const float OpaqueAlpha = .99f;

    readonly WidgetList list = new();

    /// <summary>All texts and controls from back to front, without those that something opaque hides.</summary>
    public List<VisibleText> ReadTexts()
    {
        list.Read(world.System<WidgetHost>().Layers, world.Display.Size);
        var texts = new List<VisibleText>();
        var controls = new List<VisibleText>();
        var covers = FindCovers();
        for (var i = 0; i < list.Items.Length; i++)
        {
            var item = list.Items[i];
            var text = item.Widget.ReadableText;
            var area = SKRect.Intersect(item.Full, item.Clip);
            if (text.Length == 0 && item.Widget is not Control || area.Width <= 0 || area.Height <= 0)
                continue;
            var pixel = new Vector2(area.MidX, area.MidY);
            if (IsHidden(i, pixel, covers))
                continue;
            var control = ControlAt(pixel, item.Widget);
            var position = pixel with { Y = world.Display.Size.Y - pixel.Y };
            if (text.Length > 0)
                texts.Add(new(text, control, position));
            else if (control == item.Widget)
                controls.Add(new(control!.Name, control, position, IsName: true));
        }
        var captioned = texts.Select(static text => text.Control).ToHashSet();
        texts.AddRange(controls.Where(control => !captioned.Contains(control.Control)));
        return texts;
    }

    /// <summary>The names of the windows that are shown.</summary>
    public List<string> ReadWindows() =>
        [.. world.Scenes.FindAll<Group>().Where(static group => group.SlidesIn).Select(static group => group.Name)];

    List<int> FindCovers()
    {
        var covers = new List<int>();
        for (var i = 0; i < list.Items.Length; i++)
            if (list.Items[i].Widget is Image { BlocksPointer: true, Color.A: >= OpaqueAlpha })
                covers.Add(i);
        return covers;
    }

    bool IsHidden(int index, Vector2 pixel, List<int> covers) => covers.Exists(cover => cover > index && list.Items[cover].Contains(pixel));

    Control? ControlAt(Vector2 pixel, Widget widget)
    {
        if (list.FindSolid(pixel) is not { } front || front.SceneObject.InParents<Control>() is not { CanTakeInput: true } control)
            return null;

        // An invisible click catcher, such as the one around an open drop-down list, does not own the texts behind it.
        var isOwn = widget.Transform == control.Transform || widget.Transform.IsDescendantOf(control.Transform);
        return isOwn || control is not Button { Look: ButtonLook.Invisible } ? control : null;
    }
}
