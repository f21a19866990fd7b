namespace ZentrikFootball;

static class ControllerAssignmentLayout
{
    const float Width = 960;
    const float ColumnWidth = 304;

    static readonly Icon controller = new("M7 6 L17 6 C20 6 21.5 10 22 16 C22.2 19 19 20 17.5 17.5 L16 15 L8 15 L6.5 17.5 "
        + "C5 20 1.8 19 2 16 C2.5 10 4 6 7 6 Z M6 10.5 L10 10.5 M15 10.5 L17.5 10.5");

    public static void Build(Layout screen)
    {
        var assignment = screen.Add<ControllerAssignmentManager>();
        var window = screen.Window("controller assignment");
        window.Blocker(.9f);
        assignment.mainWindow = window.SceneObject;
        var panel = window.Panel((window.Width - Width) / 2, 136, Width, 620, "Choose sides", "Push your stick towards your team");
        assignment.p1TeamBG_Img = panel.Fill(24, 64, ColumnWidth, 184, Palette.MediumBlue, Measures.Radius);
        assignment.p1TeamLogo_Img = assignment.p1TeamBG_Img.Inside().Picture(72, 12, 160, 160);
        assignment.p2TeamBG_Img = panel.Fill(24 + 2 * ColumnWidth, 64, ColumnWidth, 184, Palette.MediumBlue, Measures.Radius);
        assignment.p2TeamLogo_Img = assignment.p2TeamBG_Img.Inside().Picture(72, 12, 160, 160);
        assignment.controller1 = AddRow(panel, 264, "Controller 1");
        assignment.controller2 = AddRow(panel, 384, "Controller 2");
        assignment.status_Txt = panel.Text(24, 518, Width - 48, "", TextStyle.Button, Align.Center, Palette.Red);
        panel.Button(24, 548, 216, "Cancel", assignment.Cancel).WithHint(Glyphs.Action2, Key.Escape).WithoutFocus();
        panel.Button(Width - 240, 548, 216, "Confirm", assignment.ValidateControllerSetup, ButtonLook.Main)
            .WithShortcut(Glyphs.Action1, Key.Enter).WithoutFocus();
    }

    static SceneObject[] AddRow(Layout panel, float top, string name)
    {
        var row = panel.Fill(24, top, 3 * ColumnWidth, 112, Palette.DarkBlue, Measures.Radius).Inside();
        return [.. Enumerable.Range(0, 3).Select(column =>
        {
            var cell = row.Area(column * ColumnWidth, 0, ColumnWidth, row.Height, name);
            cell.Sketch(0, 0, ColumnWidth, 80, static (painter, area) => controller.Draw(painter, area.MidX, area.MidY, Color.White, 72));
            cell.Text(0, 90, ColumnWidth, name, TextStyle.Label, Align.Center);
            return cell.Hidden();
        })];
    }
}
