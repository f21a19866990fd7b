namespace ZentrikFootball;

/// <summary>A toolbox belt with a handle that stays, three tools of which one is selected, and a nested belt of toggles.</summary>
sealed class DemoToolbox : Component
{
    const float Gap = 8;

    public static void Build(Layout screen, float x, float y)
    {
        var bar = BuildBelt(screen.Panel(x, y, 0, 0), padding: Gap);
        var belt = bar.SceneObject.Get<ToolboxBelt>()!;
        bar.Add<DemoToolbox>();
        bar.Button(0, 0, 120, "Tools", () => belt.Toggle(recursive: false), ButtonLook.Main).Add<ToolboxItem>().alwaysVisible = true;
        foreach (var icon in new[] { Icon.Jersey, Icon.Shield, Icon.Trophy })
            BuildTool(bar, icon);
        bar.Fill(0, 0, 2, Measures.ControlHeight, Palette.Line).Add<ToolboxSplitter>().Add<ToolboxItem>();

        var toggles = BuildBelt(bar.Area(0, 0, 0, 0, "toggles"), padding: 0);
        foreach (var icon in new[] { Icon.Eye, Icon.Note })
            BuildTool(toggles, icon).isToggle = true;
    }

    protected override void OnFrame()
    {
        foreach (var tool in SceneObject.AllInChildren<ToolboxButton>())
            tool.Get<Button>()!.Fill = tool.isSelected || tool.isToggled ? Palette.BrightBlue : null;
    }

    static Layout BuildBelt(Layout area, float padding)
    {
        area.Box.Pivot = new(0, 1);
        var group = area.Add<AnimatedHorizontalLayoutGroup>();
        group.Gap = Gap;
        group.Padding = padding;
        area.Add<ToolboxBelt>();
        return area;
    }

    static ToolboxButton BuildTool(Layout belt, Icon icon)
    {
        var button = belt.Button(0, 0, Measures.ControlHeight, "", null, icon: icon);
        button.SceneObject.Name = "tool";
        var tool = button.Add<ToolboxButton>();
        button.Action = tool.OnClick;
        return tool;
    }
}
