namespace Engine;

/// <summary>The building blocks of whole windows.</summary>
public sealed partial class Layout
{
    /// <summary>A window over the whole screen, hidden until it is shown.</summary>
    public Layout Window(string name)
    {
        var window = Area(0, 0, Width, Height, name);
        window.Box.Fill();
        window.SceneObject.Add<Group>().SlidesIn = true;
        window.SceneObject.SetActive(false);
        return window;
    }

    /// <summary>The background of windows that hide the 3D scene: dark, with slanted bands.</summary>
    public Sketch Backdrop()
    {
        var backdrop = Sketch(0, 0, Width, Height, static (painter, area) =>
        {
            area = painter.ToEdges(area);
            painter.Fill(area, Palette.DarkBlue, 0);
            foreach (var (left, width) in new[] { (690, 24), (760, 620), (1320, 90) })
                painter.Slant(new(left, area.Top, left + width, area.Bottom), Color.Lerp(Palette.DarkBlue, Palette.MediumBlue, .14f));
        }, "backdrop");
        backdrop.ReachesEdges = true;
        backdrop.BlocksPointer = true;
        return backdrop;
    }

    /// <summary>Takes clicks over the whole screen, so that nothing behind can be used, and darkens it.</summary>
    public Image Blocker(float darkness = .75f)
    {
        var blocker = Fill(0, 0, Width, Height, Palette.DarkBlue.WithAlpha(darkness));
        blocker.Box.Fill();
        blocker.BlocksPointer = true;
        blocker.ReachesEdges = true;
        return blocker;
    }

    /// <summary>A panel, with a heading and a note at its right when they are given. Its content begins below 56.</summary>
    public Layout Panel(float x, float y, float width, float height, string heading = "", string note = "")
    {
        var panel = Area(x, y, width, height, NameOr(heading, "panel"));
        panel.AddSurface(Palette.Panel);
        if (heading.Length == 0)
            return panel;
        panel.Slant(20, 18, 7, 20, Palette.BrightBlue);
        panel.Text(38, 28, width - 58, heading, TextStyle.Subheading);
        if (note.Length > 0)
            panel.Text(20, 28, width - 40, note, TextStyle.Caption, Align.Right, Palette.LightGray);
        return panel;
    }

    /// <summary>The title of a full-screen window, with the name of its section above it.</summary>
    public Label Header(string title, string context)
    {
        for (var i = 0; i < 3; i++)
            Slant(Measures.Margin + i * 12, 34, 15, 48, Color.Lerp(Palette.BrightBlue, Palette.DarkBlue, i * .36f));
        Text(Measures.Margin + 60, 41, 700, context, TextStyle.Caption, color: Palette.LightGray);
        return Text(Measures.Margin + 58, 70, 800, title, TextStyle.Title);
    }

    /// <summary>A question in the middle of the darkened screen. Its buttons go to the foot, 72 above the lower edge.</summary>
    public Layout Dialog(string title, string text, float width = 496, float height = 256, bool isDanger = false)
    {
        Blocker();
        var dialog = Area((Width - width) / 2, (Height - height) / 2, width, height, "dialog");
        dialog.AddSurface(Palette.MediumBlue);
        dialog.Fill(0, 0, width, 4, isDanger ? Palette.Red : Palette.BrightBlue);
        dialog.Text(24, 44, width - 48, title, TextStyle.Heading);
        dialog.Paragraph(24, 74, width - 48, height - 160, text);
        return dialog;
    }

    /// <summary>Makes this box an opaque, rounded panel.</summary>
    internal void AddSurface(Color color)
    {
        var surface = Add<Image>();
        surface.Color = color;
        surface.Radius = Measures.Radius;
        surface.BlocksPointer = true;
    }
}
